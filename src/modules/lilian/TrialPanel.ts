/*
 * Runs the page of one daily trial, for which a subclass supplies nothing but the map id. That id
 * picks a row from the trials and one from the daily copies; initialize keeps both and dresses the
 * page with them. Each opening then draws the monster, the attempts and the awards, and events
 * refresh the attempts and the opening state while listeners are attached. Clicks on the two main
 * buttons go to LilianModel, or end in a notice that tells the opening condition.
 */
import { GlobalData } from "../../base/GlobalData";
import { openBagItemTip } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { setItemIcon } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { DailyDungeonModel } from "../dailyDungeon/DailyDungeonModel";
import { type DailyCopy, dailyCopies } from "../dailyDungeon/dailyCopies";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneId } from "../dungeon/DungeonUtil";
import { canHaveMoreAttempts, offerMoreAttempts } from "../dungeon/moreAttempts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { LilianModel } from "./LilianModel";
import { showBoss } from "./showBoss";
import { showRewards } from "./showRewards";
import { type Trial, trials } from "./trials";
import { GoldDupViewUI } from "./ui/GoldDupViewUI";

/**
 * Replaces the gap of 30 that showRewards uses by default.
 */
const REWARD_GAP = 24;

/** A trial: who waits there, what the best run has brought, and the ways in. */
export abstract class TrialPanel extends GoldDupViewUI {
  /**
   * Needs a row in both trials and dailyCopies, and also names the background picture: 2061 loads
   * lilian/bg_shilian_2061.jpg.
   */
  protected abstract readonly mapId: number;
  private readonly monster = AvatarClip.create(1024, 1024, 1024);
  private isAvailable = false;
  private trial!: Trial;
  private copy!: DailyCopy;

  /**
   * Looks the id up in the tables instead of using trial and copy, so it doesn't depend on
   * initialize having filled them. A missing row gives 0.
   */
  protected override get merged(): readonly [sceneType: number, joins: number] {
    return [dailyCopies.get(this.mapId)?.sceneType ?? 0, trials.get(this.mapId)?.joins ?? 0];
  }

  protected override initialize(): void {
    super.initialize();
    const [trial, copy] = [trials.get(this.mapId), dailyCopies.get(this.mapId)];
    // Everything after this uses trial and copy without a check, so an unknown id has to fail
    // here.
    if (!trial || !copy) throw new Error(`there is no trial ${this.mapId}`);
    [this.trial, this.copy] = [trial, copy];
    this.centerX = this.centerY = 0;
    if (this.titleTxt) this.titleTxt.text = trial.title;
    this.bgImg.skin = `lilian/bg_shilian_${this.mapId}.jpg`;
    this.imgAd.skin = trial.advert;
    this.conAvatar.addChild(this.monster);
    setItemIcon(this.imgRecordItem, trial.currency);
    this.commonAd.funcId = trial.offer;
    this.commonAd.init();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_TIMES_UPDATE", this, this.showTimes);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.checkAvailable);
    this.addAutoListener(this.challengeBtn, "click", this, this.challenge);
    this.addAutoListener(this.saodangBtn, "click", this, this.sweep);
    this.addAutoListener(this.buyImg, "click", this, () => offerMoreAttempts(this.copy.mapId, this.copy.buys));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(this.copy.rule ?? 0));
    this.addAutoListener(this.rewardBox, "click", this, () => openBagItemTip([this.trial.currency, 1, 1, null]));
  }

  override onOpened(): void {
    super.onOpened();
    this.showMonster();
    // showTimes reads the flag that checkAvailable sets, so the flag has to be fresh before the
    // attempts are drawn.
    this.checkAvailable();
    this.showTimes();
    this.showAwards();
  }

  // ---- what is shown

  private showMonster(): void {
    // The first parameter is the monster's id. Without one, 0 is passed on, and showBoss leaves
    // the clip alone when it finds no look for an id.
    const [monsterId = 0] = BlendCfg.instance.getIntParam(this.trial.showcase) ?? [];
    showBoss(this.monster, monsterId);
  }

  private checkAvailable(): void {
    this.isAvailable = FuncOpenModel.instance.getFuncNeedShow(this.copy.funcId);
  }

  private showTimes(): void {
    const { copy, isAvailable } = this;
    const row = DungeonModel.instance.timesTable?.get(copy.mapId);
    // Until the table has a row for this copy, the texts and buttons stay as they are;
    // DUNGEON_TIMES_UPDATE calls this again.
    if (!row) return;
    // Fields are taken by position: 3 is the best result, 5 the challenges, 6 those left and 9
    // whether the copy was passed.
    const [, , , best, , challenges, left, , , isPassed] = row;
    this.maxNum.text = bigNumToString(Math.ceil(best));
    // The frame and its content are siblings in the layout, so both have to be hidden while there
    // is no record.
    this.rewardBox.visible = this.bgRewardBox.visible = best > 0;
    this.showAttempts(left, challenges);
    this.buyImg.visible = canHaveMoreAttempts(copy.mapId);
    this.openConditionText.visible = !isPassed && !isAvailable;
    if (!isPassed) {
      this.openConditionText.text = FuncOpenModel.instance.getFuncOpenTipById(copy.funcId);
      this.challengeBtn.disabled = !isAvailable;
    }
    // The fee is looked up by attempts already used: 2 challenges with 1 left ask for 1 of 2. It
    // is shown only when a sweep is possible, for a passed copy with attempts left.
    const [fee] = DailyDungeonModel.instance.getNum(copy.mapId, challenges - left, challenges);
    this.sweepTxt.text = isPassed && left > 0 ? `${fee}绑元` : "";
    const [isHinted, hint] = vipFacts.checkCanBuyTime(copy.buys, copy.mapId);
    this.goTipTime.visible = isHinted;
    this.txtTipTIme.text = hint;
  }

  private showAwards(): void {
    const numbers = BlendCfg.instance.getIntParam(this.trial.awards) ?? [];
    // The parameters are a flat list of ids and counts: [a, 3, b, 5] becomes [a, 3] and [b, 5]. A
    // length of 5 gives 2.5, which Array.from cuts to 2, so an unpaired last number is dropped.
    const pairs = Array.from(
      { length: numbers.length / 2 },
      (_, i) => [numbers[2 * i] ?? 0, numbers[2 * i + 1] ?? 0] as const,
    );
    showRewards(this.spAward, pairs, REWARD_GAP);
  }

  // ---- what can be done

  private challenge(): void {
    const { mapId, buys } = this.copy;
    // A true answer ends the click here, before the opening state is even looked at.
    if (checkUseTicketBySceneId(mapId)) return;
    if (this.isAvailable) LilianModel.instance.enterDungeon(mapId, buys);
    else this.tellCondition();
  }

  private sweep(): void {
    // Without the table of attempts a sweep can't be judged, so the click is ignored. Whether the
    // copy was passed and has attempts left is decided in saoDang.
    if (!DungeonModel.instance.timesTable) return;
    if (this.isAvailable) LilianModel.instance.saoDang(this.copy.mapId, this.copy.buys);
    else this.tellCondition();
  }

  private tellCondition(): void {
    SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(this.copy.funcId), true);
  }
}
