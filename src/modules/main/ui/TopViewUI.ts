import { layout } from "../../../engine/layout/layout";
import { CompPower } from "../../widgets/CompPower";
import { MainPanel } from "../MainPanel";

const COUNTER = 122;
const pill = { type: "Image", skin: "top/floor_zjm_qiandai.png", x: 10, width: 108, height: 32 } as const;
const icon = { type: "Image", x: -4, y: -4, width: 40, height: 40 } as const;
const amount = {
  type: "Text",
  x: 34,
  width: 56,
  height: 32,
  align: "center",
  valign: "middle",
  fontSize: 18,
  bold: true,
  color: "#ffffff",
} as const;
const plus = { type: "Button", skin: "top/btn_zjm_jiahao.png", x: 90, y: 3, width: 26, height: 26 } as const;
const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;

/** How far inside its group the head stands. */
const HEAD = 119;

export class TopViewUI extends layout(MainPanel, { width: 720, height: 130, centerX: 0 }, [
  {
    type: "Image",
    var: "shadeImg",
    skin: "top/img_zjm_yinying.png",
    centerX: 0,
    width: 960,
    height: 120,
    mouseEnabled: false,
  },
  {
    type: "Box",
    var: "headContainer",
    width: 460,
    height: 130,
    mouseThrough: true,
    child: [
      {
        type: "Box",
        var: "compHead",
        x: HEAD + 6,
        y: 6,
        width: 112,
        height: 120,
        child: [
          { type: "Image", var: "headImg", x: 7, y: 7, width: 98, height: 98 },
          { type: "Image", var: "headFrame", skin: "common/icon_common_headquality.png", width: 112, height: 112 },
          { type: "Image", skin: "top/floor_zjm_dengji.png", x: 22, y: 92, width: 68, height: 30 },
          {
            type: "Text",
            var: "levelTxt",
            x: 22,
            y: 92,
            width: 68,
            height: 29,
            align: "center",
            valign: "middle",
            fontSize: 18,
            bold: true,
            color: "#ffffff",
            ...outlined,
          },
        ],
      },
      {
        type: "Text",
        var: "nameTxt",
        x: HEAD + 124,
        y: 10,
        width: 196,
        height: 34,
        valign: "middle",
        fontSize: 24,
        bold: true,
        color: "#fff3d6",
        ...outlined,
      },
      { type: CompPower, var: "conPower", x: HEAD + 202, y: 46 },
    ],
  },
  {
    type: "Box",
    var: "imgGold",
    x: 344,
    y: 8,
    width: COUNTER,
    height: 32,
    child: [pill, { ...icon, var: "goldIcon" }, { ...amount, var: "goldTxt" }, { ...plus, var: "btnGold" }],
  },
  {
    type: "Box",
    var: "imgBind",
    x: 344 + COUNTER + 2,
    y: 8,
    width: COUNTER,
    height: 32,
    child: [pill, { ...icon, var: "bindIcon" }, { ...amount, var: "bindTxt" }, { ...plus, var: "btnBind" }],
  },
  {
    type: "Box",
    var: "imgDiamond",
    x: 344 + 2 * (COUNTER + 2),
    y: 8,
    width: COUNTER,
    height: 32,
    child: [pill, { ...icon, var: "diamondIcon" }, { ...amount, var: "diamondTxt" }, { ...plus, var: "btnDiamond" }],
  },
]) {}
