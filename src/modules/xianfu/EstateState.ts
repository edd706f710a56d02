import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { SceneHomesteadCfg, XianfuHandBookCfg } from "../config/estateTables";
import { APOTHECARY, SMITHY, SOULS } from "./buildings";
import { effectText, produceText } from "./fengShui";
import type { Animal, Building, EstateEvent, EstateTask } from "./messages";

const [PRODUCTION, SMELTS, FURNACE_STAGE, TRIPS, GRADES] = [27001, 27002, 27004, 27007, 27011];
/** Kinds of events, and of entries of the handbook. */
const [RAID, THEFT, HERB, TREASURE] = [2, 3, 4, 5];
export const [UNKNOWN, KNOWN, COMPLETE, CAN_RISE, CAN_ACTIVATE] = [0, 1, 2, 3, 4];
const NOWHERE = -1;

/** "[20#90330001#5000]": the activity that a reward needs, and the reward. */
const gradeOf = (text: string): readonly [need: number, award: readonly number[]] => {
  const [need = 0, ...award] = text.slice(1, -1).split("#").map(Number);
  return [need, award];
};
const grades = (): ReturnType<typeof gradeOf>[] => (BlendCfg.instance.getStringParam(GRADES) ?? []).map(gradeOf);
const numbers = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];

/** What the server has told of the estate, what the player chooses there, and the answers that follow from both. */
export class EstateState {
  /** 0 until the server has told of the estate. */
  lv = 0;
  taskSchedule = 0;
  activeGrade: readonly number[] = [];
  readonly taskActivesValue: readonly number[] = grades().map(([need]) => need);
  readonly taskActivesAward: readonly (readonly number[])[] = grades().map(([, award]) => award);
  /** Null until the server has told of them. */
  skillList: readonly number[] | null = null;
  shopList: readonly (readonly [itemId: number, count: number])[] = [];
  xianfuEvent: EstateEvent | null = null;
  /** Reminders that stand now. */
  eventIds: readonly number[] = [];

  fengshuiLv = -1;
  readonly fengshuiResList: number[] = [];
  smeltConsumeReduceValue = 0;
  successAddValue = 0;
  dailySmeltTimeAddValue = 0;
  travelConsumeReduceValue = 0;
  travelExpAddValue = 0;
  maxRuningCountAddValue = 0;

  readonly handBook: Record<number, number> = {};
  readonly handBookRes: Record<number, number> = {};

  /** By types of buildings: the time after which their yield can be taken, and after which it grows no more. */
  readonly stageOutput: Readonly<Record<number, number>>;
  readonly maxOutput: Readonly<Record<number, number>>;
  readonly intervalOutPutTime: Readonly<Record<number, number>>;
  readonly _maxRuningCount: number = numbers(TRIPS)[0] ?? 0;

  // What the player has chosen, for the dialogs and requests that follow.
  buildType: number = APOTHECARY;
  selectSite = -1;
  selectBuyProp = -1;
  selectPetIndex: number | undefined;
  selectSkill: number | undefined;
  panelType = 0;

  protected readonly treasures = new Map<number, number>();
  protected readonly buildings = new Map<number, readonly [record: Building, since: number]>();
  protected readonly animals = new Map<number, Animal>();
  protected readonly taskList = new Map<number, EstateTask>();

  constructor() {
    const [, stage0 = 0, cap0 = 0, , stage1 = 0, cap1 = 0] = numbers(PRODUCTION);
    const [, cap2 = 0, , cap3 = 0, , cap4 = 0] = numbers(SMELTS);
    const [stage = 0] = numbers(FURNACE_STAGE);
    this.stageOutput = { 0: stage0, 1: stage1 };
    this.maxOutput = { 0: cap0, 1: cap1, [APOTHECARY]: cap2, [SMITHY]: cap3, [SOULS]: cap4 };
    this.intervalOutPutTime = { ...this.stageOutput, [APOTHECARY]: stage, [SMITHY]: stage, [SOULS]: stage };
  }

  /** Herbs, rations, tasks that are done, feng shui, and how many herbs and rations have been used. */
  treasureInfos(index: number): number {
    return this.treasures.get(index) ?? 0;
  }

  getBuildInfo(type: number): Building | undefined {
    return this.buildings.get(type)?.[0];
  }

  /** How long a building that produces has been at it by now. */
  ranFor(type: number): number | undefined {
    const [record, since] = this.buildings.get(type) ?? [];
    return record && record[2] + GlobalData.serverTime - (since ?? 0);
  }

  getPetInfos(id: number): Animal | undefined {
    return this.animals.get(id);
  }

  getAllPetInfos(): ReadonlyMap<number, Animal> {
    return this.animals;
  }

  getTask(id: number): EstateTask | undefined {
    return this.taskList.get(id);
  }

  // ---- feng shui

  getType0AttAddStr(addType: number, buildId: number, value: number, params: readonly number[]): string {
    return produceText(addType, buildId, value, params);
  }

  getAttAddStr(type: number, value: number): string {
    return effectText(type, value);
  }

  // ---- the handbook

  getHandbookStateById(id: number): number {
    const level = this.handBook[id] ?? 0;
    const canPay = this.canPayEntry(id, level);
    if (level === 0) return canPay ? CAN_ACTIVATE : UNKNOWN;
    if (level >= XianfuHandBookCfg.instance.maxLv) return COMPLETE;
    return canPay ? CAN_RISE : KNOWN;
  }

  protected canPayEntry(id: number, level: number): boolean {
    const [material = 0, needed = 0] = XianfuHandBookCfg.instance.getCfgByIdAndLv(id, level)?.cost ?? [];
    const held = this.handBookRes[material] ?? 0;
    return held > 0 && held >= needed;
  }

  // ---- what goes on

  /** The path node where it happens. */
  areaId(): number {
    const [kind, , , wheel = 0, ware = 0] = this.xianfuEvent ?? [];
    const row = SceneHomesteadCfg.instance.getCfgByLvAndWheel(this.fengshuiLv, wheel);
    const place = {
      [RAID]: row?.raids[ware - 1]?.[4],
      [THEFT]: row?.thefts[ware - 1]?.[2],
      [HERB]: row?.herb[6],
      [TREASURE]: row?.treasure[6],
    }[kind ?? 0];
    return place ?? NOWHERE;
  }

  /** How long it takes to gather what has turned up. */
  gatherMs(): number {
    const [kind, , , wheel = 0] = this.xianfuEvent ?? [];
    const row = SceneHomesteadCfg.instance.getCfgByLvAndWheel(this.fengshuiLv, wheel);
    return (kind === HERB ? row?.herb[5] : kind === TREASURE ? row?.treasure[5] : 0) ?? 0;
  }
}
