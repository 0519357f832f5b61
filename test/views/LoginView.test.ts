import { afterEach, expect, test } from "vitest";
import type { View } from "#ui/View";
import { LoginView } from "#views/LoginView";
import { ResetPasswordView } from "#views/ResetPasswordView";
import { answer, requests, silence } from "../server";

afterEach(() => document.body.replaceChildren());

test.each<[string, new () => View, string, string]>([
  ["login", LoginView, "password", "cheese"],
  ["action/resetpassword", ResetPasswordView, "email", "willa@x.yz"],
])("however often Enter is pressed, %s is sent once", (path, Page, name, text) => {
  answer(path, () => silence);
  document.body.append(new Page().render().element);
  const field = document.querySelector<HTMLInputElement>(`[name=${name}]`);
  if (field) field.value = text;
  field?.focus();
  for (const _ of "ab")
    document.activeElement?.dispatchEvent(
      new KeyboardEvent("keydown", { key: "Enter", bubbles: true }),
    );
  expect(requests.filter(request => request.path === path)).toHaveLength(1);
});
