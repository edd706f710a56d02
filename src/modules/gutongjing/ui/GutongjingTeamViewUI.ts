/*
 * Arranges the page of teams that have cleared the mirror: a banner, three reward items, a caption
 * and the list of today's teams.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { ground, middle, text } from "./parts";

/**
 * Items follow in steps of 106 from x 216.
 */
const item = { type: BaseItem, y: 372, scaleX: 0.75, scaleY: 0.75 } as const;

/**
 * The list is 665 wide, the same as a row in GutongjingTeamItemUI, so rows fill it exactly. Texts
 * without a var are fixed captions that code does not reach by name.
 */
export class GutongjingTeamViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "通关队伍", bold: true },
  { type: "Image", skin: "gutongjing/banner_gutongjing.png", x: 20, y: 108, width: 680, height: 190 },
  { ...middle, text: "通关奖励", x: 160, y: 326, width: 400, fontSize: 26, bold: true, color: "#ffd592" },
  { ...item, var: "item1", x: 216 },
  { ...item, var: "item2", x: 322 },
  { ...item, var: "item3", x: 428 },
  { ...text, text: "今日队伍：", x: 40, y: 472, width: 120, color: "#ffd592" },
  { ...text, text: "登顶后可全服发红包", x: 160, y: 472, width: 400 },
  { type: CustomList, var: "listBox", x: 27, y: 512, width: 665, height: 610 },
]) {}
