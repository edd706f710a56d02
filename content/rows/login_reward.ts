import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER, STRENGTHENING] = [90240001, 90330001, 11140001];
const CUMULATIVE = 2401;
const DAYS = 60;
const WEEK = 7;

export default {
  ...opens({ 902341: {} }),
  day_gift: Array.from({ length: DAYS }, (_, before) => {
    const day = before + 1;
    const times = day % WEEK === 0 ? 5 : 1;
    return {
      id: CUMULATIVE * 1000 + day,
      kind: CUMULATIVE,
      day,
      reward: [
        [BOUND_INGOT, 20 * times] as const,
        [COPPER, 10_000 * times] as const,
        [STRENGTHENING, 2 * times] as const,
      ],
    };
  }),
} satisfies Content;
