/*
 * Follows prize boxes from the spin that earns them through the tray and the unlocking to the
 * opened loot, and checks that the client's tray agrees with the server's. BoxesTest plays the
 * whole course in several screen shapes and takes pictures on the way. The TrayTest cases begin in
 * the middle: they write boxes straight into the server's player record before the game opens,
 * then try one situation such as a full tray, a slow reply or a restart. Both sides are watched,
 * the client through its ChestsModel and the server through its Boxes record.
 */
#include "main/chests/Tray.h"
#include "main/chests/events/ChestInfoEvent.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/events/PrizeBoxEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/chests/views/ChestsPanel.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "server/features/Boxes.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"

namespace {

using client::chests::views::ChestOpenDialog;
using support::Shape;

ChestsModel& tray() {
    return Core::injector->getInstance<ChestsModel>();
}

// The test is itself the visit, so its methods are called without an object in front. The surprise
// is set in the constructor, before anything is launched.
class BoxesTest : public testing::TestWithParam<Shape>, public support::MachineVisit {
protected:
    BoxesTest() { server.setSurprises({server::Surprise::BOXES}); }

    static const server::features::Boxes& boxesOf(server::Player& player) {
        return player.record<server::features::Boxes>();
    }

    // The third spin brings the box. The game is not brought to rest after it, so that the caller
    // can watch the announcement from its beginning.
    void winFirstBox() {
        for (int spins = 0; spins < 3; ++spins) {
            spin(LOSS);
            waitForReels();
            if (spins < 2) comeToRest();
        }
    }
    void picture(const std::string& name) { shoot("boxes-" + std::string(GetParam().name) + "-" + name); }
};

TEST_P(BoxesTest, ThreeSpinsBringABoxThatOpensThingByThing) {
    // The language has to be chosen before the game opens. One of the shapes thus also shows
    // whether longer words fit.
    if (GetParam().width == support::TABLET.width) language = "fr_FR";
    setLevel(20);
    open(GetParam());
    picture("counter");
    winFirstBox();
    waitUntil([] { return Core::dialogEngine->getActiveDialog() != nullptr; }, "the announcement");
    strip("boxes-" + std::string(GetParam().name) + "-award", 4.5, 12);
    // Both conditions are needed: the slot must hold the box, and its award must be over before
    // the tile is tapped.
    waitUntil([] { return !tray().isAwardedChestInProgress && !tray().chestSlots[0].isEmpty(); },
              "the box in the tray");
    run(1.5);
    picture("locked");

    tap("PrizeBox_0");
    // The value is the index of the slot that is being unlocked, so 0 stands for the first box and
    // not for none.
    waitUntil([] { return tray().bakingSlotInProgress == 0; }, "the unlock");
    run(1.5);
    picture("unlocking");
    tap("PrizeBox_0");
    const auto dialog = waitForDialog<ChestOpenDialog>();
    strip("boxes-" + std::string(GetParam().name) + "-open", 4, 16);
    picture("sticker");
    // The opening shows the first item by itself, so the taps begin with the second. The pauses
    // alternate between 3 and 0.3, which tries a tap after an item has settled as well as one that
    // comes early.
    for (std::size_t item = 1; item < dialog->lootItemsToShow().size(); ++item) {
        tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
        run(item % 2 == 0 ? 0.3 : 3);
    }
    run(2);
    picture("coins");
    tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
    waitForNoDialog();
    run(1);
    picture("empty");
    // The box is gone by now, so the same tile gives a tip instead of opening anything.
    tap("PrizeBox_0");
    run(0.5);
    picture("tip");
    expectBalancedBooks();
}

TEST(TrayTest, ABoxThatIsOpenedForChipsMakesRoomForTheNext) {
    support::MachineVisit visit;
    visit.server.setSurprises({server::Surprise::BOXES});
    visit.server.changePlayer([](server::Player& player) {
        auto& boxes = player.record<server::features::Boxes>();
        // The count of boxes won is set to match the tray, which is filled to its last slot.
        boxes.won = ChestsModel::SLOTS;
        for (int slot = 0; slot < ChestsModel::SLOTS; ++slot) {
            boxes.tray[slot] = {.type = "gold", .seconds = 3600, .loot = {.coins = 1000, .gems = 5}};
        }
    });
    visit.open();
    visit.play(support::MachineVisit::LOSS);
    EXPECT_TRUE(visit.shows("Full!"));
    visit.tap("BOXES");
    // The first box shows its offer, then the second is tapped while that is open. The Open that
    // follows belongs to the second.
    visit.tap("PrizeBox_0");
    visit.waitFor("Open Now");
    visit.tap("PrizeBox_1");
    visit.tap("Open");
    visit.waitForDialog<ChestOpenDialog>();
    EXPECT_EQ(support::Ear::volumeOf("BoxLandOpenS"), 1) << "the others fade out before it";
    visit.back();
    visit.waitForNoDialog();
    // One box less leaves a free slot, so the notice of a full tray has to disappear.
    EXPECT_FALSE(visit.shows("Full!"));
    visit.expectBalancedBooks();
}

TEST(TrayTest, ASlowUnlockDoesNotBringItBackOverTheShop) {
    support::MachineVisit visit;
    visit.server.changePlayer([](server::Player& player) {
        player.record<server::features::Boxes>().tray[0] = {.type = "gold", .seconds = 3600, .loot = {.coins = 1000}};
    });
    visit.open();
    // The reply is held back so that the shop can be opened between the tap on the box and the
    // unlock.
    visit.server.faults().add(
        {.kind = server::Fault::Kind::DELAY, .name = "startChestBake", .delay = std::chrono::seconds(2)});
    visit.tap("BOXES");
    visit.tap("PrizeBox_0");
    visit.tap("BUY");
    visit.waitUntil([] { return tray().bakingSlotInProgress == 0; }, "the unlock");
    visit.run(1);
    // The late reply updates the model, but may not bring the tray back to a player who has moved
    // on.
    EXPECT_FALSE(visit.shows("PrizeBoxTray"));
}

TEST(TrayTest, WhoOpensABoxSeesThatItIsUnderWay) {
    using client::ui::dialogs::loading::LoadingDialog;
    support::MachineVisit visit;
    visit.server.changePlayer([](server::Player& player) {
        auto& boxes = player.record<server::features::Boxes>();
        // A ready time of 1 is long past, so both boxes can be opened at once and without paying.
        for (int slot = 0; slot < 2; ++slot) boxes.tray[slot] = {.type = "gold", .seconds = 0, .ready = 1};
    });
    visit.launch();
    visit.tap("ButtonIDs_LOBBY_HUD_CHESTS_BTN");
    for (const int slot : {0, 1}) {
        const bool isSlow = slot == 1;
        if (isSlow) {
            visit.server.faults().add(
                {.kind = server::Fault::Kind::DELAY, .name = "openChest", .delay = std::chrono::seconds(3)});
        }
        visit.tap({"PrizeBox_" + std::to_string(slot)});
        // Remembers that the loading dialog was seen at some moment of the wait. It is gone again
        // when the box appears, so a check after the wait would miss it.
        bool hasWaited = false;
        visit.waitUntil(
            [&] {
                hasWaited = hasWaited || visit.dialog<LoadingDialog>();
                return visit.dialog<ChestOpenDialog>() != nullptr;
            },
            "the box");
        // A quick reply must open the box without a flicker of the loading dialog; the one held
        // back for 3 seconds must show it.
        EXPECT_EQ(hasWaited, isSlow);
        visit.back();
        visit.waitForNoDialog();
    }
    visit.expectBalancedBooks();
}

// The price falls with time, so both must have the same: also when the game has long run before it asks for it.
TEST(TrayTest, ABoxCostsTheSameOnBothSidesAfterARestart) {
    constexpr std::int64_t NOW = 1'700'000'000;
    support::MachineVisit visit;
    visit.server.setTime(NOW);
    visit.server.changePlayer([](server::Player& player) {
        player.record<server::features::Boxes>().tray[0] = {
            .type = "gold", .seconds = 3600, .ready = NOW + 640, .loot = {.coins = 1000}};
    });
    visit.launch();
    // The box has 640 seconds left at first and 640 - 120 = 520 after this step. The app is then
    // restarted, so it has to work out the remaining time with a clock that has run on.
    platform::Clock::step(2min);
    Core::app->restart();
    visit.waitUntilLoaded();
    const int gems = visit.server.player().gems;
    visit.tap("ButtonIDs_LOBBY_HUD_CHESTS_BTN");
    visit.tap("PrizeBox_0");
    visit.tap("Open");
    visit.waitForDialog<ChestOpenDialog>();
    // The server's price for the 520 seconds that remain is 2 gems. The check of the books at the
    // end then covers the client's side.
    EXPECT_EQ(visit.server.player().gems, gems - 2);
    visit.back();
    visit.waitForNoDialog();
    visit.expectBalancedBooks();
}

// Two quick taps: the first brings up the announcement, which opens only after the next frame.
TEST(TrayTest, ASpinThatOvertakesItsAnnouncementLosesNoBox) {
    support::MachineVisit visit;
    visit.server.setSurprises({server::Surprise::BOXES});
    visit.setLevel(20);
    visit.open();
    const auto& tray = Core::injector->getInstance<ChestsModel>();
    for (int spins = 0; spins < 2; ++spins) visit.play(support::MachineVisit::LOSS);
    visit.spin(support::MachineVisit::LOSS);
    // This is the narrow moment in which the box has been awarded and is no longer pending.
    // Waiting for the game to rest would miss it.
    visit.waitUntil([&] { return tray.awardedChestSlotVO && !tray.isAwardedChestPending; }, "the announcement");
    visit.force(support::MachineVisit::LOSS);
    // The spin must really be accepted here, or the test would not show that a box survives being
    // overtaken.
    EXPECT_TRUE(visit.machine().executeSpinProgress());
    visit.comeToRest();
    EXPECT_FALSE(tray.chestSlots[0].isEmpty());
    visit.expectBalancedBooks();
}

// To a player who wants no announcements.
TEST(TrayTest, TheButtonTellsOfABoxThatCameInSilence) {
    support::MachineVisit visit;
    visit.server.setSurprises({server::Surprise::BOXES});
    visit.server.changePlayer([](server::Player& player) {
        auto& boxes = player.record<server::features::Boxes>();
        boxes.won = ChestsModel::SLOTS - 1;
        // One spin short of the next box, so the single loss played below brings it. Slot 0 is
        // left free for it, and the tray is full afterwards.
        boxes.spins = server::economy::SPINS_TO_BOX[boxes.won] - 1;
        for (int slot = 1; slot < ChestsModel::SLOTS; ++slot) boxes.tray[slot] = {.type = "gold", .seconds = 3600};
    });
    visit.open();
    using client::chests::events::ChestSettingsEvent;
    Core::eventBus->dispatchEvent(ChestSettingsEvent(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE, false));
    const auto& tray = Core::injector->getInstance<ChestsModel>();
    std::string shown;
    const auto listener = create<Object>();
    // The type is read at the moment of the event, as that is when the button takes it for its
    // display.
    Core::eventBus->add(client::chests::events::PrizeBoxEvent::FLY_TO_TRAY_FINISHED_SILENT, listener.get(),
                        [&] { shown = tray.nextBoxAwardedType; });
    visit.play(support::MachineVisit::LOSS);
    EXPECT_TRUE(visit.shows("Full!"));
    EXPECT_EQ(shown, visit.server.player().record<server::features::Boxes>().next);
}

// What the server deals at level 100 and 30, in each state and at rest.
TEST(TrayTest, LongNumbersStayOnTheirTiles) {
    constexpr std::int64_t NOW = 1'700'000'000;
    support::MachineVisit visit;
    visit.server.setTime(NOW);
    visit.server.changePlayer([](server::Player& player) {
        auto& tray = player.record<server::features::Boxes>().tray;
        // Three states side by side: this box has not been started, the next has 7000 seconds to
        // go, and the third has been ready for 10 seconds. The fourth slot stays empty.
        tray[0] = {
            .type = "diamond", .seconds = 86400, .loot = {.coins = 2'500'000, .stickers = std::vector<int>(45, 1)}};
        tray[1] = {.type = "emerald", .seconds = 7200, .ready = NOW + 7000, .loot = {.coins = 20'000}};
        tray[2] = {.type = "silver", .seconds = 600, .ready = NOW - 10, .loot = {.coins = 100}};
    });
    visit.open(support::TABLET);
    visit.run(6);
    visit.shoot("tray-notice");
    visit.tap("BOXES");
    visit.run(1);
    visit.shoot("tray-numbers");
    client::chests::views::ChestsPanel& panel = *client::chests::Tray::panel;
    panel.disableSlotsOnSpin();
    visit.shoot("tray-disabled");
    // This box is ready, but while the slots are disabled a tap on it gives the tip and does not
    // open it.
    visit.tap("PrizeBox_2");
    EXPECT_TRUE(visit.shows("Prize boxes are awarded every 100 spins."));
    visit.tap("Chip Balance");  // anywhere beside the tiles
    EXPECT_FALSE(visit.shows("Prize boxes are awarded every 100 spins."));
    panel.enableSlotsOnSpin();

    // Wider now, and closed by a touch beside it all the same.
    visit.stage->resize(support::LONG_PHONE.width, support::LONG_PHONE.height);
    visit.run(0.5);
    // The width is read after the resize, so the touch lands near the new right edge, beside the
    // tray.
    visit.tapAt({Core::screenWidth - 10, 100});
    EXPECT_FALSE(visit.shows("PrizeBoxTray"));

    using client::chests::events::ChestInfoEvent;
    // The empty slot comes first. The dialog for slot 0 stays open for the picture and would
    // otherwise hide whether slot 3 had opened one.
    for (const int slot : {3, 0}) {
        Core::eventBus->dispatchEvent(ChestInfoEvent(ChestInfoEvent::OPEN, slot));
        visit.run(1);
        EXPECT_EQ(visit.dialog() != nullptr, slot == 0) << "the last place is empty";
    }
    visit.shoot("tray-info");
}

// Runs the whole course once for each shape, with the shape's name in the name of the test.
INSTANTIATE_TEST_SUITE_P(Shapes, BoxesTest, support::SHAPES, support::shapeName);

}  // namespace
