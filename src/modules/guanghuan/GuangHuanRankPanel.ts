/*
 * Shows the halo's star, look, attributes and upgrade cost, and turns button presses into upgrade
 * requests, item use or signing in. The star and the blessing come from slots 1 and 2 of the
 * model's rankInfo. updateView compares that star with the one it drew last to tell a gain from a
 * plain redraw, then remembers it. A change in the bag refreshes only the cost, so it can't replay
 * the gain.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagCtrl } from "../bag/BagCtrl";
import { BagModel } from "../bag/BagModel";
import { openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { GuangHuanRankCfg } from "../config/StarRankCfg";
import { WindowManager } from "../core/WindowManager";
import { PetStage } from "../magicPet/PetStage";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { singleUse } from "../ride/rank/RankCost";
import { GuangHuanCtrl } from "./GuangHuanCtrl";
import { GuangHuanModel } from "./GuangHuanModel";
import { GuangHuanRankViewUI } from "./ui/GuangHuanRankViewUI";

const FUNCTION = 434;
const SIGN_REWARDS = 902316;
const STARS = 10;
const FEET = 500;
const COLUMN_OF_ATTRS = 3;

/** Raises the halo star by star; each rank draws another circle. */
export class GuangHuanRankPanel extends GuangHuanRankViewUI {
  private readonly circle = PetStage.create().stand(FEET);
  /** The star that shows; -1 after opening. */
  private star = -1;

  protected override initialize(): void {
    super.initialize();
    this.modelBox.addChild(this.circle);
    this.compPower.setShowBtnAtt(false);
    this.conUpGrade.ziDongBtn.visible = false;
    this.commonAd.funcId = FUNCTION;
    this.commonAd.init();
    this.btnSign.on("click", this, this.sign);
    // Both buttons share one handler; the bound argument tells a single step from the one-key run.
    this.conUpGrade.btnUp.on("click", this, this.raise, [false]);
    this.conUpGrade.onekeyBtn.on("click", this, this.raise, [true]);
    this.conUpGrade.iconCostBg.on("click", this, () => openBagItemTip([this.costItem, 0, 0, null]));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GuangHuanUpdate", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.showCost);
    this.addAutoRegisteRedPoint(this.rpSign, ["guanghuanSignRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    // This has to come before updateView: a star gained while the page was closed would otherwise
    // be animated as if it had just happened.
    this.star = -1;
    this.compZhishen.setFunc(this.panelId);
    this.updateView();
  }

  private get row() {
    return GuangHuanRankCfg.instance.getRideRankCfgBySt(GuangHuanModel.instance.rankInfo[1]);
  }

  private get costItem(): number {
    return this.row?.items[0] ?? 0;
  }

  private updateView(): void {
    const { rankInfo, fighting, guanghuanInfo, flag } = GuangHuanModel.instance;
    const [, star, blessing] = rankInfo;
    const table = GuangHuanRankCfg.instance;
    // No row for the following star means that the halo is at its top; the cost then gives way to
    // the full mark.
    const next = table.getRideRankCfgBySt(star + 1);
    const max = this.row?.expValue ?? 1;
    // The first draw after opening never counts as a gain, because -1 stands for no star drawn
    // yet.
    const isGained = this.star !== -1 && star !== this.star;
    const rank = Math.floor(star / STARS);
    if (!next) this.blessing.showFull(max);
    else if (isGained) this.blessing.pass(blessing, max, () => SuccessEffectCtrl.instance.play(STAR_GAINED));
    else this.blessing.setBlessing(blessing, max);
    this.star = star;
    this.starRow.show(star, isGained);
    this.conUpGrade.visible = next !== undefined;
    this.goFull.visible = !next;
    this.compPower.setValue(fighting);
    this.attrLines.setRows(this.row, next, COLUMN_OF_ATTRS);
    // Both numbers are shown from 1: star 23 is rank 2 with remainder 3 and reads 3阶4星.
    this.txtRankLv.text = `${rank + 1}阶${(star % STARS) + 1}星`;
    // Ranks beyond the last look keep it, so ranks may be added without new looks.
    const look = table.showIds[Math.min(rank, table.showIds.length - 1)] ?? 0;
    this.circle.showLook(look);
    this.txtName.text = ExteriorCfg.instance.getCfgById(look)?.name ?? "";
    this.txtSign.text = flag && guanghuanInfo?.[12] === 0 ? "签到" : "签到奖励";
    this.showCost();
    this.commonAd.updateView();
  }

  private showCost(): void {
    // The row is copied before expValue is added under the name blessing, so the config row that
    // others read stays unchanged. Without a row the cost shown before remains.
    const { row } = this;
    if (row)
      this.conUpGrade.show(singleUse({ ...row, blessing: row.expValue }, GuangHuanModel.instance.rankInfo[2], 1));
  }

  private raise(isOneKey: boolean): void {
    const { countDiff } = this.conUpGrade;
    // The advancing item goes first, before the ordinary cost is looked at. Otherwise a negative
    // countDiff is the shortage: -3 opens the alert for 3 pieces, unless _bollZiDong lets the
    // request through.
    if (this.compZhishen.canUpgrade()) this.useAdvancer();
    else if (GuangHuanModel.instance._bollZiDong || countDiff >= 0) GuangHuanCtrl.instance.rankRide(isOneKey);
    else openLackPropAlert(this.costItem, -countDiff);
  }

  private useAdvancer(): void {
    const itemId = this.compZhishen.getItem()?.[0] ?? 0;
    // Only the first stack found is used, and one piece of it; its slot 2 names that stack in the
    // request.
    const [held] = BagModel.instance.getItemsById(itemId) ?? [];
    if (held) BagCtrl.instance.useBagItemByIdUid(itemId, held[2], 1);
    else SystemNoticeManager.instance.addNotice("背包内无直升丹", true);
  }

  /** Signs in once a day; after that the player sees what the next rank would bring. */
  private sign(): void {
    const { flag, guanghuanInfo, rankInfo } = GuangHuanModel.instance;
    // The same test picks the button's text in updateView, so the two must change together. Once
    // signed in, star 23 opens the preview for star 33, one rank further.
    if (flag && guanghuanInfo?.[12] === 0) GuangHuanCtrl.instance.GetSignTargetReward();
    else WindowManager.instance.openDialog(SIGN_REWARDS, [rankInfo[1] + STARS]);
  }
}
