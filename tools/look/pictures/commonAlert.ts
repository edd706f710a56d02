import { type Drawings, framesTo } from "../ui/drawing";
import { burst, glint } from "../ui/rewards";

export default {
  "commonGet1/*": framesTo(11, burst),
  "commonReward/*": framesTo(11, glint),
} satisfies Drawings;
