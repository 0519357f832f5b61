/*
 * Shows the switches of one settings tree and writes each change to UserSettings. A tap on a row
 * reads the key that the template stored in its data, works out the opposite of the stored value
 * and leaves the rest to apply, which saves, adjusts the music and draws again. Turning a switch
 * on may first pass through a permission request, and then apply runs from its callback.
 */
import { html } from "lit-html";
import { Client } from "#core/Client";
import { getPlayer } from "#core/player/getPlayer";
import { showBox } from "#core/screen/showBox";
import { type SettingKey, UserSettings } from "#core/UserSettings";
import { LocalNotification } from "#plugins/LocalNotification";
import { settingsList } from "#templates/views/SettingsExpandedView";
import { View } from "#ui/View";
import { setAmbientMusic } from "#utils/SoundUtil";
import { JOIN_THE_HUNT } from "#vars/AudioIdentifiers";
import { HiddenEggView } from "#views/HiddenEggView";
import type { SettingsTree } from "#views/settingsTrees";

const MUSIC_KEYS: readonly SettingKey[] = ["isSoundsEnabled", "isMusicEnabled"];

/** A page of switches. Each takes effect at once. */
export class SettingsExpandedView extends View {
  protected override taps = { ".switchRow": this.onSliderButtonClicked };
  private readonly egg = this.addChild(
    new HiddenEggView({
      model: getPlayer(),
      type: "freshly_painted_egg_convertible",
      story: html`<i>The Freshly Painted Egg is found by visiting the settings page!</i>`,
    }),
  );

  constructor(private readonly settings: SettingsTree) {
    super("settingsExpandedView screen");
  }

  protected override content() {
    return settingsList(this.settings, UserSettings.isEnabled, this.egg.render().element);
  }

  private onSliderButtonClicked({ dataset }: HTMLElement): void {
    const key = dataset.settingkey as SettingKey;
    // Fixed before any permission dialog opens, so a late answer still applies the state that the
    // tap asked for.
    const isEnabled = !UserSettings.isEnabled(key);
    const apply = () => {
      UserSettings.setEnabled(key, isEnabled);
      if (MUSIC_KEYS.includes(key)) setAmbientMusic(isEnabled ? JOIN_THE_HUNT : null);
      this.render();
    };
    // Turning a switch off goes straight to apply. A refused request leaves the setting and the
    // drawn switch as they were.
    if (isEnabled && this.needsPermission()) askForNotices(apply);
    else apply();
  }

  /** Apple's phones keep notices back until the player allows them. */
  private needsPermission(): boolean {
    // Tests the page's tree, not the tapped key: with isNotificationsEnabled at the top level,
    // turning on any switch of that page asks first.
    return (
      Client.isNative() && Client.isiOS() && this.settings.isNotificationsEnabled !== undefined
    );
  }
}

function askForNotices(granted: () => void): void {
  LocalNotification.requestPermission(isGranted => {
    if (isGranted) granted();
    else
      showBox(
        "Notifications",
        "Your notifications are turned off in your device settings. Enable notifications through your device first!",
        { showCloseButton: true },
      );
  });
}
