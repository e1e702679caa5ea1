import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '../text/Typography';

/** One state of a component under its name. */
export const Sample = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={{ marginBottom: 16 }}>
    <Typography variant="Note">{label}</Typography>
    {children}
  </View>
);
