import type { Feature } from "../core/Feature";
import { ShenYuBossCtrl } from "./ShenYuBossCtrl";

export default {
  controllers: [() => ShenYuBossCtrl.instance],
} satisfies Feature;
