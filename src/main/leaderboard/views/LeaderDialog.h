#pragma once
#include "main/leaderboard/views/ProfilePicture.h"
#include "main/ui/tabs/TabbedDialog.h"

namespace client::leaderboard::views {

// All about the tournament: the boards, how it is played, and what the tiers bring.
class LeaderDialog : public ui::tabs::TabbedDialog {
public:
    explicit LeaderDialog(std::string_view page);

    // On the tab of his profile the player sees himself.
    void updateTabICON(int avatar, const std::shared_ptr<platform::drawing::Bitmap>& photo);

private:
    std::shared_ptr<ProfilePicture> _tabPicture;
};

}  // namespace client::leaderboard::views
