import { ActivityWeekModel } from "./ActivityWeekModel";

/** The events of the week whose entries have nothing more to offer. */
export const weekFacts = {
  isOver: (): boolean => ActivityWeekModel.instance.showState(),
  isCarnivalOver: (): boolean => ActivityWeekModel.instance.isHide(),
};
