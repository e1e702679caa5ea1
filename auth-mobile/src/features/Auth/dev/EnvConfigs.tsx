import { Input, Switcher, Typography } from '@tolvar/design-system';
import { StyleSheet, View } from 'react-native';
import type { AppConfigs } from '../config/appConfigs';

const LONGEST_LINE = 100;

type Props = {
  envConfigs: AppConfigs;
  patchEnvironment: (fields: Record<string, string | boolean>) => void;
};

/** Every field of the configuration that can be typed or switched. */
export function EnvConfigs({ envConfigs, patchEnvironment }: Props) {
  const fields = Object.entries(envConfigs).sort(([a], [b]) =>
    a.toLowerCase() < b.toLowerCase() ? -1 : 1,
  );
  return (
    <View style={styles.list}>
      <Typography variant="Subtitle">Environment variables:</Typography>
      {fields.map(([name, value]) => {
        if (typeof value === 'boolean') {
          return (
            <View key={name} style={styles.flag}>
              <Typography variant="BodyS">{name}</Typography>
              <Switcher
                isSelected={value}
                onChange={() => patchEnvironment({ [name]: !value })}
                testID={`dev-settings-${name}`}
              />
            </View>
          );
        }
        if (typeof value !== 'string') return null;
        const isLong = value.length > LONGEST_LINE;
        return (
          <Input
            key={name}
            label={name}
            value={value}
            onChangeText={(text) => patchEnvironment({ [name]: text })}
            autoCapitalize="none"
            autoCorrect={false}
            multiline={isLong}
            textInputContainerStyle={isLong && styles.long}
            testID={`dev-settings-${name}`}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  flag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  long: { height: 'auto', maxHeight: 200 },
});
