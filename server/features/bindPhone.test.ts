/*
 * Starts a real HTTP server with the feature routes and walks through binding a phone, reading the
 * code from the log where the route writes it.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, it, vi } from "vitest";
import { answerWith, featureRoutes } from "../http";
import { hasBoundPhone } from "./bindPhone";

it("binds a phone to whoever knows the code that was sent to it", async () => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  const http = createServer(answerWith(featureRoutes));
  // Port 0 lets the system choose a free port, which is read back from the address for each
  // request.
  await new Promise<void>((ready) => http.listen(0, "127.0.0.1", ready));
  const post = async (path: string, body: object): Promise<number> => {
    const url = `http://127.0.0.1:${(http.address() as AddressInfo).port}/local/${path}`;
    return (await fetch(url, { method: "POST", body: JSON.stringify(body) })).status;
  };
  const phone = "13800138000";
  expect(await post("phoneCode", { account: "a", phone: "138" })).toBe(400);
  expect(await post("phoneCode", { account: "a", phone })).toBe(200);
  // The log line also holds the phone number, so the pattern is tied to the end, where the code
  // stands.
  const code = /\d+$/.exec(`${log.mock.lastCall?.[0]}`)?.[0];
  // The code is right, but it was sent for another account.
  expect(await post("bindPhone", { account: "b", phone, code })).toBe(400);
  expect(await post("bindPhone", { account: "a", phone, code: "1" })).toBe(400);
  expect(hasBoundPhone("a")).toBe(false);
  expect(await post("bindPhone", { account: "a", phone, code })).toBe(200);
  expect(hasBoundPhone("a")).toBe(true);
  // A code is used up by success, so the same request fails now.
  expect(await post("bindPhone", { account: "a", phone, code })).toBe(400);
  http.close();
});
