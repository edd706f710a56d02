/*
 * Registers the controller, the panel of notices, the reward dialog and the tab that leads to the
 * panel.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { AnnouncementCtrl } from "./AnnouncementCtrl";

const ATLASES = ["common", "item", "email"].map((name) => `res/atlas/${name}.atlas`);

/**
 * 901719 must stay the id that AnnouncementCtrl opens, and 225 the function it ties to the red
 * point.
 */
export default {
  controllers: [() => AnnouncementCtrl.instance],
  windows: [
    [901718, PANEL, () => import("./AnnouncementPanel"), ATLASES, 1, 225],
    [901719, DIALOG, () => import("./AnnouncementAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 225, label: "公告", icon: "btn_gonggao", panels: [[901718, "announcementRP"]], place: -1 }],
} satisfies Feature;
