/*
 * Books the elixirs a player has taken, turns them into attributes and answers requests to take
 * one or as many as possible of a kind. Two limits apply at once: one for each kind and day, set
 * by the VIP level, and one for each elixir in all, set by the rank. What both leave is worked out
 * first, then the elixirs are spent and booked, and the client is told last, when the counts are
 * final.
 */
import { isDanYao } from "../../src/modules/common/itemIds";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { XianDanCfg } from "../../src/modules/config/XianDanCfg";
import { dailyLimit, limitAt } from "../../src/modules/xianDan/limits";
import * as messages from "../../src/modules/xianDan/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { ownTotals } from "./purse";
import { rankIdOf } from "./ranks";
import { vipLevel } from "./vip";

const ELIXIRS = 901306;
const SILENT = 0;
const DAY_IS_OVER = 41901;
const ALL_TAKEN = 41902;

/** What has been taken: of each elixir in all, and of each kind on the latest day. */
const taken = rolePart("elixirs", () => ({
  ever: {} as Record<number, number>,
  day: "",
  today: {} as Record<number, number>,
}));

/**
 * Each access goes through the renewal, so counts of an earlier day never weigh on today's limit.
 * Taking writes into the returned record, so it must remain the stored one and not a copy.
 */
function todayOf(player: Player): Record<number, number> {
  return renew(taken(player), "day", days(), { today: {} }).today;
}
const takenOf = (player: Player, itemId: number): number => taken(player).ever[itemId] ?? 0;

// Attributes grow with the number ever taken: three of an elixir with [1, 10] give [1, 30].
strengthens((player) =>
  DataCfg.rows("xiandan").flatMap(({ id, attrs }) =>
    takenOf(player, id) > 0 ? attrs.map(([attrId, value]) => [attrId, value * takenOf(player, id)] as const) : [],
  ),
);

const held = (player: Player): messages.Counted[] =>
  DataCfg.rows("xiandan").flatMap(({ id }) => (countOf(player, id) > 0 ? [[id, countOf(player, id)] as const] : []));

const useOf = (player: Player, kind: number): messages.KindUse => [
  kind,
  todayOf(player)[kind] ?? 0,
  XianDanCfg.instance.getIdsBySId(kind).map((id) => [id, takenOf(player, id)]),
];

answer(messages.askElixirs, (player) => player.send(messages.elixirs, [held(player)]));
answer(messages.askUse, (player, [kind]) => player.send(messages.use, useOf(player, kind)));
keepsTold((player) => {
  for (const kind of XianDanCfg.instance.sIds) player.send(messages.use, useOf(player, kind));
});
// A change to one elixir sends the whole list of held ones again.
ownTotals.push((player, itemId) => {
  if (isDanYao(itemId)) player.send(messages.elixirs, [held(player)]);
  return isDanYao(itemId);
});

/** How many of an elixir can be taken now; without any, why. */
function room(player: Player, itemId: number): readonly [count: number, code: number] {
  // The last two digits are the kind: 13740031 and 13740131 are both of kind 31 and share its
  // daily limit.
  const kind = itemId % 100;
  const today = dailyLimit(vipLevel(player)) - (todayOf(player)[kind] ?? 0);
  const ever = limitAt(itemId, rankIdOf(player)) - takenOf(player, itemId);
  // The limit in all comes first, since waiting for tomorrow does not help against it. TOO_FEW is
  // what remains when both limits leave room, and it matters only if the count is 0.
  const code = ever <= 0 ? ALL_TAKEN : today <= 0 ? DAY_IS_OVER : TOO_FEW;
  return [Math.max(0, Math.min(today, ever, countOf(player, itemId))), code];
}

function take(player: Player, itemId: number, count: number): boolean {
  // Nothing is booked unless the elixirs were really spent, so a failure leaves both counts as
  // they were.
  if (!spend(player, [[itemId, count]])) return false;
  const kind = itemId % 100;
  const today = todayOf(player);
  taken(player).ever[itemId] = takenOf(player, itemId) + count;
  today[kind] = (today[kind] ?? 0) + count;
  return true;
}

function tellChange(player: Player, kind: number): void {
  player.send(messages.use, useOf(player, kind));
  tellAttributes(player);
}

answer(messages.takeOne, (player, [[itemId, count]]) => {
  const isKnown = XianDanCfg.instance.getCfgById(itemId) !== null && isFunctionOpen(player, ELIXIRS) && count === 1;
  const [most, code] = isKnown ? room(player, itemId) : [0, REFUSED];
  const isTaken = most > 0 && take(player, itemId, 1);
  if (isTaken) tellChange(player, itemId % 100);
  player.send(messages.oneTaken, [isTaken ? 0 : code]);
});

answer(messages.takeAll, (player, [kind]) => player.send(messages.allTaken, [takeAll(player, kind)]));

/** The best come first. */
function takeAll(player: Player, kind: number): number {
  // Larger ids come first and so have first call on what is left of the day.
  const ids = XianDanCfg.instance.getIdsBySId(kind).sort((a, b) => b - a);
  if (ids.length === 0 || !isFunctionOpen(player, ELIXIRS)) return REFUSED;
  // Worked out before anything is taken, as taking changes the reasons. ALL_TAKEN is answered only
  // if it holds for each elixir of the kind; otherwise the first other reason counts.
  const code = ids.map((id) => room(player, id)[1]).find((reason) => reason !== ALL_TAKEN) ?? ALL_TAKEN;
  const counts = ids.map((id) => {
    // Asked anew for each elixir, because the one before may have used up part of the day: with
    // three allowed and one taken, two are left for the next.
    const [most] = room(player, id);
    return most > 0 && take(player, id, most) ? most : 0;
  });
  if (counts.every((count) => count === 0)) return code;
  tellChange(player, kind);
  return 0;
}

/** He has some of each, has taken others, and has had enough of one kind for today. */
veteran((player) => {
  const { sIds } = XianDanCfg.instance;
  const rows = DataCfg.rows("xiandan");
  // The amounts run 3, 7, 11, 15, 19 and then start again.
  give(
    player,
    rows.map(({ id }, i) => [id, 3 + (i % 5) * 4]),
    SILENT,
  );
  for (const { id } of rows) taken(player).ever[id] = Math.floor(limitAt(id, rankIdOf(player)) / 2);
  const [, full = 0] = sIds;
  todayOf(player)[full] = dailyLimit(vipLevel(player));
});
