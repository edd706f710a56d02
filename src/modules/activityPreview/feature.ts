import type { Feature } from "../core/Feature";
import { ActivityPreviewCtrl } from "./ActivityPreviewCtrl";

export default {
  controllers: [() => ActivityPreviewCtrl.instance],
  windowRules: { 288: { rank: 5, isToldBy: 2499 } },
} satisfies Feature;
