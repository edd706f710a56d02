/*
 * Lays out the dialog for one mail: title and time at the top, the text in a scrolling panel,
 * gifts below and one button at the foot. EmailDetailPanel fills the named parts and decides which
 * of them show.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { Letter } from "../Letter";

/**
 * emailTxt and texBox both start at the top of textPanel, so one has to be empty while the other
 * is filled. The panel's height of 530 suits a mail without gifts, ending at 182 + 530 = 712; with
 * gifts it is cut to 273 and ends at 455, above rewardTitle at 466. getBtn, hasGet and nextBtn
 * share y 772 and overlap.
 */
export class EmailDetailUI extends layout(BaseDialog, { width: 660, height: 876 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "邮件", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Image",
    var: "titleBg",
    skin: "email/img_youjian_biaoti.png",
    sizeGrid: "10,40,10,40",
    centerX: 0,
    y: 92,
    height: 44,
  },
  { type: "Text", var: "mailtitle", centerX: 0, y: 100, fontSize: 26, bold: true, color: "#ffd592" },
  { type: "Text", var: "emailTime", x: 130, y: 142, width: 400, align: "center", fontSize: 20, color: "#8795a3" },
  {
    type: "Panel",
    var: "textPanel",
    x: 56,
    y: 182,
    width: 548,
    height: 530,
    vScrollBarSkin: "",
    child: [
      { type: "HTMLDivElement", var: "emailTxt", width: 548, mouseThrough: true },
      { type: Letter, var: "texBox", width: 548, mouseThrough: true },
    ],
  },
  {
    type: "Image",
    var: "rewardTitle",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 34,
    y: 466,
    width: 592,
    height: 282,
    child: [{ type: "Text", text: "附件", y: 12, width: 592, align: "center", fontSize: 22, color: "#ffd592" }],
  },
  {
    type: "List",
    var: "itemPanel",
    x: 56,
    y: 514,
    width: 548,
    height: 212,
    repeatX: 5,
    spaceX: 12,
    spaceY: 12,
    vScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...goldButton, var: "getBtn", label: "领取", x: 230, y: 772 },
  {
    type: "Image",
    var: "hasGet",
    skin: "common/img_common_yilingqu.png",
    x: 265,
    y: 772,
    width: 130,
    height: 76,
  },
  { ...jadeButton, var: "nextBtn", label: "下一封", x: 230, y: 772 },
  { ...dialogHint, x: 130, y: 896, width: 400 },
]) {}
