/*
 * Runs a practice server inside the test process and gives tests one way to talk to it. Before
 * each test the clock is pinned, a new folder is made and a server is opened on it. `ask` posts a
 * form to that server, and `getUser` goes through `ask`. Folder, server and clock are shared
 * module state, so requests within a test see what earlier ones left behind.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, vi } from "vitest";
import { encodeForm, type Fields } from "#core/server/form";
import type { JournalEntryRecord } from "#models/JournalRecords";
import { PRACTICE } from "../../practice/account";
import { createServer } from "../../practice/server";
import type { makeUserRecord } from "../../practice/userRecord";

export type User = ReturnType<typeof makeUserRecord>;

export interface Reply {
  error?: { code: number; message: string };
  success?: boolean;
  num_passive_entries?: number;
  login_token?: string;
  entries?: JournalEntryRecord[];
  result?: Record<string, unknown>;
  user: User;
}

/** The folder where the server keeps its players. Each test has its own. */
export let directory: string;
let server: ReturnType<typeof createServer>;

/**
 * Puts a new server object over the same folder, so a test can see what outlives the old one.
 */
export function restart(): void {
  server = createServer(directory);
}

beforeEach(() => {
  // Timers stay real, so a delayed answer still arrives, while the time of day stands still until
  // `wait` moves it.
  vi.useFakeTimers({ toFake: ["Date"], now: 1_700_000_000_000 });
  directory = mkdtempSync(join(tmpdir(), "practice-"));
  restart();
});
afterEach(() => rmSync(directory, { recursive: true }));

export const wait = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

/** Sends a request as the practice player. */
export async function ask(path: string, fields: Fields = {}, settings = ""): Promise<Reply> {
  // A `login_token` among the fields replaces the practice player's, because the fields are spread
  // in later.
  const response = await server.request(`/api/${path}?${settings}`, {
    method: "POST",
    body: encodeForm({ login_token: PRACTICE.token, ...fields }).toString(),
  });
  const reply: Reply = await response.json();
  // The status is 400 for any error, whatever code the body carries, so refusals with code 35 or
  // 100 pass here too.
  expect(response.status).toBe(reply.error ? 400 : 200);
  return reply;
}

/** The player's record, which is the whole reply to this request. */
export const getUser = async (settings?: string, login_token = PRACTICE.token) =>
  (await ask("get/user/me", { login_token }, settings)) as unknown as User;
