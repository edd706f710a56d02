/*
 * Runs the chain of routes on a local port and asks it over HTTP. A request is offered to
 * oneAddress, the package files and the game files in turn until one takes it; otherwise it ends
 * as 404. The game files come from a map in memory.
 */
import { createServer, request } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, it } from "vitest";
import { gameFiles, packageFiles } from "./files";
import { answerWith, oneAddress } from "./http";

const files = new Map([["res/atlas/common.atlas", new TextEncoder().encode("{}")]]);
const content = { read: async (path: string) => files.get(path) };
const server = createServer(answerWith([oneAddress, packageFiles, gameFiles(content)]));

// Port 0 lets the system choose a free port, which the tests read back from the server.
beforeAll(() => new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready)));
afterAll(() => new Promise((closed) => server.close(closed)));

/** Sends the path as it stands; a browser would tidy it up. */
function get(path: string, host = "127.0.0.1"): Promise<{ status?: number; headers: NodeJS.Dict<string | string[]> }> {
  const { port } = server.address() as AddressInfo;
  return new Promise((answer, fail) => {
    request({ host: "127.0.0.1", port, path, headers: { host: `${host}:${port}` }, agent: false }, (response) => {
      response.resume().on("end", () => answer({ status: response.statusCode, headers: response.headers }));
    })
      .on("error", fail)
      .end();
  });
}

// The URL parser resolves plain dots, so /../../package.json becomes /package.json, while %2f and
// %5c stay encoded in the pathname. The last path breaks off within a UTF-8 sequence:
// decodeURIComponent throws, addressOf gives null and the answer is 400.
it.each([
  ["/res/atlas/common.atlas", 200],
  ["/cdn/online/res/atlas/common.atlas?v=1a2b", 200],
  ["/bak/online/res/atlas/common.atlas", 200],
  ["/res/appinfo.json", 200],
  ["/res/atlas/none.atlas", 404],
  ["/res", 404],
  ["/../../package.json", 404],
  ["/..%2f..%2fpackage.json", 404],
  ["/..%5c..%5cpackage.json", 404],
  ["/res/appinfo.json%00", 404],
  ["//", 404],
  ["/%E0%A4%A", 400],
])("answers %s with %i", async (path, status) => {
  expect((await get(path)).status).toBe(status);
});

it("lets every page use game files, and keeps for good only what is asked for by version", async () => {
  const { headers } = await get("/cdn/online/res/atlas/common.atlas?v=1a2b");
  expect(headers["access-control-allow-origin"]).toBe("*");
  expect(headers["cache-control"]).toContain("immutable");
  expect(headers["content-encoding"]).toBeUndefined();
  expect((await get("/res/atlas/common.atlas")).headers["cache-control"]).toBe("no-cache");
});

it("sends players who typed localhost to the address that the game server accepts", async () => {
  const { port } = server.address() as AddressInfo;
  const { status, headers } = await get("/?name=a", "localhost");
  expect([status, headers.location]).toEqual([302, `http://127.0.0.1:${port}/?name=a`]);
});
