import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { SecretaryCtrl } from "./SecretaryCtrl";

const ATLASES = ["common", "item", "secretary"].map((name) => `res/atlas/${name}.atlas`);
/** The grounds of cards, and the light behind who shows herself. */
const CARDS = "res/atlas/immortal.atlas";

export default {
  controllers: [() => SecretaryCtrl.instance],
  windows: [
    [901303, PANEL, () => import("./SecretaryPanel"), [...ATLASES, CARDS], 1, 622],
    [2621, DIALOG, () => import("./SecretaryShowDialogue"), [...ATLASES, CARDS], 0, 0],
    [2622, DIALOG, () => import("./SecretaryRelationDialogue"), ATLASES, 0, 0],
  ],
  // She stands beside what members do for their guild.
  tabs: [{ enterFuncId: 85020, label: "女神", icon: "btn_nvshen", panels: [[901303, "secretaryRP"]] }],
} satisfies Feature;
