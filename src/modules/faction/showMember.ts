/*
 * Turns member data into what a view shows. showHead and showOnline write straight to the widgets
 * handed to them, while renamed just reads the last rename reply and returns a string or null.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { msToDayHourMin } from "../common/timeFormats";
import { RenameModel } from "../rename/RenameModel";
import type { CompHead } from "../widgets/CompHead";
import type { Member } from "./messages";

/**
 * The pattern picks two slots of the member tuple by position: base is index 5 and look is index
 * 7, so a change in the tuple's order breaks it without a word.
 */
export function showHead(head: CompHead, [, , , , , base, , look]: Member): void {
  head.visible = !!look;
  // Without a look the head is hidden and keeps its former icon, which is harmless until it is
  // shown again with a new look.
  if (look) {
    head.setHeadIcon(look[8], look[1]);
    head.setHeadBg(look[7]);
  }
  // Runs even for a hidden head; the zeros stop a reused head from keeping the VIP mark of the
  // member shown before.
  head.setVip(base?.[10] ?? 0, base?.[5] ?? 0);
}

/** How long a member has been away. */
export function showOnline(text: Text, isOnline: boolean, lastLogout: number): void {
  // Both times must be on the same clock and in the same unit, since their plain difference is
  // formatted.
  const away = isOnline ? 0 : GlobalData.serverTime - lastLogout;
  text.text = isOnline ? "在线" : `离线${msToDayHourMin(away, 1)}`;
  text.color = isOnline ? "#2be45e" : "#b8bfc9";
}

/** The new name, when the notice that has come is about this member. */
export function renamed(member: Member | null): string | null {
  // With no reply yet the empty array leaves id undefined.
  const [id, name] = RenameModel.instance.updateNameReply ?? [];
  // Null means "no news", whether the member is missing, the id differs or the reply has no name.
  // An empty name still comes back as "", because ?? replaces just null and undefined.
  return member && id === member[0] ? (name ?? null) : null;
}
