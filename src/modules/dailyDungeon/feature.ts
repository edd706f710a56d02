import type { Feature } from "../core/Feature";

/** The trials share one window. */
const TRIALS = [24, 25, 219, 220, 221, 20350, 20340];

export default {
  ways: Object.fromEntries(TRIALS.map((id) => [id, () => 63])),
} satisfies Feature;
