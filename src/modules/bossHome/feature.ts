import type { Feature } from "../core/Feature";
import { BossHomeCtrl } from "./BossHomeCtrl";

export default {
  controllers: [() => BossHomeCtrl.instance],
} satisfies Feature;
