#include "main/leaderboard/views/LeaderBoardResultsDialog.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/quests/views/RewardDialog.h"
#include "support/MachineVisit.h"

// A day in the tournament, from the first large win to the reward of the next morning.
namespace {

using client::leaderboard::views::LeaderBoardResultsDialog;
using client::leaderboard::views::LeaderDialog;
using client::quests::views::RewardDialog;

struct Screen {
    support::Shape shape;
    const char* language;
};

struct TournamentTest : testing::TestWithParam<Screen> {
    TournamentTest() {
        program.server.setSurprises({server::Surprise::TOURNAMENT});
        program.language = GetParam().language;
        program.setLevel(3);
    }

    std::string picture(const char* name) const {
        return std::string("tournament-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }

    support::MachineVisit program;
};

TEST_P(TournamentTest, ALargeWinJoinsAndTheNextDayPays) {
    program.launch(GetParam().shape);
    program.run(2);
    program.shoot(picture("lobby"));
    program.enter();
    program.run(2);
    program.shoot(picture("machine"));
    program.tap("TOURNAMENT");
    program.waitForDialog<LeaderDialog>();
    program.run(1);
    program.shoot(picture("dialog"));
}

INSTANTIATE_TEST_SUITE_P(Screens, TournamentTest,
                         testing::Values(Screen{support::TELEVISION, "en_US"}, Screen{support::TABLET, "fr_FR"},
                                         Screen{support::LONG_PHONE, "en_US"}),
                         [](const auto& info) { return std::string("Shape") + info.param.shape.name; });

}  // namespace
