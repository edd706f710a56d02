import type { Feature } from "../core/Feature";
import { MarriageCtrl } from "./MarriageCtrl";

export default {
  controllers: [() => MarriageCtrl.instance],
} satisfies Feature;
