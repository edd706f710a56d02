/*
 * Lays out one archive row of 630 by 196: a heading with a link beside it, a line of rich text,
 * and on the right the award's button, stamp and red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { ArchiveRow } from "../PartnerInfomationItem";

/**
 * The stamp ImgGet spans 476 to 596 across and btnGet 444 to 608, so they overlap and a row has to
 * choose which one shows. viewTxt starts hidden, so the row must reveal it before it can be
 * tapped.
 */
export class PartnerInfomationItemUI extends layout(ItemRender<ArchiveRow>, { width: 630, height: 196 }, [
  { type: "Image", skin: "partner_star/img_zhuanji_dangan01.png", width: 630, height: 196 },
  { type: "Text", var: "itemTxt", langCode: 757001, x: 24, y: 14, fontSize: 26, bold: true, color: "#ffd592" },
  {
    type: "Text",
    var: "viewTxt",
    text: "查看档案",
    langCode: 757002,
    x: 500,
    y: 18,
    fontSize: 22,
    underline: true,
    color: "#7fe3b0",
    mouseEnabled: true,
    visible: false,
  },
  {
    type: "HTMLDivElement",
    var: "contentHtml",
    langCode: 757003,
    x: 24,
    y: 52,
    width: 570,
    height: 30,
    mouseEnabled: false,
  },
  {
    type: "Image",
    var: "ImgGet",
    skin: "common/img_common_yilingqu.png",
    x: 476,
    y: 92,
    width: 120,
    height: 80,
    mouseEnabled: false,
  },
  { ...goldButton, var: "btnGet", langCode: 757004, x: 444, y: 104, width: 164, height: 64, label: "领取" },
  { ...redDot, var: "rpGet", x: 592, y: 96 },
]) {}
