import type { Feature } from "../core/Feature";
import { SixSectsCtrl } from "./SixSectsCtrl";

export default {
  controllers: [() => SixSectsCtrl.instance],
} satisfies Feature;
