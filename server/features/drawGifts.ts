import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { DrawGiftCfg, type SpaceGift, SpaceGiftCfg } from "../../src/modules/config/drawGiftTables";
import * as messages from "../../src/modules/draw/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { onCards, qualityOfUnit } from "./draws";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { rankings } from "./rankedBy";
import { onPayment, paidSince, sells, timesBought } from "./recharge";
import { sendsUnclaimed, sendUnclaimed } from "./unclaimed";

const [PARTNERS, SPIRITS] = [391, 460];
const TEN = 10;
const [BAD_LUCK, GOOD_LUCK] = [1, 2];
const RED = 5;
/** What red cards and better ones are worth in a draw of ten. */
const [RED_WORTH, BETTER_WORTH] = [10, 30];
const [BEST_DRAW, WORST_LUCK] = [4194304, 8388608];

// ---- for draws of ten

const kept = rolePart("drawGifts", () => ({
  /** Points, bad luck, and how good the latest ten cards were: -1 before the first. */
  counters: [0, 0, -1],
  best: 0,
  taken: [] as (readonly [type: number, gift: number])[],
}));

const tellGifts = (player: Player): void => {
  const { counters, taken } = kept(player);
  player.send(messages.gifts, [0, counters, taken]);
};
keepsTold(tellGifts);
answer(messages.askGifts, tellGifts);

function isDue(player: Player, { type, gift, need }: RowOf<"draw_gift">): boolean {
  const { counters, taken } = kept(player);
  const reached = counters[type - 1] ?? 0;
  // A draw without a single good card consoles; the day before it there is nothing to console for.
  const isReached = type - 1 === GOOD_LUCK && need === 0 ? reached === 0 : reached >= need;
  return isReached && !taken.some(([t, g]) => t === type && g === gift);
}

/** The next ten cards have a luck of their own: what that of the last ones has earned comes by letter. */
function settleLuck(player: Player): void {
  const waiting = DrawGiftCfg.instance
    .getGiftArray(GOOD_LUCK + 1)
    .filter((row) => row.price.length === 0 && isDue(player, row));
  for (const { type, gift } of waiting) kept(player).taken.push([type, gift]);
  sendUnclaimed(
    player,
    "欧气好礼",
    waiting.flatMap(({ rewards }) => rewards),
  );
}

onCards.push((player, funcId, units) => {
  if (funcId !== PARTNERS || units.length < TEN) return;
  const part = kept(player);
  for (let i = 0; i < units.length; i += TEN) {
    settleLuck(player);
    const qualities = units.slice(i, i + TEN).map(qualityOfUnit);
    const worth = qualities.reduce((sum, q) => sum + (q > RED ? BETTER_WORTH : q === RED ? RED_WORTH : 0), 0);
    const [points = 0, bad = 0] = part.counters;
    part.counters = [points + 1, bad + (worth === 0 ? 1 : 0), worth];
    part.best = Math.max(part.best, worth);
  }
  tellGifts(player);
});

rankings.set(BEST_DRAW, (player) => kept(player).best);
rankings.set(WORST_LUCK, (player) => kept(player).counters[BAD_LUCK] ?? 0);
eachPerson((person, place) => {
  Object.assign(kept(person), {
    counters: [40 - place, 26 - (place % 9) * 2, 0],
    best: Math.max(10, 90 - 10 * (place >> 1)),
  });
});

function takeGift(player: Player, type: number, gift: number): number {
  const row = DrawGiftCfg.instance.getGiftArray(type).find((each) => each.gift === gift);
  if (!row || !isDue(player, row) || !isFunctionOpen(player, PARTNERS)) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  if (row.price.length > 0 && !spend(player, row.price)) return TOO_POOR;
  kept(player).taken.push([type, gift]);
  give(player, row.rewards, TOLD);
  return 0;
}
answer(messages.claimGift, (player, [type, gift]) => {
  player.send(messages.giftClaimed, [takeGift(player, type, gift), type, gift]);
  tellGifts(player);
});

// ---- for draws of spirits, from Monday to Monday

const week = weekPart("spaceGifts", () => ({ draws: 0, taken: [] as number[] }));
const [DRAWS, YUAN] = [0, 1];
const FOR_PAYMENTS = 4;

const progressOf = (
  player: Player,
  { type, need }: SpaceGift,
): readonly [kind: number, reached: number, needed: number] =>
  type === FOR_PAYMENTS ? [YUAN, paidSince(player, weeks().begin), need] : [DRAWS, week(player).draws, need];

function tellSpace(player: Player): void {
  const rows = DataCfg.rows("space_gift").map((row) => [row.id, [progressOf(player, row)]] as const);
  player.send(messages.spaceGifts, [0, week(player).taken, [rows], weeks().end]);
}
keepsTold(tellSpace);
onPayment.push(tellSpace);
answer(messages.askSpaceGifts, tellSpace);

onCards.push((player, funcId, units) => {
  if (funcId !== SPIRITS) return;
  week(player).draws += units.length;
  tellSpace(player);
});

sendsUnclaimed(weeks(), "通灵好礼", (player) =>
  isFunctionOpen(player, SPIRITS)
    ? DataCfg.rows("space_gift")
        .filter((row) => {
          const [, reached, needed] = progressOf(player, row);
          const isFree = row.rechargeId === 0 && row.price.length === 0;
          return isFree && reached >= needed && !week(player).taken.includes(row.id);
        })
        .flatMap(({ rewards }) => rewards)
    : [],
);

function takeSpaceGift(player: Player, id: number): number {
  const row = SpaceGiftCfg.instance.getConfig(id);
  const { taken } = week(player);
  if (!row || row.rechargeId > 0 || taken.includes(id) || !isFunctionOpen(player, SPIRITS)) return REFUSED;
  const [, reached, needed] = progressOf(player, row);
  if (reached < needed) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  if (row.price.length > 0 && !spend(player, row.price)) return TOO_POOR;
  taken.push(id);
  give(player, row.rewards, TOLD);
  return 0;
}
answer(messages.claimSpaceGift, (player, [id]) => {
  player.send(messages.spaceGiftClaimed, [takeSpaceGift(player, id)]);
  tellSpace(player);
});

const soldBy = (index: number) => DataCfg.rows("space_gift").find(({ rechargeId }) => rechargeId === index);
sells((index) => index > 0 && soldBy(index) !== undefined, {
  refusal(player, index) {
    if (!isFunctionOpen(player, SPIRITS)) return REFUSED;
    return timesBought(player, index, weeks().begin) > 0 ? SOLD_OUT : 0;
  },
  bought(player, index) {
    const row = soldBy(index);
    if (row) week(player).taken.push(row.id);
    tellSpace(player);
  },
});

/** Of every list he has taken something, and something waits. */
veteran((player) => {
  Object.assign(kept(player), {
    counters: [10, 4, 20],
    best: 40,
    taken: [
      [1, 1],
      [2, 1],
    ],
  });
  Object.assign(week(player), { draws: 34, taken: [101] });
});
