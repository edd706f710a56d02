/*
 * Lays out the tile of one zone, with head, name and marks. The selection, background and zone
 * pictures have no skin here, so the code that fills the tile must set them. The selection and
 * serverImg start hidden, but objCurGroup does not and has to be switched for each tile.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

export class GutongjingBattleAreaGroupUI extends layout(BaseView, { width: 250, height: 280 }, [
  { type: "Image", var: "imgSelect", width: 250, height: 280, visible: false },
  { type: "Image", var: "bgImg", width: 250, height: 280 },
  { type: "Image", var: "zqImg", x: 45, y: 14, width: 160, height: 56 },
  { type: CompHead, var: "compHead", x: 76, y: 84 },
  {
    type: "Image",
    var: "objCurGroup",
    skin: "gutongjing/img_gutongjing_quzhu.png",
    x: 150,
    y: 76,
    width: 72,
    height: 36,
  },
  { type: "HTMLDivElement", var: "txtName", x: 10, y: 212, width: 230, height: 30 },
  {
    type: "Image",
    var: "serverImg",
    skin: "gutongjing/img_gutongjing_benfu.png",
    x: 18,
    y: 76,
    width: 60,
    height: 30,
    visible: false,
  },
]) {}
