/*
 * Gives clan members a wheel to turn and skills to raise. A turn draws its prizes first, then
 * checks room and payment, and changes the player's state only when both are in order. Its draws
 * fill a blessing that turns into awards, which are claimed separately. Skills are kept as a level
 * under the id of their lowest row, and their attributes count only while the player has a clan.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/faction/messages";
import { BLESSING, WHEEL_CELLS, WHEEL_COST } from "../../src/modules/faction/rules";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED, TOO_FEW, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { clans, factionPart, reward, skillsOf, tellOwn } from "./faction";
import { HELD_BACK, TOLD } from "./gains";
import { pick, winsOf, won } from "./lottery";

// What members get for what they do: the wheel of welfare, and skills.

const LOTTERY = "clanWheel";
const TEN = 10;
/** What a draw adds to the blessing; a full one is worth a reward. */
const BLESSES = 5;
const FULL = 100;
const FREE_A_DAY = 1;

const today = dayPart("clanWheelDay", () => ({ free: 0 }));
/**
 * `blessing` is the rest below a full one, and `awards` counts the full ones not yet claimed.
 */
const kept = rolePart("clanWheel", () => ({ blessing: 0, awards: 0 }));

interface Cell {
  readonly cell: number;
  readonly item: readonly [itemId: number, count: number];
  readonly weight: number;
}

function cells(): Cell[] {
  const numbers = BlendCfg.instance.getIntParam(WHEEL_CELLS) ?? [];
  // The parameter is a flat list of triples: item, count and weight. Six numbers make two cells,
  // numbered from 1, and an incomplete triple at the end is left out.
  return Array.from({ length: Math.floor(numbers.length / 3) }, (_, i) => {
    const [itemId = 0, count = 0, weight = 0] = numbers.slice(3 * i);
    return { cell: i + 1, item: [itemId, count], weight };
  });
}

/** The rarest prize is told to everybody. */
const best = (): number[] => {
  // Sorting in place is fine here, because cells() builds a new array for each call.
  const [rarest] = cells().sort((a, b) => a.weight - b.weight);
  return rarest ? [rarest.item[0]] : [];
};

function tellWheel(player: Player): void {
  const { blessing, awards } = kept(player);
  player.send(messages.wheel, [blessing, null, awards, FREE_A_DAY - today(player).free]);
}

function turn(player: Player, times: number): readonly [code: number, cells: readonly number[]] {
  if (!clans.of(player) || (times !== 1 && times !== TEN)) return [REFUSED, []];
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(WHEEL_COST) ?? [];
  const drawn = Array.from({ length: times }, () => pick(cells())).flatMap((cell) => cell ?? []);
  const gains = drawn.map(({ item }) => item);
  // Room is checked for what was really drawn, and before payment, so a full bag costs neither
  // money nor the free turn.
  if (!hasRoom(player, gains)) return [NO_ROOM, []];
  // Just a single turn can be free. A turn of ten pays for all ten, even when the free one is
  // still unused.
  if (times === 1 && today(player).free < FREE_A_DAY) today(player).free++;
  else if (!spend(player, [[itemId, times * count]])) return [TOO_FEW, []];
  const part = kept(player);
  part.blessing += BLESSES * times;
  // Full blessings have to be counted before the remainder is taken. From 95, ten draws lead to
  // 145, which is one award and 45 left.
  part.awards += Math.floor(part.blessing / FULL);
  part.blessing %= FULL;
  reward(player, gains, HELD_BACK);
  won(player, LOTTERY, best(), gains);
  return [0, drawn.map(({ cell }) => cell)];
}

answer(messages.askWheel, tellWheel);
keepsTold(tellWheel);
answer(messages.askWins, (player) => player.send(messages.wins, [winsOf(player, LOTTERY, best())]));
answer(messages.turnWheel, (player, [times]) => {
  player.send(messages.wheelTurned, turn(player, times));
  tellWheel(player);
});

answer(messages.claimBlessing, (player) => {
  const part = kept(player);
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(BLESSING) ?? [];
  // An award is used up only when its item fits, so without room it stays for a later claim.
  const code = part.awards <= 0 ? REFUSED : hasRoom(player, [[itemId, count]]) ? 0 : NO_ROOM;
  if (code === 0) {
    part.awards--;
    give(player, [[itemId, count]], TOLD);
  }
  player.send(messages.blessingClaimed, [code]);
  tellWheel(player);
});

// ---- skills

/** Who leaves his clan keeps what he has learnt, and can use it again in the next one. */
strengthens((player) =>
  clans.of(player) ? skillsOf(player).flatMap((id) => DataCfg.getCfgById("faction_skill", id)?.attrs ?? []) : [],
);

answer(messages.raiseSkill, (player, [id]) => player.send(messages.skillRaised, [raise(player, id)]));

function raise(player: Player, id: number): number {
  const row = DataCfg.getCfgById("faction_skill", id);
  const next = DataCfg.getCfgById("faction_skill", id + 1);
  // The id must be the one the player holds now, so levels can't be skipped and a repeated request
  // for the old level is refused.
  if (!row || !next || !clans.of(player) || !skillsOf(player).includes(id)) return REFUSED;
  const [itemId = 0, count = 0] = row.cost;
  if (!spend(player, [[itemId, count]])) return TOO_POOR;
  // Taking the level from the id gives the key that all levels of a skill share: raising 101, of
  // level 1, stores level 2 under 100.
  factionPart(player).skills[id - row.level] = next.level;
  // The new level changes what `strengthens` above yields, so the attributes are told anew.
  tellAttributes(player);
  tellOwn(player);
  return 0;
}

/** A blessing waits for him, and some skills are learnt. */
veteran((player) => {
  Object.assign(kept(player), { blessing: 65, awards: 1 });
  const first = DataCfg.rows("faction_skill").filter(({ level }) => level === 0);
  // The first skill gets level 12, the second 10, and so on down by two.
  factionPart(player).skills = Object.fromEntries(first.map(({ id }, i) => [id, 12 - 2 * i]));
});
