/*
 * Checks the catalogue of machines that is built from the server's lists: order, unlocking, free
 * spins left behind, file addresses and the loading of one game. The fixture feeds JSON straight
 * to the command that fills the model. The last test runs a whole program with its server instead,
 * because it needs a real request and a second visit.
 */
#include <gmock/gmock.h>

#include "main/common/machines/GetMachineEvent.h"
#include "main/common/machines/MachinesModelServerDataLoadedCommand.h"
#include "main/managers/files/IFileManager.h"
#include "support/Backstage.h"
#include "support/Program.h"

namespace {

using namespace client::common::machines;
using support::json;
using testing::ElementsAre;
using Cell = PlayableMachineThemeData::Cell;

struct CatalogueTest : testing::Test, support::Backstage {
    // May be called repeatedly on the same model, and each call must bring the machines up to date
    // with its own lists. By default no spins are pending.
    void build(std::string_view list, std::string_view pending = "{}") {
        const MachinesModelDataEvent event(MachinesModelDataEvent::SERVER_DATA_LOADED, json(list), json(pending));
        create<MachinesModelServerDataLoadedCommand>(event, model, *bus, settings, helpers)->execute();
    }

    MachinesHelpers helpers;
    MachinesModel model;
};

TEST_F(CatalogueTest, ListsEveryTileInOrderAndKnowsWhatThePlayerUnlocked) {
    // Before the first list no machine is known, and asking for one throws.
    EXPECT_THROW(model.getThemeDataById(5), base::Error);
    // The unlocked machine is given as the text "12" and must still match the number 12 of egypt.
    // The boot variables have to be there before the list is built.
    Core::bootVars = json(R"({"u": {"a": "12"}})");
    build(R"([{"id": 5, "name": "floral", "template": "floral", "tileSortID": 5, "highLimit": true},
              {"type": "crosspromo", "name": "advert", "tileSortID": 1},
              {"id": 12, "name": "egypt", "template": "floral", "tileSortID": 2, "highLimit": "true", "prd": 1700000000}])");

    EXPECT_EQ(model.machineThemeDatas().size(), 3U);
    const auto floral = model.getThemeDataById(5);
    const auto egypt = model.getPlayableMachineDataByMachineIdName("egypt");
    // The advert has a tile, so it counts among the three above, but it cannot be played. The two
    // others keep the order of the server's list.
    ASSERT_THAT(model.playableMachineThemeDatas(), ElementsAre(floral, egypt));
    // Egypt comes first here though it is second in that list, in line with its tileSortID of 2
    // against 5.
    EXPECT_EQ(model.getFirstPlayableMachine(), egypt);
    EXPECT_EQ(model.getCurrentMachineId(), -1);
    EXPECT_TRUE(floral->getHighLimit() && floral->isUnlockable());
    // The text "true" is not taken for the boolean, so egypt has no high limit.
    EXPECT_TRUE(!egypt->getHighLimit() && egypt->isForceUnlocked());
    platform::Clock::step(1ms);
    EXPECT_TRUE(egypt->isReleased());
}

TEST_F(CatalogueTest, FreeSpinsThatWereLeftBehindWaitAtTheirBet) {
    // Each case gives the pending spins and what machine 7 must then hold. An empty list in place
    // of the object means none, and an entry for machine 8, which the catalogue lacks, does no
    // harm.
    const struct {
        const char* pending;
        int spins;
        // The total is b times l: 50 times 20 gives 1000, and 500,000,000 times 20 gives
        // 10,000,000,000, which needs 64 bits. A tbet takes precedence, so the third case gives
        // 900 and not 1000.
        std::int64_t bet;
        // Only positions given as a list become cells: [3, 1] does, while the bare 11 is passed
        // over.
        std::vector<Cell> wilds;
    } cases[] = {
        {R"({"ms": []})", 0, 0, {}},
        {R"({"ms": {"7": {"s": 10, "b": 500000000, "l": 20, "m": 2}}})", 10, 10'000'000'000, {}},
        {R"({"ms": {"7": {"s": 10, "b": 50, "l": 20, "tbet": 900}, "8": {"s": 1}}})", 10, 900, {}},
        {R"({"lws": {"7": {"s": 5, "b": 50, "l": 20, "wpos": {"a": [3, 1], "b": 11}}}})", 5, 1000, {{3, 1}}},
    };
    for (const auto& c : cases) {
        build(R"([{"id": 7, "template": "floral"}])", c.pending);
        const auto machine = model.getThemeDataById(7);
        EXPECT_EQ(machine->getWonFreeSpinCount(), c.spins) << c.pending;
        EXPECT_EQ(machine->getWonFreeSpinTotalBet(), c.bet) << c.pending;
        EXPECT_EQ(machine->getLockedWildPositions(), c.wilds) << c.pending;
    }
}

TEST_F(CatalogueTest, FilesGoByNameAndDeviceAndSomeNeedANewerGame) {
    Core::resourceDpi = "hdpi";
    Core::resourceSize = "large";
    Core::resourceFormat = "etc";
    // The proxy serves only the machine it names. Draft comes from there, while egypt keeps the
    // ordinary path.
    Core::config = json(R"({"proxyMachineFile": "draft", "proxyLocation": "http://desk"})");
    build(R"([{"id": 1, "name": "egypt", "template": "floral"},
              {"id": 2, "name": "draft", "template": "floral", "minRealAppVer": "3.10"}])");

    const auto egypt = model.getThemeDataById(1);
    const auto draft = model.getThemeDataById(2);
    EXPECT_EQ(egypt->getMachineUrl(), settings.getTextureAssetPath() + "machines/egypt_hdpi_large_etc.res");
    EXPECT_EQ(draft->getMachineXmlUrl(), "http://desk/machines/draft.xml");
    EXPECT_EQ(draft->getSymbolsTextureUrl(), "http://desk/machines/draft_hdpi_large_etc_prizes.ztex");
    // Without a minRealAppVer a machine asks for no update.
    EXPECT_FALSE(egypt->doesRequireUpdate());
    EXPECT_TRUE(draft->doesRequireUpdate());
}

TEST(Catalogue, AMachineLoadsItsGameFromTheServerAndRemembersTheUse) {
    support::Program program;
    program.server.configure("machines", R"({"7": {"id": 7, "name": "floral", "template": "floral"}})");
    program.server.addMessage("getMachine", [](server::Player&, const Value& request) {
        // The line count is the machine number from the request, so the 7 expected below proves
        // that the right number was sent. The second bet does not fit into 32 bits.
        return Value::object({{"maxLines", request["sm"]}, {"totalBetOpts", Value::list({70, 7'000'000'000})}});
    });
    // Looks the machine up at each use, because after comeBack() the program has a new model and
    // an earlier pointer would be out of date.
    const auto machine = [] { return Core::injector->getInstance<MachinesModel>().getThemeDataById(7); };
    program.launch();
    std::vector<std::string> heard;
    Core::eventBus->add(GetMachineEvent::PROCESS, Core::eventBus, [&] { heard.push_back("features"); });
    machine()->signalMachineDataLoaded.add(Core::eventBus, [&] { heard.push_back("screen"); });
    EXPECT_FALSE(Core::fileManager->isMachineLoaded(*machine()));

    machine()->loadMachineData();
    // A load that is cancelled and begun again must be heard once only, by the features before the
    // screen.
    machine()->cancelMachineDataLoad();
    machine()->loadMachineData();
    program.run(2);
    EXPECT_THAT(heard, ElementsAre("features", "screen"));
    EXPECT_EQ(machine()->getLineCount(), 7);
    EXPECT_THAT(machine()->getTotalBetOptionList(), ElementsAre(70, 7'000'000'000));
    // The reply names no levels for its bets. The list then holds eleven entries of -1, whatever
    // the number of bets.
    EXPECT_EQ(machine()->getTotalBetOptionLevelList(), std::vector(11, -1));

    program.comeBack();
    EXPECT_GT(machine()->getLastUse().count(), 0);
}

}  // namespace
