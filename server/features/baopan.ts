/*
 * Runs two prize plates whose state lasts for a week: bars, emptied pools, the last claimed task
 * and the player's own wins. A draw checks everything first, then rolls one prize at a time,
 * charges for what came out, hands it over and records it. Draws on the spirit plate also fill the
 * spirit bar, which makes its tasks due one after another. A successful draw and each claim send
 * the plates' state again, because the client shows bars that change with both.
 */
import * as messages from "../../src/modules/baopan/messages";
import { wins } from "../../src/modules/cizhouDraw/messages";
import { BaopanCfg, PLATE_POOLS, type PlatePrize } from "../../src/modules/config/BaopanCfg";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { DRAWN, TOLD } from "./gains";
import { pick, winsOf, won } from "./lottery";
import { sendsUnclaimed } from "./unclaimed";

const [LUCK, SPIRIT] = [1, 2];
const FUNCTIONS: Readonly<Record<number, number>> = { [LUCK]: 902521, [SPIRIT]: 902522 };
const MOST_AT_ONCE = 50;
const OWN_WINS = 20;

const drawn = deed("plate");
const week = weekPart("plates", () => ({
  luck: 0,
  spirit: 0,
  lastTask: 0,
  used: {} as Record<number, number>,
  wins: {} as Record<number, (readonly [itemId: number, count: number])[]>,
}));

// Picks the rewards that were reached but not claimed, by the same two tests as a claim: a task
// above lastTask whose rewardCount the spirit bar has met.
sendsUnclaimed(weeks(), "天元宝盘", (player) => {
  const { spirit, lastTask } = week(player);
  return BaopanCfg.instance
    .tasksOf(SPIRIT)
    .filter(({ taskId, rewardCount }) => taskId > lastTask && spirit >= rewardCount)
    .map(({ reward }) => reward);
});

function tell(player: Player): void {
  const { luck, used, spirit, lastTask } = week(player);
  // Object keys are strings, so the pool numbers are turned back before they are sent.
  player.send(messages.plates, [
    luck,
    Object.entries(used).map(([pool, count]) => [Number(pool), count] as const),
    spirit,
    lastTask,
  ]);
}
keepsTold(tell);
answer(messages.askPlates, tell);

const leftOf = (player: Player, pool: number): number =>
  BaopanCfg.instance.limitOf(SPIRIT, pool) - (week(player).used[pool] ?? 0);

/** A full bar of luck brings a great prize; the pools of the other plate run dry, and are filled anew together. */
function drawOnce(player: Player, type: number): PlatePrize | null {
  const part = week(player);
  // These are shallow copies: pick gets new prize objects, but the reward arrays inside are still
  // those of the config.
  const prizes = BaopanCfg.instance.prizesOf(type).map((prize) => ({ ...prize }));
  if (type === LUCK) {
    // The bar is tested before the roll. With a luckyPool of 30, thirty misses bring luck from 0
    // to 30, and the next draw picks among the great prizes alone. Without a config row the limit
    // is 0 and the draw is due at once.
    const isDue = part.luck >= (BaopanCfg.instance.getCfg(LUCK)?.luckyPool ?? 0);
    const prize = pick(isDue ? prizes.filter(({ isGreat }) => isGreat) : prizes);
    // A great prize that comes by chance empties the bar as well as one that was due.
    part.luck = isDue || prize?.isGreat ? 0 : part.luck + 1;
    return prize;
  }
  // The third number of a reward is its pool. A pool with a limit of 3 and 2 used still takes
  // part; at 3 its prizes drop out of the roll.
  const prize = pick(prizes.filter(({ reward }) => leftOf(player, reward[2]) > 0));
  if (!prize) return null;
  const [, , pool] = prize.reward;
  part.used[pool] = (part.used[pool] ?? 0) + 1;
  part.spirit++;
  // Tested after the count has gone up, so the draw that empties the last pool also refills them
  // all. Otherwise the next draw would have no prizes left to roll.
  if (PLATE_POOLS.every((each) => leftOf(player, each) <= 0)) part.used = {};
  return prize;
}

function draw(player: Player, count: number, type: number): [code: number, rewards: messages.PlateReward[]] {
  // A plate without a row or a cost ends with a price of 0, which the check below refuses, so
  // nothing can be drawn for free.
  const [[material = 0, price = 0] = []] = BaopanCfg.instance.getCfg(type)?.cost ?? [];
  const isFair = count > 0 && count <= MOST_AT_ONCE && isFunctionOpen(player, FUNCTIONS[type] ?? 0);
  if (!isFair || price === 0) return [REFUSED, []];
  if (countOf(player, material) < price * count) return [TOO_POOR, []];
  // Room is asked for all prizes the plate can bring, not for those drawn: rolling already changes
  // luck and pools, so a refusal has to come before it.
  const possible = BaopanCfg.instance.prizesOf(type).map(({ reward: [itemId, each] }) => [itemId, each] as const);
  if (!hasRoom(player, possible)) return [NO_ROOM, []];
  // Each roll sees the state its forerunner left, so the luck bar can fill and empty again in the
  // middle of one request.
  const prizes = Array.from({ length: count }, () => drawOnce(player, type)).filter((prize) => prize !== null);
  // Only prizes that came out are paid for: ten rolls with one null cost nine times the price.
  spend(player, [[material, price * prizes.length]]);
  const gains = prizes.map(({ reward: [itemId, each] }) => [itemId, each] as const);
  give(player, gains, DRAWN);
  drawn(player, prizes.length);
  won(player, `plate${type}`, bestOf(type), gains);
  const own = week(player).wins;
  // The newest wins stand at the end, and older ones beyond OWN_WINS fall off the front.
  own[type] = [...(own[type] ?? []), ...gains].slice(-OWN_WINS);
  return [0, prizes.map(({ reward }) => reward)];
}

const bestOf = (type: number): number[] =>
  BaopanCfg.instance.prizesOf(type).flatMap(({ reward: [itemId], isGreat }) => (isGreat ? [itemId] : []));

/** A finger on the button sends more than there is to pay for: that is no news. */
answer(messages.drawPlate, (player, [count, type]) => {
  const [code, rewards] = draw(player, count, type);
  if (code === TOO_POOR) return;
  if (code === 0) tell(player);
  player.send(messages.plateDrawn, [code, rewards, type]);
});

answer(messages.claimPlateTask, (player, [type]) => {
  const part = week(player);
  // lastTask is a mark that moves upward, so the first task above it is taken. This relies on
  // tasksOf listing the tasks by rising taskId.
  const task =
    type === SPIRIT ? BaopanCfg.instance.tasksOf(type).find(({ taskId }) => taskId > part.lastTask) : undefined;
  const isDue = task !== undefined && part.spirit >= task.rewardCount;
  const code = !isDue ? REFUSED : hasRoom(player, [task.reward]) ? 0 : NO_ROOM;
  if (task && code === 0) {
    part.lastTask = task.taskId;
    give(player, [task.reward], TOLD);
  }
  // The answer goes out on refusal too, with the mark unchanged.
  player.send(messages.plateTaskClaimed, [code, type, part.lastTask]);
  tell(player);
});

answer(messages.askPlateWins, (player, [type]) => {
  if (!FUNCTIONS[type]) return;
  // Each win is wrapped in a list of its own, as the message takes a name with several gains.
  const all = winsOf(player, `plate${type}`, bestOf(type)).map(
    ([name, itemId, count]) => [name, [[itemId, count]]] as const,
  );
  const own = (week(player).wins[type] ?? []).map((gain) => [player.role.name, [gain]] as const);
  player.send(wins, [all, type, own]);
});

/** Both bars are half full, and he can draw by the fifty. */
veteran((player) => {
  const [[material = 0] = []] = BaopanCfg.instance.getCfg(LUCK)?.cost ?? [];
  if (material > 0) give(player, [[material, 120]], 0);
  // Object.assign leaves the wins of the week as they are.
  Object.assign(week(player), { luck: 30, spirit: 14, lastTask: 1, used: { 1: 1, 3: 2 } });
});
