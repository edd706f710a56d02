/*
 * Works out what the estate's buildings yield and runs its furnaces. Producers store just the
 * moment of the last harvest, and `producer` derives their yield from the time since then.
 * Furnaces store a run that `start` pays for and settles, `finish` can shorten for a price, and
 * `collect` removes. Both kinds end up in the same record shape, chosen by `recordOf`, so `tell`
 * and the handler for taking a yield serve either. Experience from the apothecary's runs raises
 * its level, which feeds back into the player's attributes.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { XianfuBuildCfg, XianfuCfg } from "../../src/modules/config/estateTables";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { APOTHECARY, FURNACES, GARDEN, STOVE } from "../../src/modules/xianfu/buildings";
import * as messages from "../../src/modules/xianfu/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_BOUND_INGOTS, NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { deed } from "./deeds";
import { foundedAt, levelOf, onEstate, useUp } from "./estate";
import { effectOf, producedBy } from "./estateLuck";
import { pay } from "./purse";

type Items = readonly (readonly [itemId: number, count: number])[];

const SECOND = 1000;
const FROM_ESTATE = 4;
const [PRODUCTION, PRICE] = [27001, 27015];
const [FEWER_HERBS, MORE_LUCK, MORE_SMELTS] = [1, 2, 3];

/** One round in a furnace. What comes of it is settled when it begins. */
interface Run {
  /**
   * A position in the `products` of the furnace's table row, not an item id.
   */
  readonly product: number;
  /**
   * One entry for each smelt of the batch: 1 for a success, 0 for a failure.
   */
  readonly made: readonly number[];
  /**
   * Not readonly, because `finish` moves it forward.
   */
  end: number;
}

/** Times, no timers: buildings go on working while nobody looks, or while the server is down. */
const buildings = rolePart("estateBuildings", () => ({
  /** When the yield was last taken, by building. */
  harvested: {} as Record<number, number>,
  runs: {} as Record<number, Run>,
  level: 1,
  experience: 0,
}));

const harvested = deed("estateHarvest");
const smelted = deed("estateSmelt");

// ---- what grows by itself

function producer(player: Player, type: number): messages.Building | null {
  const level = levelOf(player);
  const row = XianfuCfg.instance.getCfgByBuildIdAndLv(type, level);
  if (!row) return null;
  const numbers = BlendCfg.instance.getIntParam(PRODUCTION) ?? [];
  // The parameter holds two groups of three: a type, the length of a stage and the longest time
  // that counts. If the first group isn't for this type, the second is taken. Without numbers the
  // cap is 0 and nothing accumulates.
  const [, stage = SECOND, cap = 0] = numbers.slice(numbers[0] === type ? 0 : 3);
  // A building that has not been harvested yet counts from the founding of the estate. Time beyond
  // the cap yields nothing more.
  const ran = Math.min(cap, clock.now() - (buildings(player).harvested[type] ?? foundedAt(player)));
  // The table gives the output of one stage. With 30 for a stage of 60,000 ms this is 0.5 a
  // second, so 90 seconds yield 45; a stage begun counts in part.
  const perSecond = ((row.output[0]?.[1] ?? 0) * SECOND) / stage;
  const output = Math.floor((ran / SECOND) * perSecond);
  const bonus = Math.floor((ran / SECOND) * producedBy(player, type, perSecond));
  // At least one whole stage must have passed before anything can be taken.
  const state = ran < stage ? messages.AT_WORK : messages.READY;
  return [type, level, ran, state, output, bonus, output + bonus, [], null, null, 0, 0];
}

function harvest(player: Player, type: number): readonly [code: number, items: Items] {
  // The amount is worked out afresh here, so what is given follows the server's clock. A type
  // without a row leaves `state` undefined and is refused.
  const [, level = 0, , state, , , total = 0] = producer(player, type) ?? [];
  const [item] = XianfuCfg.instance.getCfgByBuildIdAndLv(type, level)?.output[0] ?? [];
  if (state !== messages.READY || item === undefined) return [REFUSED, []];
  // Counting starts again from now: time past the cap and fractions of an item aren't carried
  // over.
  buildings(player).harvested[type] = clock.now();
  give(player, [[item, total]], FROM_ESTATE);
  tell(player, type);
  harvested(player);
  return [0, [[item, total]]];
}

// ---- furnaces

/** The first one grows by what it brews, the others with the estate. */
function furnaceLevel(player: Player, type: number): number {
  // Each row that the estate's level allows counts as one furnace level, so 0 means that the
  // furnace isn't there yet. If three rows are allowed, an apothecary that has grown to level 4
  // still works at level 3.
  const rows = DataCfg.rows("xianfu_build").filter((row) => row.type === type && row.estateLevel <= levelOf(player));
  return Math.min(rows.length, type === APOTHECARY ? buildings(player).level : rows.length);
}

function furnace(player: Player, type: number): messages.Building | null {
  const level = furnaceLevel(player, type);
  if (level === 0) return null;
  const { runs, experience } = buildings(player);
  const run = runs[type];
  const isDone = run !== undefined && run.end <= clock.now();
  const state = run ? (isDone ? messages.SMELTED : messages.SMELTING) : messages.IDLE;
  // The results are fixed at the start, but they are sent as 0 until the run is done, so the
  // client can't show them early.
  const smelts = (run?.made ?? []).map((made) => [run?.product ?? 0, isDone ? made : 0] as const);
  const own = type === APOTHECARY ? experience : 0;
  // The third place holds the end of the run here, where `producer` puts the time that has passed.
  return [type, level, run?.end ?? 0, state, 0, 0, 0, smelts, null, null, smelts.length, own];
}

strengthens((player) => {
  // `tellAttributes` must follow whenever this level rises; `grow` sees to that for levels gained
  // by brewing.
  const level = levelOf(player) > 0 ? furnaceLevel(player, APOTHECARY) : 0;
  return XianfuBuildCfg.instance.getCfgByIdAndLv(APOTHECARY, level)?.attrs ?? [];
});

answer(messages.startSmelting, (player, [type, product, count]) => {
  player.send(messages.smeltingStarted, [start(player, type, product, count)]);
});

function start(player: Player, type: number, product: number, count: number): number {
  const row = XianfuBuildCfg.instance.getCfgByIdAndLv(type, furnaceLevel(player, type));
  const [, , material = 0, amount = 0, chance = 0, most = 0, , ms = 0] = row?.products[product] ?? [];
  // An unknown product or a missing row leaves `ms` at 0 and is refused like a busy furnace. A
  // finished run also keeps the furnace busy until it is collected.
  const isIdle = ms > 0 && !buildings(player).runs[type];
  if (!isIdle || count < 1 || count > most + effectOf(player, MORE_SMELTS)) return REFUSED;
  // Rounded down for each piece before multiplying: 55 herbs at 10 percent off make 49, so six
  // pieces cost 294 and not 297.
  const each = Math.floor(amount * (1 - effectOf(player, FEWER_HERBS) * 0.01));
  if (!useUp(player, [[material, each * count]])) return TOO_FEW;
  // The effect adds percentage points: a chance of 60 with an effect of 5 succeeds 65 times in
  // 100.
  const succeeds = (): boolean => Math.random() * 100 < chance + effectOf(player, MORE_LUCK);
  // Nobody goes away from his furnace with nothing.
  const made = Array.from({ length: count }, (_, i) => (i === 0 || succeeds() ? 1 : 0));
  // The batch has a single end: six pieces of ten minutes each are ready together after an hour.
  buildings(player).runs[type] = { product, made, end: clock.now() + ms * count };
  tell(player, type);
  smelted(player, count);
  return 0;
}

answer(messages.finishSmelting, (player, [type]) => player.send(messages.smeltingFinished, [finish(player, type)]));

function finish(player: Player, type: number): number {
  const run = buildings(player).runs[type];
  if (!run) return REFUSED;
  // Charged by the second, rounded to the nearest; a run that is already over costs 0.
  const seconds = Math.max(0, Math.round((run.end - clock.now()) / SECOND));
  if (!pay(player, [[BOUND_INGOT, seconds * (BlendCfg.instance.getIntParam(PRICE)?.[0] ?? 0)]])) return NO_BOUND_INGOTS;
  run.end = Math.min(run.end, clock.now());
  tell(player, type);
  return 0;
}

function collect(player: Player, type: number): readonly [code: number, items: Items] {
  const own = buildings(player);
  const run = own.runs[type];
  // Read before `grow` can change the level, so item and experience come from the same row.
  const row = XianfuBuildCfg.instance.getCfgByIdAndLv(type, furnaceLevel(player, type));
  const [item = 0, experience = 0] = row?.products[run?.product ?? -1] ?? [];
  if (!run || run.end > clock.now() || item === 0) return [REFUSED, []];
  // Failures add nothing: a batch of 1, 1, 0, 1, 1, 1 gives five.
  const items: Items = [[item, run.made.reduce((sum, made) => sum + made, 0)]];
  if (!hasRoom(player, items)) return [NO_ROOM, []];
  // Happens after the check for room, so a full bag doesn't cost the player his run.
  delete own.runs[type];
  // Experience counts each smelt, failed ones too.
  if (type === APOTHECARY) grow(player, experience * run.made.length);
  give(player, items, FROM_ESTATE);
  tell(player, type);
  return [0, items];
}

function grow(player: Player, experience: number): void {
  const own = buildings(player);
  const before = own.level;
  own.experience += experience;
  // One batch can bring several levels, and the rest is kept. If the next two need 100 and 150, a
  // total of 280 gives both and leaves 30. A need of 0 or a missing row ends the climb, while
  // experience goes on adding up.
  for (;;) {
    const need = XianfuBuildCfg.instance.getCfgByIdAndLv(APOTHECARY, own.level)?.exp ?? 0;
    if (need === 0 || own.experience < need) break;
    own.experience -= need;
    own.level++;
  }
  if (own.level > before) tellAttributes(player);
}

// ---- what the client is told

const isFurnace = (type: number): boolean => FURNACES.some((each) => each === type);

const recordOf = (player: Player, type: number): messages.Building | null =>
  isFurnace(type) ? furnace(player, type) : producer(player, type);

/**
 * Buildings that aren't there yet have no record and are left out.
 */
const all = (player: Player, types: readonly number[] = [STOVE, GARDEN, ...FURNACES]): messages.Building[] =>
  types.map((type) => recordOf(player, type)).filter((record) => record !== null);

const tell = (player: Player, ...types: readonly number[]): void =>
  player.send(messages.buildingsChanged, [all(player, types)]);

answer(messages.askBuildings, (player) => player.send(messages.buildings, [all(player)]));
answer(messages.askBuilding, (player, [type]) => tell(player, type));
onEstate.push((player) => player.send(messages.buildingsChanged, [all(player)]));

answer(messages.takeYield, (player, [type]) => {
  player.send(messages.yieldTaken, isFurnace(type) ? collect(player, type) : harvest(player, type));
});

/** One building has worked for half a day, pills are ready, and another furnace is at work. */
veteran((player) => {
  const now = clock.now();
  const HOUR = 3600 * SECOND;
  Object.assign(buildings(player), {
    harvested: { [STOVE]: now - 11 * HOUR, [GARDEN]: now - HOUR },
    runs: { [APOTHECARY]: { product: 1, made: [1, 1, 0, 1, 1, 1], end: now } },
    level: 4,
    experience: 700,
  });
});
