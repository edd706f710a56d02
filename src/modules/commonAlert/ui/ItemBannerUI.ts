/*
 * Lays out a band of items for dialogs to build on, with a title picture, a list and a button.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * The title has no skin, the list no size, and the button is hidden: code that extends this fills
 * them in. The band and `listCon` are anchored at 360, so they scale sideways from the middle.
 */
export class ItemBannerUI extends layout(BaseDialog, { width: 720, height: 494, mouseThrough: true }, [
  {
    type: "Image",
    var: "imgBg",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    x: 360,
    anchorX: 0.5,
    width: 720,
    height: 494,
  },
  { type: "Image", var: "imgTitle", x: 200, y: 150, width: 320, height: 80 },
  {
    type: "Box",
    var: "listCon",
    x: 360,
    y: 265,
    anchorX: 0.5,
    width: 720,
    mouseThrough: true,
    child: [{ type: "List", var: "list", centerX: 0, vScrollBarSkin: "", cell: NamedItem }],
  },
  { ...goldButton, var: "goBtn", x: 260, visible: false },
  { ...dialogHint, var: "txtTip", text: "点击空白区域关闭", langCode: 274001, x: 160, width: 400, fontSize: 22 },
]) {}
