/*
 * Registers the revelry's controller and windows and decides which page its entry leads to. The
 * task window stands twice, under two ids that load the same class.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { KuangHuanCtrl } from "./KuangHuanCtrl";
import { pages } from "./tabs";

const ENTRY = 272;
const ATLASES = ["common", "item", "kuanghuan"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => KuangHuanCtrl.instance],
  windows: [
    [2509, DIALOG, () => import("./KuangHuanTasks"), ATLASES, 0, 27260],
    [2510, DIALOG, () => import("./KuangHuanLottery"), ATLASES, 0, 27250],
    [2529, DIALOG, () => import("./KuangHuanTasks"), ATLASES, 0, 27270],
    [902450, PANEL, () => import("./KuangHuanPanel"), ATLASES, 1, ENTRY],
  ],
  ways: { [ENTRY]: firstPage },
} satisfies Feature;

/** The entry opens the first page that has something new, else the first that is open. */
function firstPage(): number {
  // Keeps the order of the tabs, so open[0] is the leftmost open page.
  const open = pages.filter(({ funcId }) => FuncOpenModel.instance.getFuncIsOpen(funcId));
  const lit =
    open.length === pages.length && pages.find(({ redPoint }) => RedPointCtrl.instance.getRPProperty(redPoint));
  // A lit page counts only while all pages are open. With login closed, 27250 is taken even if
  // just the limited tasks are lit; with none open it is the entry itself.
  return (lit || open[0])?.funcId ?? ENTRY;
}
