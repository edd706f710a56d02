/*
 * Runs the growth lines, which share one set of rules and differ in their tables, messages and
 * function ids. For each line a role keeps a level, the stars of its looks, the levels of its
 * souls and the look it wears. A request goes through one of the raise functions, which take the
 * price by way of pay and change the stored state; finish then sends the new record and attributes
 * ahead of the answer. The same state feeds the role's attributes and its visible appearance.
 */
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { appearanceOf, type GrowthLine, lines } from "../../src/modules/growthLine/lines";
import type { LineRecord } from "../../src/modules/growthLine/messages";
import type { PowerPart } from "../../src/modules/rankingList/powerParts";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { summed } from "../../src/utils/summed";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { tellLooks } from "./scene";

interface Grown {
  level: number;
  /** The look that is worn; 0 for none. */
  shown: number;
  /** By looks. */
  readonly stars: Record<number, number>;
  /** Levels by kinds. */
  readonly souls: Record<number, number>;
}

const SOULS = [0, 1, 2, 3];

const grown = rolePart("growthLines", (): Record<string, Grown> => ({}));

/**
 * The entry is made on first use and stored, so callers may change the object they get and the
 * change stays with the player.
 */
const grownOf = (player: Player, { name }: GrowthLine): Grown =>
  (grown(player)[name] ??= { level: 0, shown: 0, stars: {}, souls: {} });

/**
 * The order of the lines matters to the sample state at the end, which gives later lines lower
 * levels.
 */
const all: readonly GrowthLine[] = Object.values(lines);

// ---- what it gives

const levelAttrs = ({ cfg: { instance } }: GrowthLine, { level }: Grown): AttrPair[] => [
  ...(instance.getShengjiCfgByLv(level)?.attrs ?? []),
  ...instance.skillsAt(level).flatMap(([id]) => SkillCfg.instance.getCfgById(id)?.tipAttrs ?? []),
];

/**
 * Object keys come back as strings, hence the Number before the table is asked. A look without a
 * row for its star adds nothing.
 */
const lookAttrs = ({ cfg }: GrowthLine, { stars }: Grown): AttrPair[] =>
  Object.entries(stars).flatMap(([id, star]) => cfg.instance.getHuanhuaCfgByIdAndLev(Number(id), star)?.attrs ?? []);

const soulAttrs = ({ cfg }: GrowthLine, { souls }: Grown): AttrPair[] =>
  Object.entries(souls).flatMap(
    ([kind, level]) => cfg.instance.getFuhunCfgByTypeAndLev(Number(kind), level)?.attrs ?? [],
  );

/** Each line stands beside the appearance that it grew from. */
const powerParts: Readonly<Record<string, PowerPart>> = {
  immortals: "神武",
  wing: "背饰",
  tianZhu: "天眼",
  fashion: "时装",
};
// A line without an entry in powerParts still strengthens the role; it just names no part.
for (const line of all) {
  strengthens((player) => {
    const own = grownOf(player, line);
    return [...levelAttrs(line, own), ...lookAttrs(line, own), ...soulAttrs(line, own)];
  }, powerParts[line.name]);
}

const shownOf = (player: Player, line: GrowthLine): number => {
  const { shown } = grownOf(player, line);
  // What is stored is the id of the look, while others see its appearance for the role's sex. A
  // stored 0 stays 0.
  return shown && appearanceOf(line, shown, player.role.sex);
};

// Over the plain look, and below what the systems of their own show.
looks.splice(1, 0, (player) => {
  const worn = all.map((line) => [line.part, shownOf(player, line)] as const);
  // Lines without a part or without a worn look are left out, so they don't put a 0 over the look
  // beneath.
  return Object.fromEntries(worn.filter(([part, showId]) => part && showId > 0));
});

function recordOf(player: Player, line: GrowthLine): LineRecord {
  const own = grownOf(player, line);
  const { level } = growth(player);
  // The three sources are kept apart because the record gives a separate fight value for each.
  const [ofLevels, ofLooks, ofSouls] = [levelAttrs(line, own), lookAttrs(line, own), soulAttrs(line, own)];
  const numbered = (values: Readonly<Record<number, number>>): [number, number][] =>
    Object.entries(values).map(([id, value]) => [Number(id), value]);
  // The client reads these values by position, so their order must match LineRecord.
  return [
    own.level,
    line.cfg.instance.skillsAt(own.level),
    fightOf(ofLevels, level),
    shownOf(player, line),
    numbered(own.stars),
    fightOf(ofLooks, level),
    summed(ofLooks),
    numbered(own.souls),
    fightOf(ofSouls, level),
    summed(ofSouls),
  ];
}

// ---- what is asked

/** Pays a step; answers a code, 0 when it is done. */
function pay(
  player: Player,
  funcId: number,
  row: { readonly cost: readonly number[] } | null,
  next: object | null,
): number {
  // The row of the present level carries the price of leaving it; a missing row gives no item and
  // so ends in a refusal.
  const [itemId, count] = row?.cost ?? [];
  // A null next row means that the last step has been reached. This is checked before spending, so
  // that nobody pays for a step that doesn't exist.
  if (!itemId || !count || !next || !isFunctionOpen(player, funcId)) return REFUSED;
  return spend(player, [[itemId, count]]) ? 0 : TOO_POOR;
}

function raiseLevel(player: Player, { cfg: { instance }, levels }: GrowthLine, own: Grown): number {
  const code = pay(
    player,
    levels.funcId,
    instance.getShengjiCfgByLv(own.level),
    instance.getShengjiCfgByLv(own.level + 1),
  );
  // The level changes only after payment, so a failed step leaves the state as it was.
  if (code === 0) own.level++;
  return code;
}

function raiseLook(player: Player, { cfg: { instance }, looks: face }: GrowthLine, own: Grown, showId: number): number {
  // A look that isn't activated counts as star 0, and its row at 0 holds the price of activation.
  // Activating is thus the step from 0 to 1.
  const star = own.stars[showId] ?? 0;
  const [row, next] = [star, star + 1].map((at) => instance.getHuanhuaCfgByIdAndLev(showId, at));
  const code = pay(player, face.funcId, row ?? null, next ?? null);
  if (code === 0) own.stars[showId] = star + 1;
  return code;
}

function raiseSoul(player: Player, { cfg: { instance }, souls }: GrowthLine, own: Grown, kind: number): number {
  const level = own.souls[kind] ?? 0;
  const row = instance.getFuhunCfgByTypeAndLev(kind, level);
  // The requirement comes from the row of the present soul level: if the row of level 1 needs role
  // level 40, a role at 39 stays at soul level 1. An unknown kind has no row and is refused here.
  if (!row || row.needLevel > growth(player).level) return REFUSED;
  const code = pay(player, souls.funcId, row, instance.getFuhunCfgByTypeAndLev(kind, level + 1));
  if (code === 0) own.souls[kind] = level + 1;
  return code;
}

for (const line of all) {
  const { messages } = line;

  /** Tells what has changed before the answer: the client celebrates what it knows by then. */
  const finish = (player: Player, code: number): readonly [code: number] => {
    // A refused step changes nothing, so the code alone is the answer.
    if (code === 0) {
      player.send(messages.changed, recordOf(player, line));
      tellAttributes(player);
    }
    return [code];
  };

  answer(messages.askInfo, (player) => player.send(messages.info, recordOf(player, line)));
  answer(messages.feed, (player) => {
    // finish runs while the arguments are evaluated, so its messages leave before fed does.
    player.send(messages.fed, finish(player, raiseLevel(player, line, grownOf(player, line))));
  });
  // Levels teach the skills by themselves.
  answer(messages.raiseSkill, (player) => player.send(messages.skillRaised, [REFUSED]));
  answer(messages.raiseLook, (player, [showId]) => {
    player.send(messages.lookRaised, finish(player, raiseLook(player, line, grownOf(player, line), showId)));
  });
  answer(messages.raiseSoul, (player, [kind]) => {
    player.send(messages.soulRaised, finish(player, raiseSoul(player, line, grownOf(player, line), kind)));
  });
  answer(messages.showLook, (player, [showId]) => {
    const own = grownOf(player, line);
    // A look is owned from its first star on; a missing entry and 0 both count as not owned.
    const isOwned = !!own.stars[showId];
    if (isOwned) {
      own.shown = showId;
      player.send(messages.changed, recordOf(player, line));
      tellLooks(player);
    }
    // The answer carries the look now worn, so after a refusal the client learns that the old one
    // stays.
    player.send(messages.lookShown, [isOwned ? 0 : REFUSED, shownOf(player, line)]);
  });
}

/** In each line he has come half the way, wears one look, can activate another, and has a soul that waits for him. */
veteran((player) => {
  const { level } = growth(player);
  for (const [i, line] of all.entries()) {
    const cfg = line.cfg.instance;
    // The table has a row for each star of a look, so ids repeat; the Set keeps each once, in
    // table order.
    const ids = [...new Set(cfg.cfgs.map(({ id }) => id))];
    const own = grownOf(player, line);
    // The first line stands at 30, the second at 26, and so on.
    own.level = 30 - 4 * i;
    own.shown = ids[2] ?? 0;
    // The first three looks get 3, 5 and 2 stars; the third of them is the one worn.
    for (const [place, star] of [3, 5, 2].entries()) own.stars[ids[place] ?? 0] = star;
    for (const kind of SOULS) {
      // Kind 0 stands at the highest level the role may have, and each further kind two lower:
      // from a highest of 9, kind 3 gets 3.
      own.souls[kind] = Math.max(0, cfg.getMaxFuhunLvByTypeAndLev(kind, 0, level) - 2 * kind);
    }
  }
});
