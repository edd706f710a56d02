/*
 * Shows won items on a banner of one row that keeps to the bottom of the screen and moves along
 * when the screen changes its size.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { ItemBanner } from "./ItemBanner";
import type { AlertParams } from "./openAlert";

const IN_VIEW = 409;

/** What has been won, at the bottom of the screen, so that what has brought it stays in view. */
export class CommonRewardsShowBottom extends ItemBanner {
  protected readonly grid = {
    gap: [25, 25],
    mostRows: 1,
    scrolled: 115,
    title: "jiesuan/font_gongxihuodei.png",
  } as const;

  protected override initialize(): void {
    super.initialize();
    // The window places itself in settle, so it gives up being centred.
    this.popupCenter = false;
    this.txtTip.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.settle);
    // The event tells only of later changes; the first place has to be set here.
    this.settle();
  }

  protected override setOpenParam(param: AlertParams[900816] | null): void {
    if (param) this.show(param[0]);
  }

  private settle(): void {
    // A view 1280 high puts the top at 871. The shift halves the spare width and drops a fraction.
    this.pos((CommonConfig.viewWidth - this.width) >> 1, CommonConfig.viewHeight - IN_VIEW);
  }
}
