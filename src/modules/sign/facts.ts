/** From when on the sign-in of the event can be done, on the server's clock. */
export const signFacts = { start: (): number => Number.POSITIVE_INFINITY };
