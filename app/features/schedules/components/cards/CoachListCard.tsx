/*
 * Turns a coach record into the props of the common list card, looking up the agent's name, the
 * logo and the port on the way.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { useCoachMetaUtil } from '@tarvo/core/domains/schedules/coaches/useCoachMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { memo } from '@tarvo/ui/memo';
import type { ListCardProps } from './cardProps';
import { TransportListCard } from './TransportListCard';

export const CoachListCard = memo(function CoachListCard(props: ListCardProps<OperatingCoach>) {
  const { item } = props;
  const { t } = useSprintfTranslation();
  const { getCoachAgent, agentLogo, port } = useCoachMetaUtil(item);
  // A missing item gives a skeleton, but only after the hooks have run, as their order must not
  // change once the item arrives.
  if (!item) return <TransportListCard type="coach" isSkeleton />;

  // The values set after the spread win over props of the same name. Only departures name a
  // service desk.
  return (
    <TransportListCard
      {...props}
      type="coach"
      arrival={item.arrival}
      operatingNumber={getCoachAgent(item.operatingAgent)?.name ?? ''}
      operatorIconUrl={agentLogo?.url}
      location={port ?? ''}
      gate={item.arrival ? '' : t('coach_list_item_service_desk')}
      time={{ value: item.displayTime }}
    />
  );
});
