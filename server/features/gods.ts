import type { RowOf } from "../../content/table";
import { GuShenCfg, GuShenTaskCfg } from "../../src/modules/config/godTables";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import * as messages from "../../src/modules/gushen/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";

const { WAITS, READY, DONE } = messages;
const FUNCTION = 130;
const GAINED_BY_TASK = 4;

/** The gods who are awake, in their order, and the tasks that have paid, by grades. */
const gods = rolePart("gods", () => ({ awake: 0, paid: {} as Record<number, number[]> }));

const paidAt = (player: Player, grade: number): number[] => (gods(player).paid[grade] ??= []);

function taskOf(player: Player, { grade, id, aim, count }: RowOf<"gushen_task">): messages.GodTask {
  // A god who is awake has got all that he asked for.
  const done = grade <= gods(player).awake ? count : Math.min(count, doneSince(player, aim));
  const state = paidAt(player, grade).includes(id) ? DONE : done >= count ? READY : WAITS;
  return [id, state, done];
}

/** A god wakes up once everything that he asks for is done. */
function nodeOf(player: Player, grade: number): messages.GodNode {
  const tasks = GuShenTaskCfg.instance.getCfgBytype(grade).map((row) => taskOf(player, row));
  const done = tasks.filter(([, state]) => state !== WAITS).length;
  const state = grade <= gods(player).awake ? DONE : done >= tasks.length ? READY : WAITS;
  return [grade, null, state, tasks, done, tasks.length];
}

/** The next god shows himself when the one before him is awake. */
function infoOf(player: Player): messages.Gods {
  if (!isFunctionOpen(player, FUNCTION)) return [0, []];
  const shown = Array.from({ length: gods(player).awake + 1 }, (_, before) => before + 1);
  return [1, shown.filter((grade) => GuShenCfg.instance.getCfgBytype(grade)).map((grade) => nodeOf(player, grade))];
}

strengthens((player): AttrPair[] =>
  Array.from(
    { length: gods(player).awake },
    (_, before) => GuShenCfg.instance.getCfgBytype(before + 1)?.skill ?? 0,
  ).flatMap((skill) => [...(SkillCfg.instance.getCfgById(skill)?.tipAttrs ?? [])]),
);

answer(messages.askGods, (player) => {
  known.set(player, newsOf(player));
  player.send(messages.gods, infoOf(player));
});

/** What the player was last told: how far a task has come is no news before it is done. */
const known = new WeakMap<Player, string>();
const newsOf = (player: Player): string =>
  infoOf(player)[1]
    .map(([, , state, tasks]) => [state, ...tasks.map(([, taskState]) => taskState)])
    .join();

function tell(player: Player): void {
  known.set(player, newsOf(player));
  player.send(messages.godsChanged, infoOf(player));
}

onDeed.push((player) => {
  if (known.has(player) && known.get(player) !== newsOf(player)) tell(player);
});

answer(messages.takeReward, (player, [grade, taskId]) => {
  const code = takeReward(player, grade, taskId);
  if (code === 0) tell(player);
  player.send(messages.rewardTaken, [code]);
});

function takeReward(player: Player, grade: number, taskId: number): number {
  const row = GuShenTaskCfg.instance.getCfgBytype(grade).find(({ id }) => id === taskId);
  const isKnown = infoOf(player)[1].some(([each]) => each === grade);
  if (!row || !isKnown || taskOf(player, row)[1] !== READY) return REFUSED;
  if (!hasRoom(player, row.reward)) return NO_ROOM;
  paidAt(player, grade).push(taskId);
  give(player, row.reward, GAINED_BY_TASK);
  return 0;
}

answer(messages.activateGod, (player, [grade]) => {
  const isReady = infoOf(player)[1].some(([each, , state]) => each === grade && state === READY);
  if (isReady) {
    gods(player).awake = grade;
    tellAttributes(player);
    tell(player);
  }
  player.send(messages.godActivated, [isReady ? 0 : REFUSED]);
});

/** Two are awake, and the third has got all that he asked for. */
veteran((player) => {
  gods(player).awake = 2;
  gods(player).paid = { 1: GuShenTaskCfg.instance.getCfgBytype(1).map(({ id }) => id), 2: [1], 3: [3] };
});
