/*
 * Lays out the dialog in which a skin is picked for one slot, and names the data its rows are
 * given.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import type { SkinEntry } from "../ActivityBossCityModel";
import { frame, ground, strong, text } from "./buffParts";

/** A skin that could be on duty, with what it would add there. */
export interface SkinChoice {
  /**
   * The system whose slot is to be filled, as in skinFuncIdList.
   */
  readonly funcId: number;
  /**
   * Starts with the skin's id and its stars; 0 stars is a skin not owned.
   */
  readonly skin: SkinEntry;
  /** HTML */
  readonly description: string;
}

/**
 * Button and state share one place, so a row shows the button or a text, not both.
 */
export class BuffSkinChoiceUI extends layout(ItemRender<SkinChoice>, { width: 600, height: 124 }, [
  ground(124),
  { type: BaseItem, var: "item", x: 16, y: 12 },
  { ...strong, var: "nameTxt", x: 134, y: 22, width: 280 },
  { type: "HTMLDivElement", var: "descTxt", x: 134, y: 62, width: 300, height: 50 },
  { ...jadeButton, var: "useBtn", label: "上阵", x: 446, y: 32, width: 134, height: 58 },
  { ...text, var: "stateTxt", x: 446, y: 48, width: 134, align: "center", color: "#2be45e" },
]) {}

/**
 * The notice lies over the list and has a var, so that code can switch it with the number of rows.
 */
export class ActivityBossCityBuffFightSelectDlgUI extends layout(BaseDialog, { width: 660, height: 860 }, [
  ...frame("选择上阵外观"),
  { type: CustomList<SkinChoice>, var: "list", x: 30, y: 96, width: 600, height: 720, spaceY: 8 },
  { ...text, var: "emptyTxt", text: "暂无可上阵的外观", y: 400, width: 660, align: "center", fontSize: 26 },
]) {}
