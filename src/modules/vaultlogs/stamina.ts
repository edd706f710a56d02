import { BOUND_INGOT } from "../player/currencies";

/** What more stamina costs: so much for so much, a few times a day. */
export const staminaOffer = { price: [BOUND_INGOT, 50], gain: 5, perDay: 3 } as const;
