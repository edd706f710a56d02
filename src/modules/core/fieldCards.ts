import { GlobalData } from "../../base/GlobalData";

/** Cards that come up over the field by themselves, the most urgent first. They share a place: only one shows at a time. */
const CARDS = ["guide", "guild", "item", "boss", "partner"] as const;
type FieldCard = (typeof CARDS)[number];

const there = new Set<FieldCard>();

export function setFieldCard(card: FieldCard, isThere: boolean): void {
  if (there.has(card) === isThere) return;
  if (isThere) there.add(card);
  else there.delete(card);
  GlobalData.dispatcher.event("FIELD_CARDS_CHANGE");
}

export const isFrontCard = (card: FieldCard): boolean => CARDS.find((each) => there.has(each)) === card;
