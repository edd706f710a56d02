import type { Feature } from "../core/Feature";
import { YunMengMiJingCtrl } from "./YunMengMiJingCtrl";

export default { controllers: [() => YunMengMiJingCtrl.instance] } satisfies Feature;
