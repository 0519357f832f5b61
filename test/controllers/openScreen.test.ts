import { expect, test, vi } from "vitest";
import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { View } from "#ui/View";
import { answer } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

test("when a screen doesn't come, the one that is there keeps its title and address", async () => {
  const address = vi.fn();
  Dispatcher.on("route.navigate", address);
  let title: unknown;
  Dispatcher.on("navigate", payload => (title = payload.title));
  const camp = new View();
  const openJournal = () => {
    location.hash = "#/journal";
    const request = { path: "get/journal" };
    openScreen({ title: "Journal", request, view: async () => new View() });
    expect(title).toBe("Journal");
  };

  location.hash = "#/camp";
  openScreen({ title: "Camp", view: async () => camp });
  await new Promise(done => setTimeout(done));
  answer("get/journal", "", { status: 500 });
  openJournal();
  await vi.waitFor(() => expect(address).toHaveBeenLastCalledWith("#/camp", { replace: true }));
  expect(title).toBe("Camp");

  camp.close();
  openJournal();
  await vi.waitFor(() => expect(address).toHaveBeenLastCalledWith("", { replace: true }));
  expect(title).toBe("Journal");
});
