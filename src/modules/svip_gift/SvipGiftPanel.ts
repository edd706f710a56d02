/*
 * Draws one type of gift pack and starts the purchase of the selected one. One class serves
 * several windows, so the type is looked up from panelId whenever it is needed. Opening asks for
 * fresh records and draws at once from those already held; LIMIT_PACK_UPDATE then runs fill again.
 * fill lays out the list and leads to select, which stores the pack that refresh, showEnd and both
 * buy handlers read. A timer rewrites the remaining time while the listeners are attached.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { alert } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { timeStampToHHMMSS2 } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { SvipGiftCtrl } from "./SvipGiftCtrl";
import { SvipGiftModel } from "./SvipGiftModel";
import { typeOfPanel } from "./types";
import { STAGE, SvipGiftUI } from "./ui/SvipGiftUI";

const BUNDLE = 3862;
const SHOW = 902140;
const CONDITIONS = ["激活解锁", "2星解锁", "3星解锁", "4星解锁", "5星解锁"];
/**
 * RECHARGE is the window opened for a buyer whose SVIP level is too low; SECOND is the timer
 * period in milliseconds.
 */
const [RECHARGE, SECOND] = [111, 1000];
/**
 * The x of buyBtn without and with the bundle box, which stands at x 390 in the layout.
 */
const [ALONE, BESIDE] = [260, 120];
/**
 * GAP has to equal the list's spaceX in SvipGiftUI, or the width worked out in fill no longer fits
 * the cells.
 */
const [SLOT, GAP, MOST_WIDTH] = [130, 10, 620];
const SHRUNK = 0.8;
const FEET = 388;

/**
 * An index without a recharge row counts as price 0, so labels can still be built.
 */
const priceOf = (index: number): number => RechargeCfg.instance.getRecharCfgByIndex(index)?.price ?? 0;

/** The packs of one type; which one follows from the window. */
export class SvipGiftPanel extends SvipGiftUI {
  private readonly figure = AvatarClip.create();
  /**
   * Null until the first select after opening; refresh and both buy handlers return early then.
   */
  private pack: RowOf<"svip_gift"> | null = null;

  protected override initialize(): void {
    super.initialize();
    // Feathers and wings end with the picture.
    this.conAvatar.scrollRect = { x: 0, y: 0, width: STAGE.width, height: STAGE.height };
    this.conAvatar.addChild(this.figure);
    this.list.selectHandler = (index) => this.select(index);
    this.buyBtn.on("click", this, this.buyBtnHandler);
    this.buyGroupBtn.on("click", this, this.buyGroupBtnHandler);
    // The type is read at the click and not here, because it depends on the window that is open.
    this.showBtn.on("click", this, () => WindowManager.instance.openDialog(SHOW, typeOfPanel(this.panelId)?.type ?? 0));
    this.compPower.setShowBtnAtt(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LIMIT_PACK_UPDATE", this, this.fill);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  /**
   * The loop is stopped here so that showEnd doesn't go on running for a closed panel.
   */
  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  /**
   * The selection is dropped so that a pack chosen earlier, perhaps of another type, doesn't carry
   * over. Without held records nothing is drawn until the reply arrives.
   */
  override onOpened(): void {
    super.onOpened();
    this.strip.show(this.panelId);
    this.pack = null;
    SvipGiftCtrl.instance.getSvipGiftInfo();
    if (SvipGiftModel.instance.dataReady) this.fill();
  }

  private get packs(): readonly RowOf<"svip_gift">[] {
    return SvipGiftModel.instance.packsOf(typeOfPanel(this.panelId)?.type ?? 0);
  }

  /**
   * Fits the list to its packs and centres it. Four packs give 4 * 140 - 10 = 550 wide, at x 85 in
   * a view 720 wide; five would need 690 and are cut to 620, and the rest is reached by scrolling.
   */
  private fill(): void {
    const { packs } = this;
    this.list.width = Math.min(MOST_WIDTH, packs.length * (SLOT + GAP) - GAP);
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = packs;
    // Keeps the chosen pack across an update by its rechargeId; -1 for not found becomes the first
    // pack.
    const shown = packs.findIndex(({ rechargeId }) => rechargeId === this.pack?.rechargeId);
    this.list.selectedIndex = Math.max(0, shown);
    // Called directly as well, so that the pack is redrawn with new counts even when the index
    // stays the same.
    this.select(this.list.selectedIndex);
  }

  private select(index: number): void {
    // An index outside the list gives null, and refresh then leaves the picture as it was.
    this.pack = this.packs[index] ?? null;
    this.refresh();
    this.showEnd();
  }

  private refresh(): void {
    const { pack } = this;
    if (!pack) return;
    const model = SvipGiftModel.instance;
    // Six slots are all there is: with four rewards the last two are hidden, and a seventh reward
    // would not show.
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6].entries()) {
      const reward = pack.rewardShow[i];
      slot.visible = reward !== undefined;
      if (reward) slot.data = [reward[0], reward[1], 0, null];
    }
    const look = ExteriorCfg.instance.getCfgById(pack.show);
    this.nameTxt.text = look?.name ?? pack.name;
    this.describeTxt.text = pack.describe;
    // A look with scale 1.5 is drawn at 1.5 * 0.8 = 1.2; without a look, or with scale 0, the
    // figure gets 1.
    this.figure.avatarScale = look?.scale ? look.scale * SHRUNK : 1;
    this.figure.reset(pack.show);
    this.figure.pos(STAGE.width / 2, FEET);
    this.showSkills(pack);
    this.compPower.visible = pack.fighting > 0;
    this.compPower.setValue(pack.fighting);
    const bought = model.getSvipGiftBuyNumById(pack.rechargeId);
    const who = pack.svipLimit > 0 ? `SVIP${pack.svipLimit}及以上可购买，` : "";
    // With svipLimit 3, nothing bought and a limit of 1 this reads "SVIP3及以上可购买，限购(0/1)". The
    // limit comes from limitOf because it can differ from the row's limitBuy.
    this.sviplimitTxt.text = `${who}限购(${bought}/${model.limitOf(pack)})`;
    this.buyBtn.visible = !DeviceInfoManager.isIOSShenhe();
    this.buyBtn.label = `${priceOf(pack.rechargeId)}元购买`;
    // Gray follows the same two checks that buyBtnHandler repeats to tell the player the reason.
    this.buyBtn.gray = model.isSoldOut(pack) || model.lockOf(pack) !== "";

    // Bound to buyBtn.visible so that the bundle offer disappears together with the single
    // purchase.
    const hasBundle = this.buyBtn.visible && model.isOpenPack(pack.type, pack.rechargeId);
    this.groupBox.visible = hasBundle;
    this.buyBtn.x = hasBundle ? BESIDE : ALONE;
    this.buyGroupBtn.label = bundleLabel(pack);
    // An originPrice of 100 and a bundle price of 60 read "原价100元(省40元)".
    this.priceTxt.text = `原价${pack.originPrice}元(省${pack.originPrice - priceOf(pack.packRecharge)}元)`;
  }

  /** Each stands for a star of the look; most stars bring none. */
  private showSkills({ skillId }: RowOf<"svip_gift">): void {
    // The condition is taken by the position in skillId before empty entries drop out. If only the
    // second and fifth entries yield an info, the first two slots show them with "2星解锁" and
    // "5星解锁".
    const skills = skillId.flatMap((id, i) => {
      const info = SkillTipInfo.getSkillTipInfo(id);
      const condition = CONDITIONS[i] ?? "";
      if (!info) return [];
      info.activeCodition = formatHtmlStrByColor("#ffd592", condition);
      return [[info, condition] as const];
    });
    // Runs over the slots and not the skills, so slots left over from a pack with more skills are
    // emptied.
    for (const [i, [icon, text]] of this.skillSlots.entries()) {
      const [info = null, condition = ""] = skills[i] ?? [];
      icon.visible = info !== null;
      icon.skillInfo = info;
      text.text = condition;
    }
  }

  private get skillSlots() {
    return [
      [this.sitem1, this.scondition1],
      [this.sitem2, this.scondition2],
      [this.sitem3, this.scondition3],
      [this.sitem4, this.scondition4],
      [this.sitem5, this.scondition5],
    ] as const;
  }

  /**
   * The type's own endsWith goes before the pack's funcId: panel 902137 counts down to activity
   * 90070 whichever pack is selected. An end of 0 leaves the text blank.
   */
  private showEnd(): void {
    const endsWith = typeOfPanel(this.panelId)?.endsWith ?? this.pack?.funcId ?? 0;
    const end = ActivityOpenModel.instance.getEndTime(endsWith);
    this.timeTxt.text = end > 0 ? timeStampToHHMMSS2(end) : "";
  }

  /**
   * The order decides which message wins: sold out, then locked, then SVIP level too low. Payment
   * starts only when none of them applies.
   */
  private buyBtnHandler(): void {
    const { pack } = this;
    if (!pack) return;
    const lock = SvipGiftModel.instance.lockOf(pack);
    if (SvipGiftModel.instance.isSoldOut(pack)) SystemNoticeManager.instance.addNotice("限购次数不足", true);
    else if (lock) SystemNoticeManager.instance.addNotice(lock, true);
    else if (vipFacts.vipLevel() < pack.svipLimit) {
      alert("温馨提示", `SVIP等级不足${pack.svipLimit}，是否前往提升SVIP？`, [
        () => {
          WindowManager.instance.open(RECHARGE);
          this.close();
        },
      ]);
    } else PlatParams.pay(pack.rechargeId);
  }

  /**
   * Passes texts and ids to the bundle window and pays nothing itself; the bundle has an SVIP
   * limit of its own, packSvipLimit.
   */
  private buyGroupBtnHandler(): void {
    const { pack } = this;
    if (!pack) return;
    openAlert(BUNDLE, {
      packRecharge: pack.packRecharge,
      svipLimit: pack.packSvipLimit,
      buyLabel: bundleLabel(pack),
      originPrice: `原价${pack.originPrice}元`,
      discountPrice: `(省${pack.originPrice - priceOf(pack.packRecharge)}元)`,
    });
  }
}

/**
 * A price of 68 with packLimit 3 gives "68元打包3件", with packLimit 1 just "68元打包". It can stand
 * below the class because it is called only once the module has loaded.
 */
const bundleLabel = ({ packRecharge, packLimit }: RowOf<"svip_gift">): string =>
  `${priceOf(packRecharge)}元打包${packLimit > 1 ? `${packLimit}件` : ""}`;
