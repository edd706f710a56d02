import type { Feature } from "../core/Feature";
import { BornCtrl } from "./BornCtrl";

export default {
  controllers: [() => BornCtrl.instance],
} satisfies Feature;
