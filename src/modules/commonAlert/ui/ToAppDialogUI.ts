/*
 * Lays out a dialog that leads the player to the app: rewards on top, below them two steps on the
 * left and a picture to scan on the right. Its texts are fixed, and the reward list is the one
 * node named in this layout for code to fill.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Base of the grey centred texts; what follows the spread overrides it.
 */
const note = { type: "Text", align: "center", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Built on `note`, with left alignment, size and colour replaced. It ends at 54 + 330 = 384, short
 * of the right column at 410.
 */
const step = { ...note, x: 54, width: 330, align: "left", fontSize: 24, color: "#ffffff" } as const;
/**
 * Used on both sides of the heading, 100 away from the middle at 360: the left one ends at 260,
 * the right one starts at 460.
 */
const ornament = { type: "Image", skin: "common/img_common_fengge.png", y: 108, width: 150, height: 12 } as const;

/**
 * The picture and its captions share the middle 530: 430 + 200 / 2 and 410 + 240 / 2.
 */
export class ToAppDialogUI extends layout(BaseDialog, { width: 720, height: 701 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "转端下载", x: 160, width: 400 },
  { ...dialogClose, x: 660, y: -12 },
  { ...ornament, x: 110 },
  {
    type: "Text",
    text: "专属豪礼",
    langCode: 896003,
    y: 98,
    width: 720,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { ...ornament, x: 460 },
  { type: "List", var: "m_spAward", centerX: 0, y: 152, height: 100, repeatY: 1, spaceX: 12, cell: BaseItem },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 34,
    y: 288,
    width: 652,
    height: 330,
  },
  { ...step, text: "1. 点击右侧浮窗", y: 366 },
  { ...step, text: "2. 在用户中心获取账号密码", y: 430 },
  { ...note, text: "下载安装微端(10M)", x: 410, y: 312, width: 240, color: "#ffd592" },
  { type: "Image", skin: "common/h5App.jpg", x: 430, y: 350, width: 200, height: 200 },
  { ...note, text: "截图扫码下载", x: 410, y: 566, width: 240 },
  { ...note, text: "(用同账号进微端将以邮件形式发送奖励)", y: 640, width: 720 },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, bottom: -44, width: 400 },
]) {}
