import type { InputProps } from '@tolvar/design-system';
import { type ComponentProps, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MoreInformationDetail } from '../../../components/moreInformationDetails';
import { WhyWeAsk, type WhyWeAskProps } from '../../../components/WhyWeAsk';
import type { FieldSubmitResult } from '../../../forms/results';
import { LOCALES, t } from '../../../locales/keys';
import type { FieldValidationResult } from '../../../model/fieldValidation';
import { MaritalStatusInput } from './MaritalStatusInput';
import { SpouseInformationInput } from './SpouseInformationInput';
import { type MaritalStatusOptions, useMaritalStatusFields } from './useMaritalStatusFields';

export type MaritalStatusHandle = {
  validateFields: () => FieldValidationResult;
  submit: () => Promise<FieldSubmitResult>;
};

type StatusProps = ComponentProps<typeof MaritalStatusInput>;
type SpouseProps = ComponentProps<typeof SpouseInformationInput>;

type Props = MaritalStatusOptions & {
  ref?: Ref<MaritalStatusHandle>;
  maritalStatusLabel?: string;
  customErrorsMaritalStatusInput?: StatusProps['customErrors'];
  customErrorsSpouseInformation?: SpouseProps['customErrors'];
  titleSpouseInformation?: string;
  descriptionSpouseInformation?: string;
  showSpouseMiddleName?: boolean;
  whyWeAskTitle?: string;
  whyWeAskDetails?: readonly MoreInformationDetail[];
  listeners?: WhyWeAskProps['listeners'];
  onFocus?: InputProps['onFocus'];
  onLoading?: StatusProps['onLoading'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const WHY = LOCALES.whyWeAsk.marital;

/** The client's marital status, with the spouse where there is one. */
export function MaritalStatus({
  ref,
  initialValue,
  values: givenValues,
  onChange,
  maritalStatusLabel,
  customErrorsMaritalStatusInput,
  customErrorsSpouseInformation,
  titleSpouseInformation,
  descriptionSpouseInformation,
  showSpouseMiddleName,
  whyWeAskTitle = t(WHY.title),
  whyWeAskDetails = [{ content: 'text', value: t(WHY.paragraph) }],
  listeners,
  onFocus,
  onLoading,
  style,
  testID = 'marital-status',
}: Props) {
  const section = useMaritalStatusFields({ initialValue, values: givenValues, onChange });
  const { maritalStatus, firstName, middleName, lastName, dateOfBirth } = section.values;
  const { validateFields, handleSubmit } = section;
  useImperativeHandle(ref, () => ({ validateFields, submit: handleSubmit }));
  return (
    <View style={style}>
      <MaritalStatusInput
        ref={section.statusRef}
        label={maritalStatusLabel}
        value={maritalStatus}
        onChange={section.handleMaritalStatus}
        customErrors={customErrorsMaritalStatusInput}
        onLoading={onLoading}
        testID={testID}
      />
      <View style={{ marginTop: 16, alignSelf: 'flex-start' }}>
        <WhyWeAsk title={whyWeAskTitle} details={whyWeAskDetails} listeners={listeners} />
      </View>
      {section.hasCustomerSpouse && (
        <SpouseInformationInput
          ref={section.spouseInformationRef}
          values={{
            firstName: firstName ?? '',
            middleName: middleName ?? '',
            lastName: lastName ?? '',
            dateOfBirth: dateOfBirth ?? '',
          }}
          onChange={section.handleSpouseInformation}
          customErrors={customErrorsSpouseInformation}
          title={titleSpouseInformation}
          description={descriptionSpouseInformation}
          showSpouseMiddleName={showSpouseMiddleName}
          onFocus={onFocus}
          style={{ marginTop: 24 }}
          testID={`${testID}-spouse-information`}
        />
      )}
    </View>
  );
}
