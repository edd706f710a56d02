import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { ModulesUtil } from "../common/ModulesUtil";
import { DAY } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { EmailCfg } from "../config/EmailCfg";
import { fillText } from "../config/TextManager";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Mail, READ, TAKEN, UNREAD } from "./messages";

const KEPT_DAYS = 901792;

export const hasGifts = ([, , , , , state, items]: Mail): boolean => items.length > 0 && state !== TAKEN;

export function endOf([, , , , sentAt]: Mail): number {
  const [days = 0] = BlendCfg.instance.getIntParam(KEPT_DAYS) ?? [];
  return sentAt + days * DAY;
}

/** The text of a mail: its own, or that of its template with the parameters in their places. */
export function textOf([, , text, , , , , , , template, params]: Mail): string {
  const row = EmailCfg.instance.getCfg(template);
  if (!row) return text;
  return fillText(
    row.content,
    params.map((param) => escapeHtml(`${param}`)),
  );
}

/** The player's mail box. */
export class EmailModel {
  static get instance(): EmailModel {
    return ModulesUtil.getInstance(EmailModel);
  }

  /** A request to take gifts is on its way. */
  getAttach = false;
  /** It was for the one mail that is being read. */
  isChoose = false;
  chooseUuid = "";
  deleteEmail = false;
  private uuids: readonly string[] = [];
  private readonly known = new Map<string, Mail>();

  /** What has come and not run out, the newest first. */
  get mails(): readonly Mail[] {
    return this.uuids
      .map((uuid) => this.known.get(uuid))
      .filter((mail): mail is Mail => !!mail && endOf(mail) > GlobalData.serverTime)
      .sort(([, , , , a], [, , , , b]) => b - a);
  }

  getMail(uuid: string): Mail | null {
    return this.known.get(uuid) ?? null;
  }

  /** The mail below this one in the list. */
  nextOf(uuid: string): Mail | null {
    const { mails } = this;
    return mails[mails.findIndex(([known]) => known === uuid) + 1] ?? null;
  }

  /** Answers the mails that aren't known yet. */
  emailUuidUpdate(isAdded: boolean, uuids: readonly string[]): readonly string[] {
    this.uuids = isAdded ? [...new Set([...uuids, ...this.uuids])] : uuids;
    this.changed();
    return this.uuids.filter((uuid) => !this.known.has(uuid));
  }

  emailListUpdate(mails: readonly Mail[]): void {
    for (const mail of mails) this.known.set(mail[0], mail);
    this.changed();
  }

  addUuidAndEmailData(mail: Mail): void {
    this.known.set(mail[0], mail);
    this.emailUuidUpdate(true, [mail[0]]);
  }

  emailStateChange(uuid: string): void {
    if (this.known.get(uuid)?.[5] === UNREAD) this.emailChangeAttach([[uuid, READ]]);
  }

  emailChangeAttach(changes: readonly (readonly [uuid: string, state: number])[]): void {
    for (const [uuid, state] of changes) {
      const mail = this.known.get(uuid);
      if (mail) this.known.set(uuid, mail.with(5, state) as unknown as Mail);
    }
    this.changed();
    GlobalData.dispatcher.event("EMAIL_SINGLE_UPDATE");
  }

  emailDeleteChange(deleted: readonly string[]): void {
    for (const uuid of deleted) this.known.delete(uuid);
    this.emailUuidUpdate(
      false,
      this.uuids.filter((uuid) => !deleted.includes(uuid)),
    );
  }

  /** What the last request to take gifts was for, as far as it is still there. */
  getEmailUnRecevieItems(): readonly ItemRecord[] {
    const asked = this.isChoose ? this.mails.filter(([uuid]) => uuid === this.chooseUuid) : this.mails;
    return asked.filter(hasGifts).flatMap(([, , , , , , items]) => items);
  }

  private changed(): void {
    const isNew = (mail: Mail): boolean => mail[5] === UNREAD || hasGifts(mail);
    RedPointCtrl.instance.setRPProperty("emailRP", this.mails.some(isNew));
    GlobalData.dispatcher.event("EMAIL_UPDATE");
  }
}
