import { getSkillPureIdById } from "../../src/modules/common/itemIds";
import { XianfuCfg, XianfuSkillCfg } from "../../src/modules/config/estateTables";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { FENG_SHUI, HERBS, RATIONS } from "../../src/modules/xianfu/buildings";
import * as messages from "../../src/modules/xianfu/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onAttributes, strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { announcedByTotal, ownTotals } from "./purse";

/** The estate itself: how it is founded, its level, what it teaches, and what it holds. */

type Items = readonly (readonly [itemId: number, count: number])[];

const FUNCTION = 116;
const SILENT = 0;
/** Kinds of what the next level asks for. */
const [TASKS_DONE, LUCK, HERBS_USED, RATIONS_USED] = [2, 3, 4, 5];

/** With these the first animal can set out, and the first pills can be brewed. */
const WELCOME: Items = [
  [HERBS, 2000],
  [RATIONS, 2000],
  [17530011, 3],
];

/** Level 0: not founded yet. */
const estate = rolePart("estate", () => ({
  level: 0,
  foundedAt: 0,
  herbsUsed: 0,
  rationsUsed: 0,
  skills: [] as number[],
}));

export const levelOf = (player: Player): number => estate(player).level;
export const foundedAt = (player: Player): number => estate(player).foundedAt;

/** Other parts of the estate add what they know to what the client is told of the whole. */
export const counted = {
  luck: (_player: Player): number => 0,
  tasksDone: (_player: Player): number => 0,
  activity: (_player: Player): number => 0,
  claimedGrades: (_player: Player): readonly number[] => [],
};
/** Run when an estate has been founded or has risen: something new may be there. */
export const onEstate: ((player: Player) => void)[] = [];

/** Everybody who has come far enough has an estate. */
function found(player: Player): void {
  const own = estate(player);
  if (own.level > 0 || !isFunctionOpen(player, FUNCTION)) return;
  Object.assign(own, { level: 1, foundedAt: clock.now() });
  tellWhole(player);
  give(player, WELCOME, SILENT);
  for (const hear of onEstate) hear(player);
}
onAttributes.push(found);

function tellWhole(player: Player): void {
  const { level, herbsUsed, rationsUsed } = estate(player);
  const held = [countOf(player, HERBS), countOf(player, RATIONS), counted.luck(player)] as const;
  const done = [counted.tasksDone(player), counted.activity(player), counted.claimedGrades(player)] as const;
  player.send(messages.estate, [level, ...held, ...done, herbsUsed, rationsUsed]);
}
answer(messages.askEstate, (player) => {
  if (levelOf(player) > 0) tellWhole(player);
});

export function tellLevel(player: Player): void {
  player.send(messages.levelChanged, [levelOf(player), counted.tasksDone(player), counted.claimedGrades(player)]);
}

/** The client announces what has become more. */
export function tellProduce(player: Player): void {
  const { herbsUsed, rationsUsed } = estate(player);
  const held = [countOf(player, HERBS), countOf(player, RATIONS), counted.luck(player)] as const;
  player.send(messages.produceChanged, [...held, counted.activity(player), herbsUsed, rationsUsed]);
}

const ownCurrencies = [HERBS, RATIONS, FENG_SHUI];
for (const id of ownCurrencies) announcedByTotal.add(id);
ownTotals.push((player, itemId) => {
  const isOwn = ownCurrencies.includes(itemId);
  if (isOwn && levelOf(player) > 0) tellProduce(player);
  return isOwn;
});

/** Takes the price of what is done on the estate, and keeps count of herbs and rations. */
export function useUp(player: Player, costs: Items): boolean {
  const sum = (itemId: number): number => costs.reduce((all, [id, count]) => (id === itemId ? all + count : all), 0);
  const own = estate(player);
  const [herbs, rations] = [sum(HERBS), sum(RATIONS)];
  // Counted first: the new totals are told together.
  own.herbsUsed += herbs;
  own.rationsUsed += rations;
  if (spend(player, costs)) return true;
  own.herbsUsed -= herbs;
  own.rationsUsed -= rations;
  return false;
}

// ---- levels

function reached(player: Player, kind: number): number {
  const { herbsUsed, rationsUsed } = estate(player);
  const all: Readonly<Record<number, number>> = {
    [TASKS_DONE]: counted.tasksDone(player),
    [LUCK]: counted.luck(player),
    [HERBS_USED]: herbsUsed,
    [RATIONS_USED]: rationsUsed,
  };
  return all[kind] ?? 0;
}

answer(messages.raiseEstate, (player) => player.send(messages.estateRaised, [raise(player)]));

function raise(player: Player): number {
  const rows = XianfuCfg.instance;
  const level = levelOf(player);
  const tasks = rows.getCfgByLv(level)?.[0]?.tasks;
  if (!tasks || !rows.getCfgByLv(level + 1)) return REFUSED;
  if (tasks.some(([kind = 0, aim = 0]) => reached(player, kind) < aim)) return NOT_READY;
  estate(player).level++;
  tellLevel(player);
  for (const hear of onEstate) hear(player);
  return 0;
}

// ---- what it teaches

strengthens((player) => estate(player).skills.flatMap((id) => SkillCfg.instance.getCfgById(id)?.tipAttrs ?? []));

const tellSkills = (player: Player): void => player.send(messages.skills, [estate(player).skills]);
answer(messages.askSkills, (player) => {
  if (levelOf(player) > 0) tellSkills(player);
});
onEstate.push(tellSkills);

answer(messages.raiseSkill, (player, [id]) => player.send(messages.skillRaised, [learn(player, id)]));

function learn(player: Player, id: number): number {
  const own = estate(player);
  const isSame = (other: number): boolean => getSkillPureIdById(other) === getSkillPureIdById(id);
  const next = (own.skills.find(isSame) ?? getSkillPureIdById(id) * 10_000) + 1;
  const lesson = XianfuSkillCfg.instance.getCfgBySkillId(next);
  if (!lesson || next !== id + 1) return REFUSED;
  if (levelOf(player) < lesson.level) return NOT_READY;
  own.skills = [...own.skills.filter((other) => !isSame(other)), next];
  tellAttributes(player);
  player.send(messages.skills, [own.skills]);
  return 0;
}

/** He has done all that the sixth level asks for. */
veteran((player) => {
  found(player);
  Object.assign(estate(player), { level: 6, herbsUsed: 260_000, rationsUsed: 130_000, skills: [17410002, 17420001] });
  give(player, [[17530011, 10], [17530012, 10], [17530013, 5], [17530014, 5], [17540021, 3]], SILENT); // biome-ignore format: one list
});
