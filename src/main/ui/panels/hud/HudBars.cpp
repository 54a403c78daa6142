/*
 * Holds the tables that say which controls stand in which bar of the lobby and of a machine.
 * HudControls goes through a table in order, calls each row's function with the parts of the bar,
 * and leaves out a row whose function returns a control without a view. The order of the rows is
 * therefore the order on the screen. The tables hold just functions, flags and label texts, so no
 * control is made until a bar is built.
 */
#include "main/ui/panels/hud/HudBars.h"

#include "main/Core.h"

namespace client {

// These functions belong to namespace client, outside ui::panels::hud, and each definition must
// match its declaration here or the program will not link.
HudControl createSignInButton(const HudParts& parts);
HudControl createLobbyTournamentButton(const HudParts& parts);
HudControl createKeyMeter(const HudParts& parts);
HudControl createRequestsButton(const HudParts& parts);
HudControl createFriendsButton(const HudParts& parts);
HudControl createVideoButton(const HudParts& parts);
HudControl createLobbySettingsButton(const HudParts& parts);
HudControl createLobbyInfoButton(const HudParts& parts);
HudControl createNewsButton(const HudParts& parts);
HudControl createRateButton(const HudParts& parts);
HudControl createLobbyBuyButton(const HudParts& parts);
HudControl createGetCoinsButton(const HudParts& parts);
HudControl createAchievementRow(const HudParts& parts);
HudControl createGoalsButton(const HudParts& parts);
HudControl createPrizeBoxButton(const HudParts& parts);
HudControl createHomeButton(const HudParts& parts);
HudControl createPrizesButton(const HudParts& parts);
HudControl createMachineTournamentButton(const HudParts& parts);
HudControl createMachineSettingsButton(const HudParts& parts);
HudControl createMachineBuyButton(const HudParts& parts);

namespace ui::panels::hud {

// The key meter has two rows with opposite conditions, so one bar gets it from one of them: before
// the tournament button normally, after it in local mode. The mode is read when the bar is built,
// so a later change needs a new bar.
HudBars::Controls HudBars::LOBBY_TOP = {
    {.create = createSignInButton, .staysForPick = true},
    // Who is signed in has the keys first.
    {.create = [](const HudParts& parts) { return Core::localMode ? HudControl() : createKeyMeter(parts); }},
    {.create = createLobbyTournamentButton},
    {.create = [](const HudParts& parts) { return Core::localMode ? createKeyMeter(parts) : HudControl(); }},
    {.create = createRequestsButton},
    {.create = createFriendsButton},
    {.create = createVideoButton},
    {.create = createLobbySettingsButton, .staysForPick = true},
};
// No row here has staysForPick, so showForPick(true) on this table leaves its box empty.
HudBars::Controls HudBars::LOBBY_LEFT = {
    {.create = createGoalsButton}, {.create = createPrizeBoxButton},  {.create = createRateButton},
    {.create = createNewsButton},  {.create = createLobbyInfoButton},
};
HudBars::Controls HudBars::LOBBY_CENTER = {
    {.create = createLobbyBuyButton},
};
HudBars::Controls HudBars::LOBBY_RIGHT = {
    {.create = createGetCoinsButton},
};

HudBars::Controls HudBars::MACHINE_TOP_LEFT = {
    {.create = createHomeButton},
    {.create = createPrizesButton},
};
HudBars::Controls HudBars::MACHINE_SIDE = {
    {.create = createMachineTournamentButton},
};
HudBars::Controls HudBars::MACHINE_TOP_RIGHT = {
    {.create = createFriendsButton},
    {.create = createVideoButton},
    {.create = createMachineSettingsButton},
};
// The labels are keys that createLabels() passes through the localization. The lobby uses the same
// two functions without labels.
HudBars::Controls HudBars::MACHINE_LEFT = {
    {.create = createGoalsButton, .label = "GOALS"},
    {.create = createPrizeBoxButton, .label = "BOXES"},
};
HudBars::Controls HudBars::MACHINE_CENTER = {
    {.create = createMachineBuyButton},
};
HudBars::Controls HudBars::MACHINE_SHELF = {
    {.create = createAchievementRow},
};

}  // namespace ui::panels::hud
}  // namespace client
