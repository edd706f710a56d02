/*
 * Keeps the titles a player holds, each with a level and an end, and the one that is worn.
 * Requests to activate, wear or take off change the player's part, and `changed` then sends the
 * new state and has looks and attributes told again. A title that has run out stays in `held`;
 * `heldBy` filters it when read, so levels and the worn title must be read through it. `awaitEnd`
 * keeps a timer for the next end, set when the player asks for his titles or activates one.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/player_title/messages";
import { titleAttrs } from "../../src/modules/player_title/titleAttrs";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { strengthens, tellAttributes } from "./attributes";
import { give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { tellLooks } from "./scene";

const { State } = messages;
const FUNCTION = 11;
const HOUR = 3_600_000;
const SILENT = 0;

interface Held {
  level: number;
  /** In milliseconds; 0 for ever. */
  end: number;
}

const titles = rolePart("titles", () => ({ held: {} as Record<number, Held>, worn: 0 }));

/** A title past its end is no longer held; answers the one asked for while it is. */
function heldBy(player: Player, id: number): Held | null {
  const title = titles(player).held[id];
  return title && (title.end === 0 || title.end > clock.now()) ? title : null;
}

/**
 * A worn title that has run out counts as 0, though `worn` keeps its id; activated anew, it is
 * worn again at once.
 */
const wornBy = (player: Player): number => (heldBy(player, titles(player).worn) ? titles(player).worn : 0);

strengthens((player) =>
  Object.keys(titles(player).held).flatMap((id) => titleAttrs(Number(id), heldBy(player, Number(id))?.level ?? 0)),
);
looks.push((player) => ({ title: wornBy(player) }));

const state = (player: Player) =>
  [
    DataCfg.rows("designation").map(({ id }): messages.TitleRecord => {
      const held = heldBy(player, id);
      if (!held) return [id, State.locked, 0, 0];
      return [id, wornBy(player) === id ? State.worn : State.owned, held.end, held.level];
    }),
    wornBy(player),
  ] as const;

function changed(player: Player): void {
  player.send(messages.titlesChanged, state(player));
  tellLooks(player);
  tellAttributes(player);
}

answer(messages.askTitles, (player) => {
  player.send(messages.titles, state(player));
  awaitEnd(player);
});

/**
 * What `clock.after` returned for the player's last timer; `awaitEnd` calls it before it sets
 * another.
 */
const awaited = new WeakMap<Player, () => void>();

/** The next title that ends goes before everybody's eyes. */
function awaitEnd(player: Player): void {
  awaited.get(player)?.();
  // Titles held for ever have end 0, so their difference is negative and drops out with those
  // already past. If nothing is left, `Math.min` gives Infinity and no timer is set.
  const ends = Object.values(titles(player).held).map(({ end }) => end - clock.now());
  const next = Math.min(...ends.filter((left) => left > 0));
  if (!Number.isFinite(next)) return;
  const ended = (): void => {
    changed(player);
    awaitEnd(player);
  };
  awaited.set(player, clock.after(next + 1, ended));
}

answer(messages.activate, (player, [id]) => player.send(messages.activated, [activate(player, id), id]));

function activate(player: Player, id: number): number {
  const row = DataCfg.getCfgById("designation", id);
  const held = heldBy(player, id);
  // A title that has run out counts as level 0 here and starts again at 1.
  if (!row || !isFunctionOpen(player, FUNCTION) || (held?.level ?? 0) >= row.topLevel) return REFUSED;
  const [item = 0, count = 0] = row.cost;
  if (!spend(player, [[item, count]])) return TOO_FEW;
  // The hours count from now and replace the time that was left: 2 hours give now + 7,200,000. A
  // row with 0 hours gives end 0, for ever.
  const end = row.hours > 0 ? clock.now() + row.hours * HOUR : 0;
  titles(player).held[id] = { level: (held?.level ?? 0) + 1, end };
  changed(player);
  awaitEnd(player);
  return 0;
}

answer(messages.wear, (player, [id]) => {
  const canWear = heldBy(player, id) !== null;
  if (canWear) {
    titles(player).worn = id;
    changed(player);
  }
  player.send(messages.worn, [canWear ? 0 : REFUSED, id]);
});

answer(messages.takeOff, (player, [id]) => {
  // `wornBy` gives 0 when nothing is worn, so without `id > 0` a request for title 0 would be
  // answered as a success.
  const isWorn = id > 0 && wornBy(player) === id;
  if (isWorn) {
    titles(player).worn = 0;
    changed(player);
  }
  player.send(messages.takenOff, [isWorn ? 0 : REFUSED, id]);
});

eachPerson((person, place) => {
  const rows = DataCfg.rows("designation");
  // Even places get a title, odd ones none: place 0 takes row 0, place 2 row 1, place 4 row 2, and
  // so round the table.
  const row = place % 2 === 0 ? rows[(place / 2) % rows.length] : undefined;
  if (!row) return;
  titles(person).held[row.id] = { level: 1, end: 0 };
  titles(person).worn = row.id;
});

/** He wears one, holds others, one of them for two more hours, and can pay for more. */
veteran((player) => {
  titles(player).held = {
    101: { level: 10, end: 0 },
    102: { level: 3, end: 0 },
    107: { level: 1, end: 0 },
    108: { level: 1, end: clock.now() + 2 * HOUR },
  };
  titles(player).worn = 102;
  const [item = 0] = DataCfg.getCfgById("designation", 103)?.cost ?? [];
  if (item) give(player, [[item, 2]], SILENT);
});
