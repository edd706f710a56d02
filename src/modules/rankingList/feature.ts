import type { Feature } from "../core/Feature";
import { PlayerRankingCtrl } from "./PlayerRankingCtrl";

export default { controllers: [() => PlayerRankingCtrl.instance] } satisfies Feature;
