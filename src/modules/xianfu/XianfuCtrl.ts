/*
 * Carries the estate's messages both ways: it hands what the server tells to XianfuModel and
 * publishes the requests that dialogs make. `setup` subscribes first and then asks for the
 * starting data. Replies with data go into the model, and several of them queue a look for red
 * points; replies with a mere code become a notice or an effect. From the end times in the model,
 * a timer is set to ask again once the earliest furnace run or animal trip is over.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { useCurrencyConfirm } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getIconById, getNameByItemId } from "../common/items";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { XianfuAnimalCfg } from "../config/estateTables";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT, registerCurrency } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FENG_SHUI, FURNACES, HERBS, RATIONS } from "./buildings";
import { xianfuFacts } from "./facts";
import * as messages from "./messages";
import { DECORATION_RPS, HANDBOOK_RPS, LEVEL_UP, XianfuModel } from "./XianfuModel";

/**
 * Function ids that the red points hang on. ESTATE also decides whether `enterScene` lets the
 * player in.
 */
const [ESTATE, FENG_SHUI_FUNCTION, HANDBOOK, TASKS] = [116, 901600, 901601, 901602];
/**
 * SCENE is compared with the scene the player is in, MAP is what the request to enter names; the
 * two are not interchangeable.
 */
const [SCENE, MAP] = [15, 2241];
const END_TRIP = 193;
const SECOND_PRICE = 27015;
/** The part of the estate where its animals live. */
const HOME = 2;

/** How often the estate looks for what has come up by itself. */
const LOOK_MS = 60_000;
/** A run that has ended by this clock may have a moment to go by the server's. */
const PATIENCE_MS = 1000;

type Answer = Replied<typeof messages.estateRaised>;

/**
 * Code 0 is success. Neither this nor `celebrate` touches the model, so a reply handled here
 * changes nothing but what the player sees.
 */
function say([code]: Answer, text: string): void {
  if (code === 0) SystemNoticeManager.instance.addNotice(text);
  else noticeError(code);
}

function celebrate([code]: Answer): void {
  if (code === 0) SuccessEffectCtrl.instance.play(LEVEL_UP);
  else noticeError(code);
}

/** Speaks with the server for the estate. */
export class XianfuCtrl extends BaseCtrl {
  static get instance(): XianfuCtrl {
    return BaseCtrl.single(XianfuCtrl);
  }

  private get model(): XianfuModel {
    return XianfuModel.instance;
  }

  override setup(): void {
    // Buildings, animals, tasks and feng shui use one handler for the full message and for the
    // change, so the model's method must cope with both. The estate and the handbook have a
    // handler for each.
    Channel.instance
      .subscribe(messages.estate, this, this.getXianFuInfoReply)
      .subscribe(messages.levelChanged, this, this.updateXianFuInfo)
      .subscribe(messages.produceChanged, this, this.updateProduceCoin)
      .subscribe(messages.buildings, this, this.updateBuildingInfo)
      .subscribe(messages.buildingsChanged, this, this.updateBuildingInfo)
      .subscribe(messages.animals, this, this.updateSpiritAnimalTravel)
      .subscribe(messages.animalsChanged, this, this.updateSpiritAnimalTravel)
      .subscribe(messages.yieldTaken, this, this.getBuildProduceAwardReply)
      .subscribe(messages.tripRewardTaken, this, this.getTravelAwardReply)
      .subscribe(messages.tripFinished, this, this.travelFinishReply)
      .subscribe(messages.handbook, this, this.getIllustratedHandbookReply)
      .subscribe(messages.handbookChanged, this, this.updateIllustratedHandbook)
      .subscribe(messages.tasks, this, this.updateXianFuTaskState)
      .subscribe(messages.tasksChanged, this, this.updateXianFuTaskState)
      .subscribe(messages.fengShui, this, this.updateXianFuFengShuiInfo)
      .subscribe(messages.fengShuiChanged, this, this.updateXianFuFengShuiInfo)
      .subscribe(messages.skills, this, this.getXianFuSkillListReply)
      .subscribe(messages.event, this, this.xianFuEvent)
      .subscribe(messages.shop, this, this.getXianFuMallReply)
      .subscribe(messages.estateRaised, this, this.upgradeXianFuReply)
      .subscribe(messages.smeltingStarted, this, this.makeItemReply)
      .subscribe(messages.smeltingFinished, this, this.makeItemFinishReply)
      .subscribe(messages.animalSent, this, this.travelReply)
      .subscribe(messages.travelItemBought, this, this.buyTravelItemReply)
      .subscribe(messages.entryRaised, this, this.promoteIllustratedHandbookReply)
      .subscribe(messages.taskClaimed, this, this.getXianFuTaskAwardReply)
      .subscribe(messages.gradeClaimed, this, this.getXianFuActivaAwardReply)
      .subscribe(messages.decorationRaised, this, this.upgradeFengShuiDecorateReply)
      .subscribe(messages.skillRaised, this, this.promoteXianFuSkillReply);
    this.answerOthers();
    // Publishes at once, so the channel must be ready to send when `setup` runs.
    this.onLoginSuccess();
    for (const event of ["BAG_UPDATE", "BAG_DATA_GOT"] as const) GlobalData.dispatcher.on(event, this, this.updateBag);
    timer.every(LOOK_MS, this, this.look);
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    points.registerFuncIDProperty(ESTATE, "xianfuShengjiRP");
    points.registerFuncIDPropertys(FENG_SHUI_FUNCTION, DECORATION_RPS);
    points.registerFuncIDPropertys(HANDBOOK, HANDBOOK_RPS);
    points.registerFuncIDProperty(TASKS, "xianfuTaskRP");
  }

  /**
   * Lets other modules read the estate without importing this controller. They are given
   * functions, not values, so each call reads the model as it is then and not as it was at setup.
   */
  private answerOthers(): void {
    // The numbers are indexes for `treasureInfos`. Index 2 is passed over because it counts
    // finished tasks, which are no currency.
    for (const [item, index] of [
      [HERBS, 0],
      [RATIONS, 1],
      [FENG_SHUI, 3],
    ] as const)
      registerCurrency(item, () => this.model.treasureInfos(index));
    // Fills the shared object in place: modules that have already imported it see the answers,
    // which a new object would not give them. `satisfies` makes the compiler complain when a
    // required fact is left out.
    Object.assign(xianfuFacts, {
      isShown: () => this.model.panelType === HOME,
      animals: () =>
        [...this.model.getAllPetInfos().values()].map(([exterior, , , state]) => [
          exterior,
          state === messages.AT_HOME,
        ]),
      eventArea: () => this.model.areaId(),
      gatherMs: () => this.model.gatherMs(),
      // The request alone would leave `selectSkill` as it was, so the choice is recorded in the
      // model too.
      raiseSkill: (id) => {
        this.model.selectSkill = id;
        this.promoteXianFuSkill(id);
      },
    } satisfies typeof xianfuFacts);
  }

  private onLoginSuccess(): void {
    Channel.instance.publish(messages.askEstate);
    this.getIllustratedHandbook();
    this.getXianfuTaskList();
    this.getXianFuFengShuiInfo();
    this.requestBuildInfo();
    // Buildings come with one request for all, but animals are asked for one by one, a request for
    // each id in the table.
    for (const id of XianfuAnimalCfg.instance.ids) this.getSpiritAnimalTravel([id]);
    this.getXianFuSkillList();
  }

  // ---- what the server tells

  private getXianFuInfoReply(info: messages.EstateInfo): void {
    this.model.getXianFuInfoReply(info);
    this.lookSoon();
  }

  private updateXianFuInfo(info: messages.EstateLevel): void {
    this.model.updateInfo(info);
    this.lookSoon();
  }

  private updateProduceCoin(amounts: messages.EstateProduce): void {
    this.model.updateProduceCoin(amounts);
    this.lookSoon();
  }

  /**
   * The records may start, change or end a run, so the timer is set anew each time. That has to
   * follow the save, because `running` reads the end times from the model.
   */
  private updateBuildingInfo([records]: Replied<typeof messages.buildings>): void {
    this.model.saveBuildings(records);
    this.waitForEnd();
    this.lookSoon();
  }

  /**
   * Keeps the same order as for buildings: save, then work out the next end from what was saved.
   */
  private updateSpiritAnimalTravel([records]: Replied<typeof messages.animals>): void {
    this.model.saveAnimals(records);
    this.waitForEnd();
    this.lookSoon();
  }

  private getIllustratedHandbookReply(handbook: messages.Handbook): void {
    this.model.getIllustratedHandbookReply(handbook);
  }

  private updateIllustratedHandbook(handbook: messages.Handbook): void {
    this.model.updateIllustratedHandbook(handbook);
  }

  private updateXianFuTaskState([tasks]: Replied<typeof messages.tasks>): void {
    this.model.saveTasks(tasks);
  }

  private updateXianFuFengShuiInfo(info: messages.FengShui): void {
    this.model.updateXianFuFengShuiInfo(info);
  }

  private getXianFuSkillListReply([ids]: Replied<typeof messages.skills>): void {
    this.model.saveSkills(ids);
  }

  private xianFuEvent([event]: Replied<typeof messages.event>): void {
    this.model.saveEvent(event);
    this.lookSoon();
  }

  private getXianFuMallReply([goods]: Replied<typeof messages.shop>): void {
    this.model.shopList = goods;
  }

  /** What has been gained is announced by itself. */
  private getBuildProduceAwardReply([code]: Replied<typeof messages.yieldTaken>): void {
    noticeError(code);
  }

  private getTravelAwardReply([code]: Replied<typeof messages.tripRewardTaken>): void {
    noticeError(code);
  }

  private travelFinishReply([code]: Answer): void {
    const { model } = this;
    if (code === 0) {
      SystemNoticeManager.instance.addNotice("游历已提前结束");
      // The reply names no animal, so it is found through the choice in the model, which should
      // stay put until the reply is in. `selectPetIndex` is a position in the table's ids, not an
      // id: with nothing chosen the first animal is taken, and a position past the end sends no
      // request.
      const id = XianfuAnimalCfg.instance.ids[model.selectPetIndex ?? 0];
      // Fetches the animal's new record. When it arrives, `updateSpiritAnimalTravel` saves it and
      // sets the timer without this trip.
      if (id !== undefined) this.getSpiritAnimalTravel([id]);
      WindowManager.instance.close(END_TRIP);
    } else noticeError(code);
    // Runs after a failure as well as after a success.
    model.checkShengjiRP();
  }

  // ---- how requests have fared

  private upgradeXianFuReply(answer: Answer): void {
    celebrate(answer);
  }

  private makeItemReply(answer: Answer): void {
    say(answer, "开炉成功，静候佳音");
  }

  private makeItemFinishReply(answer: Answer): void {
    say(answer, "炼制已提前完成");
  }

  private travelReply(answer: Answer): void {
    say(answer, "萌宠已启程");
  }

  private buyTravelItemReply(answer: Answer): void {
    say(answer, "购买成功");
  }

  private promoteIllustratedHandbookReply(answer: Answer): void {
    celebrate(answer);
  }

  private getXianFuTaskAwardReply(answer: Answer): void {
    say(answer, "领取成功");
  }

  private getXianFuActivaAwardReply(answer: Answer): void {
    say(answer, "领取成功");
  }

  private upgradeFengShuiDecorateReply(answer: Answer): void {
    say(answer, "布置成功");
  }

  private promoteXianFuSkillReply(answer: Answer): void {
    celebrate(answer);
  }

  // ---- what comes up by itself

  private updateBag(): void {
    timer.callLater(this, this.bagChanged);
  }

  /**
   * The article points are checked even while the estate is unknown; `look` holds back the others
   * until there is a level.
   */
  private bagChanged(): void {
    this.model.checkArticleRP();
    this.look();
  }

  /**
   * Put off with callLater, so the handler that calls it finishes its own work before the red
   * points are worked out.
   */
  private lookSoon(): void {
    timer.callLater(this, this.look);
  }

  /**
   * The level is 0 until the server has told of the estate. Without this guard, the red points
   * would be worked out from empty defaults.
   */
  private look(): void {
    if (this.model.lv > 0) this.model.checkAllRPEvent();
  }

  /** The server tells of a run or a trip that has ended when it is asked. */
  private waitForEnd(): void {
    // With nothing running, Math.min would give Infinity, so the empty case is kept apart and
    // clears the timer instead.
    const ends = [...this.running()].map(([end]) => end);
    if (ends.length > 0) {
      // The earliest end counts: with 5000 and 9000 ms to go, the timer is set to 5000. An end 200
      // ms away, or already past, is raised to PATIENCE_MS, so a server that still reports the run
      // is not asked again without a pause.
      const left = Math.min(...ends) - GlobalData.serverTime;
      timer.after(Math.max(PATIENCE_MS, left), this, this.askEnded);
    } else timer.clear(this, this.askEnded);
  }

  /**
   * Asks for everything that is due, not just the run that set the timer. The records stay as they
   * are until the replies come, so a furnace still marked SMELTING counts as running in
   * `waitForEnd` and will be asked about again after PATIENCE_MS if no answer changes that.
   */
  private askEnded(): void {
    for (const [end, ask] of this.running()) if (end <= GlobalData.serverTime) ask();
    this.waitForEnd();
  }

  /**
   * Pairs each end time with the request that refreshes its record. The requests are only wrapped
   * here: `waitForEnd` uses the times and leaves them unsent, `askEnded` sends those that are due.
   */
  private *running(): Iterable<readonly [end: number, ask: () => void]> {
    for (const type of FURNACES) {
      // For a furnace the third field is the time when the run ends; for a producing building the
      // same field is how long it has run. So this reading holds for FURNACES only. A furnace
      // without a record has no state and is passed over.
      const [, , end = 0, state] = this.model.getBuildInfo(type) ?? [];
      if (state === messages.SMELTING) yield [end, () => this.getBuildingInfo([type])];
    }
    // An animal's record keeps its state fourth and the end of its trip fifth, unlike a
    // building's.
    for (const [id, [, , , state, end]] of this.model.getAllPetInfos()) {
      if (state === messages.AWAY) yield [end, () => this.getSpiritAnimalTravel([id])];
    }
  }

  // ---- requests

  getIllustratedHandbook(): void {
    Channel.instance.publish(messages.askHandbook);
  }

  getXianfuTaskList(): void {
    Channel.instance.publish(messages.askTasks);
  }

  getXianFuFengShuiInfo(): void {
    Channel.instance.publish(messages.askFengShui);
  }

  requestBuildInfo(): void {
    Channel.instance.publish(messages.askBuildings);
  }

  getSpiritAnimalTravel(animal: readonly [id: number]): void {
    Channel.instance.publish(messages.askAnimal, animal);
  }

  getXianFuSkillList(): void {
    Channel.instance.publish(messages.askSkills);
  }

  /**
   * Refreshes a single building, while `requestBuildInfo` asks for all of them.
   */
  getBuildingInfo(building: readonly [type: number]): void {
    Channel.instance.publish(messages.askBuilding, building);
  }

  getBuildProduceAward(building: readonly [type: number]): void {
    Channel.instance.publish(messages.takeYield, building);
  }

  upgradeXianFu(): void {
    Channel.instance.publish(messages.raiseEstate);
  }

  makeItem(type: number, product: number, count: number): void {
    Channel.instance.publish(messages.startSmelting, [type, product, count]);
  }

  makeItemFinish(type: number): void {
    Channel.instance.publish(messages.finishSmelting, [type]);
  }

  /**
   * The last two fields mean nothing to the caller but belong to the message's form, so they have
   * to be filled all the same.
   */
  travel(trip: readonly [animal: number, site: number, unused: number, alsoUnused: boolean]): void {
    Channel.instance.publish(messages.sendAnimal, trip);
  }

  getTravelAward(animal: readonly [id: number]): void {
    Channel.instance.publish(messages.takeTripReward, animal);
  }

  travelFinish(animal: readonly [id: number]): void {
    Channel.instance.publish(messages.finishTrip, animal);
  }

  buyTravelItem(item: readonly [site: number, kind: number]): void {
    Channel.instance.publish(messages.buyTravelItem, item);
  }

  upgradeFengShuiDecorate(decoration: readonly [id: number]): void {
    Channel.instance.publish(messages.raiseDecoration, decoration);
  }

  promoteXianFuSkill(skillId: number): void {
    Channel.instance.publish(messages.raiseSkill, [skillId]);
  }

  promoteIllustratedHandbook(entry: readonly [id: number]): void {
    Channel.instance.publish(messages.raiseEntry, entry);
  }

  getXianFuTaskAward(task: readonly [id: number]): void {
    Channel.instance.publish(messages.claimTask, task);
  }

  getXianFuActivaAward(grade: readonly [index: number]): void {
    Channel.instance.publish(messages.claimGrade, grade);
  }

  // ---- flows

  /** Offers to finish the run of the chosen furnace now. */
  endSmelt(): void {
    // Read once, so the furnace that gets finished is the one the question was about, even if
    // another is chosen while the alert is open.
    const { buildType } = this.model;
    const [, , end = 0] = this.model.getBuildInfo(buildType) ?? [];
    // Server time is in milliseconds: an end 90,400 ms ahead gives 90 seconds. An end that has
    // passed, or a missing record with its 0, gives 0 and not a negative price.
    const seconds = Math.max(0, Math.round((end - GlobalData.serverTime) / 1000));
    // At 2 per second, 90 seconds would cost 180; without the parameter the cost is 0. The amount
    // is fixed when the question opens and does not fall while it stands.
    const cost = seconds * (BlendCfg.instance.getIntParam(SECOND_PRICE)?.[0] ?? 0);
    const icon = `<img src='${getIconById(BOUND_INGOT, true)}' width='36' height='36'/>`;
    const question = `是否消耗${icon}${cost}&nbsp;${getNameByItemId(BOUND_INGOT)}立即结束?`;
    // The request leaves only from the innermost callback, after the alert and then the currency
    // check have let it through. It names the furnace but not the cost.
    alert("提示", `立即结束可${formatHtmlStrByColor("#b15315", "直接结束炼制")},获得奖励!<br/>${question}`, [
      () => useCurrencyConfirm(BOUND_INGOT, cost, () => this.makeItemFinish(buildType)),
    ]);
  }

  /**
   * A locked function is reported first, with the tip on how it opens, and being there already
   * comes second; only then is the request sent.
   */
  enterScene(): void {
    const functions = FuncOpenModel.instance;
    if (!functions.getFuncNeedShow(ESTATE)) {
      SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(ESTATE), true);
    } else if (SceneUtil.currScene === SCENE) {
      SystemNoticeManager.instance.addNotice("您已在该场景中", true);
    } else {
      // Clears the part of the estate shown last, so that `isShown` answers false until HOME is
      // chosen again.
      this.model.panelType = 0;
      void DungeonCtrl.instance.reqEnterScene(MAP, 0);
    }
  }
}
