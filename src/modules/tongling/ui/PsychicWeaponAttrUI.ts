import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/** The formation of the spirits: what it gives, and what its next level asks for. */
export class PsychicWeaponAttrUI extends layout(BaseDialog, { width: 720, height: 687 }, [
  { ...dialogFrame, x: 20, width: 680, height: 687 },
  { ...dialogTitle, text: "阵法属性", langCode: 814001, x: 110, width: 500 },
  { ...dialogClose, x: 652, y: -12 },
  {
    type: "Box",
    var: "fzBox",
    x: 270,
    y: 96,
    width: 180,
    height: 180,
    child: [
      {
        type: "Image",
        var: "fzImg",
        skin: "cizhoutianshen/icon_tianshen_zhenfa.png",
        x: 15,
        y: 15,
        width: 150,
        height: 150,
      },
      { type: "Image", skin: "cizhoutianshen/img_tianshen_shenweikuang2.png", width: 180, height: 180 },
    ],
  },
  {
    type: "Box",
    var: "lvBox",
    x: 280,
    y: 262,
    child: [
      { type: "Image", skin: "common/floor_common_dengji.png", width: 160, height: 40 },
      {
        type: "Text",
        var: "lvTex",
        text: "未激活",
        langCode: 814004,
        width: 160,
        height: 40,
        align: "center",
        valign: "middle",
        fontSize: 24,
        bold: true,
        color: "#ffe9b8",
      },
    ],
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 50,
    y: 318,
    width: 620,
    height: 108,
  },
  { type: "Box", var: "attrBox", x: 60, y: 336, width: 600, height: 90 },
  { type: "HTMLDivElement", var: "decTex", x: 60, y: 442, width: 600, height: 110, mouseEnabled: false },
  {
    ...goldButton,
    var: "upBtn",
    label: "激活",
    langCode: 814003,
    x: 260,
    y: 574,
    child: [{ ...redDot, var: "rpImg", x: 182, y: -8 }],
  },
  {
    type: "Image",
    var: "maxImg",
    skin: "common/img_common_yimanjie.png",
    x: 280,
    y: 566,
    width: 160,
    height: 90,
    visible: false,
  },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 814002, x: 160, y: 704, width: 400 },
]) {}
