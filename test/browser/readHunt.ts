import type { Phone } from "./phone";

/** Reads how a hunt went, until its boxes are closed. */
export async function readHunt(phone: Phone, meanwhile?: () => Promise<void>): Promise<void> {
  await phone.tap("Sound!");
  await phone.see(".okButton");
  await meanwhile?.();
  await phone.tap(".okButton");
  await phone.seeNoMore(".okButton");
}
