import Check from 'lucide-react-native/icons/check';
import Square from 'lucide-react-native/icons/square';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';

/** Only the box. The row that it stands in takes the press and the role. */
export function CheckBox({ isChecked }: { isChecked: boolean }) {
  return (
    <View>
      <Square
        size={20}
        color={isChecked ? COLORS.darkBlue : COLORS.darkGray}
        fill={isChecked ? COLORS.darkBlue : 'none'}
      />
      {isChecked && (
        <View style={[StyleSheet.absoluteFill, styles.tick]}>
          <Check size={12} strokeWidth={4} color={COLORS.white} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tick: { alignItems: 'center', justifyContent: 'center' } });
