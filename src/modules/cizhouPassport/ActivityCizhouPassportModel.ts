/*
 * Keeps the last passport record from the server and joins it with the content tables, so views
 * can ask what is bought, finished and claimed. UpDatePassportTaskInfo is the way in: it stores
 * the record, merges its tasks, raises the update event and then works out the red point. The
 * table getters filter by the record's template id, so a new edition changes what they return.
 * Before the first record, the scalar getters fall back to 0 or false.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { TaskInfo } from "../activity_common/messages";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PassportInfo } from "./messages";

type Group = RowOf<"operation_bible">;
const FINISHED = 2;

/** What the purchase brings is a group of its own. */
const OF_PURCHASE = 0;

/** So many finished tasks bring the reward of a group. */
export const tasksFor = ({ nodes }: Group): number => nodes[0]?.[1] ?? 0;

/** The passport of the festival: who has bought it is paid for tasks. */
export class ActivityCizhouPassportModel {
  static get instance(): ActivityCizhouPassportModel {
    return ModulesUtil.getInstance(ActivityCizhouPassportModel);
  }

  private info: PassportInfo | null = null;
  private readonly tasks = new Map<number, TaskInfo>();

  getActivityCizhouPassportCfg(templateId: number, type: number): readonly Group[] {
    return this.groupsOf(templateId).filter((row) => row.type === type);
  }

  /** Those that tasks bring. */
  get groups(): readonly Group[] {
    return this.groupsOf(this.TemplateId).filter(({ type }) => type !== OF_PURCHASE);
  }

  private groupsOf(templateId: number): readonly Group[] {
    return DataCfg.rows("operation_bible").filter((row) => row.templateId === templateId);
  }

  /** What the running edition asks for. */
  get taskRows(): readonly RowOf<"operation_bible_task">[] {
    return DataCfg.rows("operation_bible_task").filter(({ templateId }) => templateId === this.TemplateId);
  }

  getTaskInfo(taskId: number): TaskInfo | undefined {
    return this.tasks.get(taskId);
  }

  /**
   * Tasks are merged into the map, so an id absent from this record keeps its earlier state. That
   * doesn't leak into another edition, because readers start from taskRows, which holds the
   * running template's rows only.
   */
  UpDatePassportTaskInfo(info: PassportInfo): void {
    this.info = info;
    for (const [id, task] of info[4]) this.tasks.set(id, task);
    GlobalData.dispatcher.event("ActivityCizhouPassportTaskUpdate");
    this.checkRp();
  }

  get ChargeId(): number {
    return this.getActivityCizhouPassportCfg(this.TemplateId, OF_PURCHASE)[0]?.rechargeID ?? 0;
  }

  get TemplateId(): number {
    return this.info?.[0] ?? 0;
  }

  get EndTime(): number {
    return this.info?.[2] ?? 0;
  }

  get BuyState(): boolean {
    return this.info?.[3] ?? false;
  }

  get Score(): number {
    return this.info?.[5] ?? 0;
  }

  isGroupClaimed({ type }: Group): boolean {
    return this.info?.[6].includes(type) ?? false;
  }

  /**
   * With a threshold of 5, a score of 5 is enough and 4 is not. A group already taken is never
   * ready again.
   */
  isGroupReady(group: Group): boolean {
    return this.BuyState && !this.isGroupClaimed(group) && this.Score >= tasksFor(group);
  }

  private checkRp(): void {
    // A task without a record gives undefined for claimed, which is not 0, so it doesn't light the
    // red point.
    const waits = this.taskRows.some(({ id }) => {
      const [task, claimed] = this.getTaskInfo(id) ?? [];
      return claimed === 0 && task?.[1] === FINISHED;
    });
    const isGroupReady = this.groups.some((group) => this.isGroupReady(group));
    RedPointCtrl.instance.setRPProperty("cizhouPassportRp", this.BuyState && (waits || isGroupReady));
  }
}
