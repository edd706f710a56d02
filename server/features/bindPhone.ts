import { randomInt } from "node:crypto";
import { REFUSED } from "../game/refusals";
import { featureRoutes, readBody, sendJson } from "../http";

const PHONE = /^1\d{10}$/;
const MOST_TRIES = 5;

/** The code that was last sent for each account. */
const sent = new Map<string, { readonly phone: string; readonly code: string; tries: number }>();

const boundAccounts = new Set<string>();

export const hasBoundPhone = (account: string): boolean => boundAccounts.has(account);

/** Stands for the platform that binds phones to accounts. No message leaves this machine: its log shows the code. */
featureRoutes.push(async (request, response, url) => {
  if (request.method !== "POST") return false;
  if (url.pathname === "/local/phoneCode") {
    const { account, phone } = await readBody(request);
    if (!PHONE.test(`${phone}`)) return sendJson(response, { code: REFUSED }, 400);
    const code = `${randomInt(1e5, 1e6)}`;
    sent.set(`${account}`, { phone: `${phone}`, code, tries: 0 });
    console.log(`message to ${phone}: 验证码 ${code}`);
    return sendJson(response, { code: 0 });
  }
  if (url.pathname !== "/local/bindPhone") return false;
  const { account, phone, code } = await readBody(request);
  const last = sent.get(`${account}`);
  const isRight = last && last.tries++ < MOST_TRIES && last.phone === phone && last.code === code;
  if (!isRight) return sendJson(response, { code: REFUSED }, 400);
  sent.delete(`${account}`);
  boundAccounts.add(`${account}`);
  return sendJson(response, { code: 0 });
});
