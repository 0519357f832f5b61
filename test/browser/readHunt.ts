import type { Phone } from "./phone";

/** How a hunt went, until the player has read it. */
export async function readHunt(phone: Phone, meanwhile?: () => Promise<void>): Promise<void> {
  await phone.tap("Sound!");
  await phone.see(".okButton");
  await meanwhile?.();
  await phone.tap(".okButton");
  await phone.seeNoMore(".okButton");
}
