/*
 * Builds the upper left part of the main screen as two full-size button layers, a fold and an
 * unfold button, several entry buttons and a first payment tip. Buttons that depend on the
 * player's state start hidden and wait for code to show them.
 */
import { layout } from "../../../engine/layout/layout";
import { FirstPayTip } from "../FirstPayTip";
import { MainPanel } from "../MainPanel";
import { RoundButton } from "../RoundButton";

/**
 * The two fold buttons share column and size and differ by one pixel in y, so swapping one for the
 * other looks like a single button.
 */
const fold = { type: "Button", x: 14, width: 80, height: 80 } as const;
/**
 * Hidden unless overridden: the dot in aiweiyouBtn sets visible after the spread, so it shows
 * whenever its button does.
 */
const redDot = { type: "Image", skin: "common/icon_common_hongdian.png", visible: false } as const;
/**
 * No y here, so the three buttons overlap until code places them.
 */
const hostButton = { type: "Image", x: 15, width: 80, height: 80, mouseEnabled: true, visible: false } as const;

/**
 * The two 720 by 1280 boxes cover the whole screen; mouseThrough lets clicks on their empty areas
 * reach what lies below.
 */
export class LeftTopViewUI extends layout(MainPanel, { width: 720, height: 1280 }, [
  { type: "Box", var: "btnConH", width: 720, height: 1280, mouseThrough: true },
  { ...fold, var: "foldBtn", skin: "zhujiemian/btn_zjm_jiantou_shou.png", y: 156 },
  { ...fold, var: "unfoldBtn", skin: "zhujiemian/btn_zjm_jiantou_zhan.png", y: 157 },
  { type: RoundButton, var: "maxBtn", skin: "left_top/btn_rili.png", label: "快报", x: 55, visible: false },
  {
    ...hostButton,
    var: "addBtn",
    skin: "left_top/btn_window.png",
    child: [{ ...redDot, var: "rpAdd", x: 56, y: -4 }],
  },
  {
    ...hostButton,
    var: "openBtn",
    skin: "left_top/btn_libao.png",
    child: [{ ...redDot, var: "rpOpen", x: 56, y: -4 }],
  },
  {
    ...hostButton,
    var: "aiweiyouBtn",
    skin: "left_top/btn_vip.png",
    child: [{ ...redDot, x: 56, y: -4, visible: true }],
  },
  { type: "Box", var: "btnConV", width: 720, height: 1280, mouseThrough: true },
  { ...redDot, var: "operateRPImg", x: 88, y: 164 },
  { type: FirstPayTip, var: "tipFirstPay", x: 187, y: 450 },
]) {}
