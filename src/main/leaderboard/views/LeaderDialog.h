#pragma once
#include "main/ui/tabs/TabbedDialog.h"

namespace client::leaderboard::views {

// All about the tournament: the boards, how it is played, and what the tiers bring.
class LeaderDialog : public ui::tabs::TabbedDialog {
public:
    explicit LeaderDialog(std::string_view page);
};

}  // namespace client::leaderboard::views
