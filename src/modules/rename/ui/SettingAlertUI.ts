/*
 * Lays out the settings dialog from top to bottom: the player's details, sliders and switches for
 * music and sound, switches for idle play, buttons, and links to the agreements. The constants
 * hold what repeated parts share, and each use spreads one and adds its own name and place. The
 * buttons that depend on the host start hidden, so the dialog's code must pick which to show.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";
import { SwitchRow } from "../SwitchRow";

/**
 * Background of a section, with margins of 34 on both sides of the 660 wide dialog; each use adds
 * `y` and `height`.
 */
const well = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 34,
  width: 592,
} as const;
const text = { type: "Text", fontSize: 20, color: "#b8bfc9" } as const;
/**
 * Shared by music and sound, which differ in `var` and `y`.
 */
const slider = {
  type: "Slider",
  skin: "zhujiemian/pro_common_jindutiaodabg.png",
  x: 122,
  width: 300,
  height: 22,
} as const;
const row = { type: SwitchRow } as const;
/**
 * The size follows the spread so that it replaces whatever `jadeButton` sets.
 */
const button = { ...jadeButton, width: 180, height: 66, labelSize: 24 } as const;
/**
 * `mouseEnabled` lets plain text take clicks; the same goes for the icon beside it, so both need a
 * handler.
 */
const link = { type: "Text", fontSize: 22, color: "#2be45c", underline: true, mouseEnabled: true } as const;
const linkIcon = { type: "Image", skin: "rename/icon_xieyi.png", width: 30, height: 30, mouseEnabled: true } as const;
/**
 * Columns for buttons 180 wide: gaps of 20 between them, and 40 left over at each edge, as 440 +
 * 180 = 620.
 */
const [LEFT, MIDDLE, RIGHT] = [40, 240, 440];

/**
 * `goWx`, `goTT` and `goApp` lie on the same strip, from 752 to 818, so no more than one of them
 * can be shown at a time. All three leave the right column empty, because `outBtn` stands there on
 * the same line and is shown on its own. In `nameBox` the rename button follows the name whatever
 * its length, 10 apart. `serverTxt` is cut off at 196 + 210 = 406, so a long server name can't run
 * into `guildTxt` at 420.
 */
export class SettingAlertUI extends layout(BaseDialog, { width: 660, height: 878 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "设置", x: 130, width: 400 },
  { ...dialogClose, var: "close_btn", x: 614, y: -12 },

  { ...well, y: 92, height: 176 },
  { type: CompHead, var: "compHead", x: 56, y: 116 },
  {
    type: "HBox",
    var: "nameBox",
    x: 196,
    y: 106,
    space: 10,
    align: "middle",
    child: [
      { type: "Text", var: "nameTxt", fontSize: 26, bold: true, color: "#ffd592" },
      { type: "Image", var: "m_rename_btn", skin: "rename/btn_gaiming.png", width: 36, height: 36, mouseEnabled: true },
    ],
  },
  { ...text, var: "uuidTxt", x: 196, y: 150 },
  { ...link, var: "copyBtn", text: "复制", x: 420, y: 149, fontSize: 20 },
  { ...text, var: "serverTxt", x: 196, y: 184, width: 210, overflow: "hidden" },
  { ...text, var: "guildTxt", x: 420, y: 184, width: 196, overflow: "hidden" },
  { ...text, text: "地区:", x: 196, y: 218 },
  { ...text, var: "placeTxt", text: "新疆", x: 246, y: 218 },
  { ...text, var: "versionTxt", x: 420, y: 218 },

  { ...well, y: 280, height: 140 },
  { ...text, text: "音乐", x: 60, y: 304, fontSize: 24 },
  { ...slider, var: "m_music_slider", y: 306 },
  { ...row, var: "m_music_switch", x: 344, y: 290 },
  { ...text, text: "音效", x: 60, y: 368, fontSize: 24 },
  { ...slider, var: "m_sound_slider", y: 370 },
  { ...row, var: "m_sound_switch", x: 344, y: 354 },

  { ...well, y: 432, height: 226 },
  { type: "Text", text: "挂机设置", x: 34, y: 446, width: 592, align: "center", fontSize: 22, color: "#ffd592" },
  { ...row, var: "m_gjsz_switch1", label: "自动通灵技能", x: 58, y: 480 },
  { ...row, var: "m_gjsz_switch2", label: "隐藏他人特效", x: 342, y: 480 },
  { ...row, var: "m_gjsz_switch3", label: "离线挂机收益", x: 58, y: 536 },
  { ...row, var: "m_gjsz_switch4", label: "隐藏上线提示", x: 342, y: 536 },
  { ...row, var: "m_gjsz_switch5", label: "隐藏自身特效", x: 58, y: 592 },
  { ...row, var: "m_gjsz_switch6", label: "隐藏他人称号", x: 342, y: 592 },

  { ...button, var: "btn_2", label: "提醒设置", x: LEFT, y: 676 },
  {
    ...button,
    var: "gonggao_btn",
    label: "游戏公告",
    x: MIDDLE,
    y: 676,
    child: [{ type: "Image", var: "newsRp", skin: "common/icon_common_hongdian.png", x: 156, width: 28, height: 28 }],
  },
  { ...button, var: "kefu_btn", label: "联系客服", x: RIGHT, y: 676 },
  {
    type: "Box",
    var: "goWx",
    y: 752,
    width: 660,
    height: 66,
    visible: false,
    child: [
      { ...button, var: "yoixiquan_btn", label: "游戏圈", x: LEFT },
      { ...button, var: "gongzonghao_btn", label: "公众号", x: MIDDLE },
    ],
  },
  {
    type: "Box",
    var: "goTT",
    y: 752,
    width: 660,
    height: 66,
    visible: false,
    child: [{ ...button, var: "kefu_btnTT", label: "官方客服", x: MIDDLE }],
  },
  {
    type: "Box",
    var: "goApp",
    y: 752,
    width: 660,
    height: 66,
    visible: false,
    child: [
      { ...button, var: "btnTurnLogin", label: "切换账号", x: LEFT },
      { ...button, var: "btnFree", label: "联系方式", x: MIDDLE },
    ],
  },
  { ...button, var: "outBtn", label: "退出游戏", x: RIGHT, y: 752, visible: false },
  {
    type: "Box",
    var: "linkBox",
    y: 832,
    width: 660,
    height: 30,
    child: [
      { ...linkIcon, var: "m_user_img", x: 150 },
      { ...link, var: "m_user_txt", text: "用户协议", x: 186, y: 3 },
      { ...linkIcon, var: "ysImg", x: 376 },
      { ...link, var: "ysTex", text: "隐私协议", x: 412, y: 3 },
    ],
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
