import { layout } from "../../../engine/layout/layout";
import { dialogClose } from "../../common/ui/dialogParts";
import { CompHead } from "../../widgets/CompHead";
import { FloatingTip } from "../FloatingTip";

export class CompQingyuanTipUI extends layout(FloatingTip, { width: 508, height: 150, centerX: 0 }, [
  { type: "Image", skin: "left_top/img_zjm_shangxiantishi.png", width: 508, height: 150, mouseEnabled: true },
  {
    type: "Box",
    var: "boxOnline",
    width: 508,
    height: 114,
    child: [
      { type: CompHead, var: "compHead", x: 22, y: 26, scaleX: 0.75, scaleY: 0.75 },
      { type: "Text", var: "txtName", x: 126, y: 22, fontSize: 26, bold: true, color: "#ffd592" },
      { type: "Text", text: "你的情缘上线了", x: 126, y: 60, fontSize: 22, color: "#fff3d6" },
    ],
  },
  {
    type: "CheckBox",
    var: "tipSwitch",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 126,
    y: 102,
    width: 32,
    height: 32,
    label: "本次登录不再提示",
    labelSize: 20,
    labelColors: "#d8dde4",
  },
  { ...dialogClose, var: "btnClose", x: 480, y: -16, width: 44, height: 44 },
]) {}
