import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { skillButton } from "./skillButton";

/** A skill without its name and its cool-down. */
export class GutongjingBossSceneSkillUI extends layout(BaseView, { width: 117, height: 117 }, [...skillButton]) {}
