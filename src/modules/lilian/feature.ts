import type { Feature } from "../core/Feature";
import { LilianCtrl } from "./LilianCtrl";

export default {
  controllers: [() => LilianCtrl.instance],
} satisfies Feature;
