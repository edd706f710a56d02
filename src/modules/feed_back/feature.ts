/*
 * Registers the feedback controller, its page and its tab; the tab shows the feedBackRP dot, which
 * FeedBackModel sets.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { FeedBackCtrl } from "./FeedBackCtrl";

const ATLASES = ["common", "email"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => FeedBackCtrl.instance],
  windows: [[901720, PANEL, () => import("./FeedBackPanel"), ATLASES, 1, 224]],
  tabs: [{ enterFuncId: 225, label: "反馈", icon: "btn_fankui", panels: [[901720, "feedBackRP"]] }],
} satisfies Feature;
