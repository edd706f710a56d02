/*
 * Lays out a full page of gift offers: the level strip and a slogan above, then the page tabs, and
 * below them the list that fills the rest. The tabs start at 302 and the list at 372, so the tabs
 * have 70 for their height.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ClaimList } from "../../widgets/ClaimList";
import { CompPageTabList } from "../../widgets/CompPageTabList";
import { CommonVip } from "../CommonVip";

export class RechargeAwardPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "直购礼包", langCode: 834001, bold: true },
  { type: CommonVip, var: "vipCom", x: 30, y: 136 },
  {
    type: "Text",
    var: "sloganTxt",
    text: "运营流泪推荐早买早享受",
    langCode: 834006,
    x: 30,
    y: 264,
    width: 660,
    align: "center",
    fontSize: 22,
    color: "#ffd592",
  },
  { type: CompPageTabList, var: "pages", x: 30, y: 302, width: 660 },
  { type: ClaimList, var: "list", x: 30, y: 372, width: 660, height: 756 },
]) {}
