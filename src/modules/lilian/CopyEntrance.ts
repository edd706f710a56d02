/*
 * Gives the copy windows a common strip: attempts left, two privilege buttons and the check box
 * for merged fights. On creation it asks the server for the merge state through `LilianCtrl`; the
 * answer lands in `LilianModel`, whose event makes this view redraw the box. Clicks send requests
 * the same way. A subclass must supply `merged` and calls `showAttempts` with its own numbers.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import type { Button } from "../../engine/ui/Button";
import type { CheckBox } from "../../engine/ui/CheckBox";
import { COLOR_RED } from "../common/colours";
import { BaseView } from "../core/BaseView";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { guanghuanFacts } from "../guanghuan/facts";
import { syhFacts } from "../shangyehua/facts";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";

const MERGING = 431;
const [RED_TIER, GOLD_TIER, HALO] = [24072, 24073, 2606];

/** The entrance of a copy that one may enter so often a day. The layouts spread `entranceParts`. */
export class CopyEntrance extends BaseView {
  declare readonly btnTeqwuan: Button;
  declare readonly imgZhenlong: Button;
  declare readonly timesText: Text;
  declare readonly goCombineTime: Box;
  declare readonly btnJoinNum: CheckBox;

  /** Whose fights can be merged, and how the halo knows them. */
  protected get merged(): readonly [sceneType: number, joins: number] {
    // Throws instead of returning a default, because `initialize` already reads the scene type: a
    // subclass without an override fails on creation and not at the first click.
    throw new Error("no copy is set");
  }

  /** Which tier of the protagonist's privilege makes it easier. */
  protected get isOfRedTier(): boolean {
    return false;
  }

  private get tier(): number {
    return this.isOfRedTier ? RED_TIER : GOLD_TIER;
  }

  protected override initialize(): void {
    super.initialize();
    LilianCtrl.instance.ReqCopyMergeFight(this.merged[0]);
  }

  protected override addListeners(): void {
    super.addListeners();
    // `LilianModel` fires this after each change of a merge state, so the server's answer reaches
    // the box through here.
    this.addAutoListener(GlobalData.dispatcher, "GUANGHUAN_COPY_JION_TIME_UPDATE", this, this.showMerging);
    this.addAutoListener(this.btnJoinNum, "click", this, this.switchMerging);
    this.addAutoListener(this.btnTeqwuan, "click", this, () => openIfBuilt(this.tier));
    this.addAutoListener(this.imgZhenlong, "click", this, () => openIfBuilt(HALO));
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: windows } = WindowManager;
    this.showMerging();
    this.goCombineTime.visible = FuncOpenModel.instance.getFuncIsOpen(MERGING);
    this.btnTeqwuan.visible = windows.canOpen(this.tier) && !DeviceInfoManager.isIOSShenhe();
    // The button stays visible but gray while the flag of its own tier is off; a click still opens
    // the tier's window.
    this.btnTeqwuan.gray = !(this.isOfRedTier ? syhFacts.flagHong() : syhFacts.flagJin());
    this.imgZhenlong.visible = windows.canOpen(HALO);
  }

  protected showAttempts(left: number, all: number): void {
    this.timesText.text = `${left}/${all}`;
    // With 2 of 3 left the text is a white "2/3"; at 0 it turns red.
    this.timesText.color = left > 0 ? "#ffffff" : COLOR_RED;
  }

  private showMerging(): void {
    this.imgZhenlong.gray = !guanghuanFacts.flag();
    this.btnJoinNum.selected = LilianModel.instance.getMergeStats(this.merged[0]);
  }

  /** Merged fights are switched off at once, and on only when the halo allows it. */
  private switchMerging(): void {
    const [sceneType, joins] = this.merged;
    if (LilianModel.instance.getMergeStats(sceneType)) {
      // The box isn't touched here: the reply changes the model, and its event redraws the box.
      LilianCtrl.instance.ReqSetCopyMergeFight(sceneType, false);
      return;
    }
    // Unticked before the check, whatever the click has done to it, so the box stays off if the
    // callback never runs.
    this.btnJoinNum.selected = false;
    guanghuanFacts.checkCanJoinTimes(joins, () => {
      LilianCtrl.instance.ReqSetCopyMergeFight(sceneType, true);
      this.btnJoinNum.selected = true;
    });
  }
}
