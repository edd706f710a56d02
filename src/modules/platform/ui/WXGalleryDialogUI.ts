/*
 * Declares the layout of a dialog 720 wide and 960 high as data that layout() turns into the base
 * class of an otherwise empty class. A row of four tabs stands above four page boxes that share
 * one place. The layout sets no visibility and ties no tab to a page, so switching belongs to code
 * that reaches the parts through their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { GalleryLinkItem } from "../GalleryLinkItem";
import { GalleryTaskItem } from "../GalleryTaskItem";

/**
 * Leaves 30 on both sides, as 30 + 660 + 30 = 720, and ends at 170 + 760 = 930, inside the frame's
 * 960.
 */
const box = { type: "Box", x: 30, y: 170, width: 660, height: 760 } as const;
/**
 * Gives no height: a list that spreads this must bring its own, 540 below the banner (216 + 540 =
 * 756) or the full 756.
 */
const list = { type: "List", width: 660, repeatX: 1, spaceY: 10, vScrollBarSkin: "" } as const;
const note = {
  type: "Text",
  width: 660,
  align: "center",
  wordWrap: true,
  leading: 12,
  fontSize: 26,
  color: "#fff3d6",
} as const;

export class WXGalleryDialogUI extends layout(BaseDialog, { width: 720, height: 960 }, [
  { ...dialogFrame, width: 720, height: 960 },
  { ...dialogTitle, text: "游戏圈", x: 160, width: 400 },
  { ...dialogClose, x: 674, y: -12 },
  {
    type: "Box",
    var: "btnBox",
    y: 96,
    width: 720,
    height: 58,
    child: [
      { ...pageTab, var: "btn1", label: "圈子任务" },
      { ...pageTab, var: "btn2", label: "热门话题" },
      { ...pageTab, var: "btn3", label: "公众号" },
      { ...pageTab, var: "btn4", label: "客服" },
    ],
  },
  {
    ...box,
    var: "yxqBox",
    child: [
      { type: "Image", var: "bgImg", width: 660, height: 200 },
      { ...goldButton, var: "galleryBtn", label: "进入游戏圈", x: 230, y: 118 },
      { ...list, var: "list1", y: 216, height: 540, cell: GalleryTaskItem },
    ],
  },
  { ...box, var: "rtBox", child: [{ ...list, var: "list2", height: 756, cell: GalleryLinkItem }] },
  {
    ...box,
    var: "gzhBox",
    child: [{ ...note, text: "在微信中搜索公众号“霁川游侠”并关注，\n第一时间获取礼包与活动消息。", y: 200 }],
  },
  { ...box, var: "kfBox", child: [{ ...note, text: "点击设置中的客服，即可联系我们。", y: 200 }] },
]) {}
