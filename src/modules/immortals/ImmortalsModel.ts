/*
 * Holds the state of the immortals line, using the shared line model set up with the immortals
 * entry of lines.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { LineModel } from "../growthLine/LineModel";
import { lines } from "../growthLine/lines";

export class ImmortalsModel extends LineModel {
  static get instance(): ImmortalsModel {
    return ModulesUtil.getInstance(ImmortalsModel);
  }

  constructor() {
    super(lines.immortals);
  }
}
