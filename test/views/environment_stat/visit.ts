import { beforeEach, expect, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { catchUp } from "#core/server/fetchPlayer";
import type { Painting } from "#drawings/scene";
import type { UserModel } from "#models/UserModel";
import { openPlace } from "#views/environment_stat/openPlace";
import { answer } from "../../server";
import type { Case } from "../area_progress/cases";
import { givePracticeCatalogue, playerAt } from "../area_progress/playerAt";

Dispatcher.on("session.updateUser", record => Session.updateUser(record));
RESTClient.on("player.outdated", catchUp);

// After a refusal the game asks how things stand.
beforeEach(() => answer("get/user/me", {}));

/** A reply's `user` with this id changes the player. */
export const sn_user_id = "wx_hunter";

/** Opens the player's tasks in a place. */
export async function visit(place: string, state: Partial<Case> = {}) {
  givePracticeCatalogue();
  const user: UserModel = playerAt(place, { ...state, user: { sn_user_id, ...state.user } });
  Session.setUser(user);
  const view = (await openPlace(user)).render();
  document.body.append(view.element);
  return { user, view, page: view.element };
}

/** Waits until the page has this picture in its scene. */
export async function sceneShown(page: Element, { address }: Painting): Promise<void> {
  await vi.waitFor(() =>
    expect(page.querySelector(".scene image")?.getAttribute("href")).toBe(address),
  );
}
