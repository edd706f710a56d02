/*
 * Lays out a centred row of buttons for the sub-functions of one main function. Setting funcid
 * destroys the old buttons and builds new ones from ActionOpenCfg; setting subFuncID then marks
 * the button with that id. New buttons start unmarked, so funcid has to be set first. A click
 * opens the button's own function.
 */
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AtlasImage } from "../widgets/AtlasImage";

const ATLAS = "res/atlas/tab2.atlas";
const BOTTOM_Y = 210;
/** As wide as that, or what the bar has room for. */
const [BUTTON_WIDTH, BAR_WIDTH] = [150, 690];
const SPACE = 10;

/** A sub-function of the second bar. */
export class Tab2DisplayEachItem extends AtlasImage {
  private readonly dotImg = new Image();
  private readonly chosenImg = new Image();

  constructor(
    readonly funcId: number,
    width: number,
  ) {
    super();
    this.size(width, 60);
    this.atlas = ATLAS;
    this.skin = `tab2/${funcId}.png`;
    this.chosenImg.skin = "common/frame_common_xianzhong.png";
    this.chosenImg.sizeGrid = "20,20,20,20";
    this.chosenImg.size(width, 60);
    this.chosenImg.visible = false;
    this.dotImg.name = "dotImg";
    this.dotImg.skin = "common/icon_common_hongdian.png";
    this.dotImg.size(26, 26);
    this.dotImg.pos(width - 18, -8);
    this.addChildren(this.chosenImg, this.dotImg);
    RedPointCtrl.instance.registeRedPoint(this.dotImg, RedPointCtrl.instance.getPropertysByFuncID(funcId));
    this.on("click", this, this.open);
  }

  set chosen(value: boolean) {
    this.chosenImg.visible = value;
  }

  protected override onDestroy(): void {
    // Undoes the registration made in the constructor; funcid replaces buttons, and a replaced one
    // must not stay registered.
    RedPointCtrl.instance.retireRedPoint(this.dotImg);
    super.onDestroy();
  }

  private open(): void {
    if (this.funcId > 0) WindowManager.instance.openByActionId(this.funcId);
  }
}

/** The bar of sub-functions above the tabs. */
export class Tab2Style1 extends Component {
  readonly bottomY = BOTTOM_Y;
  private buttons: Tab2DisplayEachItem[] = [];
  private main = 0;

  constructor() {
    super();
    this.size(720, 64);
  }

  get funcid(): number {
    return this.main;
  }

  set funcid(value: number) {
    // The same value again keeps the buttons and their mark.
    if (this.main === value) return;
    this.main = value;
    for (const button of this.buttons) button.destroy();
    const subs = ActionOpenCfg.instance.getSubFuncs(value) ?? [];
    // The buttons and the gaps between them must fit BAR_WIDTH. With 4 subs the share is 700 / 4 -
    // 10 = 165, so 150 holds; with 5 it is 700 / 5 - 10 = 130. With none the division gives
    // Infinity, which leaves 150, and no button uses it.
    const width = Math.min(BUTTON_WIDTH, (BAR_WIDTH + SPACE) / subs.length - SPACE);
    // There is one gap fewer than buttons: 5 of width 130 take 690, so the row starts at 15.
    const left = (this.width - ((width + SPACE) * subs.length - SPACE)) / 2;
    this.buttons = subs.map((id) => new Tab2DisplayEachItem(id, width));
    for (const [i, button] of this.buttons.entries()) this.addChild(button).pos(left + i * (width + SPACE), 0);
  }

  set subFuncID(value: number) {
    for (const button of this.buttons) button.chosen = button.funcId === value;
  }
}
