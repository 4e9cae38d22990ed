/*
 * Lists the police number and, below it, one number shared by fire and ambulance. The card has no
 * press handler, so the numbers are for reading only.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TravelTipsCard } from './TravelTipsCard';
import { tipStyles } from './tipStyles';

/**
 * Both are shown exactly as given, so the caller has to supply a placeholder for a number it
 * lacks.
 */
interface EmergencyContactsCardProps {
  policeNumber: string;
  generalEmergencyNumber: string;
}

export function EmergencyContactsCard({ policeNumber, generalEmergencyNumber }: EmergencyContactsCardProps) {
  const { t } = useSprintfTranslation();
  return (
    <TravelTipsCard leftIcon="icHelpAndCourtesyPhones/icHelpAndCourtesyPhones">
      <Typography variant="small3">{t('flight_details_travel_tips_contact_police')}</Typography>
      <Typography variant="header3DarkBlue">{policeNumber}</Typography>
      <Typography variant="small3" style={tipStyles.nextBlock}>
        {t('flight_details_travel_tips_contact_fire_ambulance')}
      </Typography>
      <Typography variant="header3DarkBlue">{generalEmergencyNumber}</Typography>
    </TravelTipsCard>
  );
}
