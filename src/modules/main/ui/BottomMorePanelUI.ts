/*
 * Lays out a dialog of 720 by 1280 with a ground that takes the mouse and a frame low down, ending
 * at y 1127.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

export class BottomMorePanelUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: "Sprite", var: "ground", mouseEnabled: true },
  {
    type: "Image",
    var: "frameImg",
    skin: "bottom/panel_zjm_gengduo.png",
    sizeGrid: "30,30,30,30",
    x: 75,
    y: 997,
    width: 634,
    height: 130,
  },
]) {}
