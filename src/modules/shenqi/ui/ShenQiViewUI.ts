/*
 * Lays out the record panel at 720 by 1280; entries with a var are the fields that ShenqiPanel
 * fills and switches. Several entries share one area because the panel shows one of them at a
 * time: itemContainer and listReward in the framed part, and the two gold buttons and two stamps
 * at the bottom. The book picture likewise shares the middle with the model that the panel adds
 * itself.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { RewardCellUI } from "./RewardCellUI";

/**
 * One cell for each possible fragment. The numbers end names such as fragmentIcon3, by which the
 * panel reaches the parts, so its own list has to hold the same four.
 */
const CELLS = [0, 1, 2, 3] as const;
/**
 * Cells begin at 0, 159, 318 and 477; the last ends at 587, which from the container's x of 66
 * leaves 67 free at the right.
 */
const CELL_STEP = 159;

const text = { type: "Text", align: "center", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
const html = { type: "HTMLDivElement", mouseEnabled: false } as const;
/**
 * Keeps an entry unseen until the panel has selected a fragment or shows an activated record.
 */
const hidden = { visible: false } as const;
/**
 * Shared by both arrows; with a width of 64, x 40 and x 616 leave 40 free at either side.
 */
const way = { type: "Button", stateNum: 1, y: 396, width: 64, height: 64 } as const;

/**
 * The as const on the mapped cells keeps each var a literal, so the class gets typed fields
 * fragment0 to fragment3 where a plain string would give none.
 */
export class ShenQiViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "shenqi/bg_shenqi.jpg" },
  { type: "Text", var: "titleTxt", text: "神器卷册", bold: true },
  {
    type: "Button",
    var: "btnRule",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 648,
    y: 112,
    width: 48,
    height: 48,
  },
  { type: "Image", skin: "shenqi/img_shenqi_mingzi.png", x: 200, y: 122, width: 320, height: 56 },
  { ...text, var: "shenqiName", x: 200, y: 134, width: 320, fontSize: 28, color: "#ffe9b8" },
  { type: "Box", var: "boxActive", x: 260, y: 264 },
  {
    type: "Box",
    var: "imgBookBg",
    x: 190,
    y: 214,
    width: 340,
    height: 340,
    child: [
      { type: "Image", skin: "shenqi/img_shenqi_guang.png", width: 340, height: 340 },
      { type: "Image", var: "imgBook", x: 30, y: 30, width: 280, height: 280 },
    ],
  },
  { ...way, var: "lastBtn", skin: "shenqi/btn_shenqi_zuo.png", x: 40 },
  { ...way, var: "nextBtn", skin: "shenqi/btn_shenqi_you.png", x: 616 },
  { ...html, var: "shenqiAttr", x: 60, y: 568, width: 600, height: 40 },
  { type: CompPower, var: "compPower", centerX: 0, y: 622 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 28,
    y: 690,
    width: 664,
    height: 346,
  },
  {
    type: "Box",
    var: "itemContainer",
    x: 66,
    y: 708,
    child: CELLS.map(
      (i) =>
        ({
          type: "Box",
          var: `item${i}`,
          x: i * CELL_STEP,
          width: 110,
          height: 150,
          child: [
            {
              type: "Image",
              var: `fragmentSelect${i}`,
              skin: "common/frame_common_xianzhong.png",
              x: -6,
              y: -6,
              width: 122,
              height: 122,
              ...hidden,
            },
            { type: "Button", var: `fragment${i}`, stateNum: 1, width: 110, height: 110 },
            { type: "Image", var: `fragmentIcon${i}`, x: 8, y: 8, width: 94, height: 94, mouseEnabled: false },
            { ...text, var: `fragmentNum${i}`, x: 50, y: 82, width: 56, fontSize: 18, align: "right" },
            { ...text, var: `fragmentTxt${i}`, x: -24, y: 116, width: 158, fontSize: 20 },
          ],
        }) as const,
    ),
  },
  {
    type: "List",
    var: "listReward",
    y: 722,
    width: 720,
    height: 120,
    repeatY: 1,
    spaceX: 16,
    cell: RewardCellUI,
    ...hidden,
  },
  { ...text, var: "fragmentName", x: 60, y: 868, width: 600, fontSize: 26, color: "#ffd592" },
  { ...html, var: "fragmentAttr0", x: 160, y: 908, width: 200, height: 30 },
  { ...html, var: "fragmentAttr1", x: 400, y: 908, width: 200, height: 30 },
  { ...html, var: "txtDesc", x: 60, y: 946, width: 600, height: 80 },
  {
    ...goldButton,
    var: "fragmentCtrlBtn",
    x: 260,
    y: 1048,
    child: [{ ...redDot, var: "rpImg", x: 182, y: -8 }],
  },
  { ...goldButton, var: "activateBtn", label: "激活", x: 260, y: 1048 },
  { type: "Image", var: "activated", skin: "common/img_common_yijihuo.png", x: 294, y: 1046, width: 132, height: 76 },
  { type: "Image", var: "equiped", skin: "shenqi/img_shenqi_yifangru.png", x: 294, y: 1046, width: 132, height: 76 },
]) {}
