/*
 * Connects the ancient cities with the server, with game events and with other modules. At setup
 * it routes server messages to BossCityModel, hooks into the scene through the inherited
 * watchScenes, and fills bossCityFacts, by which others ask about units of the cities. What the
 * role does goes to BossCitySceneModel. The request methods return nothing: answers arrive later
 * through the subscriptions.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import { BossMapsCtrl } from "../bossMaps/BossMapsCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { type CityUnit, SceneCopyJingJueCfg } from "../config/SceneCopyJingJueCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { BossCityModel } from "./BossCityModel";
import { BossCitySceneModel } from "./BossCitySceneModel";
import { bossCityFacts } from "./facts";
import * as messages from "./messages";
import { BOSS, CRYSTALS, cities, DRAGON_CRYSTALS, LOCAL_CITY } from "./places";

/**
 * Window of the first city; the others follow in the order of `cities`.
 */
const FIRST_WINDOW = 902011;

/** Speaks with the server about the ancient cities, and hears what happens to the player there. */
export class BossCityCtl extends BossMapsCtrl<CityUnit> {
  static get instance(): BossCityCtl {
    return BaseCtrl.single(BossCityCtl);
  }

  protected readonly sceneTypes = cities.map(({ sceneType }) => sceneType);

  protected get scene(): BossCitySceneModel {
    return BossCitySceneModel.instance;
  }

  override setup(): void {
    // Looked up when a message or event arrives, not while setup runs.
    const model = (): BossCityModel => BossCityModel.instance;
    Channel.instance
      .subscribe(messages.city, this, (body) => model().GetAncientCityDataReply(body))
      .subscribe(messages.guilds, this, (body) => model().GetFamilyAncientCityPointRankReply(body))
      .subscribe(messages.limits, this, (body) => model().GetAncientCityLimitInfoReply(body))
      .subscribe(messages.guildPoints, this, (body) => model().SyncFamilyAncientCityPoint(body))
      .subscribe(messages.leftChanged, this, (body) => model().SyncAncientCityData(body));
    this.watchScenes();
    const { dispatcher } = GlobalData;
    dispatcher.on("JIAZU_HURT_RES", this, () => this.scene.isInside && model().updateScenePoint());
    const events = [
      "DUNGEON_BOSS_UPDATE",
      "DUNGEON_SCENE_STATE_UPDATE",
      "MULTI_BOSS_FOLLOWS_UPDATE",
      "FUNC_OPEN_UPDATE",
    ] as const;
    // Each of these can change what is worth a visit, so the red dot is worked out anew.
    for (const event of events) {
      dispatcher.on(event, this, () => model().updateRedDot());
    }
    FuncOpenCtrl.instance.registeFuncReq(LOCAL_CITY, messages.askLimits);
    this.answerOthers();
    // The first requests go out last, when the handlers for their replies are already in place.
    this.GetAncientCityData();
    this.GetAncientCityLimitInfo();
  }

  override redDotInit(): void {
    BossCityModel.instance.redDotInit();
  }

  /**
   * Writes into the existing object instead of replacing it, because allBossMaps holds a reference
   * to that same object. `cdTime` isn't among the members set here and keeps its value.
   */
  private answerOthers(): void {
    const unitOf = (id: number) => SceneCopyJingJueCfg.instance.getCfgByOccId(id);
    Object.assign(bossCityFacts, {
      hasUnit: (id) => unitOf(id) !== null,
      placeOfBoss(id) {
        const unit = unitOf(id);
        // Crystals and unknown ids have no boss place, so both give null.
        if (unit?.objType !== BOSS) return null;
        return { sceneType: SceneCfg.instance.getSceneType(unit.mapId), mapId: unit.mapId, level: unit.level };
      },
      hasTimes: (id) => BossCityModel.instance.checkHasTimeByOccId(id),
      bosses: () => BossCityModel.instance.getOpenBosses(),
      // Keeps the kinds that have at least one NPC on the current map; outside the cities the list
      // is empty.
      placesHere: () =>
        [CRYSTALS, DRAGON_CRYSTALS].filter(
          (kind) =>
            this.scene.isInside &&
            SceneCopyJingJueCfg.instance.getNpcIdListByFunc(SceneModel.instance.currentSceneID, kind).length > 0,
        ),
      gathers: (npcId) => {
        if (this.scene.isInside) this.scene.attackUnit(npcId);
      },
      setOut: (id) => this.setOut(unitOf(id)),
      show: (id) => {
        // A unit of the third city gives index 2 and opens 902013. An unknown id gives -1, which
        // is raised to 0 and opens the first window.
        const city = cities.findIndex(({ mapId }) => mapId === unitOf(id)?.mapId);
        WindowManager.instance.open(FIRST_WINDOW + Math.max(0, city), id);
      },
      onNpcDie: (row) => this.scene.onNpcDie(row),
    } satisfies Partial<typeof bossCityFacts>);
  }

  // ---- requests

  GetAncientCityData(): void {
    Channel.instance.publish(messages.askCity);
  }

  GetFamilyAncientCityPointRank(): void {
    PlayerRankingCtrl.instance.ask(messages.askGuilds);
  }

  GetAncientCityLimitInfo(): void {
    Channel.instance.publish(messages.askLimits);
  }
}
