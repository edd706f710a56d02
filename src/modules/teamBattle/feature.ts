import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

const ATLASES = ["common", "top", "zhujiemian", "jiumenliansai"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [[1294, PANEL, () => import("./ZDTeamView"), ATLASES, 0, 0]],
} satisfies Feature;
