import type { Feature } from "../core/Feature";
import { XianfuCtrl } from "./XianfuCtrl";

export default {
  controllers: [() => XianfuCtrl.instance],
} satisfies Feature;
