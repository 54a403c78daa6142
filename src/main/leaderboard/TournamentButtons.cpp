/*
 * Makes the tournament's buttons for the lobby and for a machine, and holds the questions and
 * actions behind them. Both makers return an empty control while the tournament is disabled. The
 * actions open no dialog themselves: they dispatch an event on the bus, or show a tip if the
 * player's level is too low. In the lobby a waiting result goes before the board.
 */
#include "main/leaderboard/TournamentButtons.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/hints.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/LeaderBoardResultsEvent.h"
#include "main/leaderboard/events/LeaderBoardTimerEvent.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/views/HUDLeaderboardButton.h"
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client {

using leaderboard::TournamentButtons;
using leaderboard::events::LeaderBoardResultsEvent;
using leaderboard::events::LeaderBoardTimerEvent;
using leaderboard::events::LeaderDialogEvent;

namespace {

const LeaderBoardModel& tournament() {
    // Fetched anew on each call, so a changed minimum level or switch counts from the next
    // question on.
    return Core::injector->getInstance<LeaderBoardModel>();
}

}  // namespace

bool TournamentButtons::isOpen() {
    const PlayerData* const player = Core::userManager->currentPlayer();
    // Without a player the tournament counts as closed. The minimum itself is enough: with a
    // minimum of 10, level 10 is let in and level 9 is not.
    return player && player->getLevel()->get() >= tournament().tieredLeaderboardMinLevel;
}

bool TournamentButtons::hasResult() {
    const PlayerData* const player = Core::userManager->currentPlayer();
    return player && !player->lbr().isMissing();
}

void TournamentButtons::openResult() {
    Core::eventBus->dispatchEvent(LeaderBoardResultsEvent(LeaderBoardResultsEvent::OPEN_RESULTS_DIALOG));
}

void TournamentButtons::openBoards(std::string_view from) {
    if (isOpen()) {
        // Goes straight to the board's page and passes on where the tap came from.
        Core::eventBus->dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::OPEN, LeaderPages::BOARD, from));
    } else {
        const double level = tournament().tieredLeaderboardMinLevel;
        Gui::touchTip->openTip(Core::localString->loadNumber("Tournament unlocks at level {number}!", level));
    }
}

HudControl createMachineTournamentButton(const HudParts& parts) {
    // Asked once, when the button is made; a button that exists does not vanish if the setting
    // changes later.
    if (!tournament().enabled) return {};
    const auto button = create<leaderboard::views::HUDLeaderboardButton>(parts.textureGroup, parts.theme);
    const auto hint = cheststutorial::createHint(ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_INTRO);
    // The control is made from the button, and then its ui is replaced by a box that holds the
    // button and the tutorial's hint, so that the two are placed together.
    HudControl control(button);
    control.ui = with(create<UIBox>(), {button, parts.theme.styled(hint, "HUDLeaderboardButton_tutorial")});
    return control;
}

HudControl createLobbyTournamentButton(const HudParts& parts) {
    if (!tournament().enabled) return {};
    const auto button =
        parts.iconButton("LEADERBOARDS", SpecialisedButtonTypes::ICON_LEADERBOARD, ButtonIDs::UNDEFINED, [] {
            // Decided at the tap and not when the button is made: the same button leads to the
            // result while one is waiting, and to the board afterwards.
            TournamentButtons::hasResult() ? TournamentButtons::openResult() : TournamentButtons::openBoards("lobby");
        });
    const auto inbox = parts.theme.picture("leaderboard.hudbutton.inbox", "LobbyTournamentButton_inbox");
    // Sets the mark for the time before the first timer event; from then on each update asks
    // again.
    inbox->setVisible(TournamentButtons::hasResult());
    // The listener holds a plain pointer to the picture, so that it does not keep the picture
    // alive; the same pointer is given to the bus as the listener's owner.
    Core::eventBus->add(LeaderBoardTimerEvent::UPDATE, inbox.get(),
                        [inbox = inbox.get()] { inbox->setVisible(TournamentButtons::hasResult()); });
    return with(create<UIBox>(), {button->getUI(), inbox});
}

}  // namespace client
