/*
 * Describes what a transport card can be given: display values, switches for its form, callbacks
 * and style overrides. The card hands the set on to its parts, and each picks what it draws. Every
 * card prop is optional, so a part must cope with its absence.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';

export interface JourneyPort {
  label: string;
  value: string;
  viaText?: string;
}

export interface JourneyStatus {
  text: string;
  /**
   * The key must be present even when there is no colour to give.
   */
  color: string | undefined;
  isBlink: boolean;
}

export interface TransportDetailCardProps {
  date?: { value: string; previousValue?: string };
  port?: JourneyPort;
  status?: JourneyStatus;
  carousel?: ReactNode;
  /** Beside the carousel, on the mini card only. */
  miniRightContent?: ReactNode;
  mainContent?: ReactNode;
  isMini?: boolean;
  /** False gives the plain panel of coaches and ferries. */
  isFlightTicket?: boolean;
  hasTag?: boolean;
  /**
   * The header tests only the object, so a tag with a null name still takes its place.
   */
  tag?: { name?: string | null } | null;
  isLinkable?: boolean;
  isLinked?: boolean;
  onPressLink?(): void;
  bannerImage?: string;
  onBannerPress?(): void;
  isLoading?: boolean;
  onPress?(): void;
  backgroundImage?: ImageKey;
  backgroundImageStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  flightCardBottomContainerStyle?: StyleProp<ViewStyle>;
  loadingAnimationContainerStyle?: StyleProp<ViewStyle>;
}
