/*
 * Lays out the dialog with two tabs, people who look for a partner and proposals received, which
 * share a single list. Each tab has its own red dot and its own picture for an empty list. The
 * rows draw themselves through MarriageLogItem.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { MarriageLogItem } from "../MarriageLogItem";

const tab = { ...pageTab, y: 92, width: 180 } as const;
/**
 * Both pictures lie on the same spot, centred by (680 - 220) / 2 = 230, so at most one may show.
 */
const empty = { type: "Image", x: 230, y: 330, width: 220, height: 200 } as const;
/**
 * Spans the dialog from x 30. Inside a picture at x 230 it takes x -200 instead, which lands on
 * the same 30.
 */
const note = { type: "Text", x: 30, width: 620, align: "center", fontSize: 22, color: "#b8bfc9" } as const;

export class MarriageListAlertUI extends layout(BaseDialog, { width: 680, height: 1000 }, [
  { ...dialogFrame, width: 680, height: 1000 },
  { ...dialogTitle, text: "寻觅良缘", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  {
    type: "Image",
    var: "btnHelp",
    skin: "common/btn_common_wenhao.png",
    x: 32,
    y: 18,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  { ...tab, var: "btnPubList", label: "有缘人", x: 30 },
  { ...redDot, var: "marriageItemRP", x: 192, y: 82 },
  { ...tab, var: "btnLogList", label: "提亲", x: 218 },
  { ...redDot, var: "marriageRP", x: 380, y: 82 },
  {
    type: "List",
    var: "logItemPane",
    x: 30,
    y: 160,
    width: 620,
    height: 717,
    repeatX: 1,
    spaceY: 2,
    vScrollBarSkin: "",
    cell: MarriageLogItem,
  },
  {
    ...empty,
    var: "emptyImg",
    skin: "qingyuan/img_qingyuan_kong1.png",
    child: [{ ...note, text: "还没有人发布求缘，去做第一个吧", x: -200, y: 216 }],
  },
  {
    ...empty,
    var: "emptyImg2",
    skin: "qingyuan/img_qingyuan_kong2.png",
    child: [{ ...note, text: "暂未收到提亲", x: -200, y: 216 }],
  },
  { ...note, var: "txtMarriageTip", text: "应允提亲，即可与对方结为情缘", y: 916 },
  { ...goldButton, var: "btnPub", label: "发布求缘", x: 240 },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 1014, width: 400 },
]) {}
