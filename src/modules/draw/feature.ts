import type { Feature } from "../core/Feature";
import { DrawCtrl } from "./DrawCtrl";

export default { controllers: [() => DrawCtrl.instance] } satisfies Feature;
