/*
 * Converts one sect into another for one item. The chosen pair lives in SixSectsModel:
 * SixSectsPickAlert writes it, the model dispatches an event, and updateView redraws both cards,
 * both weapons and the cost. On opening and after a conversion chooseAnew has SixSectsCtrl set the
 * pair again.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { bigNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { POWER_SKILL, SixKarmaCfg } from "../config/SixKarmaCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { pieceOfSect } from "./sectRules";
import { SixSectsZhuanHuanViewUI } from "./ui/SixSectsZhuanHuanViewUI";

/**
 * The id of SixSectsPickAlert in feature.ts.
 */
const PICK = 3047;
/**
 * Handed to SixSectsPickAlert as its side, where 0 has to stay the source.
 */
const [SOURCE, TARGET] = [0, 1];
const RULES = 20946;
const [ENOUGH, SHORT] = ["#2be45e", "#f5424f"];
/**
 * The position where weaponOf looks for a worn piece, and the power skill level whose weapon is
 * shown if there is none.
 */
const [WEAPON, SHOWN_LEVEL] = [1, 5];

/** Turns all that one sect has into another sect. */
export class SixSectsZhuanHuanPanel extends SixSectsZhuanHuanViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SIX_DAO_CHANGE_KARMA_SUCCESS", this, this.updateView);
    this.addAutoListener(dispatcher, "SIX_DAO_CHANGE_SUCCESS", this, this.chooseAnew);
    // A change in the bag can alter just the held amount, so the cards and weapons are left alone.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showCost);
    // The value in brackets reaches pick as its side.
    this.addAutoListener(this.btnChangeLeft, "click", this, this.pick, [SOURCE]);
    this.addAutoListener(this.btnChangeRight, "click", this, this.pick, [TARGET]);
    this.addAutoListener(this.btnChange, "click", this, this.change);
    this.addAutoListener(this.btnHelp, "click", this, () => ruleHelp(RULES));
  }

  override onOpened(): void {
    super.onOpened();
    this.chooseAnew();
  }

  private chooseAnew(): void {
    SixSectsCtrl.instance.setChangeKarma();
    this.updateView();
  }

  private updateView(): void {
    const { changeCurKarma: from, changeTargetKarma: to } = SixSectsModel.instance;
    this.leftCardItem.data = from;
    this.rightCardItem.data = to;
    const weapon = weaponOf(from);
    showWeapon(this.leftChangeItem, weapon);
    // The right side shows the counterpart of the left weapon in the target sect, not what that
    // sect wears.
    showWeapon(this.rightChangeItem, pieceOfSect(weapon, to));
    this.showCost();
  }

  private showCost(): void {
    const held = getPropCountById(costItem());
    this.costItem.dataSource = [costItem(), 0, 0, null];
    // The price is fixed at one: holding none shows 0/1 in the second colour, holding 12 shows
    // 12/1 in the first.
    this.costItem.setNum(`${bigNumToString(held)}/1`, held >= 1 ? ENOUGH : SHORT);
  }

  private pick(side: number): void {
    WindowManager.instance.openDialog(PICK, side);
  }

  private change(): void {
    // Read once at the click, so the request sent after the confirmation carries the pair that was
    // checked here.
    const { changeCurKarma: from, changeTargetKarma: to } = SixSectsModel.instance;
    // Just the source must be unlocked; a locked target is allowed.
    if (!SixSectsModel.instance.isUnlockKarma(from)) SystemNoticeManager.instance.addNotice("选中六派未解锁", true);
    else useCurrencyConfirm(costItem(), 1, () => SixSectsCtrl.instance.reqSsixdaoChange(from, to));
  }
}

/**
 * Gives 0 if the parameter is missing.
 */
const costItem = (): number => BlendCfg.instance.getIntParam(SixKarmaCfg.instance.zhuanHuanItemBlendID)?.[0] ?? 0;

/** What a sect fights with now, or could. */
const weaponOf = (type: number): number =>
  SixSectsModel.instance.getEquipByTypeAndPos(type, WEAPON)?.[2] ||
  (SixKarmaCfg.instance.getCfgSuitLevel(type, POWER_SKILL, SHOWN_LEVEL)?.weaponId ?? 0);

/**
 * An id of 0 or less empties the slot, as when a sect has neither a worn nor a configured weapon.
 */
function showWeapon(slot: BaseItem, itemId: number): void {
  slot.dataSource = itemId > 0 ? [itemId, 1, 0, null] : null;
}
