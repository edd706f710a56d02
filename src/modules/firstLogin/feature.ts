/*
 * Registers the login controller and its two dialogs, 363 and 3200, whose panels are imported when
 * their loader functions are called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { FirstLoginAlertCtrl } from "./FirstLoginAlertCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => FirstLoginAlertCtrl.instance],
  windows: [
    [363, DIALOG, () => import("./FirstLoginAlertPanel"), ATLASES, 0, 0],
    [3200, DIALOG, () => import("./DailyLoginAlertPanel"), ATLASES, 0, 0],
  ],
  windowRules: { 363: { rank: 1 } },
} satisfies Feature;
