/*
 * Lays out the contact dialog, whose picture and texts are all given here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The dialog covers the stage, but `mouseThrough` lets clicks beside its children pass to what
 * lies below, while the panel takes those that land on it. Picture and texts are centred near 360;
 * the long text wraps at 452.
 */
export class CustomerDialogUI extends layout(BaseDialog, { width: 720, height: 1280, mouseThrough: true }, [
  {
    type: "Image",
    skin: "common/floor_common_tanchaung.png",
    sizeGrid: "85,50,53,50",
    x: 30,
    y: 245,
    width: 661,
    height: 790,
    mouseEnabled: true,
  },
  { ...dialogTitle, text: "联系方式", langCode: 318001, x: 160, y: 265, width: 400 },
  { ...dialogClose, x: 645, y: 233, mouseEnabled: true },
  { type: "Image", var: "custImg", skin: "common/custome.jpg", x: 188, y: 364, width: 344, height: 344 },
  {
    type: "Text",
    text: "公众号名称：霁川游侠",
    langCode: 318002,
    x: 30,
    y: 742,
    width: 661,
    align: "center",
    fontSize: 32,
    color: "#ffd592",
  },
  {
    type: "Text",
    text: "关注《霁川游侠》公众号，反馈问题更快捷，更有惊喜奖励等着你",
    langCode: 318003,
    x: 134,
    y: 812,
    width: 452,
    align: "center",
    fontSize: 24,
    leading: 10,
    wordWrap: true,
    color: "#b8bfc9",
  },
  { ...dialogHint, langCode: 318004, text: "点击空白区域关闭", x: 160, y: 1056, width: 400 },
]) {}
