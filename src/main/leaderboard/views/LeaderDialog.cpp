#include "main/leaderboard/views/LeaderDialog.h"

#include "main/Core.h"
#include "main/leaderboard/views/TabPageInfo.h"
#include "main/leaderboard/views/TabPageLeaderboard.h"
#include "main/leaderboard/views/TabPagePerks.h"
#include "main/leaderboard/views/TabPageProfile.h"

namespace client::leaderboard::views {

namespace {

// The injector gives each page the models and services that its constructor names.
template <class... Pages>
std::vector<ui::tabs::TabbedDialog::Page> makePages() {
    return {Core::injector->instantiateUnmapped<Pages>()...};
}

}  // namespace

LeaderDialog::LeaderDialog(std::string_view page)
    : TabbedDialog(makePages<TabPageProfile, TabPageLeaderboard, TabPageInfo, TabPagePerks>(), page,
                   "leaderboard.leaderboard") {
    _pausesMachine = true;
}

}  // namespace client::leaderboard::views
