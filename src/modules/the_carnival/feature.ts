/*
 * Registers the carnival's controller, its single window and the tab that leads there. The tab's
 * red point is theCarnivalRP, which TheCarnivalModel sets when something can be claimed.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { TheCarnivalCtrl } from "./TheCarnivalCtrl";

const CARNIVAL = 902440;
const ATLASES = ["common", "item", "the_carnival"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => TheCarnivalCtrl.instance],
  windows: [[902455, PANEL, () => import("./TheCarnivalView"), ATLASES, 1, 244]],
  tabs: [{ enterFuncId: CARNIVAL, label: "狂嗨", icon: "btn_kuanghai", panels: [[902455, "theCarnivalRP"]], place: 1 }],
} satisfies Feature;
