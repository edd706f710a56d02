import { readFile } from "node:fs/promises";
import { join, normalize, sep } from "node:path";
import { fileURLToPath } from "node:url";
import type { GameFiles } from "./content";
import { type Route, sendFile } from "./http";

const root = fileURLToPath(new URL("..", import.meta.url));

/**
 * The CDN's folders: "/cdn/<version type>/", the backup host's, and "/dev/" beside the page; the login screen's files lie
 * one folder deeper.
 */
const CDN = /^\/(?:(?:cdn|bak)\/[\w.-]+|dev)\/(?:wx_login\/)?(.+)$/;

/** Game files, from the CDN's address and from beside the page. */
export const gameFiles =
  (content: Pick<GameFiles, "read">): Route =>
  async (_, response, url) => {
    const path = decodeURIComponent(CDN.exec(url.pathname)?.[1] ?? url.pathname.slice(1));
    const bytes = await content.read(path);
    return bytes ? sendFile(response, url, bytes) : false;
  };

const filesOf =
  (folder: string): Route =>
  async (_, response, url) => {
    const asked = decodeURIComponent(url.pathname);
    const path = normalize(join(folder, asked.endsWith("/") ? `${asked}index.html` : asked));
    if (!path.startsWith(folder + sep)) return false;
    const bytes = await readFile(path).catch(() => null);
    if (!bytes) return false;
    // The built client's files carry their version in their names.
    if (asked.startsWith("/assets/")) url.searchParams.set("v", "built");
    return sendFile(response, new URL(path.slice(folder.length) + url.search, url), bytes);
  };

/** The built client. */
export const clientFiles = filesOf(join(root, "dist"));

/** Settings that are delivered with the client. */
export const packageFiles = filesOf(join(root, "content/package"));
