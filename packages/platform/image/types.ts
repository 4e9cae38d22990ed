import type { ComponentType, PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

/** What the bundler answers to `require` of a picture file. */
export type ImageAsset = number | string | { uri: string };

/** A picture that ships with the app, with the size that it is drawn at unless told otherwise. */
export interface BundledImage extends ImageSize {
  asset: ImageAsset;
}

export interface RemoteImage {
  uri?: string | null;
}

export type ImageSource = BundledImage | RemoteImage;
export type ResizeMode = 'cover' | 'contain' | 'stretch';

export interface ImageProps {
  source: ImageSource;
  /** Must give the view its size: the picture does not. */
  style?: StyleProp<ViewStyle>;
  resizeMode?: ResizeMode;
  tint?: string;
  blurRadius?: number;
  /** Without one the picture is decoration, which screen readers skip. */
  label?: string;
  testID?: string;
  /** With the picture's own size, when that can be read. */
  onLoad?(size: ImageSize | undefined): void;
  onError?(): void;
}

/** Draws SVG and bitmap pictures. Downloads go through one cache that all views share. */
export type ImageComponent = ComponentType<ImageProps>;

/** Draws its children in grey tones. */
export type GrayscaleComponent = ComponentType<PropsWithChildren<{ style?: StyleProp<ViewStyle> }>>;
