import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { openBagItemTip } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { COLOR_RED } from "../common/colours";
import { setItemIcon } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DailyDungeonModel } from "../dailyDungeon/DailyDungeonModel";
import { type DailyCopy, dailyCopies } from "../dailyDungeon/dailyCopies";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneId } from "../dungeon/DungeonUtil";
import { canHaveMoreAttempts, offerMoreAttempts } from "../dungeon/moreAttempts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { guanghuanFacts } from "../guanghuan/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { syhFacts } from "../shangyehua/facts";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";
import { showBoss } from "./showBoss";
import { showRewards } from "./showRewards";
import { switchMerging } from "./switchMerging";
import { type Trial, trials } from "./trials";
import { GoldDupViewUI } from "./ui/GoldDupViewUI";

const MERGING = 431;
const GOLD_TIER = 24073;
const HALO = 2606;
const REWARD_GAP = 24;

/** A trial: who waits there, what the best run has brought, and the ways in. */
export abstract class TrialPanel extends GoldDupViewUI {
  protected abstract readonly mapId: number;
  private readonly monster = AvatarClip.create(1024, 1024, 1024);
  private isAvailable = false;
  private trial!: Trial;
  private copy!: DailyCopy;

  protected override initialize(): void {
    super.initialize();
    const [trial, copy] = [trials.get(this.mapId), dailyCopies.get(this.mapId)];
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
    LilianCtrl.instance.ReqCopyMergeFight(copy.sceneType);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_TIMES_UPDATE", this, this.showTimes);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.checkAvailable);
    this.addAutoListener(dispatcher, "GUANGHUAN_COPY_JION_TIME_UPDATE", this, this.showMerging);
    this.addAutoListener(this.challengeBtn, "click", this, this.challenge);
    this.addAutoListener(this.saodangBtn, "click", this, this.sweep);
    this.addAutoListener(this.buyImg, "click", this, () => offerMoreAttempts(this.copy.mapId, this.copy.buys));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(this.copy.rule ?? 0));
    this.addAutoListener(this.rewardBox, "click", this, () => openBagItemTip([this.trial.currency, 1, 1, null]));
    this.addAutoListener(this.btnJoinNum, "click", this, () =>
      switchMerging(this.btnJoinNum, this.copy.sceneType, this.trial.joins),
    );
    this.addAutoListener(this.btnTeqwuan, "click", this, () => openIfBuilt(GOLD_TIER));
    this.addAutoListener(this.imgZhenlong, "click", this, () => openIfBuilt(HALO));
  }

  override onOpened(): void {
    super.onOpened();
    this.showMonster();
    this.checkAvailable();
    this.showTimes();
    this.showAwards();
    this.showMerging();
    this.showPrivileges();
  }

  // ---- what is shown

  private showMonster(): void {
    const [monsterId = 0] = BlendCfg.instance.getIntParam(this.trial.showcase) ?? [];
    showBoss(this.monster, monsterId);
  }

  private checkAvailable(): void {
    this.isAvailable = FuncOpenModel.instance.getFuncNeedShow(this.copy.funcId);
  }

  private showTimes(): void {
    const { copy, isAvailable } = this;
    const row = DungeonModel.instance.timesTable?.get(copy.mapId);
    if (!row) return;
    const [, , , best, , challenges, left, , , isPassed] = row;
    this.maxNum.text = bigNumToString(Math.ceil(best));
    this.rewardBox.visible = this.bgRewardBox.visible = best > 0;
    this.timesText.text = `${left}/${challenges}`;
    this.timesText.color = left > 0 ? "#ffffff" : COLOR_RED;
    this.buyImg.visible = canHaveMoreAttempts(copy.mapId);
    this.openConditionText.visible = !isPassed && !isAvailable;
    if (!isPassed) {
      this.openConditionText.text = FuncOpenModel.instance.getFuncOpenTipById(copy.funcId);
      this.challengeBtn.disabled = !isAvailable;
    }
    const [fee] = DailyDungeonModel.instance.getNum(copy.mapId, challenges - left, challenges);
    this.sweepTxt.text = isPassed && left > 0 ? `${fee}绑元` : "";
    const [isHinted, hint] = vipFacts.checkCanBuyTime(copy.buys, copy.mapId);
    this.goTipTime.visible = isHinted;
    this.txtTipTIme.text = hint;
  }

  private showAwards(): void {
    const numbers = BlendCfg.instance.getIntParam(this.trial.awards) ?? [];
    const pairs = Array.from(
      { length: numbers.length / 2 },
      (_, i) => [numbers[2 * i] ?? 0, numbers[2 * i + 1] ?? 0] as const,
    );
    showRewards(this.spAward, pairs, REWARD_GAP);
  }

  private showPrivileges(): void {
    this.goCombineTime.visible = FuncOpenModel.instance.getFuncIsOpen(MERGING);
    const { instance: windows } = WindowManager;
    this.btnTeqwuan.visible = windows.canOpen(GOLD_TIER) && !DeviceInfoManager.isIOSShenhe();
    this.btnTeqwuan.gray = !syhFacts.flagJin();
    this.imgZhenlong.visible = windows.canOpen(HALO);
    this.imgZhenlong.gray = !guanghuanFacts.flag();
  }

  private showMerging(): void {
    this.btnJoinNum.selected = LilianModel.instance.getMergeStats(this.copy.sceneType);
  }

  // ---- what can be done

  private challenge(): void {
    const { mapId, buys } = this.copy;
    if (checkUseTicketBySceneId(mapId)) return;
    if (this.isAvailable) LilianModel.instance.enterDungeon(mapId, buys);
    else this.tellCondition();
  }

  private sweep(): void {
    if (!DungeonModel.instance.timesTable) return;
    if (this.isAvailable) LilianModel.instance.saoDang(this.copy.mapId, this.copy.buys);
    else this.tellCondition();
  }

  private tellCondition(): void {
    SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(this.copy.funcId), true);
  }
}
