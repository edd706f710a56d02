/*
 * Serves a prize wheel with one free draw a day and further draws for money paid, and milestones
 * that grow with the draws of the day. What belongs to the day (the free draw, the wealth, the
 * claims) lives in a day part, while recent wins and the number of paid draws used stay with the
 * role. A draw raises the wealth, which makes milestones ready to claim; those still ready are
 * handed to sendsUnclaimed. The state is told anew after each draw, claim and payment.
 */
import { PayRewardCfg, payRewardWeightCfg } from "../../src/modules/config/PayRewardCfg";
import * as messages from "../../src/modules/pay_reward/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { DRAWN, TOLD } from "./gains";
import { pick, winsOf, won } from "./lottery";
import { onPayment, paidSince } from "./recharge";
import { sendsUnclaimed } from "./unclaimed";

const FUNCTION = 902340;
const TEN = 10;
const WINS_KEPT = 50;
const LOTTERY = "wheel";

const today = dayPart("pay_reward", () => ({ usedFree: false, wealth: 0, claimed: [] as number[] }));
/** Draws were paid for: they don't go with the day. */
const kept = rolePart("pay_reward_wins", () => ({ wins: [] as messages.Won[], drawn: 0 }));

/** The rarest prize is told to everybody. */
const best = (): number[] => {
  // The list is copied because sort works in place and would change the order of the configured
  // slots, whose positions draw sends.
  const [rarest] = [...payRewardWeightCfg.instance.getWeightCfgs()].sort((a, b) => a.weight - b.weight);
  return rarest ? [rarest.item[0] ?? 0] : [];
};

/**
 * Worked out from all that was paid, so a payment needs no booking here: 25 yuan at ten a draw
 * give 2, and with one used 1 is left. The remainder of 5 counts towards the next draw.
 */
const drawsLeft = (player: Player): number => Math.floor(paidSince(player) / messages.YUAN_A_DRAW) - kept(player).drawn;

function stateOf(player: Player, { grade, need }: { grade: number; need: number }): ClaimState {
  const { wealth, claimed } = today(player);
  // Claimed is asked first, as the wealth stays above the need after a claim.
  return claimed.includes(grade) ? ClaimState.claimed : wealth >= need ? ClaimState.ready : ClaimState.notYet;
}

sendsUnclaimed(days(), "财富值奖励", (player) =>
  PayRewardCfg.instance.rows
    .filter((row) => stateOf(player, row) === ClaimState.ready)
    .flatMap(({ rewards }) => rewards),
);

function tell(player: Player): void {
  const { usedFree, wealth } = today(player);
  const milestones = PayRewardCfg.instance.rows.map((row) => [row.grade, stateOf(player, row)] as const);
  player.send(messages.wheelState, [drawsLeft(player), !usedFree, wealth, milestones]);
}

function draw(player: Player, kind: number): readonly [code: number, notes: readonly messages.Note[]] {
  const [part, own] = [today(player), kept(player)];
  // Just a single draw can be free, and the free one goes before those paid for. Any kind other
  // than 0 means ten draws, which need ten paid ones.
  const isFree = kind === 0 && !part.usedFree;
  const count = kind === 0 ? 1 : TEN;
  if (!isFunctionOpen(player, FUNCTION) || (!isFree && drawsLeft(player) < count)) return [REFUSED, []];
  const slots = payRewardWeightCfg.instance.getWeightCfgs();
  const notes = Array.from({ length: count }, (): messages.Note => {
    const row = pick(slots);
    return [row?.item[0] ?? 0, row?.item[1] ?? 0, row ? slots.indexOf(row) : 0];
  });
  const gains = notes.map(([itemId, amount]) => [itemId, amount] as const);
  // The prizes are already picked, but nothing is booked yet, so a full bag costs neither the free
  // draw nor a paid one.
  if (!hasRoom(player, gains)) return [NO_ROOM, []];
  if (isFree) part.usedFree = true;
  else own.drawn += count;
  // The free draw counts for the milestones too.
  part.wealth += count;
  // Newest first, so the cut drops the oldest.
  own.wins = [...gains, ...own.wins].slice(0, WINS_KEPT);
  give(player, gains, DRAWN);
  won(player, LOTTERY, best(), gains);
  return [0, notes];
}

function claim(player: Player, grade: number): number {
  const row = PayRewardCfg.instance.rows.find((milestone) => milestone.grade === grade);
  if (!row || stateOf(player, row) !== ClaimState.ready) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  today(player).claimed.push(grade);
  give(player, row.rewards, TOLD);
  return 0;
}

keepsTold(tell);
onPayment.push(tell);

answer(messages.askWheel, tell);
answer(messages.drawWheel, (player, [kind]) => {
  player.send(messages.drawn, draw(player, kind));
  tell(player);
});
answer(messages.askOwnWins, (player) => player.send(messages.ownWins, [kept(player).wins]));
answer(messages.askAllWins, (player) => player.send(messages.allWins, [winsOf(player, LOTTERY, best())]));
answer(messages.claimWealth, (player, [grade]) => {
  player.send(messages.wealthClaimed, [claim(player, grade)]);
  tell(player);
});

/** Six draws are left; two milestones are reached, and one of them is claimed. */
veteran((player) => {
  // Relies on drawn still being 0, when drawsLeft is the whole number paid for: with 2 of them
  // drawn becomes -4, and 2 + 4 leaves six.
  kept(player).drawn = drawsLeft(player) - 6;
  Object.assign(today(player), { wealth: 7, claimed: [1] });
});
