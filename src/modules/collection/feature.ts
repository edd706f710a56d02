import type { Feature } from "../core/Feature";
import { collectionCtrl } from "./collectionCtrl";

export default {
  controllers: [() => collectionCtrl.instance],
} satisfies Feature;
