/*
 * Lays out a dialog of 720 by 860 with a stretched ground, a title, a list that makes its cells
 * from SkyEyeCard, and one button below. The ground takes the mouse, and the button's label isn't
 * set here.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { SkyEyeCard } from "../SkyEyeCard";

export class SkyEyeCardsUI extends layout(BaseDialog, { width: 720, height: 860 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 860,
    mouseEnabled: true,
  },
  { type: "Text", text: "翻牌", font: "font_title", fontSize: 56, centerX: 0, y: 158 },
  { type: "List", var: "list", y: 276, spaceX: 14, spaceY: 16, cell: SkyEyeCard },
  { ...goldButton, var: "turnBtn", x: 260 },
]) {}
