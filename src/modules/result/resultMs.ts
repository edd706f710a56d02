import { BlendCfg } from "../config/BlendCfg";

const USUAL = 10303;
const BY_SCENE: Readonly<Record<number, number>> = { 2: 35001, 34: 35001, 13: 35002 };

/** After how many ms a result leaves a copy of this scene type by itself. */
export const resultMs = (sceneType: number): number =>
  BlendCfg.instance.getIntParam(BY_SCENE[sceneType] ?? USUAL)?.[0] ?? 0;
