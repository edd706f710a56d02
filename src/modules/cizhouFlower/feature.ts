import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getItemNameById } from "../common/items";
import type { Feature } from "../core/Feature";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";

const RECEIVED = 88010;

export default {
  entries: { 88000: { flash: { event: "ActivityCizhouFlowerSend", html: whatHasCome } } },
} satisfies Feature;

/** Names the flower that this time's activity is about. */
function whatHasCome(): string | null {
  const flower = ActivityOpenModel.instance.getActivityInfo(RECEIVED)?.[5][0];
  if (typeof flower !== "number") return null;
  return `收到了很多${formatHtmlStrByColor("#2be45e", getItemNameById(flower))},来看看是谁送的吧`;
}
