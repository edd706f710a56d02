/*
 * Pays tiers of rewards for what a player has paid since the day began. The open day picks the
 * table row, and stateOf works out each tier afresh from that row, the payments and the claimed
 * tiers. The status message, the claim and the sending of unclaimed rewards all rely on that one
 * state, so they agree on what is due.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { askDayPay, claimDayPay, type DayPayTier, dayPay, dayPayClaimed } from "../../src/modules/day_pay/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { openDay } from "./player";
import { onPayment, paidSince } from "./recharge";
import { sendsUnclaimed } from "./unclaimed";

const FUNCTION = 111;
const [CLOSED, RUNNING] = [0, 2];
/** Each kind of days lasts two of them, as the ranking does that it serves. */
const DAYS_EACH = 2;

const today = dayPart("day_pay", () => ({ claimed: [] as number[] }));

function rowOf(player: Player) {
  const rows = DataCfg.rows("day_pay");
  // Open days 1 and 2 give index 0, days 3 and 4 index 1, and after the last row the first follows
  // again. An empty table yields undefined, which callers must allow for.
  return rows[Math.floor((openDay(player, days().begin) - 1) / DAYS_EACH) % Math.max(1, rows.length)];
}

function stateOf(player: Player, tier: number): ClaimState {
  const need = rowOf(player)?.amounts[tier];
  // Claimed is asked first, because a taken tier still meets its amount and would otherwise look
  // ready again.
  if (today(player).claimed.includes(tier)) return ClaimState.claimed;
  return need !== undefined && paidSince(player, days().begin) >= need ? ClaimState.ready : ClaimState.notYet;
}

function rewardsOf(player: Player, tier: number) {
  const row = rowOf(player);
  return [row?.rewards1, row?.rewards2, row?.rewards3][tier] ?? [];
}
sendsUnclaimed(days(), "每日充值", (player) =>
  (rowOf(player)?.amounts ?? []).flatMap((_, tier) =>
    stateOf(player, tier) === ClaimState.ready ? rewardsOf(player, tier) : [],
  ),
);

function tell(player: Player): void {
  const row = rowOf(player);
  const tiers = (row?.amounts ?? []).map((_, tier): DayPayTier => [tier, stateOf(player, tier)]);
  const state = row && isFunctionOpen(player, FUNCTION) ? RUNNING : CLOSED;
  player.send(dayPay, [state, row?.id ?? 0, paidSince(player, days().begin), tiers]);
}

answer(askDayPay, tell);
keepsTold(tell);
onPayment.push(tell);

function claim(player: Player, tier: number): number {
  if (!isFunctionOpen(player, FUNCTION) || stateOf(player, tier) !== ClaimState.ready) return REFUSED;
  const rewards = rewardsOf(player, tier);
  if (!hasRoom(player, rewards)) return NO_ROOM;
  // Noted before the rewards go out, and only after the check for room, so a full bag leaves the
  // tier claimable.
  today(player).claimed.push(tier);
  give(player, rewards, TOLD);
  return 0;
}

answer(claimDayPay, (player, [tier]) => {
  player.send(dayPayClaimed, [claim(player, tier)]);
  tell(player);
});

veteran((player) => {
  // Tiers count from 0, so this marks the first one as taken.
  if (player.role.account !== BACHELOR) today(player).claimed = [0];
});
