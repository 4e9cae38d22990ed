/*
 * Fills the navigator's header with the app's own title and buttons, and returns the navigation
 * object for the screen's further use. The options pass through one effect, which applies the
 * defaults and hands the same options to the left and right parts, so these decide for themselves
 * which button to show.
 */
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useLayoutEffect } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Typography } from '../atoms/Typography';
import { HeaderLeftButton, type HeaderLeftOptions } from '../organisms/header/HeaderLeftButton';
import { HeaderRightItem, type HeaderRightOptions } from '../organisms/header/HeaderRightItem';
import { COLORS } from '../tokens/colors';

export interface HeaderOptions extends HeaderLeftOptions, HeaderRightOptions {
  headerShown?: boolean;
  headerStyle?: ViewStyle & { backgroundColor?: string };
  headerTitle?: string;
  headerTitleAlign?: 'center' | 'left';
  headerTitleStyle?: StyleProp<TextStyle>;
  headerTintColor?: string;
  headerBackTitleVisible?: boolean;
}

/**
 * One shared object keeps its identity between renders. A literal as the default would be new each
 * time and run the effect again.
 */
const NO_OPTIONS: HeaderOptions = {};

/** Gives the calling screen the app's header. A screen states only what differs. */
export function useHeaderNavigationV2(options = NO_OPTIONS) {
  const navigation = useTypedNavigation();

  // A layout effect runs before the screen is painted, so the navigator's default header does not
  // flash up first.
  useLayoutEffect(() => {
    const { headerShown = true, headerTitleAlign = 'center', headerTintColor = COLORS.white } = options;
    // The navigator's own back button is hidden because the left part draws one. The caller's
    // header style is spread last, so it can replace the dark blue background.
    navigation.setOptions({
      headerShown,
      headerTitleAlign,
      headerTintColor,
      headerStyle: { backgroundColor: COLORS.darkBlue, ...options.headerStyle },
      headerShadowVisible: false,
      headerBackVisible: false,
      headerBackButtonDisplayMode: options.headerBackTitleVisible ? 'default' : 'minimal',
      // Without a title the text has no heading role, so a screen reader meets no empty heading.
      headerTitle: () => (
        <Typography
          role={options.headerTitle ? 'heading' : undefined}
          variant="header7"
          numberOfLines={2}
          style={[{ textAlign: headerTitleAlign }, options.headerTitleStyle]}
        >
          {options.headerTitle}
        </Typography>
      ),
      headerLeft: () => (
        <HeaderLeftButton options={options} tintColor={headerTintColor} goBack={navigation.goBack} />
      ),
      headerRight: () => <HeaderRightItem options={options} tintColor={headerTintColor} />,
    });
  }, [navigation, options]);

  return navigation;
}
