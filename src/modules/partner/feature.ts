import type { Feature } from "../core/Feature";
import { PartnerCtrl } from "./PartnerCtrl";

export default {
  controllers: [() => PartnerCtrl.instance],
  ways: { 301: () => 300 },
} satisfies Feature;
