/*
 * Tells the notices and redeems gift codes. The codes that a role has used are kept in its own
 * part, so the check for a second use outlasts a session.
 */
import { askNotices, codeRedeemed, notices, redeemCode } from "../../src/modules/announcement/messages";
import { rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { news } from "../notices";
import { give } from "./bag";
import { giftCodes } from "./giftCodes";

const UNKNOWN = 44201;
const USED = 44202;
const SILENT = 0;

const redeemed = rolePart("giftCodes", (): string[] => []);

answer(askNotices, (player) => {
  // Numbers follow the order of the list before it is turned round, so the last notice comes first
  // and has the highest number.
  player.send(notices, [news.map(({ title, text }, i) => [i + 1, title, text] as const).toReversed()]);
});

/** Each code once for every role. */
answer(redeemCode, (player, [typed]) => {
  // Spaces around it and small letters don't matter, which requires the keys of giftCodes to be in
  // capitals.
  const code = typed.trim().toUpperCase();
  const gifts = giftCodes.get(code);
  const refusal = gifts ? (redeemed(player).includes(code) ? USED : 0) : UNKNOWN;
  if (gifts && refusal === 0) {
    redeemed(player).push(code);
    give(player, gifts, SILENT);
  }
  player.send(codeRedeemed, [refusal === 0 ? (gifts ?? []) : [], refusal]);
});
