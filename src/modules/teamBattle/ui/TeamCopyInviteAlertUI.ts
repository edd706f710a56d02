/*
 * Lays out the dialog for inviting others, with two tabs above a single list of TeamCopyInviteItem
 * rows. The class body is empty, so the code that uses it has to fill the list for the chosen tab
 * and switch between the list and noBox.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TeamCopyInviteItem } from "../TeamCopyInviteItem";
import { teamText } from "./teamParts";

/**
 * Both tabs spread this, so they stay level and equally wide, and each adds its own var, label and
 * x.
 */
const tab = { ...pageTab, y: 88, width: 196 } as const;

/**
 * The two column headings must move together with the cell: the list starts at x 58 and a cell
 * puts its texts at 114 and 280, which gives the 172 and 338 used for the headings. noBox lies
 * over the list area and is not declared hidden.
 */
export class TeamCopyInviteAlertUI extends layout(BaseDialog, { width: 670, height: 952 }, [
  { ...dialogFrame, width: 670, height: 952 },
  { ...dialogTitle, text: "邀请门友", langCode: 1026001, x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...tab, var: "btnGroup_0", label: "邀请同门", langCode: 1026002, x: 130 },
  { ...tab, var: "btnGroup_1", label: "邀请伴侣", langCode: 1026003, x: 344 },
  { ...teamText, text: "名字", langCode: 1026004, x: 172, y: 158, width: 120 },
  { ...teamText, text: "战力", langCode: 1026005, x: 338, y: 158, width: 120 },
  {
    type: "List",
    var: "list",
    x: 58,
    y: 200,
    width: 554,
    height: 620,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: TeamCopyInviteItem,
  },
  {
    type: "Box",
    var: "noBox",
    x: 185,
    y: 380,
    width: 300,
    height: 230,
    child: [
      { type: "Image", skin: "team/img_zudui_kong.png", x: 60, width: 180, height: 180 },
      { ...teamText, var: "noTxt", text: "你的同门不在线", langCode: 1026006, y: 190, width: 300, align: "center" },
    ],
  },
  { ...goldButton, var: "btn", label: "一键邀请", langCode: 1026007, x: 235, y: 844 },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 970, width: 400 },
]) {}
