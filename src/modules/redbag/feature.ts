/*
 * Lists the controller and the windows of the red packets. A window's row joins the number by
 * which the code opens it with an import that runs when its function is called, so the numbers
 * must match the constants used there.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { RedBagCtrl } from "./RedBagCtrl";

/**
 * Gives for example res/atlas/hongbao.atlas; the windows share this one array.
 */
const ATLASES = ["common", "item", "hongbao", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RedBagCtrl.instance],
  windows: [
    [902311, PANEL, () => import("./RedBagPanel"), ATLASES, 1, 80000],
    [1312, DIALOG, () => import("./RedBagAwardDialog"), ATLASES, 0, 0],
    [1314, DIALOG, () => import("./RedBagListDialog"), ATLASES, 0, 0],
    [1315, PANEL, () => import("./GuildRedBagPanel"), ATLASES, 1, 0],
    [1311, PANEL, () => import("./RedBagRainPanel"), ATLASES, 1, 80020],
    [902312, DIALOG, () => import("./RedBagDialog"), ATLASES, 0, 0],
  ],
} satisfies Feature;
