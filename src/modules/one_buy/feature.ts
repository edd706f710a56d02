/*
 * Registers the controller, three windows that share one view, and a tab holding the three as
 * panels. Each window ends in a function id, 231, 2310 or 2311, the same ids that GROUPS pairs
 * with the panels' red points.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { OneBuyCtrl } from "./OneBuyCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The import runs when this is called, so the view isn't loaded at registration.
 */
const view = () => import("./SyhOneBuyView");

export default {
  controllers: [() => OneBuyCtrl.instance],
  windows: [
    [902146, PANEL, view, ATLASES, 1, 231],
    [902147, PANEL, view, ATLASES, 1, 2310],
    [902148, PANEL, view, ATLASES, 1, 2311],
  ],
  tabs: [
    {
      enterFuncId: 231,
      label: "1元秒杀",
      icon: "btn_miaosha",
      panels: [
        [902146, "oneBuyRP"],
        [902147, "oneBuyRP1"],
        [902148, "oneBuyRP2"],
      ],
    },
  ],
} satisfies Feature;
