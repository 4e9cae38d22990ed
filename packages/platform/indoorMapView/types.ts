import type { ComponentType, ReactElement, Ref } from 'react';

/** What the map highlights: places, a brand's stores or a category. */
export interface MapRequest {
  poiIds?: string[];
  brandId?: string;
  poiCategory?: string;
}

export interface IndoorMapHandle {
  /** Android only: makes the map inside the view. */
  create(): void;
}

export interface IndoorMapViewProps {
  mapInfos: MapRequest;
  /** Drawn wherever the native view is missing. */
  standIn: ReactElement;
  ref?: Ref<IndoorMapHandle>;
}

export type IndoorMapViewComponent = ComponentType<IndoorMapViewProps>;
