/*
 * Draws one consent: a sentence with pressable links in it, and a switch beside it. The sentence
 * is put together twice from the same text and links, once as elements for the screen and once as
 * a plain string that labels the switch.
 */
import { replaceStringWithElement } from '@tarvo/core/text/replaceStringWithElement';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { ToggleSwitch } from '@tarvo/ui/atoms/ToggleSwitch';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ConsentLink {
  /** The placeholder of the text that the link stands in for. */
  marker: string;
  text: string;
  onPress(): void;
}

/** Of one size, since the links stand inside the sentence. */
export interface ConsentVariants {
  text: TextVariant;
  link: TextVariant;
}

interface ConsentRowProps {
  /** With its placeholders unfilled. */
  text: string;
  links: ConsentLink[];
  variants?: ConsentVariants;
  value: boolean;
  onValueChange(value: boolean): void;
  testID?: string;
}

/**
 * `switchProps` gathers the value, its change handler and the test ID, which go to the switch
 * unchanged.
 */
export function ConsentRow({
  text,
  links,
  variants = { text: 'body1', link: 'body3' },
  ...switchProps
}: ConsentRowProps) {
  // Each step works on the result of the step before, so several links can stand in one sentence.
  // Without links the bare text remains.
  const linked = links.reduce<ReactNode>(
    (parts, link) =>
      replaceStringWithElement(
        parts,
        link.marker,
        <LinkText variant={variants.link} onPress={link.onPress}>
          {link.text}
        </LinkText>,
      ),
    text,
  );
  const spoken = links.reduce((sentence, link) => sentence.replace(link.marker, link.text), text);

  return (
    <View style={styles.row}>
      <Typography variant={variants.text} style={styles.text}>
        {linked}
      </Typography>
      <ToggleSwitch
        {...switchProps}
        aria-label={spoken}
        trackColor={{ false: COLORS.darkGray, true: COLORS.darkBlue }}
        ios_backgroundColor={COLORS.darkGray}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c16 },
  text: { flex: 1 },
});
