/*
 * Declares the three festival gift pages as data: their controllers, their windows and three tabs
 * under function 86000. Each tab names its window and the red dots that belong to it, which must
 * be spelled as the models set them. The rebate tab lists one name for each of the kinds 1 to 3,
 * so a further kind needs its name added here. The panels stand behind dynamic imports, so listing
 * them does not load them.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ActivityCizhouGiftCtrl } from "./ActivityCizhouGiftCtrl";
import { ActivityCizhouLoginRewardCtrl } from "./ActivityCizhouLoginRewardCtrl";
import { ActivityCizhouRebateCtl } from "./ActivityCizhouRebateCtl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

/** What the festival gives to who comes, buys and draws. */
export default {
  controllers: [
    () => ActivityCizhouLoginRewardCtrl.instance,
    () => ActivityCizhouGiftCtrl.instance,
    () => ActivityCizhouRebateCtl.instance,
  ],
  windows: [
    [902222, PANEL, () => import("./ActivityCizhouGiftPanel"), ATLASES, 1, 86120],
    [902223, PANEL, () => import("./ActivityCizhouRebatePanel"), ATLASES, 1, 86130],
    [902224, PANEL, () => import("./ActivityCizhouLoginRewardPanel"), ATLASES, 1, 86240],
  ],
  tabs: [
    {
      enterFuncId: 86000,
      label: "登录",
      icon: "btn_shengdiandenglu",
      place: 1,
      panels: [[902224, "rpCizhou_loginRewardRP"]],
    },
    { enterFuncId: 86000, label: "礼包", icon: "btn_shengdianlibao", panels: [[902222, "rpCizhouGift"]], place: 2 },
    {
      enterFuncId: 86000,
      label: "返利",
      icon: "btn_shengdianfanli",
      place: 3,
      panels: [[902223, "CizhouRebate1", "CizhouRebate2", "CizhouRebate3"]],
    },
  ],
} satisfies Feature;
