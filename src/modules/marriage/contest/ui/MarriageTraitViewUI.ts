/*
 * Lays out a view of 720 by 1280 with a ground, a title, a help button, a motto and a one-column
 * list, and holds no behaviour of its own.
 */
import { layout } from "../../../../engine/layout/layout";
import { panelGround } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";
import { MarriageTraitItem } from "../MarriageTraitItem";

/**
 * The list stands centred, 29 + 662 + 29 = 720, and ends at 214 + 916 = 1130, which leaves 150
 * free below.
 */
export class MarriageTraitViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "qingyuan/bg_qingyuan_shilian.jpg" },
  { type: "Text", var: "titleTxt", text: "情缘试炼", bold: true },
  {
    type: "Image",
    var: "helpBtn",
    skin: "common/btn_common_wenhao.png",
    x: 30,
    y: 48,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  {
    type: "Text",
    text: "心意相通者，方能闯过三生三关",
    y: 150,
    width: 720,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffe9b8",
    stroke: 3,
    strokeColor: "#1c1310",
  },
  {
    type: "List",
    var: "list",
    x: 29,
    y: 214,
    width: 662,
    height: 916,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: MarriageTraitItem,
  },
]) {}
