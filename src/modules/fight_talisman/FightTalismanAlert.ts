/*
 * Shows the talismans in tabs, with their steps and a button to buy. One class serves several
 * windows: the dialog's id tells which talisman is its own. Opening fills the tabs and selects
 * that one, and show draws whichever is selected, after a change of tab as well as after news
 * about talismans or the born level.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FightTalismanCfg } from "../config/FightTalismanCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowConfig } from "../core/WindowConfig";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { setBtnPrize } from "../recharge/prices";
import { FightTalismanModel } from "./FightTalismanModel";
import { FightTalismanAlertUI } from "./ui/FightTalismanAlertUI";

/** In the order of their windows. */
const TALISMANS: readonly number[] = [240, 24010, 24020, 24030];

/** Sells the talismans, and activates them step by step. Each one has a window, which begins with it. */
export class FightTalismanAlert extends FightTalismanAlertUI {
  /**
   * Set by show for the selected talisman and read when the buy button is clicked.
   */
  private rechargeId = 0;

  protected override initialize(): void {
    super.initialize();
    // Bound once; the arrow function reads the id at the click and so pays for the talisman then
    // shown.
    this.buyBtn.on("click", this, () => PlatParams.pay(this.rechargeId));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.show);
    for (const event of ["FIGHT_TALISMAN_UPDATE", "BORN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    const own = WindowConfig.instance.getFuncIDByPanelId(this.dialogId);
    // The window's own talisman is listed even while its function is closed. With 24010 as own and
    // 240 and 24030 open, shown is 240, 24010, 24030.
    const shown = TALISMANS.filter((id) => id === own || FuncOpenModel.instance.getFuncIsOpen(id));
    const names = shown.map((id) => ActionOpenCfg.instance.getCfgById(id)?.name ?? "");
    this.tabs.visible = shown.length > 1;
    this.tabs.setValue(names, [], shown);
    // Comes after setValue, as the index refers to the new tabs. Nothing is drawn here directly:
    // show hangs on the tabs' change event.
    this.tabs.selectedIndex = shown.indexOf(own);
  }

  private show(): void {
    const funcId = this.tabs.getSelectGroupId();
    const entries = FightTalismanCfg.instance.getopen(funcId);
    // The first step's id stands for the whole talisman; without any steps it is 0.
    this.rechargeId = entries[0]?.rechargeId ?? 0;
    const isOwned = FightTalismanModel.instance.getState(this.rechargeId) !== null;
    this.titleTxt.text = ActionOpenCfg.instance.getCfgById(funcId)?.name ?? "";
    this.picture.skin = `faxiang/img_faxiang_${funcId}.png`;
    this.list.array = entries;
    const { price = 0 } = RechargeCfg.instance.getRecharCfgByIndex(this.rechargeId) ?? {};
    setBtnPrize(this.buyBtn, null, price, "", "元抢购");
    this.buyBtn.visible = !isOwned && !DeviceInfoManager.isIOSShenhe();
    this.ownedTxt.visible = isOwned;
  }
}
