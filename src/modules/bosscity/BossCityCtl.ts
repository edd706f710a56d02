import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCopyJingJueCfg } from "../config/SceneCopyJingJueCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { BossCityModel } from "./BossCityModel";
import { BossCitySceneModel } from "./BossCitySceneModel";
import { bossCityFacts } from "./facts";
import * as messages from "./messages";
import { cities, LOCAL_CITY } from "./places";

const PLAYERS = 2;

/** Speaks with the server about the ancient cities, and hears what happens to the player there. */
export class BossCityCtl extends BaseCtrl {
  static get instance(): BossCityCtl {
    return BaseCtrl.single(BossCityCtl);
  }

  override setup(): void {
    const model = (): BossCityModel => BossCityModel.instance;
    Channel.instance
      .subscribe(messages.city, this, (body) => model().GetAncientCityDataReply(body))
      .subscribe(messages.guilds, this, (body) => model().GetFamilyAncientCityPointRankReply(body))
      .subscribe(messages.limits, this, (body) => model().GetAncientCityLimitInfoReply(body))
      .subscribe(messages.guildPoints, this, (body) => model().SyncFamilyAncientCityPoint(body))
      .subscribe(messages.leftChanged, this, (body) => model().SyncAncientCityData(body));
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    for (const { sceneType } of cities) targetChoosers.set(sceneType, choose);
    const { dispatcher } = GlobalData;
    dispatcher.on("JIAZU_HURT_RES", this, () => this.scene.isInCity && model().updateScenePoint());
    for (const event of ["DUNGEON_BOSS_UPDATE", "MULTI_BOSS_FOLLOWS_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      dispatcher.on(event, this, () => model().updateRedDot());
    }
    FuncOpenCtrl.instance.registeFuncReq(LOCAL_CITY, messages.askLimits);
    this.answerOthers();
    this.GetAncientCityData();
    this.GetAncientCityLimitInfo();
  }

  override redDotInit(): void {
    BossCityModel.instance.redDotInit();
  }

  private get scene(): BossCitySceneModel {
    return BossCitySceneModel.instance;
  }

  private answerOthers(): void {
    const unitOf = (id: number) => SceneCopyJingJueCfg.instance.getCfgByOccId(id);
    Object.assign(bossCityFacts, {
      hasUnit: (id) => unitOf(id) !== null,
      bosses: () => BossCityModel.instance.getOpenBosses(),
      checkHasTimeByOccId: (id) => BossCityModel.instance.checkHasTimeByOccId(id),
      autoBossCity: (id) => {
        const unit = unitOf(id);
        if (!unit || !this.scene.isUnitLiveAndFollow(unit)) return false;
        void DungeonCtrl.instance.reqEnterScene(unit.mapId, unit.level);
        this.scene.isAuto = true;
        this.scene.chooseUnitCfg = unit;
        return true;
      },
      onNpcDie: (row) => this.scene.onNpcDie(row),
    } satisfies Partial<typeof bossCityFacts>);
  }

  // ---- what happens in the scene

  enterScene(): void {
    if (this.scene.isInCity) this.scene.onEnterScene();
  }

  leaveScene(mapId: number): void {
    if (cities.some((city) => city.mapId === mapId)) this.scene.onLeaveScene();
  }

  died(record: Dead): void {
    if (this.scene.isInCity) this.scene.onUnitDie(record);
  }

  finished(occ: number): void {
    if (this.scene.isInCity) this.scene.onUnitDieBySelf(occ);
  }

  targetLeft(): void {
    if (this.scene.isInCity) this.scene.checkAttackLastUnit();
  }

  // ---- requests

  GetAncientCityData(): void {
    Channel.instance.publish(messages.askCity);
  }

  GetFamilyAncientCityPointRank(): void {
    Channel.instance.publish(messages.askGuilds);
  }

  GetAncientCityLimitInfo(): void {
    Channel.instance.publish(messages.askLimits);
  }
}

/** Who taps a boss or a player leads the role himself from now on. */
function choose(id: number, isUnit: boolean): void {
  if (!isUnit) {
    PlayerModel.instance.selectTarget(PLAYERS, id);
    return;
  }
  BossCitySceneModel.instance.isAuto = false;
  BossCitySceneModel.instance.attackUnit(id);
}
