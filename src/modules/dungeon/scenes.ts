import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { cityWavesFacts } from "../activity_cizhou/facts";
import { adventureFacts } from "../adventure/facts";
import { bossCityFacts } from "../bosscity/facts";
import { DataCfg } from "../config/DataCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { leaveSparring } from "../marriage/leaveSparring";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { CLEARED, COPY_LOST, LOST, SCORED, SKY_EYE_CARDS, SPARRED } from "../result/resultWindows";
import { sixkarmaFacts } from "../sixkarmacopy/facts";
import { DONE } from "../task/messages";
import { TaskModel } from "../task/TaskModel";
import { teamAcientFacts } from "../teamacient/facts";
import { teamBattleFacts } from "../teamBattle/facts";
import { DungeonModel } from "./DungeonModel";
import { type SceneKind, sceneKind } from "./sceneKinds";

const TOMB = 1280;
const BOSS_COMES = 74;
const FLOOR_BANNER = 119;
const TEAM_COPY = 107;
const ADVENTURE = 250;
const MIRROR = 2518;
const TEAM_TOWER = [2864, 2863, 1294];
const CITY_WAVES = [2710121, 2710122];

const FIELD_BOSS_MS = 300;
const BACK_AFTER_MS = 10_000;
/** The task that leads here for the first time; from here it leads on to the bosses at home. */
const GUIDE_TASK = "m1000860";

const nothing = (): void => {};
const close = (id: number): void => void WindowManager.instance.close(id);
const open = (ids: readonly number[]): void => {
  for (const id of ids) openIfBuilt(id);
};

/** The list of bosses says at once whether the one of this floor is there. */
function warnOfLivingBoss(table: "scene_multi_boss" | "scene_cross_boss"): void {
  const [mapId, level] = [SceneUtil.currSceneId, SceneUtil.currSceneLevel];
  const boss = DataCfg.rows(table).find((row) => row.mapId === mapId && row.level === level);
  if (boss && DungeonModel.instance.bosses.bossIsLive(boss.occ)) openIfBuilt(BOSS_COMES);
}

const floor = (kind: number): SceneKind => ({ bossComes: () => openIfBuilt(FLOOR_BANNER, kind) });

const adventure: SceneKind = {
  leave: () => {
    adventureFacts.forgetDrops();
    close(ADVENTURE);
  },
};
const bossCity: SceneKind = {
  leave: () => {
    bossCityFacts.cdTime = GlobalData.serverTime + BACK_AFTER_MS;
  },
};
const sixPaths: SceneKind = {
  leave: () => {
    sixkarmaFacts.cdTime = GlobalData.serverTime + BACK_AFTER_MS;
  },
};
/** Trials end with their time: what counts is the score. */
const trial: SceneKind = { settle: (ending) => WindowManager.instance.open(SCORED, [ending]) };
/** Copies that bring material are won with more or fewer stars. */
const material: SceneKind = {
  settle: (ending) => WindowManager.instance.open(ending[0] ? CLEARED : COPY_LOST, [ending]),
};
/** Who gives up gives up his team too. */
const leavesTeam = { exit: () => teamBattleFacts.quit() };
const asTeam = { leave: () => teamBattleFacts.levelTeamScene() };

/** What is known of scene types before their features say more. */
const scenes: Readonly<Record<number, SceneKind>> = {
  /** A gate of the tomb. */
  1: {
    exit: () => openIfBuilt(TOMB),
    won: (ending) => CommonResultUtil.getResultLanyuan(ending),
  },
  /** The great tower, the rune copy and the partner trial. */
  2: floor(0),
  13: floor(1),
  34: floor(2),
  5: trial,
  6: trial,
  35: trial,
  7: material,
  8: material,
  25: material,
  26: material,
  27: material,
  28: material,
  29: material,
  30: material,
  /** The sparring with a spirit. */
  59: {
    settle: (ending) => {
      if (ending[0]) WindowManager.instance.open(SPARRED, [ending]);
      else WindowManager.instance.open(LOST, [CommonResultUtil.getResultLose(ending)]);
    },
  },
  4: { bossComes: () => timer.after(FIELD_BOSS_MS, scenes, warnOfLivingBoss, ["scene_multi_boss"]) },
  10: { bossComes: () => warnOfLivingBoss("scene_cross_boss") },
  /** Copies that a team plays. */
  9: {
    ...asTeam,
    begin: () => {
      if (!WindowManager.instance.isOpened(TEAM_COPY)) teamBattleFacts.onTeamExpStart();
      openIfBuilt(TEAM_COPY);
    },
  },
  33: {
    ...asTeam,
    begin: () => {
      teamAcientFacts.onTeamExpStart();
      open(TEAM_TOWER);
    },
  },
  62: { ...asTeam, ...leavesTeam, begin: nothing },
  64: {
    ...asTeam,
    won: ([, rewards, [killed = 0, all = 0, isRecord = 0]]) => {
      const turnCards = (): void => WindowManager.instance.open(SKY_EYE_CARDS, [rewards]);
      return CommonResultUtil.getResultSkyEye(`${killed}/${all}`, turnCards, isRecord === 1);
    },
  },
  /** The bronze mirror. */
  46: { ...leavesTeam, leave: () => close(MIRROR) },
  18: { ...adventure, begin: nothing },
  19: { ...adventure, begin: nothing },
  20: adventure,
  /** The sparring of couples, who meet another couple or guards: it says itself whom they hunt. */
  38: { begin: nothing, leave: leaveSparring },
  /** The holy domain. */
  44: {
    leave: () => {
      const [task, state] = TaskModel.instance.taskInfo ?? [];
      if (task === GUIDE_TASK && state === DONE) DungeonModel.instance._vipGuide = true;
    },
  },
  53: bossCity,
  54: bossCity,
  55: bossCity,
  67: sixPaths,
  68: sixPaths,
  69: sixPaths,
  70: sixPaths,
  /** The quiz of the guilds. */
  60: { leave: () => jiazuFacts.leaveQuiz() },
  65: {
    begin: () => {
      cityWavesFacts.onSceneStart();
      open(CITY_WAVES);
    },
  },
  /** These show their time themselves. */
  16: { isDuel: true, begin: nothing },
  24: { isDuel: true, begin: nothing },
  57: { begin: nothing },
  58: { begin: nothing },
  61: { begin: nothing },
  /** The shooting game fills the screen by itself. */
  32: { hasOwnExit: true, begin: nothing },
};

export const kindOf = (sceneType: number): SceneKind => ({ ...scenes[sceneType], ...sceneKind(sceneType) });
