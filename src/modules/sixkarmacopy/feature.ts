/*
 * Registers the windows of the six paths, their controller, the function numbers that lead to them
 * and the windows that go with scenes 67 to 70. The code of each window sits behind an import
 * function, so it is loaded only once that function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import main from "../main/feature";
import { entrancePage } from "./entrancePage";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";

const ATLASES = ["common", "item", "liudaolunhui", "liuzhuanyangcheng"].map((name) => `res/atlas/${name}.atlas`);
const ENTRANCE = [...ATLASES, ...["ride", "zongzi", "shanggushenmu"].map((name) => `res/atlas/${name}.atlas`)];
const SIX_PATHS = 93200;
const [COUNTERS, CHEER, MAP] = [2594, 901224, 901225];
/** What stands around the world wherever bosses are fought for. */
const [BOSSES, SETTINGS, STOP] = [1278, 8003, 900918];

/**
 * Notes the number before it is lost: 93230, say, is kept in entrancePage and turned into 93200,
 * the number that window 2945 is listed with. The entrance can then take 93230 from there.
 */
const toPath: Way = (funcId) => {
  entrancePage.ask(funcId);
  return SIX_PATHS;
};
/**
 * Four scenes share this one list, so a window added here counts for all of them.
 */
const path = { windows: [COUNTERS, CHEER, MAP, BOSSES, SETTINGS, STOP] } as const;

export default {
  after: [main],
  controllers: [() => SixKarmaCopyCtl.instance],
  windows: [
    [2945, PANEL, () => import("./SixKarmaEntrance"), ENTRANCE, 1, SIX_PATHS],
    [2950, DIALOG, () => import("./SixKarmaGloveDlg"), ATLASES, 0, 0],
    [2951, DIALOG, () => import("./SixKarmaGloveBuffConfirmDlg"), ATLASES, 0, 0],
    [2952, DIALOG, () => import("./SixKarmaGloveMyBufflg"), ATLASES, 0, 0],
    [2953, DIALOG, () => import("./SixKarmaCommitDlg"), ATLASES, 0, 0],
    [2597, DIALOG, () => import("./SixKarmaChooseLineDlg"), ATLASES, 0, 0],
    [26008, DIALOG, () => import("./SixKarmaMapPreview"), ATLASES, 0, 0],
    [2595, DIALOG, () => import("./SixKarmaSwitchMapDlg"), ATLASES, 0, 0],
    [COUNTERS, PANEL, () => import("./ZDSixKarmaTimeWidget"), ATLASES, 0, 0],
    [CHEER, PANEL, () => import("./ZDSixKarmaGlove"), ATLASES, 0, 0],
    [MAP, PANEL, () => import("./ZDSixKarmaSwitchMap"), ATLASES, 0, 0],
  ],
  ways: { 93210: toPath, 93220: toPath, 93230: toPath, 93240: toPath, 93250: toPath },
  scenes: { 67: path, 68: path, 69: path, 70: path },
} satisfies Feature;
