#include "main/ui/panels/hud/HudBars.h"

namespace client {

HudControl createSignInButton(const HudParts& parts);
HudControl createKeyMeter(const HudParts& parts);
HudControl createLobbySettingsButton(const HudParts& parts);
HudControl createLobbyInfoButton(const HudParts& parts);
HudControl createLobbyBuyButton(const HudParts& parts);
HudControl createGetCoinsButton(const HudParts& parts);
HudControl createHomeButton(const HudParts& parts);
HudControl createMachineSettingsButton(const HudParts& parts);
HudControl createMachineBuyButton(const HudParts& parts);

namespace ui::panels::hud {

namespace {

// An ornament, where the bar has no buttons.
HudControl createHouseSign(const HudParts& parts) {
    constexpr double WIDTH = 120;
    const auto place =
        with(create<UIBox>(), {parts.theme.picture("panels.machine.hud.BarSign", "UIObjectIDs_MACHINE_HUD_SIGN")});
    place->setFixedWidth(WIDTH);
    place->attachBottom();
    return place;
}

}  // namespace

HudBars::Controls HudBars::LOBBY_TOP = {
    {.create = createSignInButton, .staysForPick = true},
    {.create = createKeyMeter},
    {.create = createLobbySettingsButton, .staysForPick = true},
};
HudBars::Controls HudBars::LOBBY_LEFT = {
    {.create = createLobbyInfoButton},
};
HudBars::Controls HudBars::LOBBY_CENTER = {
    {.create = createLobbyBuyButton},
};
HudBars::Controls HudBars::LOBBY_RIGHT = {
    {.create = createGetCoinsButton},
};

HudBars::Controls HudBars::MACHINE_TOP_LEFT = {
    {.create = createHomeButton},
};
HudBars::Controls HudBars::MACHINE_TOP_RIGHT = {
    {.create = createMachineSettingsButton},
};
HudBars::Controls HudBars::MACHINE_LEFT = {
    {.create = createHouseSign},
};
HudBars::Controls HudBars::MACHINE_CENTER = {
    {.create = createMachineBuyButton},
};

}  // namespace ui::panels::hud
}  // namespace client
