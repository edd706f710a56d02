/*
 * Defines the messages about scheduled functions and about the effects of functions, each as a
 * request and its reply. Rows arrive as tuples, so readers depend on the order of the fields.
 */
import type { Value } from "../../net/codec";
import { int, none, reply, request, tuple } from "../../net/message";

export type ActivityRow = readonly [
  funcId: number,
  templateId: number,
  skinId: number,
  /** 0 not open, 1 and 3 open, 2 closed. */
  state: number,
  endTime: number,
  extra: readonly Value[],
];

export const askActivities = request(2137455, none);
export const activities = reply<readonly [rows: readonly ActivityRow[]]>(16817519);

/**
 * The view counts by the third field and takes an effect as active when the fifth is 1.
 */
export type EffectProgress = readonly [effectId: number, unused: 0, progress: number, claimed: number, active: number];

export const askFunctionEffect = request(2137456, tuple(int));
export const functionEffect = reply<readonly [funcId: number, effects: readonly EffectProgress[]]>(16817520);
