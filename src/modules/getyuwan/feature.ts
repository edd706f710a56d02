import type { Feature } from "../core/Feature";
import { getyuwanFacts } from "./facts";

export default {
  entries: {
    409: { countdown: { kind: 0, event: "GETYUWAN_UPDATE", left: untilGift } },
  },
} satisfies Feature;

function untilGift(): number {
  const gift = getyuwanFacts.gift();
  return gift?.awardStat === 0 ? gift.time : 0;
}
