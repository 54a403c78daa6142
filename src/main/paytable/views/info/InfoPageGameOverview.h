/*
 * Gives the base class a title, a picture id and three captions about the tournament; layout and
 * scaling happen there.
 */
#pragma once
#include "main/paytable/views/info/BasePaytablePageSubPage.h"

namespace client::paytable::views::info {

// How the tournament is played.
class InfoPageGameOverview : public BasePaytablePageSubPage {
public:
    // The captions are passed untranslated, as activate() translates them.
    InfoPageGameOverview()
        : BasePaytablePageSubPage("Daily Slots Tournament", "dialogs.paytable.info.newTournamentInfo",
                                  {"Spin on any machine to score points.", "Climb the leaderboard before the day ends.",
                                   "The best players win rewards."}) {}
};

}  // namespace client::paytable::views::info
