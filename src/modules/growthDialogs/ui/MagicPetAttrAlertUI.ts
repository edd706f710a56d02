/*
 * Lays out a framed dialog with a power display and a scrolling list of attributes in two columns.
 * Each line of the list is a small renderer that turns its attribute into a name and a value.
 */
import { layout } from "../../../engine/layout/layout";
import { type AttrLine, AttrUtil } from "../../common/AttrUtil";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CompPower } from "../../widgets/CompPower";

const text = { type: "Text", width: 240, height: 36, valign: "middle", fontSize: 26 } as const;

/**
 * Both texts span the full 240, the name from the left and the value from the right, so a long
 * pair can meet in the middle.
 */
class TotalLine extends layout(ItemRender<AttrLine>, { width: 240, height: 36 }, [
  { ...text, var: "nameTxt", color: "#b8bfc9" },
  { ...text, var: "valueTxt", align: "right", color: "#ffffff" },
]) {
  override setData(line: AttrLine | null): void {
    super.setData(line);
    // An empty line keeps its former texts.
    if (line) [this.nameTxt.text, this.valueTxt.text] = AttrUtil.getResultByAttr(line);
  }
}

/**
 * Two lines and their gap, 240 + 27 + 240, fill the list's 507 exactly. Rows come every 60 pixels,
 * so four fit into 236 and a fifth needs scrolling.
 */
export class MagicPetAttrAlertUI extends layout(BaseDialog, { width: 661, height: 525 }, [
  { ...dialogFrame, width: 661, height: 525 },
  { ...dialogTitle, langCode: 631001, x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  { type: CompPower, var: "powerNum", centerX: 0, y: 108 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 55,
    y: 190,
    width: 551,
    height: 284,
  },
  {
    type: "List",
    var: "attrList",
    x: 77,
    y: 214,
    width: 507,
    height: 236,
    repeatX: 2,
    spaceX: 27,
    spaceY: 24,
    vScrollBarSkin: "",
    cell: TotalLine,
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 631002, x: 130, y: 548, width: 400 },
]) {}
