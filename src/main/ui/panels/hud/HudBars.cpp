#include "main/ui/panels/hud/HudBars.h"

namespace client {

HudControl createSignInButton(const HudParts& parts);
HudControl createKeyMeter(const HudParts& parts);
HudControl createLobbySettingsButton(const HudParts& parts);
HudControl createLobbyInfoButton(const HudParts& parts);
HudControl createHomeButton(const HudParts& parts);
HudControl createMachineSettingsButton(const HudParts& parts);

namespace ui::panels::hud {

namespace {

// Ornaments, where a bar has no buttons.
HudControl ornament(const HudParts& parts, const char* picture, const char* styleId, double width) {
    const auto place = with(create<UIBox>(), {parts.theme.picture(picture, styleId)});
    place->setFixedWidth(width);
    place->attachBottom();
    return place;
}

HudControl createLobbyCrest(const HudParts& parts) {
    const auto crest = parts.theme.picture("lobby.HudCrest");
    crest->attachBottom(10);
    return crest;
}

HudControl createHouseSign(const HudParts& parts) {
    return ornament(parts, "panels.machine.hud.BarSign", "UIObjectIDs_MACHINE_HUD_SIGN", 120);
}

HudControl createMachineCrest(const HudParts& parts) {
    return ornament(parts, "panels.machine.hud.BarCrest", "UIObjectIDs_MACHINE_HUD_CREST", 76);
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
    {.create = createLobbyCrest},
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
    {.create = createMachineCrest},
};

}  // namespace ui::panels::hud
}  // namespace client
