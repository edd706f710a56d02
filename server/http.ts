import type { IncomingMessage, RequestListener, ServerResponse } from "node:http";
import { extname } from "node:path";

const types: Readonly<Record<string, string>> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".atlas": "application/json; charset=utf-8",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".woff2": "font/woff2",
  ".m4a": "audio/mp4",
};

/** Answers a request, or passes it on to the next by answering false. */
export type Route = (request: IncomingMessage, response: ServerResponse, url: URL) => boolean | Promise<boolean>;

/** What features answer to pages: each adds its own. */
export const featureRoutes: Route[] = [];

/** Sends bytes with what the browser needs to know of them. A version in the address makes them good for ever. */
export function sendFile(response: ServerResponse, url: URL, bytes: Uint8Array): true {
  response.writeHead(200, {
    "Content-Type": types[extname(url.pathname)] ?? "application/octet-stream",
    "Content-Length": bytes.byteLength,
    "Cache-Control": url.searchParams.has("v") ? "public, max-age=31536000, immutable" : "no-cache",
    "Access-Control-Allow-Origin": "*",
  });
  response.end(bytes);
  return true;
}

export function sendJson(response: ServerResponse, value: unknown, status = 200): true {
  response.writeHead(status, { "Content-Type": types[".json"], "Cache-Control": "no-store" });
  response.end(JSON.stringify(value));
  return true;
}

const LONGEST_BODY = 10_000;

/** What a page has posted; empty when it is no object in JSON. */
export async function readBody(request: IncomingMessage): Promise<Readonly<Record<string, unknown>>> {
  let text = "";
  for await (const part of request) if (text.length < LONGEST_BODY) text += part;
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** The game server is at the machine's number, and its sockets are only for pages from there. */
export const oneAddress: Route = ({ headers, socket }, response, url) => {
  if (!/^localhost(:\d+)?$/i.test(headers.host ?? "")) return false;
  response.writeHead(302, { Location: `http://127.0.0.1:${socket.localPort}${url.pathname}${url.search}` }).end();
  return true;
};

/** Asks the routes in their order. What none of them knows is not there. */
export function answerWith(routes: readonly Route[]): RequestListener {
  return async (request, response) => {
    const url = addressOf(request);
    if (!url) {
      response.writeHead(400, { "Content-Type": "text/plain" }).end("no such address can exist");
      return;
    }
    try {
      for (const route of routes) if (await route(request, response, url)) return;
      response.writeHead(404, { "Content-Type": "text/plain" }).end("not found");
    } catch (error) {
      // Nobody waits any more.
      if (response.destroyed) return;
      console.error(request.method, url.pathname, error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    }
  };
}

/** What a request asks for, unless its address is broken. */
function addressOf({ url }: IncomingMessage): URL | null {
  try {
    const address = new URL(`http://127.0.0.1${url}`);
    decodeURIComponent(address.pathname);
    return address;
  } catch {
    return null;
  }
}
