/*
 * Lays out the dialog about the guild's throne: its level, a row of skills and a row of halo items
 * below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { JiazuRSSkillItem } from "../JiazuRSSkillItem";
import { heading, label } from "./guildParts";

/**
 * Common to both lists, which run sideways in a single line. Parts spread it first and then add
 * their own values, so the later height of 130 replaces the 140 given here.
 */
const row = { type: "List", x: 47, width: 545, height: 140, repeatY: 1, hScrollBarSkin: "" } as const;

/**
 * The closing hint stands at y 620, below the 600 px frame.
 */
export class JiazuRSAwardAlertUI extends layout(BaseDialog, { width: 640, height: 600 }, [
  { ...dialogFrame, width: 640, height: 600 },
  { ...dialogTitle, text: "帮会神座", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...label, text: "神座等级", x: 220, y: 104, width: 110 },
  { ...heading, var: "txt_jienum", x: 340, y: 102, width: 100 },
  { ...heading, text: "神座技能", x: 47, y: 148, width: 545, align: "center" },
  { ...row, var: "list_jineng", y: 190, cell: JiazuRSSkillItem },
  { ...heading, text: "神座光环", x: 47, y: 346, width: 545, align: "center" },
  { ...row, var: "list_guanghuan", y: 390, height: 130, spaceX: 25, cell: BaseItem },
  { ...label, text: "帮会等级越高，神座越强，惠及所有成员", x: 40, y: 540, width: 560, align: "center", fontSize: 20 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 620, width: 400 },
]) {}
