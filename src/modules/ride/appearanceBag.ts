import { GlobalData } from "../../base/GlobalData";
import { allGrowth } from "./growth";

/** One change of the bag is news for all that grows at once, and open pages hear of it once. */
export const appearanceBag = {
  listen(): void {
    const { dispatcher } = GlobalData;
    for (const event of ["BAG_DATA_GOT", "BAG_UPDATE", "SETTING_RES", "FUNC_OPEN_UPDATE"] as const) {
      dispatcher.on(event, appearanceBag, changed);
    }
  },
};

function changed(): void {
  for (const { model } of allGrowth()) model.checkRP();
  GlobalData.dispatcher.event("MAGIC_WEAPON_UPDATE");
}
