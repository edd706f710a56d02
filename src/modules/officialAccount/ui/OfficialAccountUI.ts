/*
 * Lays out the follow dialog: title, a line of explanation, a band with four reward slots and one
 * button below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Each number becomes a slot named item1 to item4; the constant types let the compiler know these
 * names as fields.
 */
const SLOTS = [1, 2, 3, 4] as const;

/**
 * The slots have no x and start hidden, because OfficialAccountAlert shows and centres as many as
 * it has rewards.
 */
export class OfficialAccountUI extends layout(BaseDialog, { width: 620, height: 450 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "关注公众号", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  {
    type: "Text",
    text: "关注公众号，可获得以下奖励",
    y: 108,
    width: 620,
    align: "center",
    fontSize: 24,
    color: "#b8bfc9",
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 48,
    y: 152,
    width: 524,
    height: 148,
  },
  ...SLOTS.map((slot) => ({ type: BaseItem, var: `item${slot}`, y: 176, visible: false }) as const),
  { ...goldButton, var: "focusBtn", label: "前往关注", x: 210, y: 334 },
  { ...dialogHint, x: 110, bottom: -44, width: 400 },
]) {}
