import { SceneCopySingleBossCfg } from "../../src/modules/config/bossTables";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/single_boss/messages";
import { PERSONAL_BOSSES, STORY_BOSSES, SWEEPING_SVIP } from "../../src/modules/single_boss/soloMaps";
import { SoloBossFight } from "../fights/SoloBossFight";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, fightsIn, STILL_FIGHTING } from "./copies";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { growth } from "./player";
import { vipLevel } from "./vip";

const SCENE_TYPE = 3;
const FIGHT_MS = 120_000;
const REVIVE_MS = 3 * 60_000;
const FRESH_AT = 5;
const TIMES = 3;

const STILL_DEAD = 11051;
const NO_PASS = 11052;

/** Whether the player holds the month pass, which opens one of the bosses. The feature that sells it answers. */
export const monthPass = { isOwned: (_player: Player): boolean => false };

const kinds = [
  {
    kind: messages.PERSONAL,
    mapId: PERSONAL_BOSSES,
    funcId: 1,
    question: messages.askPersonalBosses,
    all: messages.personalBosses,
    changed: messages.personalBossesChanged,
  },
  {
    kind: messages.STORY,
    mapId: STORY_BOSSES,
    funcId: 901202,
    question: messages.askStoryBosses,
    all: messages.storyBosses,
    changed: messages.storyBossesChanged,
  },
] as const;
type Kind = (typeof kinds)[number];

/** How often each boss has been beaten today, and when it comes back. */
const record = rolePart("soloBosses", () => ({
  day: "",
  beaten: {} as Record<number, number>,
  revives: {} as Record<number, number>,
}));

function today(player: Player): ReturnType<typeof record> {
  return renew(record(player), "day", days(FRESH_AT), { beaten: {}, revives: {} });
}

const rowOf = (level: number) => SceneCopySingleBossCfg.instance.getCfgByLv(level - 1);
const levelsOf = ({ mapId }: Kind): number[] =>
  DataCfg.rows("scene_copy_single_boss").flatMap((row, i) => (row.mapId === mapId ? [i + 1] : []));

function stateOf(player: Player, level: number): messages.BossCopy {
  const { beaten, revives } = today(player);
  return [level, Math.max(0, TIMES - (beaten[level] ?? 0)), revives[level] ?? 0];
}

const tell = (player: Player, kind: Kind): void =>
  player.send(kind.all, [levelsOf(kind).map((level) => stateOf(player, level))]);

/** The code of what keeps a player from a boss, whether it lives or not. */
function obstacle(player: Player, { funcId, mapId }: Kind, level: number): number {
  const row = rowOf(level);
  const { level: own, rebirth } = growth(player);
  const isOpen = isFunctionOpen(player, funcId) && own >= (row?.needLevel ?? 0) && rebirth >= (row?.era ?? 0) * 100;
  if (row?.mapId !== mapId || !isOpen) return NOT_OPEN;
  if (row.needsMonthPass === 1 && !monthPass.isOwned(player)) return NO_PASS;
  return stateOf(player, level)[1] > 0 ? 0 : NOTHING_LEFT;
}

copy([SCENE_TYPE], {
  ms: FIGHT_MS,
  mayEnter(player, { mapId, level }) {
    const kind = kinds.find((other) => other.mapId === mapId);
    const code = kind ? obstacle(player, kind, level) : NOT_OPEN;
    return code === 0 && stateOf(player, level)[2] > clock.now() ? STILL_DEAD : code;
  },
  course: (run) => new SoloBossFight(run, rowOf(run.level)?.isStory === 1),
  won(player, { level, room }) {
    const { beaten, revives } = today(player);
    beaten[level] = (beaten[level] ?? 0) + 1;
    revives[level] = clock.now() + REVIVE_MS;
    for (const kind of kinds) if (kind.mapId === room.sceneId) tell(player, kind);
    return { rewards: rowOf(level)?.rewards ?? [] };
  },
});

for (const kind of kinds) {
  answer(kind.question, (player) => tell(player, kind));
  keepsTold((player) => tell(player, kind));
}

/** Beats every boss as often as is left today. */
answer(messages.sweepBosses, (player, [wanted]) => {
  const kind = kinds.find((other) => other.kind === wanted);
  const levels = kind ? levelsOf(kind).filter((level) => obstacle(player, kind, level) === 0) : [];
  const sum = new Map<number, number>();
  for (const level of levels) {
    const [, times] = stateOf(player, level);
    for (const [id, count] of rowOf(level)?.rewards ?? []) sum.set(id, (sum.get(id) ?? 0) + count * times);
  }
  const isAllowed = levels.length > 0 && vipLevel(player) >= SWEEPING_SVIP;
  const isFighting = kind !== undefined && fightsIn(player, kind.mapId);
  const refusal = isFighting ? STILL_FIGHTING : isAllowed ? 0 : REFUSED;
  const code = refusal || (hasRoom(player, [...sum]) ? 0 : NO_ROOM);
  if (kind && code === 0) {
    for (const level of levels) today(player).beaten[level] = TIMES;
    give(player, [...sum], TOLD);
    player.send(kind.changed, [levels.map((level) => stateOf(player, level))]);
  }
  player.send(messages.bossesSwept, [code]);
});

/** Some are ready, one comes back soon, one has had enough for today. */
veteran((player) => {
  const { beaten, revives } = today(player);
  Object.assign(beaten, { 1: 3, 2: 1, 7: 1, 8: 3 });
  Object.assign(revives, { 2: clock.now() + REVIVE_MS, 7: clock.now() + REVIVE_MS });
});
