/*
 * Stands between the server and the model of the six paths. Replies are stored in the model or
 * shown as errors, and small methods publish the requests. What the model stores it announces by
 * events, one of which comes back here to refresh the red point. The controller also fills
 * sixkarmaFacts with functions through which others can ask about units and places; these answers
 * and the replies work only once setup has run.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import { BossMapsCtrl } from "../bossMaps/BossMapsCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { SceneCopySixKarmaCfg, type Unit } from "../config/SceneCopySixKarmaCfg";
import { WindowManager } from "../core/WindowManager";
import type { BossPlace } from "../dungeon/bossPlaces";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { sixkarmaFacts } from "./facts";
import * as messages from "./messages";
import { CHEERED, GATHERING, LOCAL_MAP, MONSTER, SCENE_TYPES, TIMED_MAPS } from "./places";
import { SIX_PATHS, SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";

const ENTRANCE = 2945;

/** Speaks with the server about the six paths, and hears what happens to the player there. */
export class SixKarmaCopyCtl extends BossMapsCtrl<Unit> {
  static get instance(): SixKarmaCopyCtl {
    return BaseCtrl.single(SixKarmaCopyCtl);
  }

  protected readonly sceneTypes = SCENE_TYPES;

  protected get scene(): SixKarmaSceneModel {
    return SixKarmaSceneModel.instance;
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.copyInfo, this, (info) => SixKarmaCopyModel.instance.updateCopyInfo(info))
      .subscribe(messages.sixPaths, this, (paths) => SixKarmaCopyModel.instance.GetSixKarmaDataReply(paths))
      .subscribe(messages.boosted, this, ([code]) => noticeError(code))
      .subscribe(messages.boostClaimed, this, ([code]) => noticeError(code))
      .subscribe(messages.delivered, this, ([code]) => {
        // Code 0 is success and is announced, which lets an open commit dialog go on; other codes
        // become a notice.
        if (code === 0) GlobalData.dispatcher.event("SIXKARMA_COMMIT_SUCCESS");
        else noticeError(code);
      })
      .subscribe(messages.lines, this, ([mapId, list]) => SixKarmaCopyModel.instance.updateLines(mapId, list));
    this.watchScenes();
    // The red point depends on more than the model's own replies, so news of bosses, follows and
    // opened functions has it worked out again too.
    for (const event of [
      "SIXKARMA_COPYINFO",
      "DUNGEON_BOSS_UPDATE",
      "MULTI_BOSS_FOLLOWS_UPDATE",
      "FUNC_OPEN_UPDATE",
    ] as const) {
      GlobalData.dispatcher.on(event, this, this.updateRedDot);
    }
    this.answerOthers();
  }

  override redDotInit(): void {
    // This also loads the button order and the daily limits, which are empty or 0 until then.
    SixKarmaCopyModel.instance.redDotInit();
    FuncOpenCtrl.instance.registeFuncReq(SIX_PATHS, messages.askCopyInfo);
  }

  override requstData(): void {
    // Nothing is asked while the six paths are closed to the player; the publishing methods below
    // don't check this themselves.
    if (FuncOpenModel.instance.getFuncIsOpen(SIX_PATHS)) this.GetSixKarmaCopyInfo();
  }

  private updateRedDot(): void {
    SixKarmaCopyModel.instance.updateRedDot();
  }

  private answerOthers(): void {
    const unitOf = (id: number) => SceneCopySixKarmaCfg.instance.getCfgByOccId(id);
    // Writes into the shared object instead of replacing it, so whoever already holds it gets
    // these answers too.
    Object.assign(sixkarmaFacts, {
      canDeliver: () => SixKarmaCopyModel.instance.checkCanZhunhun(),
      chosenUnit: () => SixKarmaSceneModel.instance.chooseUnitCfg?.occ ?? 0,
      hasUnit: (id) => unitOf(id) !== null,
      placeOfBoss,
      placesHere,
      // On the local map a known unit has times whatever the daily counters say; elsewhere the
      // model decides. An unknown id gives false.
      hasTimes: (id) => {
        const unit = unitOf(id);
        return unit !== null && (unit.mapId === LOCAL_MAP || SixKarmaCopyModel.instance.hasTimes(unit));
      },
      bosses: () => SixKarmaCopyModel.instance.getOpenBosses(),
      gathers: (npcId) => {
        // Outside the six paths the id is dropped, and the last one stays as it was.
        if (this.scene.isInside) this.scene.lastOccId = npcId;
      },
      setOut: (id) => this.setOut(unitOf(id)),
      show: (id) => WindowManager.instance.open(ENTRANCE, id),
    } satisfies Partial<typeof sixkarmaFacts>);
  }

  // ---- requests

  GetSixKarmaCopyInfo(): void {
    Channel.instance.publish(messages.askCopyInfo);
  }

  sixKarnaAmplitudeReq(areaId: number): void {
    Channel.instance.publish(messages.boost, [areaId]);
  }

  sixKarnaAmplitudeDrawReq(areaId: number): void {
    Channel.instance.publish(messages.claimBoost, [areaId]);
  }

  deliver(npcId: number): void {
    Channel.instance.publish(messages.deliver, [npcId]);
  }

  askLines(mapId: number): void {
    Channel.instance.publish(messages.askLines, [mapId]);
  }
}

/** Every line of a map has all of its bosses. */
function placeOfBoss(id: number): BossPlace | null {
  const unit = SceneCopySixKarmaCfg.instance.getCfgByOccId(id);
  // One test turns away both an unknown id and a unit that is no boss.
  if (unit?.objType !== MONSTER) return null;
  const { mapId } = unit;
  const isOnLine = TIMED_MAPS.includes(mapId) && SceneUtil.currSceneId === mapId;
  const level = isOnLine ? SceneModel.instance.currentLevelID : unit.level;
  return { sceneType: SceneCfg.instance.getSceneType(mapId), mapId, level };
}

function placesHere(): readonly number[] {
  const table = SceneCopySixKarmaCfg.instance;
  const mapId = SceneUtil.currSceneId;
  const elders = table.getUnitGroupByMapId(mapId)[1].filter(({ objType }) => objType === CHEERED);
  const canGather = table.getNpcIdListByFunc(mapId, GATHERING).length > 0;
  // One GATHERING entry stands for all gathering spots and comes before the ids of the cheered. A
  // map with spots and two of the cheered gives three entries, one with neither an empty list.
  return [...(canGather ? [GATHERING] : []), ...elders.map(({ occ }) => occ)];
}
