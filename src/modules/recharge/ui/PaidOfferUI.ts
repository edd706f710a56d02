/*
 * Lays out the dialog for a single paid offer, from the large picture down to the button. The six
 * item places come from one list of numbers, which gives both their names and their positions. The
 * buy button and the picture gotImg overlap, so the two are meant for different states of the
 * offer.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The literal numbers make the names item1 to item6 known to the type checker. Places are 103
 * apart: the first stands at 38, the sixth at 38 + 5 * 103 = 553.
 */
const PLACES = [1, 2, 3, 4, 5, 6] as const;

/** Something for money: its picture, six things that come with it, and what the payment gives back. */
export class PaidOfferUI extends layout(BaseDialog, { width: 680, height: 760 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Image", var: "iconImg", x: 40, y: 92, width: 600, height: 290 },
  { type: "Image", var: "nameImg", x: 180, y: 316, width: 320, height: 62 },
  {
    type: "Image",
    var: "topBtn",
    skin: "guixi/btn_guixi_yulan.png",
    x: 556,
    y: 100,
    width: 76,
    height: 76,
    mouseEnabled: true,
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 400,
    width: 632,
    height: 150,
  },
  ...PLACES.map(
    (i) => ({ type: BaseItem, var: `item${i}`, x: 38 + (i - 1) * 103, y: 424, scaleX: 0.9, scaleY: 0.9 }) as const,
  ),
  {
    type: "Box",
    var: "returnBox",
    x: 250,
    y: 568,
    child: [
      { type: "Text", text: "首购返还", y: 6, fontSize: 24, color: "#ffd592" },
      { type: "Image", var: "returnImg", x: 106, width: 36, height: 36 },
      { type: "Text", var: "returnTxt", x: 148, y: 5, fontSize: 26, color: "#ffffff" },
    ],
  },
  { ...goldButton, var: "buyBtn", x: 215, y: 630, width: 250 },
  { type: "Image", var: "gotImg", skin: "common/img_common_yigoumai.png", x: 270, y: 614, width: 140, height: 104 },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}
