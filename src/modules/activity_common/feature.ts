import type { Feature } from "../core/Feature";
import { ActivityCommonCtl } from "./ActivityCommonCtl";

export default {
  controllers: [() => ActivityCommonCtl.instance],
} satisfies Feature;
