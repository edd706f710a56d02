import { SceneCopyLanyuanChuangguanCfg } from "../../src/modules/config/SceneCopyLanyuanChuangguanCfg";
import { SceneCopyTianguanCfg } from "../../src/modules/config/SceneCopyTianguanCfg";
import { askGates, gatePassed, gates, type Passed, wavesKilled } from "../../src/modules/mission/messages";
import { JUMP_SETTING } from "../../src/modules/vaultlogs/jumping";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, type Run } from "./copies";
import { copyAwards } from "./copyAwards";
import { deed, mark } from "./deeds";
import { isFunctionOpen, reached } from "./functions";
import { TOLD } from "./gains";
import { isOnField, visitOf } from "./scene";
import { settingOf } from "./settings";
import { onWave } from "./waves";

type Item = readonly [itemId: number, count: number];

const GATE = 1;
const GATE_MAP = 1002;
/** A kind of condition that opens functions. */
const GATES_PASSED = 2;
const GATE_CLOSED = 11041;
const FIGHT_MS = 60_000;
/** Who has lost tries again soon, but not at once. */
const AFTER_DEFEAT = 3;

/** With the gates whose big reward, and the last gates of chapters whose award, wait to be claimed. */
const progress = rolePart("gates", () => ({
  passed: 0,
  waves: 0,
  rewards: [] as readonly number[],
  chapters: [] as readonly number[],
}));

veteran((player) => {
  const all = SceneCopyLanyuanChuangguanCfg.instance;
  const passed = Math.min(67, all.maxLevel - 1);
  const [latest] = all
    .getChapterofLastGk()
    .filter(({ level }) => level <= passed)
    .slice(-1);
  const waves = SceneCopyTianguanCfg.instance.getCfgByLv(passed + 1)?.waves ?? 0;
  Object.assign(progress(player), {
    passed,
    waves,
    rewards: [passed - (passed % 5)],
    chapters: latest ? [latest.level] : [],
  });
});

eachPerson((person, place) => {
  progress(person).passed = Math.max(1, 60 - 2 * place);
});

const JUMPING = { funcId: 522, withinMs: 8000 };

/** Hears of every gate that is passed. */
export const onGate: ((player: Player, gate: number) => void)[] = [];
export const passedGates = (player: Player): number => progress(player).passed;
reached.set(GATES_PASSED, passedGates);
mark("gates", passedGates);
const gateWon = deed("gate");

/** Features that add something to what a gate brings. */
export const gateGifts: ((player: Player, gate: number) => readonly Item[])[] = [];

export const waitingChapters = (player: Player): readonly number[] => progress(player).chapters;
const passedOf = (player: Player): Passed => [progress(player).passed, progress(player).rewards];
const nextGate = (player: Player) => SceneCopyTianguanCfg.instance.getCfgByLv(progress(player).passed + 1);

function countWaves(player: Player, waves: number): void {
  progress(player).waves = waves;
  player.send(wavesKilled, [waves]);
}

/** Nothing stands between the player and the next gate any more. */
export function finishWaves(player: Player): void {
  const needed = nextGate(player)?.waves ?? 0;
  if (progress(player).waves < needed) countWaves(player, needed);
}

answer(askGates, (player) => player.send(gates, [passedOf(player), progress(player).waves]));

onWave.push(({ player }) => {
  const { waves } = progress(player);
  if (waves < (nextGate(player)?.waves ?? 0)) countWaves(player, waves + 1);
});

copy([GATE], {
  isInPlace: true,
  ms: FIGHT_MS,
  mayEnter(player, { mapId }) {
    const gate = nextGate(player);
    const isOpen = gate?.mapId === mapId && progress(player).waves >= gate.waves;
    return isOpen && isOnField(player) && !visitOf(player)?.fighter.isDead ? 0 : GATE_CLOSED;
  },
  waves: ({ leader }) => [[nextGate(leader)?.boss ?? 0]],
  // A count that stayed full would open the gate again from within.
  begins: (player) => countWaves(player, 0),
  lost(player) {
    countWaves(player, Math.max(0, (nextGate(player)?.waves ?? 0) - AFTER_DEFEAT));
    return { rewards: [] };
  },
  won: (player, run) => ({ rewards: [...passGate(player), ...(jumps(player, run) ? passGate(player) : [])] }),
});

/** Whoever is far too strong for a gate passes the one behind it too, if he likes. */
function jumps(player: Player, { passedMs }: Run): boolean {
  const isAllowed = isFunctionOpen(player, JUMPING.funcId) && settingOf(player, JUMP_SETTING) === 1;
  return isAllowed && passedMs < JUMPING.withinMs && !!nextGate(player);
}

/** Answers what the gate brings at once. Big rewards and those of chapters wait until the player takes them. */
export function passGate(player: Player): Item[] {
  const part = progress(player);
  const gate = ++part.passed;
  const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(gate);
  if (row?.bigReward.length) part.rewards = [...part.rewards, gate];
  if (row?.chapterReward.length) part.chapters = [...part.chapters, gate];
  player.send(gatePassed, [passedOf(player)]);
  for (const told of onGate) told(player, gate);
  gateWon(player);
  const gifts = gateGifts.flatMap((gift) => gift(player, gate));
  return [...(row?.rewards ?? []), ...gifts];
}

/** Answers the code for the client. */
function take(player: Player, kind: "rewards" | "chapters", level: number): number {
  const part = progress(player);
  const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(level);
  if (!row || !part[kind].includes(level)) return REFUSED;
  const items = kind === "rewards" ? row.bigReward : row.chapterReward;
  if (!hasRoom(player, items)) return NO_ROOM;
  part[kind] = part[kind].filter((other) => other !== level);
  give(player, items, TOLD);
  return 0;
}

/** Both what the gate and what its chapter has kept for the player, if anything. */
export function takeGateRewards(player: Player, gate: number): void {
  for (const kind of ["rewards", "chapters"] as const) take(player, kind, gate);
}

export const takeChapterAward = (player: Player, level: number): number => take(player, "chapters", level);

copyAwards.set(GATE_MAP, (player, level) => {
  const code = take(player, "rewards", level);
  if (code === 0) player.send(gatePassed, [passedOf(player)]);
  return code;
});
