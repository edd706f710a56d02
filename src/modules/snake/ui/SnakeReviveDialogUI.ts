/*
 * Lays out the countdown to revival: the killer's name on a dark band, and below it a dial with a
 * ring of light, a dot and the seconds in the middle. The dial's parts are placed from one shared
 * centre.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The plate is anchored in its middle, but the ring is placed by its corner: 362 - 68 = 294 and
 * 341 - 68 = 273. Inside the ring, where the mask is drawn, the centre is therefore (68, 68).
 */
export const [MIDDLE_X, MIDDLE_Y, RADIUS] = [362, 341, 68];

export class SnakeReviveDialogUI extends layout(BaseDialog, { width: 720, height: 431 }, [
  { type: "Image", skin: "common/img_common_heidi.png", y: 190, width: 720, height: 241 },
  { type: "HTMLDivElement", var: "killerName", y: 210, width: 720, height: 34, mouseEnabled: false },
  {
    type: "Image",
    skin: "shekuangzhengduo/img_shekuang_pan.png",
    x: MIDDLE_X,
    y: MIDDLE_Y,
    width: 160,
    height: 160,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  {
    type: "Image",
    var: "lightCircle",
    skin: "shekuangzhengduo/img_shekuang_guang.png",
    x: MIDDLE_X - RADIUS,
    y: MIDDLE_Y - RADIUS,
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    child: [{ type: "Sprite", var: "maskSp", renderType: "mask" }],
  },
  {
    type: "Image",
    var: "pointImg",
    skin: "shekuangzhengduo/img_shekuang_dian.png",
    width: 33,
    height: 34,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  {
    type: "Text",
    var: "numClip",
    x: MIDDLE_X - 60,
    y: MIDDLE_Y - 34,
    width: 120,
    height: 68,
    align: "center",
    valign: "middle",
    fontSize: 54,
    bold: true,
    color: "#ffd592",
    stroke: 4,
    strokeColor: "#14100c",
  },
]) {}
