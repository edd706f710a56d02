import { PlatParams } from "../../base/platform/PlatParams";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { Platform } from "../../engine/platform/Platform";
import { Channel } from "../../net/Channel";
import { Launcher } from "../login/Launcher";
import { createRole } from "../login/messages";
import { isValidName } from "./nameRule";

/** The words from which the host's page makes names. */
export interface NameLists {
  readonly familyNames: readonly string[];
  readonly symbols: readonly string[];
  readonly commonPrefix: readonly string[];
  readonly manPrefix: readonly string[];
  readonly manSuffix: readonly string[];
  readonly womanPrefix: readonly string[];
  readonly womanSuffix: readonly string[];
}

export const MAN = 1;
export const WOMAN = 2;

const pick = (from: readonly string[]): string => from[Math.floor(Math.random() * from.length)] ?? "";

/** Makes a role for an account that has none: a random sex and name, and another name when the server refuses. */
export class CreateRoleModel {
  static readonly Max_create_times = 10;
  private static _instance: CreateRoleModel | null = null;

  static get instance(): CreateRoleModel {
    CreateRoleModel._instance ??= new CreateRoleModel();
    return CreateRoleModel._instance;
  }

  /** A role has been made in this login: the opening game comes first. */
  isCreateRole = false;
  sex = MAN;
  name = "";
  private attempts = 0;
  private lists: NameLists | null = null;

  /** Copies the host's words, which it may take back. */
  init(): void {
    const { nameGenerator } = pageGlobals;
    if (this.lists || !nameGenerator) return;
    const { familyNames, symbols, commonPrefix, manPrefix, manSuffix, womanPrefix, womanSuffix } = nameGenerator;
    this.lists = structuredClone({
      familyNames,
      symbols,
      commonPrefix,
      manPrefix,
      manSuffix,
      womanPrefix,
      womanSuffix,
    });
  }

  setSex(): void {
    this.sex = Math.random() >= 0.5 ? MAN : WOMAN;
  }

  /** Draws a name for the sex drawn last. */
  setName(): void {
    const { lists } = this;
    if (!lists) throw new Error("the host's page has no names for new roles");
    const [prefix, suffix] =
      this.sex === MAN ? [lists.manPrefix, lists.manSuffix] : [lists.womanPrefix, lists.womanSuffix];
    const first = Math.random() >= 0.5 ? pick(lists.familyNames) : pick([...lists.commonPrefix, ...prefix]);
    this.name = first + pick(suffix);
  }

  /** `fail`: the server has refused the last name. */
  actorLogin(fail = false): void {
    if (this.attempts > CreateRoleModel.Max_create_times) {
      Launcher.instance.showLostInfo("创角失败");
      return;
    }
    this.attempts++;
    this.init();
    this.setSex();
    this.setName();
    PlatParams.recordStep(10210);
    let sex = this.sex;
    if (Platform.isWeChat) {
      const nickName = PlatParams.getUserInfoField("nickName");
      const gender = PlatParams.getUserInfoField("gender");
      if (gender) sex = gender === "0" ? MAN : WOMAN;
      if (!fail && this.isValidName(nickName)) this.name = nickName;
      else this.setName();
      console.log("1 actorLogin wName ", nickName, gender, this.name, sex);
    }
    Channel.instance.publish(createRole, [this.name, sex]);
    this.isCreateRole = true;
  }

  resetCreateTime(): void {
    this.attempts = 0;
  }

  isValidName(name: string | null | undefined): boolean {
    return isValidName(name);
  }
}
