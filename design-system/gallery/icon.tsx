import { View } from 'react-native';
import { Icon } from '../icons/Icon';
import { useFernlightProvider } from '../theme/FernlightContext';
import { Sample } from './Sample';

export const IconPage = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
    {Object.keys(useFernlightProvider().icons).map((name) => (
      <Sample key={name} label={name}>
        <Icon name={name} />
      </Sample>
    ))}
  </View>
);
