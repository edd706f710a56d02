/*
 * Lays out the small card of a record holder, with server, name and record above the ranking
 * button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * As wide as the card, so centred text stands in its middle without an x.
 */
const line = { type: "Text", width: 160, align: "center", fontSize: 20, color: "#ffffff" } as const;

/**
 * txtMiddle spans the full height of 212 and so lies over the button too; with the mouse disabled
 * it lets clicks through to it.
 */
export class RankBoxViewUI extends layout(BaseView, { width: 160, height: 212 }, [
  { type: "Image", skin: "common/img_zongzi_shangcipmbg.png", width: 160, height: 212 },
  {
    ...line,
    var: "txtTitle",
    text: "最高记录",
    langCode: 827001,
    font: "SimHei",
    fontSize: 24,
    color: "#FFFBCD",
    y: 10,
  },
  { ...line, var: "playerServer", y: 50, fontSize: 22 },
  { ...line, var: "playerName", y: 80 },
  { ...line, var: "topRecord", y: 108 },
  {
    type: "Button",
    var: "rankBtn",
    skin: "common/Icon_main_paihangb.png",
    stateNum: 1,
    x: 46,
    y: 138,
    width: 68,
    height: 68,
  },
  { ...line, var: "txtMiddle", fontSize: 24, height: 212, valign: "middle", mouseEnabled: false },
]) {}
