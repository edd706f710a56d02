/*
 * Describes the page for the thing to be collected: its picture in a light, its name and count, a
 * box with a tip, and the score in the corner.
 */
import { layout } from "../../../engine/layout/layout";
import { SixKarmaPage } from "../SixKarmaPage";
import { note, outlined, plate, value } from "./pathParts";

/**
 * The light, the picture, the name and the count all share the middle line x 360, so a new width
 * needs a new `x`: 270 + 180 / 2 = 360. The light comes first in the list to lie behind the
 * picture, and neither takes the mouse.
 */
export class SixKarmaPageCollectUI extends layout(SixKarmaPage, { width: 720, height: 610 }, [
  {
    type: "Image",
    skin: "liudaolunhui/img_ldlh_dingguang.png",
    x: 190,
    y: 30,
    width: 340,
    height: 300,
    mouseEnabled: false,
  },
  { type: "Image", var: "imgCollectIcon", x: 270, y: 70, width: 180, height: 180, mouseEnabled: false },
  { type: "Image", skin: "ride/img_mingzi_paizi.png", x: 195, y: 270, width: 330, height: 50 },
  { ...value, var: "txtCollectName", x: 195, y: 270, width: 330, height: 50, align: "center", fontSize: 26 },
  { ...value, ...outlined, var: "txtCollectNjm", x: 195, y: 328, width: 330, align: "center" },
  {
    type: "Box",
    var: "goTipRewad",
    x: 20,
    y: 524,
    width: 680,
    height: 90,
    child: [
      { ...plate, width: 680, height: 90 },
      { type: "HTMLDivElement", var: "txtDesc", x: 130, y: 12, width: 420, height: 70, mouseEnabled: false },
      { type: "Image", skin: "common/btn_common_wenhao.png", x: 620, y: 22, width: 46, height: 46 },
    ],
  },
  { ...note, ...outlined, text: "领先六派", x: 20, y: 10, width: 140, color: "#ffd592" },
  { ...value, ...outlined, var: "txtValueScore", x: 20, y: 42, width: 180, fontSize: 28 },
]) {}
