/*
 * Lays out the record of invitations from partners: one scrolling column of MarriageLogItem rows,
 * with a picture and a note for when there are none.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { MarriageLogItem } from "../MarriageLogItem";

/**
 * Has no x of its own, because it is placed against two parents: -200 inside the picture at 230
 * gives 30, the same edge as the note set directly in the dialog.
 */
const note = { type: "Text", width: 620, align: "center", fontSize: 22, color: "#b8bfc9" } as const;

export class MarriageLogAlertUI extends layout(BaseDialog, { width: 680, height: 860 }, [
  { ...dialogFrame, width: 680, height: 860 },
  { ...dialogTitle, text: "邀请记录", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  {
    type: "List",
    var: "itemPane",
    x: 30,
    y: 100,
    width: 620,
    height: 680,
    repeatX: 1,
    spaceY: 2,
    vScrollBarSkin: "",
    cell: MarriageLogItem,
  },
  {
    type: "Image",
    var: "emptyImg",
    skin: "qingyuan/img_qingyuan_kong2.png",
    x: 230,
    y: 300,
    width: 220,
    height: 200,
    child: [{ ...note, text: "暂未收到伴侣邀请记录", x: -200, y: 216 }],
  },
  { ...note, text: "同意伴侣邀请，即可与对方成为伴侣", x: 30, y: 804 },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 874, width: 400 },
]) {}
