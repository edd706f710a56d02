/*
 * Links the server's messages to the model and the windows. setup subscribes to them: state goes
 * straight into FivewalkModel, refusals become notices, and the end of a floor opens a result. The
 * request methods only publish and change nothing locally, so a new state shows up when its
 * message comes back. resData is the one value kept here, carried from the end of a run to the
 * reward window.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { MessageId, Replied } from "../../net/message";
import { crossRank } from "../activity_cizhou/messages";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DailyTaskModel } from "../dailyTask/DailyTaskModel";
import { codeDispose, noticeError } from "../notice/noticeError";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { featureResults } from "../result/featureResults";
import { WON } from "../result/resultWindows";
import { FivewalkModel, type GuildRanking } from "./FivewalkModel";
import { fivewalkFacts } from "./facts";
import * as messages from "./messages";
import { CENTRE_BUTTON, CULTIVATION_FUNC, GUILD_RANK, REALM_FUNC } from "./realm";

/** Rankings of guilds come in the same message as those of players. */
const guildRank = crossRank as number as MessageId<GuildRanking>;

/** Speaks for the player in the realm of the five elements, and in all that is grown with what it brings. */
export class FivewalkCtrl extends BaseCtrl {
  static get instance(): FivewalkCtrl {
    return BaseCtrl.single(FivewalkCtrl);
  }

  /** What the last run was worth. */
  resData: messages.RunOver = [0, 0, 0, 1];

  private get model(): FivewalkModel {
    return FivewalkModel.instance;
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.realm, this, (info) => this.model.initData(info))
      .subscribe(messages.zones, this, (zones) => this.model.initRank(zones))
      .subscribe(messages.targets, this, (targets) => this.model.initTarget(targets))
      .subscribe(messages.tokens, this, (tokens) => this.model.initGather(tokens))
      .subscribe(messages.positions, this, (positions) => this.model.updatePos(positions))
      .subscribe(messages.resonance, this, (resonance) => this.model.updateBuff(resonance))
      .subscribe(messages.seals, this, (seals) => this.model.initInfo(seals))
      .subscribe(messages.arrays, this, (arrays) => this.model.initPosInfo(arrays))
      .subscribe(messages.skins, this, (skins) => this.model.initSkinInfo(skins))
      .subscribe(messages.floorOver, this, this.floorOver)
      .subscribe(messages.runOver, this, (worth) => {
        // Only stored here; showRewards reads it later, once the result of the last floor is
        // closed.
        this.resData = worth;
      })
      .subscribe(messages.sealRaised, this, this.sealRaised)
      .subscribe(messages.targetClaimed, this, ([code]) => codeDispose(code, "领取成功"))
      .subscribe(guildRank, this, this.guildsRanked);
    // These replies carry a code that matters only when it is not 0. Success is silent.
    for (const refusal of [
      messages.merged,
      messages.arrayFilled,
      messages.placesRaised,
      messages.unsealed,
      messages.skinRaised,
      messages.skinShown,
    ]) {
      Channel.instance.subscribe(refusal, this, ([code]) => code !== 0 && noticeError(code));
    }
    DailyTaskModel.instance.regist(REALM_FUNC, this, () => this.model.getTimeInfo());
    // Fills the shared facts object, through which other modules can ask about the realm without
    // importing this controller.
    Object.assign(fivewalkFacts, {
      // Null until the realm's data have come, so a caller can tell "not known yet" from "no tries
      // left".
      times: () => (this.model.data ? this.model.getTimeInfo() : null),
      isMerged: () => this.model.totalBool(),
      merge: (merges) => this.wuxingMergeCount(merges),
    } satisfies typeof fivewalkFacts);
    // Deferred with callLater, so the recheck does not run inside the bag's own event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this.model, this.model.recheck));
    // The event may come without ids; the empty default then makes includes false instead of
    // throwing.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids: readonly number[] = []) => {
      if (ids.includes(CULTIVATION_FUNC)) this.wuxingDataInfoReq();
    });
  }

  override redDotInit(): void {
    // Ties the red dots to the two functions they belong to: the entrance and targets to the
    // realm, the other three to cultivation.
    RedPointCtrl.instance.registerFuncIDPropertys(REALM_FUNC, ["fivewalkRp", "fivewalkTargetRp"]);
    RedPointCtrl.instance.registerFuncIDPropertys(CULTIVATION_FUNC, [
      "fivewalkSealRp",
      "fivewalkGroupRp",
      "fivewalkSkinRp",
    ]);
  }

  // ---- what the server tells

  /** The next floor has come already when its result closes. After the last one the rewards are shown. */
  private floorOver(over: Replied<typeof messages.floorOver>): void {
    // FIVEWALK_OVER goes out before the result window opens, and goOn is handed to that window as
    // its follow-up. The third field is the next floor: above 0 it leads to the centre button,
    // otherwise the run is over and the rewards come.
    const { dispatcher } = GlobalData;
    dispatcher.event("FIVEWALK_OVER");
    const [, , next] = over;
    const goOn = (): void => {
      if (next > 0) dispatcher.event("FIVEWALK_CHANGE", CENTRE_BUTTON);
      else this.showRewards();
    };
    WindowManager.instance.open(WON, [featureResults.getResultFivewalk(over, goOn)]);
  }

  private showRewards(): void {
    const [, floor, realm, entries] = this.resData;
    // Rewards are configured per realm and floor. A pair without a row gives an empty list, and
    // the window opens all the same.
    const rewards = DataCfg.getCfgByKeys("scene_copy_five_elements_level", realm, floor)?.package ?? [];
    // Each count is multiplied by the entries of the run: 3 of an item with 2 entries shows 6.
    const all = rewards.map(([itemId, count]) => [itemId, count * entries] as const);
    WindowManager.instance.open(WON, [featureResults.getResultFivewalkAward(floor, all)]);
  }

  private sealRaised([code]: Replied<typeof messages.sealRaised>): void {
    // Unlike the plain refusals in setup, success matters here and is passed on as an event.
    if (code === 0) GlobalData.dispatcher.event("FIVEWALK_UP");
    else noticeError(code);
  }

  private guildsRanked(ranking: Replied<typeof guildRank>): void {
    // This subscription also receives the players' ranking, so other types are dropped before they
    // can overwrite the guilds in the model.
    if (ranking[0][0] === GUILD_RANK) this.model.updateFamilyRank(ranking);
  }

  // ---- requests

  wuxingDataInfoReq(kind = 0): void {
    Channel.instance.publish(messages.askCultivation, [kind]);
  }

  wuxingCrossTRankIndexReq(): void {
    // Goes through PlayerRankingCtrl, whereas the other requests here publish on the channel
    // directly.
    PlayerRankingCtrl.instance.ask(messages.askZones);
  }

  GetFamilyMatchInfoReq(): void {
    Channel.instance.publish(messages.askTargets);
  }

  wuxingMergeCount(merges: boolean): void {
    Channel.instance.publish(messages.merge, [merges]);
  }

  /**
   * Each piece pairs a place with the uid of what goes there, and one message carries all the
   * pieces for an element.
   */
  wuxingWearEquipReq(element: number, pieces: readonly (readonly [place: number, uid: number])[]): void {
    Channel.instance.publish(messages.fillArray, [element, pieces]);
  }

  wuxingUpPosLevelReq(element: number): void {
    Channel.instance.publish(messages.raisePlaces, [element]);
  }

  wuxingUpLevelRankReq(): void {
    Channel.instance.publish(messages.raiseSeal);
  }

  wuxingUnLockReq(): void {
    Channel.instance.publish(messages.unseal);
  }

  activeWuxingSkinReq(skinId: number): void {
    Channel.instance.publish(messages.raiseSkin, [skinId]);
  }

  wuxingSkinSetShowReq(skinId: number): void {
    Channel.instance.publish(messages.showSkin, [skinId]);
  }

  claimTarget(id: number): void {
    Channel.instance.publish(messages.claimTarget, [id]);
  }
}
