/*
 * Shows a banner that grows for a second, fades for one and a half and then closes itself.
 * chooseArea sets panelType, opens the panel and sends the event; either way updataShowImg picks
 * the picture and starts over. The two tweens are built once and reused, with the end of grow
 * starting fade and the end of fade calling finish.
 */
import { GlobalData } from "../../../base/GlobalData";
import { Tween } from "../../../engine/time/Tween";
import type { Image } from "../../../engine/ui/Image";
import { XianfuModel } from "../XianfuModel";
import { GARDEN, YARD } from "./areas";
import { XianfuTopViewUI } from "./ui/XianfuTopViewUI";

const TOP = 400;
const [GROW_MS, FADE_MS] = [1000, 1500];
/**
 * Stands in for areas without a picture in the table below, such as ANIMALS.
 */
const [HUD_LAYER, OTHER] = [3, "xianfu/image_xf_lsg1.png"];
const pictures: Readonly<Record<number, string>> = {
  [YARD]: "xianfu/image_xf_jlt1.png",
  [GARDEN]: "xianfu/image_xf_lzy1.png",
};

/** Names the part of the estate that has just been chosen. */
export class XianfuTopPanel extends XianfuTopViewUI {
  private fade!: Tween<Image>;
  private grow!: Tween<Image>;

  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = HUD_LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = TOP;
    this.fade = new Tween(this.img).to({ alpha: 0 }, FADE_MS).onComplete(() => this.finish());
    this.grow = new Tween(this.img).to({ scaleX: 1, scaleY: 1 }, GROW_MS).onComplete(() => this.fade.start());
    this.hide();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SELECT_XIANFU_AREA", this, this.updataShowImg);
  }

  override onOpened(): void {
    super.onOpened();
    this.updataShowImg();
  }

  protected override onCloseed(): void {
    // A tween still under way could otherwise go on to call finish on a panel that has already
    // closed.
    this.stop();
    super.onCloseed();
  }

  updataShowImg(): void {
    // An area chosen during the fade finds the picture half transparent; stopping both tweens and
    // resetting it lets the new one grow at full strength.
    this.stop();
    this.img.skin = pictures[XianfuModel.instance.panelType] ?? OTHER;
    this.hide();
    this.grow.start();
  }

  private finish(): void {
    this.hide();
    this.close();
  }

  private hide(): void {
    // The picture is hidden by its scale alone. Alpha goes back to 1 because grow changes only the
    // scale and would otherwise enlarge an invisible picture.
    this.img.alpha = 1;
    this.img.scale(0, 0);
  }

  private stop(): void {
    this.grow.stop();
    this.fade.stop();
  }
}
