import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../MainPanel";

const fold = { type: "Button", x: 14, y: 156, width: 72, height: 72 } as const;

export class LeftTopViewUI extends layout(MainPanel, { width: 720, height: 1280 }, [
  { type: "Box", var: "btnConH", width: 720, height: 1280, mouseThrough: true },
  { type: "Box", var: "btnConV", width: 720, height: 1280, mouseThrough: true },
  { ...fold, var: "foldBtn", skin: "zhujiemian/btn_zjm_jiantou_shou.png" },
  { ...fold, var: "unfoldBtn", skin: "zhujiemian/btn_zjm_jiantou_zhan.png" },
  { type: "Image", var: "operateRPImg", skin: "common/icon_common_hongdian.png", x: 64, y: 152, visible: false },
]) {}
