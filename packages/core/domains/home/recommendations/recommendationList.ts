import type { RecommendationItem } from './recommendationItem';

export interface RecommendationList {
  /** The picks of the recommendation service, or the cards of the content carousel that stands in for them. */
  items: RecommendationItem[];
  id: string;
  title: string;
  itemOrder: 'default';
  /** Behind the section's view-more control. */
  redirectionURL?: string;
}
