#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::leaderboard::views {

// How the tournament has ended for the player, in the server's words.
class LeaderBoardResultsDialog : public TitleDialog {
public:
    LeaderBoardResultsDialog(std::string message, bool hasReward)
        : _message(std::move(message)), _hasReward(hasReward) {}

    void initialise() override;
    bool hasReward() const { return _hasReward; }

private:
    const std::string _message;
    const bool _hasReward;
};

}  // namespace client::leaderboard::views
