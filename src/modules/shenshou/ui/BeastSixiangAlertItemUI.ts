/*
 * Lays out one row of the beast roster: picture, grade and name at the left, power, gear and
 * condition in the middle, and the state of the beast at the right. A subclass fills the named
 * elements from the entry it is given.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { GradeItem } from "../../widgets/GradeItem";
import { outlined, plain } from "./parts";

/**
 * Carries the whole table row beside the slot id, so a row can draw the beast without looking it
 * up again.
 */
export type RosterEntry = [slotId: number, beast: RowOf<"beast_group">];

/**
 * battleBtn, battleImg and lockImg lie over one another at the right, so one of them at a time
 * should be visible. conditionHtml takes no mouse input.
 */
export class BeastSixiangAlertItemUI extends layout(ItemRender<RosterEntry>, { width: 620, height: 162 }, [
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_tuludi.png", width: 620, height: 162 },
  { type: "Image", var: "bgImg", x: 12, y: 8, width: 116, height: 116 },
  { type: "Image", var: "beastImg", x: 14, y: 8, width: 112, height: 112 },
  { type: GradeItem, var: "gradeItem", x: 6, y: 6, width: 58, height: 32 },
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_mzdi.png", x: 8, y: 122, width: 124, height: 30 },
  {
    ...outlined,
    var: "nameTxt",
    text: "白虎牙",
    langCode: 195001,
    x: 8,
    y: 126,
    width: 124,
    align: "center",
    fontSize: 20,
  },
  { ...plain, text: "战力：", langCode: 195002, x: 148, y: 14, fontSize: 24 },
  { ...outlined, var: "fightTxt", text: "20万", langCode: 195003, x: 216, y: 14, fontSize: 24, color: "#ffd592" },
  { type: "Box", var: "equipBox", x: 148, y: 50, width: 290, height: 56 },
  { type: "HTMLDivElement", var: "conditionHtml", x: 148, y: 116, width: 460, height: 30, mouseEnabled: false },
  { ...goldButton, var: "battleBtn", label: "出战", langCode: 195004, x: 456, y: 32, width: 148, height: 64 },
  {
    type: "Image",
    var: "battleImg",
    skin: "shenshouzhuangbei/img_common_yishangzhen.png",
    x: 464,
    y: 28,
    width: 132,
    height: 72,
  },
  { type: "Image", var: "lockImg", skin: "common/img_common_weidacheng.png", x: 464, y: 28, width: 132, height: 72 },
  { ...redDot, var: "redDot", x: 588, y: 22 },
]) {}
