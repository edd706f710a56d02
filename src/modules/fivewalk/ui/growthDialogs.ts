/*
 * Holds four dialogs of the growth pages and the two rows that fit their lists: AttributeCellUI
 * for the total of attributes and FivewalkChoiceUI for the pieces of a place. Two of the dialogs
 * have a list with a part for the empty case, `emptyTex` or `emptyBox`, on the same spot, so one
 * has to be hidden while the other shows. The other two put their content into rich text elements.
 * `signImg` starts with the sign of element 1 and keeps it until another skin is set.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrLine } from "../../common/AttrUtil";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CompPower } from "../../widgets/CompPower";
import { elementSign, line, outlined, plate } from "./realmParts";

/**
 * Each dialog places it 18 to 20 below its frame, outside the dialog's own height: the frame that
 * ends at 411 has it at 430. A change of a dialog's height has to move its hint as well.
 */
const hint = { ...dialogHint, text: "点击空白区域关闭", langCode: 1193002 } as const;

/** An attribute with its value. */
export class AttributeCellUI extends layout(ItemRender<AttrLine>, { width: 232, height: 30 }, [
  { ...line, var: "nameTex", text: "破甲", width: 110, fontSize: 22 },
  { ...line, var: "valueTex", x: 116, width: 116, fontSize: 22, color: "#ffffff" },
]) {}

/**
 * Two cells of 232 with 7 between them make exactly the list's width of 471, so a wider cell would
 * no longer fit twice. Cells of 30 with 7 between them show five full rows in the height of 196.
 * The frame is inset by 60 in the 720 wide dialog, so the x values of the other parts count from
 * the dialog and not from the frame.
 */
export class FivewalkGroupDialogUI extends layout(BaseDialog, { width: 720, height: 411 }, [
  { ...dialogFrame, x: 60, width: 600, height: 411 },
  { ...dialogTitle, text: "属性总加成", x: 160, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...plate, x: 96, y: 88, width: 528, height: 280 },
  { type: CompPower, var: "compSHenjia", centerX: 0, y: 96, scaleX: 0.8, scaleY: 0.8 },
  {
    type: "List",
    var: "list",
    x: 124,
    y: 156,
    width: 471,
    height: 196,
    repeatX: 2,
    spaceX: 7,
    spaceY: 7,
    vScrollBarSkin: "",
  },
  { ...line, var: "emptyTex", text: "暂无加成", x: 160, y: 220, width: 400, align: "center" },
  { ...hint, x: 160, y: 430, width: 400 },
]) {}

/** What a skill of the realm does. */
export class FivewalkSkillDialogUI extends layout(BaseDialog, { width: 560, height: 380 }, [
  { ...dialogFrame, width: 560, height: 380 },
  { ...dialogTitle, var: "nameTex", x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  { ...plate, x: 30, y: 90, width: 500, height: 250 },
  { type: "Image", skin: "common/frame_common_skill.png", x: 54, y: 112, width: 100, height: 100 },
  { type: "Image", var: "iconImg", x: 60, y: 118, width: 88, height: 88 },
  { ...line, var: "levelTex", x: 176, y: 122, width: 330, color: "#ffd592" },
  { type: "HTMLDivElement", var: "textTex", x: 176, y: 162, width: 334, height: 160, mouseEnabled: false },
  { ...hint, x: 80, y: 398, width: 400 },
]) {}

/** What an array takes, and what it opens. */
export class FivewalkElementDialogUI extends layout(BaseDialog, { width: 640, height: 640 }, [
  { ...dialogFrame, width: 640, height: 640 },
  { ...dialogTitle, var: "nameTex", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", var: "signImg", skin: elementSign(1), x: 40, y: 88, width: 100, height: 100 },
  { type: "HTMLDivElement", var: "ruleTex", x: 160, y: 92, width: 440, height: 96, mouseEnabled: false },
  { ...plate, x: 36, y: 206, width: 568, height: 396 },
  { type: "HTMLDivElement", var: "listTex", x: 60, y: 224, width: 520, height: 360, mouseEnabled: false },
  { ...hint, x: 120, y: 660, width: 400 },
]) {}

/** A piece that could lie in a place. */
export interface Choice {
  readonly itemId: number;
  readonly uid: number;
  /** It lies there already. */
  readonly isWorn: boolean;
  /**
   * The piece carries its own action, so a row can start it without knowing the place or the
   * dialog. It returns nothing, so the caller learns no outcome from it.
   */
  choose(): void;
}

/**
 * There are two attribute lines and no more, so a piece with further attributes can't show them
 * all. The size of `chooseBtn` stands after the spread and so replaces one from `goldButton`. With
 * a gap of 8 the rows step by 126, so the 590 high list in FivewalkPlaceDialogUI shows four full
 * rows and 86 of a fifth.
 */
export class FivewalkChoiceUI extends layout(ItemRender<Choice>, { width: 560, height: 118 }, [
  { ...plate, width: 560, height: 118 },
  { type: BaseItem, var: "item", x: 12, y: 9 },
  { ...outlined, var: "nameTex", x: 128, y: 12, width: 240, fontSize: 24 },
  { ...line, var: "attrTex1", x: 128, y: 46, width: 250, fontSize: 20 },
  { ...line, var: "attrTex2", x: 128, y: 76, width: 250, fontSize: 20 },
  { ...goldButton, var: "chooseBtn", x: 396, y: 28, width: 150, height: 62 },
]) {}

/** What can lie in a place of an array. */
export class FivewalkPlaceDialogUI extends layout(BaseDialog, { width: 640, height: 760 }, [
  { ...dialogFrame, width: 640, height: 760 },
  { ...dialogTitle, var: "nameTex", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "HTMLDivElement", var: "ruleTex", x: 40, y: 92, width: 560, height: 36, mouseEnabled: false },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 130,
    width: 560,
    height: 590,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
  },
  {
    type: "Box",
    var: "emptyBox",
    x: 120,
    y: 280,
    width: 400,
    height: 240,
    child: [
      { type: "Image", skin: "wuxingyangcheng/img_wxyc_kong.png", x: 140, width: 120, height: 120 },
      { ...line, text: "背包中没有合适的灵珠", y: 136, width: 400, align: "center" },
      { ...goldButton, var: "goBtn", label: "前往灵境", x: 100, y: 180 },
    ],
  },
  { ...hint, x: 120, y: 780, width: 400 },
]) {}
