import { Typography } from '@tarvo/ui/atoms/Typography';
import { colors } from '@tarvo/ui/tokens/legacyColors';
import { StyleSheet, View } from 'react-native';

/** What the general stack shows when it is opened without a screen. */
export function PlaceholderScreen() {
  return (
    <View style={styles.page}>
      <Typography variant="body6" style={styles.text}>
        Temporary Placeholder
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.theme.appBackground },
  text: { color: colors.theme.dimmedText },
});
