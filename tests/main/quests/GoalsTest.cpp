/*
 * Plays the goals in the real game against a test server: stickers are dragged onto a card, the
 * full card pays, and badge, tray and list follow. launchWithStickers gives the player stickers,
 * and GoalsTest adds the edition, the names of pictures and the dragging on top of it. What a drag
 * has done is read mostly from the server's count of stickers, so a drop counts when the server
 * has taken the sticker. Other tests send events to the game directly or change the size of the
 * stage while a card is open.
 */
#include "machine/models/FreeSpinsModel.h"
#include "main/benefit/BenefitDialog.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/quests/events/QuestReplaceEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/AnnounceQuestCompleteDialog.h"
#include "main/quests/views/QuestDialog.h"
#include "main/quests/views/RewardDialog.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/ShopDialog.h"
#include "main/vibration/VibrateEvent.h"
#include "main/vibration/VibrationModel.h"
#include "server/Economy.h"
#include "server/features/QuestCards.h"
#include "server/features/Stickers.h"
#include "support/MachineVisit.h"

// Goals as a player meets them: from the button to the reward.
namespace {

using client::benefit::BenefitDialog;
using client::quests::views::AnnounceQuestCompleteDialog;
using client::quests::views::QuestDialog;
using client::quests::views::RewardDialog;
using server::Surprise;

// Launches first, then gives the stickers to the player on the server, and comes back so that the
// game loads them. Language, level and unlocked machines have to be set before the call.
void launchWithStickers(support::Program& program, const support::Shape& shape) {
    program.server.setSurprises({Surprise::CARDS});
    program.launch(shape);
    program.server.changePlayer([](server::Player& player) {
        auto& held = player.record<server::features::Stickers>();
        for (const int id : server::economy::FIRST_BOX_STICKERS) held.add(id, 1000 + id);
        // The last argument runs from 1 to 4, so the stickers differ: 10 gets 3, 11 gets 4 and 12
        // gets 1.
        for (int id = 10; id < 40; ++id) held.add(id, 1000, id % 4 + 1);
    });
    program.comeBack();
}

struct GoalsTest : testing::TestWithParam<support::Edition> {
    // The language is set before the launch, and the launch happens here, so a test body begins in
    // the lobby.
    GoalsTest() {
        program.language = GetParam().language;
        launchWithStickers(program, GetParam().shape);
    }

    std::string picture(const char* name) const {
        return std::string("goals-") + GetParam().shape.name + "-" + GetParam().language + "-" + name;
    }
    Point middleOf(const support::Query& what) { return program.boundsOf(what).middle(); }
    // dragAt wants a start and a distance: from (100, 500) to a slot at (300, 200) the distance is
    // (200, -300). Both places are read at the moment of the drag, so it also works after a
    // resize. The half second lets the drop settle and reach the server.
    void dragOnto(const std::string& sticker, const std::string& slot) {
        const Point from = middleOf(sticker);
        program.dragAt(from, middleOf(slot) - from);
        program.run(0.5);
    }
    // Sends one event of one finger and draws a frame, so the game handles the events one by one
    // and the gestures of two fingers can be interleaved.
    void touch(int finger, platform::window::PointerEvent::Kind kind, Point place) {
        program.touch(kind, place, finger);
        program.frame();
    }

    support::Program program;
};

// Fills the card of the first goal, collects the reward, and goes on from another goal to its
// machine, where a spin brings a sticker.
TEST_P(GoalsTest, StickersFillACardWhichPays) {
    program.run(1);
    program.shoot(picture("lobby"));
    program.tap("GOALS");
    program.waitForDialog<BenefitDialog>();
    program.run(4);
    program.shoot(picture("list"));
    program.tap(support::Query("Open").in("Goal_1"));
    program.waitForDialog<QuestDialog>();
    program.run(1);
    program.shoot(picture("card"));

    using client::vibration::VibrateEvent;
    int pulses = 0;
    const auto listener = create<Object>();
    // Counts the attempts to vibrate. The listener is a local object that lives until the end of
    // the test, as the subscription is tied to it.
    Core::eventBus->add(VibrateEvent::ATTEMPT, listener.get(), [&] { ++pulses; });

    const double coins = Core::userData->getPlayerData().getCoins()->get();
    // The slot wants another sticker, so this one must go back and the server must still count it.
    dragOnto("Sticker_2", "Slot_0");
    EXPECT_EQ(program.server.player().record<server::features::Stickers>().count(2), 1) << "a wrong slot";
    dragOnto("Sticker_1", "Slot_0");
    EXPECT_EQ(pulses, 0) << "he has not chosen any";
    // Switched on between two good drops: the first must stay silent and the second must give
    // exactly one pulse.
    Core::injector->getInstance<client::vibration::VibrationModel>().useVibration = true;
    dragOnto("Sticker_2", "Slot_1");
    EXPECT_EQ(pulses, 1);
    program.shoot(picture("applied"));
    EXPECT_EQ(program.server.player().record<server::features::Stickers>().count(2), 0);
    // A sticker pulled from its own slot onto one that does not take it comes off the card, and
    // the server counts it as the player's again.
    dragOnto("Slot_1", "Slot_3");
    EXPECT_EQ(program.server.player().record<server::features::Stickers>().count(2), 1) << "taken off again";
    dragOnto("Sticker_2", "Slot_1");
    dragOnto("Sticker_3", "Slot_2");
    dragOnto("Sticker_4", "Slot_3");
    // The fourth and last slot has been filled, so the card completes without a further tap.
    program.waitForDialog<AnnounceQuestCompleteDialog>();
    program.run(2);
    program.shoot(picture("complete"));
    program.waitForDialog<RewardDialog>();
    program.strip(picture("reward"), 8, 16);
    program.shoot(picture("rewarded"));
    program.tap("OK");
    program.waitForDialog<BenefitDialog>();
    program.run(4);
    program.shoot(picture("paid"));
    EXPECT_EQ(Core::userData->getPlayerData().getCoins()->get(), coins + 1000);
    // Compares all holdings, so that the stickers spent on the card and the reward paid for it
    // agree on both sides.
    EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    EXPECT_FALSE(program.shows("Goal_1"));

    program.tap(support::Query("GoalTile").in("Goal_3"));
    program.waitForNoDialog();
    program.waitFor("SPIN");
    program.run(6);
    program.shoot(picture("machine"));
    EXPECT_TRUE(program.shows("Achievement_*"));
    program.server.forceSpin(R"({"stickers": [-1]})");
    program.tap("SPIN");
    program.strip(picture("sticker"), 6);
    program.waitFor("SPIN");
    program.run(3);
    EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    program.tap("GOALS");
    program.waitForDialog<BenefitDialog>();
    program.back();
    program.waitForNoDialog();
}

// A suite of its own on the same fixture, so that it can run in one edition instead of all those
// of GoalsTest.
struct FingersTest : GoalsTest {};

// While one finger drags a sticker, a second tries to drag another and lets go. The first drag
// must go on and end in its slot.
TEST_P(FingersTest, ASecondFingerTakesNothingFromTheFirst) {
    using enum platform::window::PointerEvent::Kind;
    program.tap("GOALS");
    program.tap(support::Query("Open").in("Goal_1"));
    program.waitForDialog<QuestDialog>();
    const Point sticker = middleOf("Sticker_1");
    const Point other = middleOf("Sticker_10");
    touch(1, DOWN, sticker);
    // Each distance is measured from the start, so the finger lies 10, 20 and then 60 to the left.
    // Subtracting from 0.0 gives a double, which the braces take without narrowing.
    for (const int way : {10, 20, 60}) touch(1, MOVE, sticker + Point{0.0 - way, 0});
    touch(2, DOWN, other);
    touch(2, MOVE, other + Point{-30, 0});
    touch(2, UP, other);
    touch(1, MOVE, middleOf("Slot_0"));
    touch(1, UP, middleOf("Slot_0"));
    program.run(0.5);
    EXPECT_EQ(program.server.player().record<server::features::Stickers>().count(1), 0) << "it lies on the card";
}

// The card is opened on a long screen and the stage then becomes a tablet's, which scales the card
// down. The drop must be matched against the slots where they now lie.
TEST_P(FingersTest, AStickerFindsItsSlotOnACardThatANarrowerScreenHasShrunk) {
    program.stage->resize(support::LONG_PHONE.width, support::LONG_PHONE.height);
    program.tap("GOALS");
    program.tap(support::Query("Open").in("Goal_1"));
    program.waitForDialog<QuestDialog>();
    program.stage->resize(support::TABLET.width, support::TABLET.height);
    program.run(0.5);
    program.shoot(picture("narrowed"));
    dragOnto("Sticker_1", "Slot_0");
    EXPECT_EQ(program.server.player().record<server::features::Stickers>().count(1), 0) << "it lies on the card";
}

TEST(GoalsBadgeTest, HopsUnlessThePlayerWantsItStillAndRestsDuringFreeSpins) {
    using client::chests::events::ChestSettingsEvent;
    constexpr const char* badge = "GoalsBadge";
    support::MachineVisit program;
    program.setLevel(40);
    launchWithStickers(program, support::TELEVISION);
    program.enter();
    program.waitFor(badge);
    for (const bool hops : {false, true}) {
        Core::eventBus->dispatchEvent(ChestSettingsEvent(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE, hops));
        // Collects the different heights over 80 frames. A badge at rest leaves a single one in
        // the set, a hopping badge leaves several.
        std::set<double> heights;
        for (int frame = 0; frame < 80; ++frame, program.frame()) heights.insert(program.boundsOf(badge).y);
        EXPECT_EQ(heights.size() > 1, hops);
    }

    program.spin(program.FREE_SPINS);
    // The badge is looked for during a running free spin, since it should be gone just then and
    // return when the machine is at rest.
    program.waitUntil([&] { return program.machine().freeSpinsModel().turnFreeSpinCount == 1; }, "a free spin");
    EXPECT_FALSE(program.shows(badge));
    program.comeToRest();
    EXPECT_TRUE(program.shows(badge));

    program.tap("GOALS");
    program.waitForDialog<BenefitDialog>();
    program.back();
    program.waitForNoDialog();
    // After the list has been looked at, opening and closing the tray brings the badge's place
    // back into view, and it must stay empty.
    program.tap("BOXES");
    program.tap("PrizeBoxTray-CLOSE");
    program.run(0.5);
    EXPECT_FALSE(program.shows(badge)) << "he has looked at them";
}

TEST(AchievementsTest, TheTrayShowsThemAtTheNextMachineAfterFreeSpinsThatHeHasLeft) {
    support::MachineVisit program;
    program.setLevel(40);
    program.unlock(program.AMBER_SAVANNA);
    launchWithStickers(program, support::TELEVISION);
    program.enter(program.FLORAL);
    program.spin(program.FREE_SPINS);
    // Waits until a free spin is running and leaves in the middle, so the next machine is entered
    // with free spins left behind at the first.
    program.waitUntil([&] { return program.machine().freeSpinsModel().turnFreeSpinCount == 1; }, "a free spin");
    program.leave();
    program.enter(program.AMBER_SAVANNA);
    program.tap("BOXES");
    program.run(0.5);
    program.shoot("goals-tray");
    EXPECT_TRUE(program.shows(support::Query("Achievement_*").in("PrizeBoxTray")));
}

TEST(GoalsListTest, AReplacedCardGoesThoughHeLeafsOn) {
    using namespace client::quests::events;
    support::Program program;
    launchWithStickers(program, support::TELEVISION);
    const auto& cards = Core::injector->getInstance<client::quests::models::QuestsModel>();
    // Picks the first card whose endTime is -1; the launch must have dealt one, as the result is
    // used at once. The copy keeps the card at hand after the list has dropped it.
    const auto old = *std::ranges::find(cards.quests, -1, [](const Quest& card) { return card->endTime; });
    Core::eventBus->dispatchEvent(QuestReplaceEvent(QuestReplaceEvent::REPLACE_CONFIRMED, old));
    // Turns to the first card in the same moment, before the replacement can be answered. The old
    // card must leave the model all the same.
    Core::eventBus->dispatchEvent(QuestViewEvent(QuestViewEvent::VIEW, cards.quests.front()->id));
    program.waitUntil([&] { return !cards.getQuestByID(old->id); }, "the other card");
}

TEST(GoalsListTest, SaysThatMoreWillComeOnceAllAreDone) {
    support::Program program;
    program.language = "fr_FR";
    launchWithStickers(program, support::TABLET);
    program.server.changePlayer([](server::Player& player) {
        using server::features::Card;
        // Leaves the major cards alone, so the list has to fill the emptied places with its
        // promises of more. The game learns of it by coming back.
        std::erase_if(player.record<server::features::QuestCards>().cards,
                      [](const Card& card) { return card.type != Card::MAJOR; });
    });
    program.comeBack();
    program.tap("GOALS");
    program.waitForDialog<BenefitDialog>();
    program.run(2);
    program.shoot("goals-done");
    // The texts are asked for in English although the game runs in fr_FR.
    EXPECT_TRUE(program.shows("More tomorrow!"));
    EXPECT_TRUE(program.shows("More soon!"));
}

TEST(GoalsCardTest, TellsWhatIsMissingAndWhereItIsSold) {
    using client::shop::events::ShopStickersDataEvent;
    support::Program program;
    program.server.setSurprises({Surprise::CARDS});
    program.launch(support::TABLET);
    program.tap("GOALS");
    program.tap(support::Query("Open").in("Goal_1"));
    program.waitForDialog<QuestDialog>();
    const auto card = Core::injector->getInstance<client::quests::models::QuestsModel>().getQuestByID(1);
    const auto& missing = card->stickersRequired.front();
    // Puts an offer for the card's first missing sticker into the shop's model and announces it,
    // so the open card has to take up the news without being opened again.
    PurchaseStickersVO offer;
    offer.stickerVO = missing;
    offer.price = offer.amountLeft = 1;
    Core::injector->getInstance<ShopModel>().purchaseStickersVOs = {offer};
    Core::eventBus->dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::UPDATED));
    program.run(0.2);
    // The note about the shop must survive the widening of the stage, which lays the card out
    // anew.
    program.stage->resize(support::TELEVISION.width, support::TELEVISION.height);
    program.run(0.5);
    program.shoot("goals-card-widened");
    EXPECT_TRUE(program.shows("are available in the shop."));

    const std::string tip = missing->name + " (Common)";
    const Rectangle slot = program.boundsOf("Slot_0");
    // The slot has two targets. For one from (100, 200) to (180, 280), the tap at (170, 270) shows
    // the tip, and the one at (110, 210) opens the shop. The slot is measured after the resize.
    program.tapAt({slot.right() - 10, slot.bottom() - 10});
    program.run(0.2);
    EXPECT_TRUE(program.shows(tip));
    program.tapAt({slot.x + 10, slot.y + 10});
    program.waitForDialog<client::shop::views::ShopDialog>();
    // The tip was open when the shop was called, so it has to close by itself.
    EXPECT_FALSE(program.shows(tip)) << "over the shop";
}

INSTANTIATE_TEST_SUITE_P(Screens, FingersTest, testing::Values(support::Edition{support::TELEVISION, "en_US"}),
                         support::editionName);
// Three shapes, two of them in French, so that the layout is seen with other words as well as on
// other screens.
INSTANTIATE_TEST_SUITE_P(Screens, GoalsTest,
                         testing::Values(support::Edition{support::TELEVISION, "en_US"},
                                         support::Edition{support::TABLET, "fr_FR"},
                                         support::Edition{support::LONG_PHONE, "fr_FR"}),
                         support::editionName);

}  // namespace
