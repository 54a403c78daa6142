/*
 * Tests the bars at the edge of the lobby and of a machine: the balance, the experience, keys,
 * notices and sale banners. A test changes the player's numbers, lets frames run for a measured
 * time and then reads the text on the screen. The experience is checked on two sides, the bar that
 * is still filling and the player's value, which follows later. Pieces that are shown outside
 * their usual screen get their ticks from the test. The last test runs a rotator by hand, without
 * a program.
 */
#include <gmock/gmock.h>

#include "base/Json.h"
#include "main/common/time/TimeManager.h"
#include "main/data/UserData.h"
#include "main/ui/dialogs/multiXp/MultiXpBuyDialog.h"
#include "main/ui/panels/coinsale/CoinSaleBannerPanel.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/getcoins/GetFreeChestLobbyButton.h"
#include "main/ui/panels/hud/BalanceXpPanel.h"
#include "main/ui/panels/hud/HudNotificationGroup.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/hud/IHudPanel.h"
#include "main/ui/panels/hud/TagWithText.h"
#include "main/ui/panels/hud/xp/XpBarComponent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "main/ui/panels/lobby/TutorialArrowsDisplay.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileIcon.h"
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemIconRotator.h"
#include "server/features/DoubleXp.h"
#include "support/Program.h"

namespace {

namespace coinsale = client::ui::panels::coinsale;
namespace getcoins = client::ui::panels::getcoins;
namespace hud = client::ui::panels::hud;
namespace lobby = client::ui::panels::lobby;

class HudTest : public testing::Test {
protected:
    // The program must be up before any of this, for player() reads from Core.
    void SetUp() override {
        program.launch();
        program.waitForNoDialog();
        // The lobby can be there while its splash still covers the tiles. A tile that can be
        // tapped shows that it has gone.
        program.waitUntil([this] { return program.canTap("Tile_floral"); }, "the lobby without its splash");
        // Levels of 100, 200, 300 ... points.
        for (int level = 1; level <= 5; ++level) {
            // Each pass hands over a list with a single level, so the levels are added or replaced
            // one by one.
            Value levels = Value::list();
            levels.push(Value::object({{"level", level}, {"xp", 100 * level}}));
            player().parseLevels(levels);
        }
        // The running value gets its limit by hand, to agree with the new 100 points of level 1.
        player().getXp()->setMax(100);
    }

    static PlayerData& player() { return Core::userData->getPlayerData(); }
    static const IThemeHelper& theme() { return Core::injector->getInstance<IThemeHelper>(); }
    static std::shared_ptr<TextureGroup> textures() { return sharedFrom(Core::persistanttextureGroup); }

    // As a machine has it, alone on the screen.
    std::shared_ptr<BalanceXpPanel> showFollowingPanel() {
        Gui::lobby->pause();
        const auto panel = program.show(create<BalanceXpPanel>(textures(), theme().textStyleFactory(), true));
        // Nothing else ticks a panel that the test has put on the screen. The callback holds a
        // bare pointer, so the panel must live for as long as frames are run.
        program.eachFrame([panel = panel.get()](double dt) { panel->tick(dt); });
        return panel;
    }

    support::Program program;
};

TEST_F(HudTest, TheBalanceCountsUpAndFallsAtOnce) {
    player().getCoins()->set(1000);
    program.frame();
    EXPECT_EQ(program.textOf("Balance"), "1,000");
    player().getCoins()->add(5400);
    program.run(0.45);
    // Half of the way from 1,000 to 6,400 is 3,700, and the tolerance allows for the frame at
    // which the count is read. The commas must go first, since stod would stop at the first one
    // and return 3.
    EXPECT_NEAR(std::stod(base::text::replaceAll(program.textOf("Balance"), ",", "")), 3700, 250);
    // 6,400 + 1,228,167 = 1,234,567, so the end value shows that the count above was finished and
    // nothing was lost.
    Gui::iconSwarm->coinSwarm({300, 150}, 1'228'167);
    program.strip("hud-coins", 1.6);
    program.run(2);
    EXPECT_EQ(program.textOf("Balance"), "1,234,567");
    EXPECT_TRUE(program.boundsOf("BalanceXpPanel").contains(Gui::hud->getCoinIconPoint()));
    // Sixteen digits, but still below 2^53, up to which a double holds each whole number exactly.
    // The last digit must survive the way to the text.
    player().getCoins()->set(8'123'456'789'012'345);
    program.run(1);
    EXPECT_EQ(program.textOf("Balance"), "8,123,456,789,012,345");
}

TEST_F(HudTest, ExperienceRollsOverAndCountsOnce) {
    const auto panel = showFollowingPanel();
    ActiveNumber& xp = *player().getXp();
    // Level 1 needs exactly 100, so the bar rolls over and nothing is left for level 2.
    xp.add(100);
    program.run(1.1);
    EXPECT_EQ(program.textOf("Level"), "2");
    EXPECT_EQ(xp.get(), 0) << "exactly a level";

    // Level 2 needs 200, so 50 of these remain. The 30 below arrive during the roll-over and must
    // be counted once: 50 + 30 = 80.
    xp.add(250);
    program.strip("hud-roll-over", 1.5);
    xp.add(30);  // the bar has rolled over, the player's value has not
    program.run(1.1);
    EXPECT_EQ(program.textOf("Level"), "3");
    EXPECT_EQ(xp.get(), 80);

    // 80 + 230 = 310, and level 3 needs 300, so 10 remain. finishXp() has to settle this at once,
    // though the bar has been filling for just 0.2 seconds.
    xp.add(230);
    program.run(0.2);
    panel->finishXp();
    EXPECT_EQ(xp.get(), 10) << "left in the middle of a fill";
}

TEST_F(HudTest, TheLobbyCatchesUpWithStarsThatLandedLate) {
    // The level is set directly while the points of two whole levels are still in the value. The
    // bar stays at "1" until the lobby is shown again; then 100 and 200 are taken off and 45
    // remain.
    player().getLevel()->set(3);
    player().getXp()->add(100 + 200 + 45);
    EXPECT_EQ(program.textOf("Level"), "1");
    Gui::lobby->hide();
    Gui::lobby->show();
    EXPECT_EQ(program.textOf("Level"), "3");
    EXPECT_EQ(player().getXp()->get(), 45);

    // Each tap turns the tooltip on or off. Its number is what level 3 still lacks: 300 - 45 =
    // 255.
    for (const bool opens : {true, false, true}) {
        program.tap("BalanceXpPanel");
        program.run(0.6);  // sooner, the next is the second half of a double click
        EXPECT_EQ(program.shows("255 XP required*"), opens);
    }
    program.shoot("hud-tooltip");
    program.tap("KeyMeter");
    program.waitFor("You have * unlock keys.");
    program.shoot("hud-keys-tooltip");
}

TEST_F(HudTest, TheUprightBarFillsAndChangesItsSkin) {
    Gui::lobby->pause();
    const auto bar = create<hud::xp::XpBarComponent>(textures(), *Core::multiXpManager);
    const auto layer = create<HudPanelPersistent>(bar);
    program.show(layer->getUI());
    program.eachFrame([layer = layer.get()](double dt) { layer->tick(dt); });

    // 100 of these fill level 1, so 120 remain in level 2. That leaves 200 - 120 = 80, the number
    // in the tooltip further down.
    player().getXp()->add(220);
    program.run(1.6);
    program.shoot("hud-xp-blue");
    program.run(0.4);
    EXPECT_EQ(program.textOf("XpBar"), "2");
    EXPECT_EQ(player().getXp()->get(), 120);

    // The server holds the 128 waiting before the client asks for them, otherwise the message
    // would have nothing to start.
    program.server.changePlayer(
        [](server::Player& player) { player.record<server::features::DoubleXp>().waiting = 128; });
    Core::multiXpManager->sendActivateDXpMessage();
    program.run(1.6);
    // 128 seconds are 02:08, less the time that has run. The last digit is left open, so a frame
    // more or less does not matter.
    EXPECT_THAT(program.textOf("XpBar"), testing::StartsWith("2 02:0"));
    program.tapAt(layer->getXPBarCenterPoint());
    program.waitFor("80 XP required for level 3*");
    program.shoot("hud-xp-red");

    layer->hideXpBar();
    program.run(0.6);
    EXPECT_FALSE(program.shows("XpBar"));
    // The bar is hidden and cannot be tapped any more, so its handler is called directly.
    bar->doubleButtonClickedH();
    program.waitForDialog<client::ui::dialogs::multiXp::MultiXpBuyDialog>();
}

// Supplies what the base asks of a button: its style, its icon and the box of the notice. When the
// box appears is left to the base, through notificationShow().
class NoticeButton : public hud::HudNotificationGroup {
public:
    using HudNotificationGroup::HudNotificationGroup;

protected:
    std::string_view getButtonStyle() const override { return ButtonIDs::SETTINGS_BUTTON; }
    std::string getIconTextureID() const override { return "icons.PRIZES.STD"; }
    void createNotificationIcon() override {
        using Tags = hud::TagTipTexturesEnum;
        // The box must be stored in the base's field as well as added as a child. It sits 22 above
        // the top edge.
        _notificationBox =
            create<hud::TagWithText>(_theme, Tags::BKG_GREEN, Tags::POINTER_GREEN, "Open", _textureGroup);
        _notificationBox->attachTop(-22);
        addChild(_notificationBox);
    }
};

TEST_F(HudTest, PiecesOfTheBarsShowWhatTheyAreTold) {
    using getcoins::GetFreeChestLobbyButton;
    Gui::lobby->pause();
    const auto buttonOf = [](const char* label, std::string_view type) {
        return theme().button(textures(), label, {.mode = DefaultButtonModes::PURCHASE, .types = {type}});
    };
    const auto getCoins = [&] {
        // The cast gives null for another class, and the calls below rely on the theme building
        // this one for the type.
        return std::dynamic_pointer_cast<GetFreeChestLobbyButton>(
            buttonOf("", SpecialisedButtonTypes::FACTORY_GET_COINS_LOBBY_HUD_BUTTON));
    };
    const auto waiting = getCoins();
    // 3,599 seconds are one short of an hour and read "59m 59s".
    waiting->setFreeChestCooldownText(3599);
    const auto ready = getCoins();
    ready->showState(GetFreeChestLobbyButton::STATE_COINS_AVAILABLE);
    const auto notice = create<NoticeButton>(textures(), theme());
    // The expiry lies 60.2 seconds ahead. After the half second that is run below, 59.7 are left,
    // which the banner shows as "59s". The fraction keeps the text away from the edge between two
    // seconds.
    const auto sale = create<CoinSaleData>(Value::object(
        {{"id", 1},
         {"expiry", Seconds(Core::timeManager->serverTimeMs()).count() + 60.2},
         {"strings",
          base::json::parse(R"({"banner": {"time": "Ends in {time}"}, "dialog": {"header": "BIG SALE"}})").value()}}));
    const auto banner = sale->getBanner(textures());
    const auto arrows = create<lobby::TutorialArrowsDisplay>(0, 170);
    const auto row = create<UIHBox>();
    row->setGap(25);
    program.show(with(row, {arrows, notice, waiting->getUI(), ready->getUI(), banner->getUI(),
                            buttonOf("12 Keys", SpecialisedButtonTypes::FACTORY_BUY_KEYS_BUTTON)->getUI()}));
    program.eachFrame([&](double dt) { notice->tick(dt), ready->tick(dt), arrows->tick(dt); });
    banner->show();
    // The box has been built, but stays out of sight until notificationShow().
    EXPECT_FALSE(program.shows("Open"));
    notice->notificationShow();
    notice->triggerBurst();
    program.run(0.5);
    program.shoot("hud-pieces");
    for (const char* text : {"Open", "59m 59s", "Collect", "BIG SALE", "Ends in 59s", "12"}) {
        EXPECT_TRUE(program.shows(text)) << text;
    }

    int pulses = 0;
    notice->hudPanelButton().signalPulseFinish.add(notice.get(), [&] { ++pulses; });
    // The first burst is half a second old. Had its wait gone on, the pulse would have ended
    // within the 4.9 seconds below; begun anew, it ends between 4.9 and 5.4.
    notice->triggerBurst();
    program.run(4.9);
    EXPECT_EQ(pulses, 0) << "the wait of two seconds began anew";
    program.run(0.5);
    EXPECT_EQ(pulses, 1);
    // Ends the sale at once, in place of running the rest of the minute.
    sale->expireSignal.dispatch();
    EXPECT_FALSE(program.shows("BIG SALE"));
}

TEST_F(HudTest, TheSaleBannerStaysUntilAMachineIsChosen) {
    const Value sale = Value::object({{"promo_banner_url", Core::getAssetUrl("externalassets/sales/100.png")}});
    // The sale is read when the client starts, so comeBack() has to follow the change.
    program.server.configure("psale", base::json::write(sale));
    program.comeBack();
    program.waitUntil([this] { return !program.canTap("Tile_pirates"); }, "the picture");
    // The banner covers the tiles, so the machine is started through the selector. Back in the
    // lobby, the tap on a tile shows that the banner has gone.
    Gui::lobby->lobbyMachineSelectComponent().launchTheme(12);
    program.waitFor("SPIN");
    program.tap(ButtonIDs::MACHINE_HUD_PANEL_BOTTOM_LOBBY_BTN);
    program.tap("Tile_pirates");
}

// Counts in steps of half a second and reads both alphas in the middle of a turn, not during a
// fade.
TEST(TileBadgesTest, TakeTurnsOfFourSeconds) {
    using namespace lobby::machineselector::tiles;
    const auto first = std::make_shared<BasePlayableTileIcon>(create<UIBox>());
    const auto second = std::make_shared<BasePlayableTileIcon>(create<UIBox>());
    PlayableTileItemIconRotator rotator;
    const auto alphasAfter = [&](int halfSeconds) {
        while (halfSeconds-- > 0) rotator.tick(0.5);
        return std::pair(first->getUI().alpha(), second->getUI().alpha());
    };
    rotator.addIcon(first);
    // Seven steps are 3.5 seconds, close to the end of a turn, and with nothing to follow it the
    // icon stays.
    EXPECT_EQ(alphasAfter(7).first, 1) << "alone, it never fades";
    rotator.addIcon(second);
    // Two seconds after the second icon has joined, the first still has its turn. Four seconds
    // later the two have changed places.
    EXPECT_EQ(alphasAfter(4), std::pair(1.0, 0.0));
    EXPECT_EQ(alphasAfter(8), std::pair(0.0, 1.0));
    // The icon that is removed is the one in view, so the other must be back in full after a
    // single step.
    rotator.removeIcon(second);
    EXPECT_EQ(alphasAfter(1).first, 1);
}

}  // namespace
