/*
 * Lets a player buy back the rewards of deeds that he left undone on an earlier day. The first
 * call of own on a new day works out what is left and takes a new snapshot of the counts; telling
 * and fetching both go through it and share that record. Prices depend on the VIP level, so the
 * list is told again on a payment as well as after a fetch.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RetrieveCfg } from "../../src/modules/config/RetrieveCfg";
import { INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/resBack/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_INGOTS, NO_ROOM, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { beforeDeed, doneSince } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onPayment } from "./recharge";
import { vipLevel } from "./vip";

const FUNCTION = 243;
const HALF_PRICE_FROM = 4;
const DAY_MS = 86_400_000;

type Counts = Record<string, number>;
const keyOf = ({ kind, id }: RowOf<"retrieve">): string => `${kind} ${id}`;

/** How much had been done when the day began, and what is left of the day before. */
const part = rolePart("resBack", () => ({ day: 0, before: {} as Counts, left: {} as Counts }));

/** With a new day all that wasn't done on the last one can be fetched back: everything, when nobody was there. */
function own(player: Player): ReturnType<typeof part> {
  const kept = part(player);
  const { begin } = days();
  if (kept.day === begin) return kept;
  const rows = DataCfg.rows("retrieve");
  // One day's difference passes and two days' doesn't; the half day of slack allows for a day that
  // is an hour longer or shorter. A fresh part has day 0 and so counts as absence.
  const wasThere = begin - kept.day < 1.5 * DAY_MS;
  const isNew = player.role.createdAt >= begin;
  const doneOf = ({ deed }: RowOf<"retrieve">): number => (wasThere ? doneSince(player, deed, kept.before[deed]) : 0);
  // With times 3 and 1 done since the snapshot, 2 are left; after a longer absence it is 3. A row
  // that is filtered out gets no key at all, which tell treats differently from a 0.
  kept.left = Object.fromEntries(
    rows
      .filter(({ funcId }) => !isNew && isFunctionOpen(player, funcId))
      .map((row) => [keyOf(row), Math.max(0, row.times - doneOf(row))]),
  );
  // Has to follow the lines above, since doneOf still reads the old snapshot.
  kept.before = Object.fromEntries(rows.map(({ deed }) => [deed, doneSince(player, deed)]));
  kept.day = begin;
  return kept;
}
beforeDeed.push(own);

const priceOf = (player: Player, { price }: RowOf<"retrieve">): number =>
  vipLevel(player) >= HALF_PRICE_FROM ? price / 2 : price;

function tell(player: Player): void {
  const { left } = own(player);
  const rows = isFunctionOpen(player, FUNCTION) ? DataCfg.rows("retrieve") : [];
  const missed = rows
    .filter((row) => left[keyOf(row)] !== undefined)
    .map((row) => [row.kind, row.id, left[keyOf(row)] ?? 0, priceOf(player, row)] as const);
  player.send(messages.missed, [missed]);
}
answer(messages.askMissed, tell);
keepsTold(tell);
// A payment may halve the prices.
onPayment.push(tell);

function fetchBack(player: Player, kind: number, id: number, times: number): number {
  const row = RetrieveCfg.instance.get(kind, id);
  // Called before left is read, so that a request just after the change of day doesn't draw on the
  // old counts.
  const { left } = own(player);
  if (!row || times <= 0 || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if ((left[keyOf(row)] ?? 0) < times) return NOTHING_LEFT;
  const gains = row.rewards.map(([item, count]) => [item, count * times] as const);
  if (!hasRoom(player, gains)) return NO_ROOM;
  // Rounded after multiplying, because a halved price may be a fraction: 2.5 taken three times
  // costs 8, not 9.
  if (!spend(player, [[INGOT, Math.round(priceOf(player, row) * times)]])) return NO_INGOTS;
  left[keyOf(row)] = (left[keyOf(row)] ?? 0) - times;
  give(player, gains, TOLD);
  tell(player);
  return 0;
}
answer(messages.fetchBack, (player, [kind, id, times]) =>
  player.send(messages.fetchedBack, [fetchBack(player, kind, id, times)]),
);

/** He has missed some of yesterday's. */
veteran((player) => {
  // The keys are kind and id as keyOf writes them. Calling own first sets the day, or else the
  // next call would replace these counts.
  own(player).left = { "1 1": 3, "1 2": 1, "1 3": 0, "2 1": 5 };
});
