/*
 * Turns a ferry record into the props of the common list card; the agent gives the logo, and the
 * record itself the operating and code-share numbers.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { useFerryMetaUtil } from '@tarvo/core/domains/schedules/ferries/useFerryMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { memo } from '@tarvo/ui/memo';
import type { ListCardProps } from './cardProps';
import { TransportListCard } from './TransportListCard';

export const FerryListCard = memo(function FerryListCard(props: ListCardProps<OperatingFerry>) {
  const { item } = props;
  const { t } = useSprintfTranslation();
  const { getFerryAgent, port } = useFerryMetaUtil(item);
  // The hooks above also run without an item, so that their order holds when the skeleton gives
  // way to the card.
  if (!item) return <TransportListCard type="ship" isSkeleton />;

  // Without code shares the optional chain yields undefined, and the number row leaves that text
  // out. The counter is named for departures only.
  return (
    <TransportListCard
      {...props}
      type="ship"
      arrival={item.arrival}
      operatingNumber={item.operatingAgentFerryNumber}
      codeShareNumbers={item.codeShareFerries?.map((share) => share.codeShareFerryNumber)}
      operatorIconUrl={getFerryAgent(item.operatingAgent)?.logo?.url}
      location={port?.name ?? ''}
      gate={item.arrival ? '' : t('ferry_list_item_counter')}
      time={{ value: item.displayTime }}
    />
  );
});
