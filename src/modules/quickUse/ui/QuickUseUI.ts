/*
 * Lays out a card of 232 by 354, placed 92 from the right and 218 from the bottom. Title, item,
 * name and use button follow each other downwards. The close image juts out by 14 at the top and
 * at the right, where 190 + 56 = 246 passes the width of 232.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";
import { MainPanel } from "../../main/MainPanel";

/**
 * As wide as the card, so centred text needs no x.
 */
const line = { type: "Text", width: 232, align: "center", mouseEnabled: false } as const;

export class QuickUseUI extends layout(MainPanel, { width: 232, height: 354, right: 92, bottom: 218 }, [
  {
    type: "Image",
    skin: "common/panel_common_tanchuang.png",
    sizeGrid: "85,50,53,50",
    width: 232,
    height: 354,
    mouseEnabled: true,
  },
  {
    ...line,
    text: "快捷使用",
    langCode: 826003,
    y: 24,
    fontSize: 26,
    bold: true,
    color: "#fff3d6",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  { type: BaseItem, var: "item", x: 66, y: 98 },
  { type: "Image", var: "titleImg", skin: "common/img_common_mingzidi.png", x: 16, y: 212, width: 200, height: 36 },
  { ...line, var: "nameTxt", y: 218, fontSize: 22 },
  { ...goldButton, var: "useBtn", label: "使用", langCode: 826001, x: 41, y: 264, width: 150, height: 66 },
  {
    type: "Image",
    var: "closeBtn",
    skin: "common/btn_tongyong_guanbi.png",
    x: 190,
    y: -14,
    width: 56,
    height: 56,
    mouseEnabled: true,
  },
]) {}
