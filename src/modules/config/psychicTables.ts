/*
 * Looks up the spirit companion's artefacts, the scenes where they are won, its formations and its
 * tasks. Artefacts and scenes can both be found by a companion's skin, which their rows hold in
 * psyhic. Misses are null from the DataCfg lookups but undefined from the searches here.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The artefacts of the spirit companion. */
export class PsychicArtifactCfg {
  static get instance(): PsychicArtifactCfg {
    return accessor(PsychicArtifactCfg);
  }

  getCfg(showId: number): RowOf<"psychic_artifact"> | null {
    return DataCfg.getCfgById("psychic_artifact", showId);
  }

  /**
   * Goes from a skin back to its artefact, the reverse of getCfg; the first matching row wins.
   */
  getCfgByPsyhic(skinId: number): RowOf<"psychic_artifact"> | undefined {
    return DataCfg.rows("psychic_artifact").find((row) => row.psyhic === skinId);
  }
}

type Challenge = RowOf<"scene_psychic_artifact">;

/** The places where artefacts are won. */
export class ScenePsychicArtifactCfg {
  static get instance(): ScenePsychicArtifactCfg {
    return accessor(ScenePsychicArtifactCfg);
  }

  private readonly bySkin = groupBy(DataCfg.rows("scene_psychic_artifact"), (row) => row.psyhic);

  getCfg(skinId: number, level: number): Challenge | undefined {
    return this.bySkin.get(skinId)?.find((row) => row.level === level);
  }

  /**
   * Hands out the very array that getCfg searches, so sorting or changing it would affect later
   * lookups.
   */
  getType(skinId: number): Challenge[] | undefined {
    return this.bySkin.get(skinId);
  }

  /**
   * Searches the whole table, because bySkin is keyed by skin and can't be asked for a map.
   */
  getCfgByMap(mapId: number): Challenge | undefined {
    return DataCfg.rows("scene_psychic_artifact").find((row) => row.mapId === mapId);
  }
}

/** The formations of the spirit companion. */
export class PsychicFormationCfg {
  static get instance(): PsychicFormationCfg {
    return accessor(PsychicFormationCfg);
  }

  getCfg(id: number, level: number): RowOf<"psychic_formation"> | null {
    return DataCfg.getCfgByKeys("psychic_formation", id, level);
  }

  getAllCfg(): readonly RowOf<"psychic_formation">[] {
    return DataCfg.rows("psychic_formation");
  }
}

/** What has to be done before the spirit companion comes. */
export class PsychicTaskCfg {
  static get instance(): PsychicTaskCfg {
    return accessor(PsychicTaskCfg);
  }

  getById(taskId: number): RowOf<"psychic_task"> | null {
    return DataCfg.getCfgById("psychic_task", taskId);
  }
}
