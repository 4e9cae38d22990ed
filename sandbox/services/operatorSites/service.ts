import { defineService } from '../../frame/service';
import { rewardsSite } from './rewardsSite';
import { storeSite } from './storeSite';
import { E_SHOP, FOOD_ORDERING, SERVICE_BOOKING } from './stores';

/** The sites that the in-app browser treats specially. Booking is the one without single sign-on. */
export default defineService({
  sites: {
    rewards: rewardsSite,
    food: storeSite(FOOD_ORDERING),
    shop: storeSite(E_SHOP),
    booking: storeSite(SERVICE_BOOKING),
  },
});
