import type { Feature } from "../core/Feature";
import { StoreCtrl } from "./StoreCtrl";

export default {
  controllers: [() => StoreCtrl.instance],
} satisfies Feature;
