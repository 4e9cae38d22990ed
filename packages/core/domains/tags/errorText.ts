/** A failure as analytics reports it. A refused request fails with its envelope, not with an `Error`. */
export const errorText = (error: unknown) => (error instanceof Error ? String(error) : JSON.stringify(error));
