/*
 * Keeps the sign for the tomb current while the view is open. Opening it and four dispatcher
 * events run the same update, which writes the layer and the progress through its waves, then
 * shows or hides the two marks of news. The mark for events slides to and fro, and the field that
 * holds its tween also tells whether it is on.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { SceneCopyLanyuanChuangguanCfg } from "../config/SceneCopyLanyuanChuangguanCfg";
import { MissionModel } from "../mission/MissionModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { TombSignsUI } from "./ui/TombSignsUI";

const SLIDE_TO = 142;
const SLIDE_MS = 700;

/** The level of the tomb that comes next, how near it is, and what is new down there. */
export class TombSigns extends TombSignsUI {
  private waves: ProgressBarCtrl | null = null;
  private sliding: Tween<Image> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.waves = ProgressBarCtrl.createProgressBar(this.waveBar, this.waveBar.width);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of [
      "MISSION_UPDATE_WARE",
      "VAULTLOGS_EVENT_GET",
      "VAULTLOGS_EVENT_UPDATE",
      "ADVENTURE_HAS_NEW_EVENT_UPDATE",
    ] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.update);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    // The slide repeats without end, so it is stopped when the listeners go; the next onOpened
    // starts it anew if there is still news.
    this.updateHasNewEvent(false);
  }

  private update(): void {
    this.updateVaultLogs();
    this.showNews();
  }

  private updateVaultLogs(): void {
    const tomb = SceneCopyLanyuanChuangguanCfg.instance;
    // Past the last level the sign stays there: with a maxLevel of 50, layer 51 reads 50层 and is
    // measured by row 50.
    const layer = Math.min(vaultlogsFacts.currentLayer(), tomb.maxLevel);
    const row = tomb.getCfgByLv(layer);
    this.layerTxt.text = `${layer}层`;
    if (row) this.waves?.setProgress(MissionModel.instance.curWare, row.waves);
  }

  private showNews(): void {
    this.imgNewYishi.visible = vaultlogsFacts.hasNewAnecdote();
    this.updateHasNewEvent(vaultlogsFacts.hasNewEvent());
  }

  private updateHasNewEvent(hasNews: boolean): void {
    // An unchanged answer ends here, so frequent updates don't start a running slide over again.
    if (hasNews === (this.sliding !== null)) return;
    this.tipNewEvent.visible = hasNews;
    this.sliding?.stop();
    this.sliding = null;
    if (!hasNews) return;
    const slide = new Tween<Image>(this.tipNewEvent).to({ x: SLIDE_TO }, SLIDE_MS);
    this.sliding = slide.repeat(Number.POSITIVE_INFINITY).yoyo().start();
  }
}
