import { GlobalData } from "../../base/GlobalData";
import { FloorBanner } from "../teamacient/FloorBanner";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { LAST_WAVE } from "./places";

/** The wave that is fought, its time, and how far one still jumps. */
export class CityWaveInfo extends FloorBanner {
  private jumps: ReturnType<ActivityBossCityModel["getJumpInfo"]> = [];

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_ACIENT_TIME_SYNC", this, this.begin);
    this.begin();
  }

  protected override get floor() {
    const model = ActivityBossCityModel.instance;
    const level = model.getCurrentSceneLv();
    const next = this.jumps.find(([time]) => time > GlobalData.serverTime);
    const skip = next && ([next[0], level + next[1]] as const);
    return { level, end: model.targetTime, skip, isLast: level >= LAST_WAVE };
  }

  /** The delays count from the wave's begin. */
  private begin(): void {
    this.jumps = ActivityBossCityModel.instance.getJumpInfo();
    this.tick();
  }
}
