import type { ContentfulLink, FeedbackConfigItem } from '@tarvo/api/records';
import { isIOS } from '../../device/platform';

interface FeedbackOutcome {
  title?: string;
  buttonTitle?: string;
  link?: ContentfulLink;
}

/** What follows a submitted rating. Only a high one leads on to the link. */
export function feedbackOutcome(config: FeedbackConfigItem, rating: number): FeedbackOutcome {
  if (rating < (config.splitFeedbackRating ?? 0)) {
    return { title: config.belowRequiredStarMessage, buttonTitle: config.belowRequiredStarButtonTitle };
  }
  return {
    title: config.aboveRequiredStarMessage,
    buttonTitle: config.aboveRequiredStarButtonTitle,
    link: isIOS() ? config.iOSLink : config.androidLink,
  };
}
