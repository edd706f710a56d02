/*
 * Defines the mail tuple and the requests and replies that carry it. mailBox brings just uuids;
 * the mails behind them are asked for one by one with fetchMail and come in mails.
 */
import { none, reply, request, text, tuple } from "../../net/message";
import type { ItemRecord } from "../player/messages";

/**
 * A state says nothing about gifts by itself: a mail with READ may still hold some, and TAKEN is
 * what ends that.
 */
export const UNREAD = 0;
export const READ = 1;
export const TAKEN = 2;

/**
 * Fields are read by position elsewhere, state as 5 and items as 6, so the unused places must stay
 * to keep the later ones where they are.
 */
export type Mail = readonly [
  uuid: string,
  title: string,
  text: string,
  unused3: number,
  /** ms */
  sentAt: number,
  state: number,
  items: readonly ItemRecord[],
  unused7: number,
  unused8: number,
  /** 0 for a mail with a text of its own. */
  template: number,
  params: readonly (string | number)[],
];

/**
 * Shared by the requests that name a single mail: its one field is the uuid.
 */
const mail = tuple(text);

export const askMails = request(7340032, none);
export const fetchMail = request(7340033, mail);
export const readMail = request(7340034, mail);
export const takeAll = request(7340035, none);
export const deleteMails = request(7340036, none);
export const takeMail = request(7340037, mail);

export const mailBox = reply<readonly [uuids: readonly string[]]>(16778516);
export const mails = reply<readonly [mails: readonly Mail[]]>(16778517);
export const mailStates = reply<readonly [changes: readonly (readonly [uuid: string, state: number])[]]>(16778518);
export const mailTaken = reply<readonly [code: number]>(16778519);
export const mailsDeleted = reply<readonly [uuids: readonly string[]]>(16778520);
export const newMail = reply<readonly [mail: Mail]>(16778521);
export const deletionAnswered = reply<readonly [code: number]>(16778522);
