/*
 * Offers the two kinds of coffins on the event scene. A tap on a coffin hands its NPC id to the
 * controller, which does the collecting, and the link below it opens the preview of what that kind
 * may hold. Opening the panel also brings up the hint window.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { DayDropTreasureCtrl } from "./DayDropTreasureCtrl";
import { DayDropTreasureModel } from "./DayDropTreasureModel";
import { DayDropTreasureBottomViewUI } from "./ui/DayDropTreasureBottomViewUI";

const PREVIEW = 901213;
const HINT = 901211;
/**
 * These numbers are the kinds that the preview window expects. Gold belongs to xianLing and jade
 * to xianFa, as the captions in the layout have it.
 */
const [JADE, GOLD] = [1, 2];

/** The two kinds of coffins: a tap lets the role open them, one after the other. */
export class DayDropTreasureBottomPanel extends DayDropTreasureBottomViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { xianLingId, xianFaId } = DayDropTreasureModel.instance;
    // Returns a handler with the kind already bound, so the window opens at the tap and not while
    // listeners are added.
    const open = (type: number) => (): void => WindowManager.instance.open(PREVIEW, type);
    this.addAutoListener(this.xianLingBtn, "click", this, () => DayDropTreasureCtrl.instance.collect(xianLingId));
    this.addAutoListener(this.xianFaBtn, "click", this, () => DayDropTreasureCtrl.instance.collect(xianFaId));
    this.addAutoListener(this.xianLingEarningsBtn, "click", this, open(GOLD));
    this.addAutoListener(this.xianFaEarningsBtn, "click", this, open(JADE));
  }

  override onOpened(): void {
    super.onOpened();
    WindowManager.instance.open(HINT);
    GlobalData.dispatcher.event("ZD_BOSS_PANEL_OPEN");
  }
}
