const LINKED = ['ASSOCIATION_SUCCESS', 'ASSOCIATION_PENDING', 'ASSOCIATION_SENT', 'DISSOCIATION_FAILED'];

/** A link that is on its way counts, and so does one that could not be removed. */
export const isLuggoFlightLinked = (linkStatus?: string | null) => LINKED.includes(linkStatus ?? '');
