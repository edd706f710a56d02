/*
 * Gives the weekly panel and its items one common way to the event named "cumulate" and to the
 * state of its tiers.
 */
import type { ClaimState } from "../widgets/Claimable";
import { PayEventModel, type PayTier } from "./PayEventModel";
import { type PayEvent, payEvents } from "./payEvents";

/** The sum of all payments of a week. */
export const cumulated = (): PayEvent => {
  const event = payEvents.find(({ name }) => name === "cumulate");
  if (!event) throw new Error("payments aren't summed up");
  return event;
};

export const stateOfSum = (tier: PayTier): ClaimState => PayEventModel.instance.stateOf(cumulated(), tier);
