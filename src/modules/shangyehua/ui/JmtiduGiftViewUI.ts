/*
 * Lays out the full page of the governor's gift: a background, two headings with places for
 * rewards below them, a line for the time and a button. It holds no behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, wholeScreen } from "../../ride/ui/pageParts";

/**
 * The two headings add their own x and width. The first is as wide as firstBox, from 40 to 480, so
 * its centred text stands over the middle of that box.
 */
const heading = { type: "Text", y: 788, align: "center", fontSize: 28, bold: true, color: "#ffd592" } as const;

export class JmtiduGiftViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { ...panelGround, skin: "jiumentidu/bg_jmtd_bg.jpg" },
  { type: "Text", var: "titleTxt", text: "九龙总督", bold: true },
  { ...actionFrame, y: 740, height: 360 },
  { ...heading, text: "首任总督豪礼", x: 40, width: 440 },
  { ...heading, text: "全服大礼", x: 500, width: 180 },
  { type: "Box", var: "firstBox", x: 40, y: 846, width: 440, height: 104 },
  { type: BaseItem, var: "allItem", x: 538, y: 846 },
  { type: "Text", var: "timeTxt", y: 968, width: 720, align: "center", fontSize: 22, color: "#2be45c" },
  { ...goldButton, var: "goBtn", label: "争夺总督", x: 250, y: 1012, width: 220 },
]) {}
