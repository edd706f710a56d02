/*
 * Adds the button for real-name registration, its claim text and its reward, a flat list of item
 * and count in turn.
 */
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const INGOT = 90140001;

export default {
  action_open: [{ id: 228, name: "实名认证", place: -1, keepFolded: 1, uiName: "btn_shiming.png" }],
  blend: [{ id: 46001, note: "实名认证奖励：道具与数量", numbers: [INGOT, 50, BOUND_INGOT, 200, COPPER, 50000] }],
  language: [{ id: 831001, text: "我要领取" }],
} satisfies Content;
