import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { SvipGiftCtrl } from "./SvipGiftCtrl";

const ATLASES = ["common", "item", "shangyehua", "vip"].map((name) => `res/atlas/${name}.atlas`);
const view = () => import("./SvipGiftPanel");

export default {
  controllers: [() => SvipGiftCtrl.instance],
  windows: [
    [701, PANEL, view, ATLASES, 1, 902130],
    [902131, PANEL, view, ATLASES, 1, 902131],
    [902132, PANEL, view, ATLASES, 1, 86299],
  ],
  tabs: [
    {
      ...{ enterFuncId: 902150, label: "SVIP礼包", icon: "btn_sviplibao", place: 5 },
      panels: [[701], [902131], [902132]],
    },
  ],
} satisfies Feature;
