import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { RoundButton } from "../RoundButton";

/** Stands with the middle of its button on its place. */
export class FirstPayEntryUI extends layout(BaseView, { width: 0, height: 0, visible: false, mouseThrough: true }, [
  {
    type: RoundButton,
    var: "firstPayBtn",
    skin: "zhujiemian/btn_zjm_libaoshouchong.png",
    label: "首充",
    width: 80,
    height: 80,
  },
  {
    type: "Image",
    var: "firstPayTipImg",
    skin: "left_top/img_zjm_qipao.png",
    sizeGrid: "20,30,20,40",
    x: 52,
    y: -150,
    width: 230,
    height: 240,
    visible: false,
    mouseEnabled: false,
    child: [
      { type: "Text", text: "首充送神兵", centerX: 0, y: 166, fontSize: 26, bold: true, color: "#8a1f12" },
      { type: "Sprite", var: "modelBox", x: 115, y: 40, scaleX: 0.38, scaleY: 0.38 },
    ],
  },
]) {}
