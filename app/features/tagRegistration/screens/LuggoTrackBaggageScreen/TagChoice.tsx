interface TagChoiceProps {
  data: LinkingData;
  selection: TagSelection;
  flight: OperatingFlightSegment;
  /** Where the bags leave the plane, or board it. */
  airportCode: string;
}

export function TagChoice({ data, selection, flight, airportCode }: TagChoiceProps) {
  const { t } = useSprintfTranslation();
  return (
    <>
      <Typography role="heading" variant="header3">{t('luggo_link_flight_search_flight_select_tag_header')}</Typography>
      <LuggoOptionList {...data.maintenance} luggos={data.tags} supportedLuggos={getSupportedTags(data.tags, flight, data.airports)} selectedLuggos={selection.tags}
        operatingFlightSegment={flight} selectedAirport={data.airports.find(({ iata }) => iata === airportCode)}
        onItemPress={selection.toggle} onItemEnabledStatusChange={selection.onEnabledStatusChange} />
    </>
  );
}
