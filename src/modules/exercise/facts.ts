import { ExerciseModel } from "./ExerciseModel";

/** Daily trials. */
export const exerciseFacts = {
  /** Whether the entry tells what all trials of the day bring. */
  showTips: (): boolean => ExerciseModel.instance.showTips,
};
