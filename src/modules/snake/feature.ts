/*
 * Registers the snake mine with the program: its controller, its windows, two tabs that hang on
 * the same function id, and what belongs to the mine's scene. Windows are given as loaders, so the
 * code of a window is fetched when its loader is called and not at the start. Window ids that the
 * scene or the revival rule needs again are constants, which keeps the two places in step.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import bossDungeon from "../bossDungeon/feature";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import jiazu from "../jiazu/feature";
import { MINE, MINE_SCENE, SnakeCtrl } from "./SnakeCtrl";

const ATLASES = ["common", "item", "faction", "shekuangzhengduo"].map((name) => `res/atlas/${name}.atlas`);
/**
 * These windows stand over the scene and need one more atlas; the icon zhujiemian/icon_zjm_zu.png
 * in a miner's row comes from there.
 */
const IN_SCENE = [...ATLASES, "res/atlas/zhujiemian.atlas"];
const SHOP = [...ATLASES, ...["draw", "ride", "store"].map((name) => `res/atlas/${name}.atlas`)];
const GUILD = 119;
/**
 * The rule below swaps the last two: a request for window 52 leads to 901830 inside the mine and
 * stays 52 elsewhere.
 */
const [PLAYERS, VIEW, REVIVE, USUAL_REVIVE] = [1279, 2707, 901830, 52];

export default {
  controllers: [() => SnakeCtrl.instance],
  after: [jiazu, bossDungeon],
  windows: [
    [2700, PANEL, () => import("./SnakePanel"), ATLASES, 1, MINE],
    [VIEW, PANEL, () => import("./SnakeZdView"), IN_SCENE, 0, 0],
    [PLAYERS, PANEL, () => import("./SnakePlayersView"), IN_SCENE, 0, 0],
    [2701, DIALOG, () => import("./SnakeRankAlert"), ATLASES, 0, 0],
    [2702, DIALOG, () => import("./SnakeAwardAlert"), ATLASES, 0, 0],
    [447, PANEL, () => import("./SnakeStorePanel"), SHOP, 1, 0],
    [2703, DIALOG, () => import("./SnakeHopeDialog"), ATLASES, 0, 0],
    [2704, DIALOG, () => import("./SnakeAtkDialog"), ATLASES, 0, 0],
    [2706, DIALOG, () => import("./SnakeInsprieDialog"), ATLASES, 0, 0],
    [REVIVE, DIALOG, () => import("./SnakeReviveDialog"), ATLASES, 0, 0],
  ],
  // In the mine nobody chooses how he rises: the seconds run.
  windowRules: { [USUAL_REVIVE]: { way: () => (SceneUtil.currScene === MINE_SCENE ? REVIVE : USUAL_REVIVE) } },
  tabs: [
    { enterFuncId: GUILD, label: "蛇矿", icon: "btn_shekuang", panels: [[2700, "snakeRp", "snakeAwardRp"]], place: 5 },
    { enterFuncId: GUILD, label: "商店", icon: "btn_skshangdian", panels: [[447]], place: 6 },
  ],
  scenes: { [MINE_SCENE]: { windows: [PLAYERS, VIEW], isDuel: false, begin: () => {} } },
} satisfies Feature;
