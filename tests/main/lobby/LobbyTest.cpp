/*
 * Tests the lobby as a player uses it: tiles, pages, filters, unlocking, adverts and the tutorial.
 * A test first shapes the server's catalogue and then enters, because the client takes its
 * machines when it starts. Where opening a machine would end the test, the choices are noted in a
 * list and compared at the end. Several tests start the client again to see what has been kept by
 * the server or on the device. One test leaves the screen aside and feeds lists straight to the
 * filterer.
 */
#include <gtest/gtest.h>

#include "base/Gate.h"
#include "base/Json.h"
#include "main/app/RtAppMain.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CrossPromoMachineThemeData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/theming/buttons/ButtonIDs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterer.h"
#include "main/unlocking/UnlockingHelpers.h"
#include "platform/web/Browser.h"
#include "server/Game.h"
#include "support/Program.h"
#include "zel/sound/SoundPlayList.h"

namespace {

using namespace client::ui::panels::lobby::machineselector;
using Filters = MachineSelectorFilterTypes;

// The first name belongs to the real machine. The others are dealt to the copies that
// fillCatalogue() makes.
constexpr std::array TILE_NAMES{"floral",  "dorezudazadov",  "ashtaria2",   "circus",
                                "pirates", "theridurazoz3r", "royalribbit", "darkembrace"};

class LobbyTest : public testing::Test {
protected:
    static constexpr int FIRST_ID = 101;  // the real machine stands before it

    // Of the real machines only the first stays, so that a new one moves no tile here.
    void SetUp() override {
        // The loop runs over a copy of the map, since removing an entry from the catalogue would
        // spoil an iterator into it.
        program.server.with([](server::Game& game) {
            for (const auto& [id, machine] : std::map(game.catalogue.all())) {
                if (id != 12) game.catalogue.remove(id);
            }
        });
    }

    // 28 entries. The first page has every state of a tile; from the sixth on all are locked, for 1, 2, 3 ... keys.
    void fillCatalogue() {
        // Places 2 to 28 are copies of machine 12 that differ in what is set here; with the
        // original they make 28 entries. At eight to a page that is four pages, the last half
        // full.
        program.server.with([](server::Game& game) {
            for (int place = 2; place <= 28; ++place) {
                server::Machine machine = game.catalogue.at(12);
                machine.id = FIRST_ID + place - 2;
                // The extra (place - 1) / 8 moves the names on by one on each page, so the same
                // tile does not stand at the same spot. Place 8 gives 7, "darkembrace"; place 9
                // gives (8 + 1) % 8 = 1, "dorezudazadov".
                machine.name = TILE_NAMES[static_cast<std::size_t>((place - 1 + (place - 1) / 8) % 8)];
                machine.title = machine.name;
                machine.place = place;
                // Places up to 5 cost nothing. Place 6 costs one key and opens by itself at level
                // 6, place 7 two keys and level 11, place 8 three keys and level 16.
                machine.keys = std::max(place - 5, 0);
                machine.unlockLevel = 1 + 5 * machine.keys;
                // Clears what was copied from machine 12, so that a tile has just the marks given
                // below.
                machine.tile = Value::object();
                if (place == 2) machine.tile.set("isFeatured", "1");
                if (place == 3) machine.tile.set("isGameOfTheDay", "1");
                if (place == 4) machine.tile.set("minRealAppVer", "99.0.0");
                if (place == 5) machine.release = std::numeric_limits<std::int32_t>::max();
                if (place == 6) machine.tile.set("badges", Value::list({"new"}));
                game.catalogue.add(machine);
            }
        });
    }

    void enter(const support::Shape& shape = support::TELEVISION, int keys = 0) {
        // The keys are given before the launch, so the client has them from its first answer on.
        program.server.changePlayer([keys](server::Player& player) { player.keys = keys; });
        program.launch(shape);
        program.waitForNoDialog();
    }

    // In place of opening machines, their ids are noted.
    std::vector<int>& noteChoices() {
        // The lobby's own listeners go first; with them still there a tap would open the machine
        // and leave the lobby. The returned reference is to the member, so a test can hold it and
        // see later taps.
        Gui::lobby->signalThemeSelected.removeAll();
        Gui::lobby->signalThemeSelected.add(
            listener.get(), [this](const MachinesModel::Playable& machine) { _chosen.push_back(machine->getId()); });
        return _chosen;
    }

    // Pages are counted from 1.
    static int page() { return Gui::lobby->lobbyMachineSelectComponent().getNavigator().getPage(); }
    // Asked for anew at each call, since tests read it again after the client has been started
    // anew.
    static MachineSelectorModel& model() { return Core::injector->getInstance<MachineSelectorModel>(); }

    support::Program program;
    // Owns the tests' connections to signals, so it has to live as long as they are wanted.
    const std::shared_ptr<Object> listener = create<Object>();

private:
    std::vector<int> _chosen;
};

TEST_F(LobbyTest, AMachineThatIsReleasedLaterDoesNotOpen) {
    program.server.with([](server::Game& game) {
        server::Machine later = game.catalogue.at(12);
        later.id = FIRST_ID;
        later.name = later.title = "bridalbliss";
        later.place = 2;
        later.release = std::numeric_limits<std::int32_t>::max();
        game.catalogue.add(later);
    });
    enter();
    program.run(1);
    program.shoot("lobby");
    EXPECT_EQ(program.textOf("Level"), "1");
    // Two tiles fit on one page, so there is nowhere to turn to.
    EXPECT_FALSE(program.shows("NextPage"));
    EXPECT_EQ(support::Sight().find("Padlock").size(), 1u);

    // Taken after the pictures and before the first tap, so that no tap can open a machine.
    const auto& chosen = noteChoices();
    program.tap("Tile_bridalbliss");
    program.waitFor("This machine is coming soon!");
    program.tap("Tile_floral");
    program.tap("Tile_floral");
    EXPECT_EQ(chosen, std::vector{12}) << "the second tap comes too late";
}

TEST_F(LobbyTest, ATileOpensItsMachineAndTheLobbyReturnsWithAnotherTrack) {
    fillCatalogue();
    enter(support::TELEVISION, 1);
    program.run(2);
    // Kept so that the track after the return can be compared with the one before the machine.
    const auto builtIn = Core::lobbyMusicPlayList->current_snd();
    EXPECT_TRUE(builtIn->isPlaying());
    program.tap("Tile_floral");
    program.waitFor("SPIN");
    EXPECT_FALSE(program.shows("Lobby"));
    program.waitFor("HomePadlock");

    program.tap(ButtonIDs::MACHINE_HUD_PANEL_BOTTOM_LOBBY_BTN);
    // The visit to the machine has put it into this selection, which would be refused if it were
    // empty.
    program.tap("Recent");
    program.run(0.2);
    program.shoot("lobby-recent");
    EXPECT_NE(Core::lobbyMusicPlayList->current_snd(), builtIn);
    EXPECT_TRUE(Core::lobbyMusicPlayList->current_snd()->isPlaying());
    for (const char* button : {"INFO", Gui::CONTAINER_ID_SETTINGS_BUTTON}) {
        program.tap(button);
        program.waitForDialog<DisplayDialog>();
        program.back();
        program.waitForNoDialog();
    }
    program.tap("Tile_floral");
    program.waitFor("SPIN");
}

TEST_F(LobbyTest, IsFilledAlsoAfterAStartStraightIntoAMachine) {
    // The client goes past the lobby at its start, so the tiles have to be filled in when the
    // machine is left.
    program.server.configure("bootGame", "12");
    enter();
    program.waitFor("SPIN");
    program.tap(ButtonIDs::MACHINE_HUD_PANEL_BOTTOM_LOBBY_BTN);
    program.waitFor("Tile_floral");
    program.waitFor("5 Reel");

    // No machine has this id, so the client has to fall back to the lobby.
    program.server.configure("bootGame", "404");
    program.comeBack();
    EXPECT_TRUE(program.canTap("Tile_floral")) << "a machine that there isn't";
}

TEST_F(LobbyTest, FitsEveryScreenInFrench) {
    fillCatalogue();
    program.language = "fr_FR";
    for (const support::Shape& shape : {support::TELEVISION, support::TABLET, support::LONG_PHONE}) {
        enter(shape, 2);
        program.run(0.5);
        program.shoot(std::string("lobby-full-") + shape.name);
        // Each shape has its own launch, so the program is ended before the next enter().
        program.end();
    }
}

TEST_F(LobbyTest, FollowsTheSizeOfItsWindow) {
    fillCatalogue();
    enter();
    // One running client is resized here, where the test above starts anew for each shape. The
    // television comes last, so the lobby must also find its way back to the shape it began with.
    for (const support::Shape& shape : {support::TABLET, support::LONG_PHONE, support::TELEVISION}) {
        base::Gate::enter([&] { program.stage->resize(shape.width, shape.height); });
        program.run(0.5);
        program.shoot(std::string("lobby-resized-") + shape.name);
        for (const char* control : {"INFO", "GOALS", "BOXES", "BUY", "Balance", "KeyMeter", "Page2", "NextPage"}) {
            EXPECT_TRUE(program.canTap(control)) << control << " at " << shape.name;
        }
    }
}

TEST_F(LobbyTest, PagesTurnByFingerArrowsAndNumbers) {
    fillCatalogue();
    enter();
    const auto& chosen = noteChoices();
    // Remembered so that the end of the test can tell whether the page has come back to exactly
    // the same spot.
    const double home = program.boundsOf("Tile_floral").x;
    // The rows build on each other: each drag starts from the page that the one before has left.
    // Both distance and speed count. 120 in 0.8 seconds is 150 a second and returns, 300 in one
    // second turns by its length, and 50 in 0.1 seconds is 500 a second and turns by its speed.
    const struct {
        const char* what;
        double by;
        double seconds;
        int page;
    } drags[] = {
        {"nothing lies before the first", 300, 0.4, 1},
        {"a short, slow drag returns", -120, 0.8, 1},
        {"a long one turns", -300, 1, 2},
        {"so does a flick", -50, 0.1, 3},
        {"to the last", -50, 0.1, 4},
        {"and no further", -50, 0.1, 4},
        {"but back", 50, 0.1, 3},
    };
    for (const auto& drag : drags) {
        program.dragAt({480, 150}, {drag.by, 0}, drag.seconds);
        // Lets the page come to rest, otherwise the next drag would catch it in motion.
        program.run(0.6);
        EXPECT_EQ(page(), drag.page) << drag.what;
    }
    EXPECT_TRUE(chosen.empty()) << "a drag is no tap";

    // The drags have ended on page 3, so this leads to the last one. The arrows carry the numbers
    // of the pages they lead to, hence "3" on the one that goes back.
    program.tap("NextPage");
    program.strip("lobby-turn", 0.4);
    EXPECT_EQ(program.textOf("PreviousPage"), "3");
    EXPECT_FALSE(program.shows("NextPage"));
    program.shoot("lobby-last-page");

    // The second tap comes while the pages are still moving towards 2. The new goal must win, and
    // no part of the first movement may remain in the position.
    program.tap("Page2");
    program.run(0.1);
    program.tap("Page1");
    program.run(0.5);
    EXPECT_EQ(page(), 1);
    EXPECT_EQ(program.boundsOf("Tile_floral").x, home);
    EXPECT_EQ(program.textOf("NextPage"), "2");
}

TEST_F(LobbyTest, AKeyFliesAndTheLockOpensForGood) {
    fillCatalogue();
    enter(support::TELEVISION, 2);
    const auto& chosen = noteChoices();
    const auto& helpers = Core::injector->getInstance<client::unlocking::UnlockingHelpers>();
    EXPECT_TRUE(helpers.userCanUnlockMachine());
    // This tile is at place 8 and costs three keys. He has two, so he is told so and nothing is
    // spent.
    program.tap("Tile_darkembrace");
    program.waitFor("You need keys *");
    program.shoot("lobby-needs-keys");
    program.run(6.5);

    // Place 7 costs exactly his two keys. The tap on the open machine follows at once, while the
    // key is on its way, and must come to nothing.
    program.tap("Tile_royalribbit");
    program.tap("Tile_floral");
    program.strip("lobby-unlock", 2.2, 12);
    EXPECT_TRUE(chosen.empty()) << "no tile answers while the key flies";
    EXPECT_EQ(program.textOf("KeyMeter"), "0");
    EXPECT_EQ(program.server.player().keys, 0);
    // With the last key gone, neither the shine on a tile nor the helper may promise another
    // unlock.
    EXPECT_FALSE(program.shows("Sheen") || helpers.userCanUnlockMachine());
    // The same tile is now an ordinary one and opens its machine: place 7 has the id 101 + 7 - 2 =
    // 106.
    program.tap("Tile_royalribbit");
    EXPECT_EQ(chosen, std::vector{FIRST_ID + 5});

    // A fresh start takes the state from the server, so this shows that the unlock was not just
    // drawn.
    program.comeBack();
    EXPECT_TRUE(Core::injector->getInstance<MachinesModel>().getThemeDataById(FIRST_ID + 5)->isPlayable());
}

TEST_F(LobbyTest, AnUnlockThatIsCutShortLeavesNoTileDead) {
    fillCatalogue();
    enter(support::TELEVISION, 1);
    // Place 6 costs his one key. The restart follows before any frame has been run for the answer,
    // and the key must still be there afterwards.
    program.tap("Tile_theridurazoz3r");
    Core::app->restart();
    program.waitUntilLoaded();
    EXPECT_EQ(program.textOf("KeyMeter"), "1");

    program.tap("Tile_theridurazoz3r");
    program.tap("Page4");  // the tile is on no page when the answer comes
    program.run(1.5);
    program.tap("Page1");
    program.run(0.5);
    EXPECT_EQ(program.textOf("KeyMeter"), "0");
    // Place 6 is open now. Locks remain on place 5, which is released later, and on places 7 and
    // 8, which want keys.
    EXPECT_EQ(support::Sight().find("Padlock").size(), 3u);
}

TEST_F(LobbyTest, AMachineForANewerAppAsksForTheUpdate) {
    fillCatalogue();
    enter();
    const auto& chosen = noteChoices();
    // Counts the pages that would be opened outside the game.
    int storeVisits = 0;
    platform::web::Browser::signalOpened.add(listener.get(), [&] { ++storeVisits; });
    for (const char* answer : {"Cancel", "Update Now"}) {
        // Checked at the start of both passes, so the second one also proves that "Cancel" has
        // opened nothing.
        EXPECT_EQ(storeVisits, 0);
        program.tap("Tile_circus");
        program.waitForDialog<client::ui::dialogs::alert::VarDialog>();
        program.shoot("lobby-update");
        program.tap(answer);
        program.waitForNoDialog();
    }
    EXPECT_EQ(storeVisits, 1);
    EXPECT_TRUE(chosen.empty());
}

TEST_F(LobbyTest, AnEmptyFilterIsRefusedAndAGoodOneIsKept) {
    fillCatalogue();
    enter();
    // Nothing has been played yet, so this selection is empty. The filter must stay where it was,
    // in the model and in the highlighted button, which is still left of "3 Reel".
    program.tap("Recent");
    program.waitFor("There are no machines in this selection");
    EXPECT_EQ(model().filterType, Filters::FIVE_REEL);
    EXPECT_LT(program.boundsOf(ButtonIDs::MACHINESELECTOR_FILTER_BTN_ACTIVE).x, program.boundsOf("3 Reel").x);

    // Makes the machine at place 2 count as recently used without a visit to it.
    Core::injector->getInstance<MachinesModel>().getThemeDataById(FIRST_ID)->loadMachineData();
    // The filter is chosen from page 3 although its list has a single page, so the lobby has to go
    // back to page 1.
    program.tap("Page3");
    program.tap("Recent");
    program.run(0.5);
    EXPECT_EQ(page(), 1);
    EXPECT_TRUE(program.shows("Tile_dorezudazadov") && !program.shows("Tile_floral"));

    // The choice survives a new start as long as the server names no filter of its own.
    program.comeBack();
    EXPECT_EQ(model().filterType, Filters::RECENT);
    // The value is itself JSON, hence the quotes inside the raw string. The machines are copies of
    // one with five reels, so the selection named here is empty and the usual one is taken, not
    // the stored RECENT.
    program.server.configure("machineSelectorFilterType", R"("MachineSelectorFilterTypes_THREE_REEL")");
    program.comeBack();
    EXPECT_EQ(model().clientCookieFilterType(), Filters::FIVE_REEL) << "the server's wins, and is empty";
}

TEST_F(LobbyTest, TilesAreSortedFixedAndDealt) {
    enter();
    // Small letters are machines, capitals are adverts, and the expected string gives the tiles in
    // their order. fixedPosition counts from 0: with 3, "b" comes fourth. A position beyond the
    // list drops the tile, and of two tiles at one position the later stays. Adverts are dealt in
    // turn, "A" and "C" to three reels and "B" to five. A name without a tile is left out.
    const struct {
        const char* entries;
        std::string_view filter;
        const char* listed;
    } cases[] = {
        {R"([{"nName":"b","tileSortID":2},{"nName":"a","tileSortID":1},{"nName":"x","name":"no tile"}])", Filters::ALL,
         "ab"},
        {R"([{"nName":"a"},{"nName":"b","fixedPosition":3},{"nName":"c"},{"nName":"d"}])", Filters::FIVE_REEL, "acdb"},
        {R"([{"nName":"a","fixedPosition":9},{"nName":"b"},{"nName":"c"}])", Filters::FIVE_REEL, "bc"},
        {R"([{"nName":"a","fixedPosition":2},{"nName":"b","fixedPosition":2},{"nName":"c"}])", Filters::FIVE_REEL,
         "cb"},
        {R"([{"nName":"A","clickURL":""},{"nName":"B","clickURL":""},{"nName":"C","clickURL":""},{"nName":"m"}])",
         Filters::FIVE_REEL, "Bm"},
        {R"([{"nName":"A","clickURL":""},{"nName":"B","clickURL":""},{"nName":"C","clickURL":""},{"nName":"m"},
             {"nName":"s","template":"theridurazoz3r"},{"nName":"w","template":"wildcometstar"}])",
         Filters::THREE_REEL, "ACsw"},
    };
    const client::common::machines::MachinesHelpers helpers;
    for (const auto& [entries, filter, listed] : cases) {
        // A new model for each case, so no machine of the case before is left in the list.
        MachinesModel machines;
        machines.init();
        const Value records = base::json::parse(entries).value();
        for (Value record : records.items()) {
            // Rows that give no name get one that has a tile, otherwise they would be left out
            // like "no tile" in the first case.
            if (!record.has("name")) record.set("name", "floral");
            // The mere presence of the key makes an advert; in the cases above it is empty.
            if (record.has("clickURL")) {
                machines.addMachine(create<client::data::CrossPromoMachineThemeData>(record, helpers));
            } else {
                machines.addMachine(
                    create<PlayableMachineThemeData>(record, helpers, *Core::machineUseCookie, *Core::settings));
            }
        }
        std::string names;
        for (const auto& entry : MachineSelectorFilterer(machines).getFilteredList(filter)) {
            names += entry->getMachineName();
        }
        EXPECT_EQ(names, listed) << entries;
    }
}

TEST_F(LobbyTest, AnAdvertOpensOnlyWebPages) {
    // One address for a store and one for the web. Both adverts are tapped, and the list must hold
    // the second alone.
    program.server.configure("machines", R"({
        "1": {"type": "crosspromo", "name": "pirates", "clickURL": "market://details"},
        "2": {"type": "crosspromo", "name": "circus", "clickURL": "https://example.org/other"}})");
    enter();
    std::vector<std::string> opened;
    platform::web::Browser::signalOpened.add(listener.get(), [&](const std::string& url) { opened.push_back(url); });
    program.tap("Advert_pirates");
    // The two adverts stand under different filters, so the selection is changed between the taps.
    program.tap("3 Reel");
    program.tap("Advert_circus");
    program.shoot("lobby-advert");
    EXPECT_EQ(opened, std::vector<std::string>{"https://example.org/other"});
}

TEST_F(LobbyTest, TheTutorialPointsAtTheFirstPage) {
    fillCatalogue();
    enter();
    using Stages = client::cheststutorial::enums::ChestTutorialStageTypeEnum;
    using StageEvent = client::cheststutorial::events::ChestStagedTutorialEvent;
    // The stage is set when the lobby is already on the screen. Taking its UI off and adding it
    // again below makes the lobby look at the stage as if it had just appeared.
    Core::injector->getInstance<ChestTutorialModel>().stagesRemaining = {{Stages::MACHINEPICK}};
    // The parent must be fetched before the removal, for afterwards the UI has none to ask for.
    UIGroup& screens = *Gui::lobby->getUI()->getParent();
    Gui::lobby->getUI()->remove();
    screens.addChild(Gui::lobby->getUI());
    program.run(0.9);
    program.shoot("lobby-tutorial");
    EXPECT_TRUE(program.shows("TutorialHand"));
    EXPECT_FALSE(program.shows("Balance") || program.shows("KeyMeter"));

    // The hand points at a tile of the first page, so it has to go when the page turns.
    program.tap("NextPage");
    EXPECT_FALSE(program.shows("TutorialHand"));
    // The bars stay hidden through the whole stage, also on other pages, and this event brings
    // them back.
    Core::eventBus->dispatchEvent(StageEvent(StageEvent::STAGE_DEACTIVATE, Stages::MACHINEPICK));
    EXPECT_TRUE(program.shows("Balance") && program.shows("KeyMeter"));
}

}  // namespace
