/*
 * A single boss is fought whose rage is set anew on each tick from the form of the run's leader,
 * so it follows every change of form.
 */
import { copyMonsterId } from "../../content/copyMonster";
import type { RowOf } from "../../content/table";
import type { Course, Run } from "../features/copies";
import { formOf } from "../features/transformation";

const [NEAR, FAR] = [260, 420];
const [CALM, WEAK, FURIOUS] = [1, 0.4, 1.6];

/** The spirit of an artefact minds what its challenger turns into: one form takes its strength, another enrages it. */
export class ArtefactFight implements Course {
  private readonly boss;

  constructor(
    private readonly run: Run,
    private readonly trial: RowOf<"scene_psychic_artifact">,
  ) {
    const { grid } = run.room;
    this.boss = run.spawn(copyMonsterId(trial.mapId, 1, true), grid.around(grid.start, NEAR, FAR));
    // Without a boss nobody could be killed to win, so the run is lost at once.
    if (!this.boss) run.settle(false);
  }

  killed(): void {
    this.run.settle(true);
  }

  tick(): void {
    if (this.boss) this.boss.rage = this.moodAt(formOf(this.run.leader));
  }

  private moodAt(form: number): number {
    // No form is calm, whatever the trial's row holds.
    if (form === 0) return CALM;
    return form === this.trial.psychic ? WEAK : form === this.trial.psychicRes ? FURIOUS : CALM;
  }
}
