import { useState } from 'react';
import { Input } from '../components/input/Input';

const FIELDS = Array.from({ length: 20 }, (_, index) => `form-${index}`);

const Field = ({ name }: { name: string }) => {
  const [text, setText] = useState('');
  return <Input label={name} value={text} onChangeText={setText} testID={name} />;
};

/** A long form: typing into one field leaves the others alone. */
export const FormPage = () => FIELDS.map((name) => <Field key={name} name={name} />);
