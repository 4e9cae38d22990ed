/*
 * Picks the component that draws a row of the search list and tells the list how tall the row is.
 * Headings, dividers and similar rows take both answers from one table, so the space the list
 * reserves matches the height they are drawn with. Other rows count as SUGGESTION_HEIGHT and are
 * told apart by the transport data they carry.
 */
import type { RowType, UniversalSearchRow } from '@tarvo/core/domains/search/rows';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SUGGESTION_HEIGHT } from '../UniversalSearchSuggestion';
import { BusSearchRenderer } from './BusSearchRenderer';
import { CoachSearchRenderer } from './CoachSearchRenderer';
import { FerrySearchRenderer } from './FerrySearchRenderer';
import { FlightSearchRenderer } from './FlightSearchRenderer';
import { GeneralSearchRenderer } from './GeneralSearchRenderer';
import { DateSeparator, SectionDivider, SectionHeader, ViewMoreButton } from './groupingRows';
import type { RendererProps } from './rendererParts';

/**
 * A type missing here is treated as a search result. The divider's height is one unit for the line
 * plus c12 above and below it.
 */
const GROUPING_ROWS: Partial<Record<RowType, { height: number; Renderer: ComponentType<RendererProps> }>> = {
  'view-more': { height: 24, Renderer: ViewMoreButton },
  divider: { height: 1 + 2 * SPACINGS.c12, Renderer: SectionDivider },
  'section-header-main': { height: 40, Renderer: SectionHeader },
  'section-header': { height: 42, Renderer: SectionHeader },
  'date-separator': { height: 52, Renderer: DateSeparator },
};

export const heightOfRow = ({ type }: UniversalSearchRow) => GROUPING_ROWS[type]?.height ?? SUGGESTION_HEIGHT;

export function SearchRow({ result, searchKeywords }: RendererProps) {
  const { type, category, flightData, ferryData, coachData, busData } = result;
  const grouping = GROUPING_ROWS[type];

  // Tested first, so a type in the table wins over any transport data on the row.
  if (grouping)
    return (
      <View style={[styles.grouping, { height: grouping.height }]}>
        <grouping.Renderer result={result} searchKeywords={searchKeywords} />
      </View>
    );
  if (flightData) return <FlightSearchRenderer flight={flightData} searchKeywords={searchKeywords} />;
  if (ferryData) return <FerrySearchRenderer ferry={ferryData} searchKeywords={searchKeywords} />;
  if (coachData) return <CoachSearchRenderer coach={coachData} searchKeywords={searchKeywords} />;
  if (busData) return <BusSearchRenderer bus={busData} searchKeywords={searchKeywords} />;
  // A row without transport data whose category is not 'general' draws nothing.
  return category === 'general' ? (
    <GeneralSearchRenderer result={result} searchKeywords={searchKeywords} />
  ) : null;
}

const styles = StyleSheet.create({ grouping: { justifyContent: 'center' } });
