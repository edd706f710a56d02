import type { Feature } from "../core/Feature";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouRankCtl } from "./ActivityCizhouRankCtl";

export default {
  controllers: [() => ActivityCizhouCtl.instance, () => ActivityCizhouRankCtl.instance],
} satisfies Feature;
