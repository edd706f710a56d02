/*
 * Registers the controller, three windows and one entry tab for the open awards. All windows load
 * the same page class, so the function id at the end of each row is what tells them apart; it has
 * to match a value in `FUNCTIONS`. Only the first panel carries the red point.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { OpenAwardCtrl } from "./OpenAwardCtrl";

const NEW_SERVER = 902410;
const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => OpenAwardCtrl.instance],
  windows: [
    [332, PANEL, () => import("./OpenAwardPage"), ATLASES, 1, 27210],
    [605, PANEL, () => import("./OpenAwardPage"), ATLASES, 1, 27220],
    [606, PANEL, () => import("./OpenAwardPage"), ATLASES, 1, 27230],
  ],
  tabs: [
    {
      enterFuncId: NEW_SERVER,
      label: "特惠",
      icon: "btn_kaifutehui",
      panels: [[332, "openAwardRP"], [605], [606]],
      place: 3,
    },
  ],
} satisfies Feature;
