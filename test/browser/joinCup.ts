import type { Phone } from "./phone";

/** Joins the tournament that begins next, and goes back to the camp. */
export async function joinCup(phone: Phone): Promise<void> {
  await phone.open("?title=fabled#/tournament");
  await phone.page.getByRole("link", { name: "The Golden Rind Cup" }).tap();
  await phone.tap(".joinButton");
  await phone.see("Willa Finch");
  await phone.open("#/camp");
}
