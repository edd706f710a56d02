/*
 * Registers the controller that announces skills, created when first asked for.
 */
import type { Feature } from "../core/Feature";
import { SkillPreviewCtrl } from "./SkillPreviewCtrl";

export default { controllers: [() => SkillPreviewCtrl.instance] } satisfies Feature;
