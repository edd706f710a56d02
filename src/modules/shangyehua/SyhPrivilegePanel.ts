/*
 * Shows one tier at a time: its model, its list of benefits, and its rewards with the button to
 * buy or to claim. The window's id decides the first tier and whether the recharge variant is
 * used; a tab click changes the tier through showTier. That method fixes the row, on which
 * showPop, showState and both buttons then rely. Events redraw just the part they concern, so the
 * model is not built again after a purchase or claim.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { getIconBGByQuality, getIconGradeByQuality } from "../common/qualityPictures";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { FunctionEffectCfg } from "../config/FunctionEffectCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { FunctionEffectCtrl } from "../functionEffect/FunctionEffectCtrl";
import { FunctionEffectModel } from "../functionEffect/FunctionEffectModel";
import { fillSlots } from "../item/fillSlots";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { setBtnPrize } from "../recharge/prices";
import { SkinModel } from "../ride/SkinModel";
import { SyhCtrl } from "./SyhCtrl";
import { SyhModel } from "./SyhModel";
import { SyhPrivilegeViewUI } from "./ui/SyhPrivilegeViewUI";

const FUNCTION = 71002;
/**
 * The place of an id in its list is the tier to open, here and in the recharge list.
 */
const WINDOWS = [24071, 24072, 24073];
const RECHARGE_WINDOWS = [24071000, 24072000, 24073000];
/**
 * In the order of the tabs, as they complete the picture names.
 */
const RECHARGE_TABS = ["xinrentq", "xinxiutq", "zhujuetq"];
const [SLOT, GAP, WIDTH] = [100, 10, 720];

/** Sells the tiers of the protagonist's privilege, and pays what each brings every day. */
export class SyhPrivilegePanel extends SyhPrivilegeViewUI {
  private readonly model = SkinModel.create();
  /**
   * Set on opening, before showTier, because rowOf and showState choose the ids and the rewards by
   * it.
   */
  private isOfRecharge = false;
  /**
   * Null when the tables lack a part of the tier; buying and claiming then do nothing.
   */
  private row: RowOf<"protagonist_privilege"> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.modelBox.addChild(this.model);
    for (const [tier, { image }] of this.tabs.entries()) image.on("click", this, this.showTier, [tier]);
    this.goumai_btn.on("click", this, this.buy);
    this.lingqu_btn.on("click", this, () => {
      if (this.row) SyhCtrl.instance.c2sProtagonistPrivilegeDailyAward(this.row.Id);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // The model raises this after changes to recharges and to records alike, so it covers both
    // buying and claiming.
    this.addAutoListener(dispatcher, "PRIVILEGE_REDPOINT", this, this.showState);
    this.addAutoListener(dispatcher, "FUNCTION_EFFECT", this, this.showPop);
    this.addAutoListener(dispatcher, "PRIVILEGE_LINGQU_RET", this, (id: number) => {
      // The answer may be for a tier that the player has since left.
      if (id !== this.row?.Id) return;
      this.showState();
      FunctionEffectCtrl.instance.UpdateFunctionEffectDataByFuncId(FUNCTION);
    });
  }

  override onOpened(): void {
    super.onOpened();
    this.isOfRecharge = RECHARGE_WINDOWS.includes(this.panelId);
    if (this.isOfRecharge) {
      for (const [i, { image }] of this.tabs.entries()) {
        image.skin = `zhujueguanghuan/img_cztq_${RECHARGE_TABS[i]}.png`;
      }
    }
    FunctionEffectCtrl.instance.UpdateFunctionEffectDataByFuncId(FUNCTION);
    // Window 24072 opens tier 1. An id in neither list gives -1, which is raised to tier 0.
    this.showTier(Math.max(0, (this.isOfRecharge ? RECHARGE_WINDOWS : WINDOWS).indexOf(this.panelId)));
  }

  /**
   * In tier order: the index here is used for the ids and red points too.
   */
  private get tabs() {
    return [
      { image: this.ZI_IMG, selection: this.ZI_SELECT_NODE, dot: this.ZI_REDPOING },
      { image: this.HONG_IMG, selection: this.HONG_SELECT_NODE, dot: this.HONG_REDPOINT },
      { image: this.JIN_IMG, selection: this.JIN_SELECT_NODE, dot: this.JIN_REDPOINT },
    ];
  }

  private showTier(tier: number): void {
    for (const [i, { selection }] of this.tabs.entries()) selection.visible = i === tier;
    this.row = this.rowOf(tier);
    // The tab is already marked by now, but the rest keeps its former content.
    if (!this.row) return;
    this.showPop();
    const look = ExteriorCfg.instance.getCfgById(this.row.activeIdList[0] ?? 0);
    // The call puts the look on the model and also returns the text for the name.
    this.name_txt.text = this.model.show(look?.id ?? 0, 0);
    this.qualityBG.skin = getIconBGByQuality(look?.quality ?? 0);
    this.level_img.skin = getIconGradeByQuality(look?.quality ?? 0);
    this.list.array = SyhModel.instance.getPrivilegeDescList(this.row);
    this.showState();
  }

  /** What is shown belongs together: a tier that lacks a part of it is a mistake in the tables. */
  private rowOf(tier: number): RowOf<"protagonist_privilege"> | null {
    const ids = this.isOfRecharge ? SyhModel.s_protagonist_privilege2_IDS : SyhModel.s_protagonist_privilege_IDS;
    const id = ids[tier] ?? 0;
    const row = SyhModel.instance.ProtagonistPrivilegeCfgClsTab.get(id);
    // Each missing part is logged with the tier's id and leads to null; a row is returned only if
    // it has a look and a privilege entry as well.
    if (!row) console.error("ProtagonistPrivilegeCfgClsTab 表缺少 id=", id);
    else if (!ExteriorCfg.instance.getCfgById(row.activeIdList[0] ?? 0)) {
      console.error("protagonist_privilege.xlsx 对应的 exterior 表未能找到 id=", id);
    } else if (!PrivilegeCfg.instance.getCfgByType(id)) {
      console.error("protagonist_privilege.xlsx 对应的 PrivilegeCfg 表未能找到 id=", id);
    } else return row;
    return null;
  }

  /**
   * Hidden when the tier's first look has no effect entry. With conditions, progress is added in
   * brackets, such as 3/10 for a count of 3 and a goal of 10; without open data the count is 0.
   */
  private showPop(): void {
    const id = this.row?.activeIdList[0] ?? 0;
    const effect = FunctionEffectCfg.instance.getFunctionByID(id);
    this.boxPop.visible = effect !== null;
    if (!effect) return;
    const [description = "", title = ""] = effect.words;
    const count = FunctionEffectModel.instance.getOpenData(id)?.[2] ?? 0;
    this.POP_TXT.text = description + (effect.conditions.length > 0 ? `（${title}：${count}/${effect.goal}）` : "");
  }

  /**
   * An unowned tier shows the buy button, an owned one the claim button or, once claimed today,
   * the mark. The buy button also stays hidden while isIOSShenhe() is true.
   */
  private showState(): void {
    const { row } = this;
    const model = SyhModel.instance;
    // Done before the check for a row, so the dots of all tabs stay current even when the chosen
    // tier has none.
    for (const [i, { dot }] of this.tabs.entries()) dot.visible = model.privilege_redpoint[i] ?? false;
    if (!row) return;
    const offer = RechargeCfg.instance.getRecharCfgByIndex(row.rechargeId);
    const isOwned = model.isOwned(row.Id);
    const isClaimed = model.isClaimedToday(row.Id);
    // An owned tier shows what it pays daily. Before that, the recharge variant shows the row's
    // initResource and the other one the rewards of the recharge offer.
    this.showRewards(isOwned ? row.dailyAward : this.isOfRecharge ? row.initResource : (offer?.rewards ?? []));
    this.goumai_btn.visible = !isOwned && !DeviceInfoManager.isIOSShenhe();
    setBtnPrize(this.goumai_btn, null, offer?.price ?? 0, "", "元购买");
    this.lingqu_btn.visible = isOwned && !isClaimed;
    this.claimDot.visible = this.lingqu_btn.visible;
    this.yilingqu_img.visible = isOwned && isClaimed;
    this.decTex.text = isOwned ? "每天可领取" : "购买立得";
    this.DESC_TXT.text = isOwned ? `已领取天数${model.getData(row.Id)?.[8] ?? 0}天` : "购买后永久生效，特权效果可叠加";
  }

  private showRewards(rewards: RowOf<"protagonist_privilege">["dailyAward"]): void {
    const slots = [this.ITEM1, this.ITEM2, this.ITEM3, this.ITEM4, this.ITEM5];
    fillSlots(slots, rewards);
    const count = Math.min(slots.length, rewards.length);
    // Centres the filled slots: three take 300 plus two gaps of 10, so they begin at (720 - 320) /
    // 2 = 200 and follow at 310 and 420. Rewards beyond the fifth do not count.
    const left = (WIDTH - count * SLOT - (count - 1) * GAP) / 2;
    for (const [i, slot] of slots.entries()) slot.x = left + i * (SLOT + GAP);
  }

  private buy(): void {
    // Ownership is asked again at the click, so a tier that has become owned since the last redraw
    // is not bought twice.
    if (this.row && !SyhModel.instance.isOwned(this.row.Id)) buyAfterFirstPay(this.row.rechargeId);
  }
}
