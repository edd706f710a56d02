import type { Feature } from "../core/Feature";
import { FirstPayCtrl } from "./FirstPayCtrl";

export default {
  controllers: [() => FirstPayCtrl.instance],
} satisfies Feature;
