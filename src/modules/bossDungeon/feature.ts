import type { Feature } from "../core/Feature";
import { BossDungeonCtrl } from "./BossDungeonCtrl";

export default {
  controllers: [() => BossDungeonCtrl.instance],
} satisfies Feature;
