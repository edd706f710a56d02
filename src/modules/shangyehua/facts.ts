import { SyhModel } from "./SyhModel";
import { ZhizunModel } from "./ZhizunModel";

/** The supreme privilege. */
export const zhizunFacts = { isActive: (): boolean => ZhizunModel.instance.state > 0 };

/** The protagonist's privilege. */
export const syhFacts = {
  /** Its gold tier is paid for. */
  flagJin: (): boolean => SyhModel.instance.flagJin,
  /** Its red tier is. */
  flagHong: (): boolean => SyhModel.instance.flagHong,
};
