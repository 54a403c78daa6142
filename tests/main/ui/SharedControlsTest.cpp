/*
 * Puts shared controls on a page and works them with taps, drags and elapsed time, then checks
 * their signals, positions and texts. The points tapped are page coordinates worked out from where
 * a control was placed and how large it is, so moving a control means moving its taps as well.
 * Handlers are tied to the fixture's listener or to the control itself. The hostess test at the
 * end stands apart, as it launches a whole program for each screen size.
 */
#include "main/effects/ParticleEffects.h"
#include "main/ui/AssetGenerator.h"
#include "main/ui/components/StarBurstAnimation.h"
#include "main/ui/components/subpages/BaseSubpage.h"
#include "main/ui/components/subpages/SubpageHolder.h"
#include "main/ui/dropdown/ChromeUIDropDown.h"
#include "main/ui/scrollbar/ChromeUIScrollBar.h"
#include "main/ui/scrollbar/ScrollPane.h"
#include "main/ui/tabs/ChromeUITabItem.h"
#include "platform/drawing/Shape.h"
#include "support/ControlsTest.h"

namespace client::ui {
namespace {

using SharedControlsTest = support::ControlsTest;

// The bar is placed at y 50 and is 300 long, so the taps at 62 and 338 hit the arrows 12 from
// either end. Two steps down and one up leave the value at 1.
TEST_F(SharedControlsTest, AScrollBarFollowsItsArrowsAndItsScrubber) {
    const auto bar = place(create<scrollbar::ChromeUIScrollBar>(*group, 300), 400, 50);
    double value = 0;
    std::vector<bool> visibilities;
    bar->signalUpdated.add(listener.get(), [&](double now) { value = now; });
    bar->scrollBarVisibleChangeSignal.add(listener.get(), [&](bool isShown) { visibilities.push_back(isShown); });
    bar->updateScrollBar(10, 5);

    program.tapAt({413, 338});
    program.tapAt({413, 338});
    program.tapAt({413, 62});
    EXPECT_EQ(value, 1);
    // The drag ends at y 420, below the bar's end at 350, so the value must stop at its highest,
    // 10. The sideways 40 must not make the scrubber let go.
    program.dragAt({413, 120}, {40, 300});
    EXPECT_EQ(value, 10);
    // Moving the scrubber this way with false tells the listener nothing, so the value it last
    // heard stays.
    bar->updateScrollBarScrubber(0, false);
    EXPECT_EQ(value, 10);
    bar->updateScrollBar(0, 0);
    bar->updateScrollBar(0, 0);
    // The bar tells only changes of visibility: nothing for the first update, which left it shown,
    // and one false for the two empty ones.
    EXPECT_EQ(visibilities, std::vector{false});
}

TEST_F(SharedControlsTest, AListFollowsTheFingerAndCoastsOnAfterAFlick) {
    const auto row = theme().picture("common.Card");
    row->attachTop();
    const auto rows = with(create<UIBox>(), {row});
    rows->setFixedSize(100, 3000);
    place(create<scrollbar::ScrollPane>(*group, rows, 200, 300), 100, 100);
    // The pane stands at y 100 and the row at the top of the list, so a row found at y 40 means a
    // list scrolled by 60.
    const auto scrolled = [&] { return 100 - row->getGlobalPosition().y; };
    const auto coast = [&] {
        const double before = scrolled();
        program.run(3);
        return scrolled() - before;
    };

    program.dragAt({500, 300}, {0, -50});  // beside it
    EXPECT_EQ(scrolled(), 0);
    program.fingerDown({140, 350});
    // The finger leaves the pane sideways, yet the list must follow its 300 upwards.
    program.fingerMove({400, 50}, 0.4);
    EXPECT_NEAR(scrolled(), 300, 1);
    // This rest uses up the speed of the drag. Without it, lifting the finger would count as a
    // flick and the list would coast.
    program.run(0.5);
    program.fingerUp();
    EXPECT_EQ(coast(), 0) << "the finger lay still";

    // The list has 3000 - 300 = 2700 to scroll. The drag before, this flick, its coasting and the
    // next flick use about 1150 of that, so the end of the list does not cut the coasting short.
    program.dragAt({140, 350}, {0, -300});
    EXPECT_NEAR(coast(), 250, 40);
    program.dragAt({140, 350}, {0, -300});
    program.tapAt({140, 200});
    EXPECT_EQ(coast(), 0) << "a finger catches it";
}

// The last argument, 60, is the step. The lower arrow leads to 60, the track below the scrubber to
// 120 and the upper arrow back to 60. Once the pane is disabled, the same arrow changes nothing.
TEST_F(SharedControlsTest, TheArrowsAndTheTrackMoveAListByARow) {
    const auto row = theme().picture("common.Card");
    row->attachTop();
    const auto rows = with(create<UIBox>(), {row});
    rows->setFixedSize(100, 3000);
    const auto pane = place(create<scrollbar::ScrollPane>(*group, rows, 200, 300, 60), 100, 100);
    const auto scrolledAfter = [&](double y) {
        program.tapAt({287, y});
        return 100 - row->getGlobalPosition().y;
    };

    EXPECT_EQ(scrolledAfter(388), 60);
    EXPECT_EQ(scrolledAfter(350), 120);
    EXPECT_EQ(scrolledAfter(112), 60);
    pane->enabled(false);
    EXPECT_EQ(scrolledAfter(388), 60);
}

TEST_F(SharedControlsTest, ADropDownScrollsChoosesAndTakesItsListWithIt) {
    std::vector<dropdown::DropDownItemVO> ages;
    for (int age = 18; age < 40; ++age) ages.push_back({"Age " + std::to_string(age), age});
    const auto age = place(create<dropdown::ChromeUIDropDown>(*group, 200, 180, 160), 100, 60, "age");
    const auto gender = place(create<dropdown::ChromeUIDropDown>(*group, 110, 160, 200), 400, 60, "gender");
    age->setData(ages);
    gender->setData({{"Secret", " "}, {"Female", "F"}, {"Male", "M"}});
    std::vector<bool> edits;
    gender->signalEdit.add(listener.get(), [&](bool isOpen) { edits.push_back(isOpen); });

    program.tap("gender");
    program.shoot("drop-down-short");
    program.tap("Female");
    EXPECT_EQ(program.textOf("gender"), "F");
    program.tap("gender");
    program.tapAt({585, 72});  // on the field, beside its list
    // Opening tells true and closing tells false, whether the list closes by a choice or by a
    // second tap on the field. That second tap must not open it again at once.
    EXPECT_EQ(edits, (std::vector{true, false, true, false}));
    EXPECT_EQ(gender->selected().label, "Female");

    // The selection goes by value, and the text "21" finds the number 21. No entry has 99, so the
    // earlier choice stays.
    age->setSelected("21");
    age->setSelected("99");
    EXPECT_EQ(age->selected().label, "Age 21");
    program.tap("age");
    program.dragAt({150, 240}, {0, -100});
    program.shoot("drop-down-long");
    // The list runs from 18 to 39, 22 entries, and the last one comes within reach only after
    // several drags.
    for (int i = 0; i < 3; ++i) program.dragAt({150, 240}, {0, -170});
    program.tap("Age 39");
    EXPECT_EQ(age->selected().value.whole(), 39);

    program.tap("age");
    // The list is open at this moment. It must go with its field, or its entries would stay on the
    // page with no owner.
    age->remove();
    EXPECT_FALSE(program.shows("Age *"));
}

TEST_F(SharedControlsTest, SubpagesGoRoundByArrowsAndFlicksButNotBySlowDrags) {
    using namespace components::subpages;
    struct Page : BaseSubpage {
        using BaseSubpage::BaseSubpage;
        void createContent() override {
            _contentWrapper->addChild(_themeHelper.text(_subpageTextureGroup, "All about " + getTitle()));
            updateContentsScale();
        }
    };
    const auto tab = create<tabs::ChromeUITabItem>(*group, "Info");
    tab->signalClicked.add(tab.get(), [&] { tab->setMode(true); });
    const auto holder =
        create<SubpageHolder>(*group, theme(), UIObjectIDs::PAYTABLE_PAGE_INFO_NAVIGATOR_UIHBOX, 700, 200);
    page->addChild(holder);
    place(tab->getUI(), 200, 10, "info tab");
    place(create<tabs::ChromeUITabItem>(*group, "Free\nSpins")->getUI(), 355, 10);
    place(create<tabs::ChromeUITabItem>(*group, "Pay lines", 111, 39, 15)->getUI(), 510, 26);
    for (const char* title : {"Rules", "Prizes", "Ranks"}) holder->addPage(create<Page>(title, theme()));
    // The holder only says which page it wants. This handler makes it active and gives it a new
    // texture group, so it must be in place before showPageByTitle() asks for the first page.
    holder->subpageActivateSignal.add(
        listener.get(), [&](int index) { holder->activateSubpage(index, Core::textureManager->createTextureGroup()); });
    holder->showPageByTitle("Rules");

    program.tap("info tab");
    // Going back from the first of three pages leads to the last, and the flick to the left below
    // leads from there to the first again.
    program.tap(ButtonIDs::PAYTABLE_INFO_PAGE_NAVIGATOR_PREV_BUTTON);
    program.shoot("subpages");
    EXPECT_TRUE(program.shows("3/3"));
    program.dragAt({600, 350}, {-300, 0}, 0.15);
    EXPECT_TRUE(program.shows("All about Rules"));
    EXPECT_FALSE(program.shows("All about Ranks"));
    // 200 in two seconds is too slow for a flick, so the first page stays and the next button
    // leads to 2/3. Had the drag turned the page, it would show 3/3.
    program.dragAt({600, 350}, {-200, 0}, 2);
    program.tap(ButtonIDs::PAYTABLE_INFO_PAGE_NAVIGATOR_NEXT_BUTTON);
    EXPECT_TRUE(program.shows("2/3"));
}

TEST_F(SharedControlsTest, RaysFadeInAndOutAndStarsKeepTheirNumber) {
    const auto rays = create<components::StarBurstAnimation>(*group);
    effects::ParticleEffects stars(*group, {.width = 120, .height = 300, .scaleIndex = 0.6});
    stars.getDisplay()->setPosition(600, 60);
    page->getContainer()->addChild(rays);
    page->getContainer()->addChild(stars.getDisplay());
    const auto run = [&](double seconds) {
        // Both effects are ticked by hand in steps of a sixtieth of a second, so 2.4 seconds are
        // 144 ticks.
        for (int i = 0; i < seconds * 60; ++i) rays->tick(1.0 / 60), stars.tick(1.0 / 60);
    };

    rays->fadeIn();
    stars.start(40);
    run(2.4);
    program.shoot("sparkles");
    EXPECT_EQ(rays->burstGraphic()->alpha(), 1);
    EXPECT_EQ(stars.getDisplay()->getChildCount(), 40);
    // The number of stars follows the total down and up while they run. A fraction is dropped,
    // 12.7 giving 12, and a negative total gives none.
    for (const auto& [total, count] : {std::pair{12.7, 12}, {15, 15}, {-30, 0}}) {
        stars.setTotal(total);
        run(0.5);
        EXPECT_EQ(stars.getDisplay()->getChildCount(), count);
    }
    // Nobody asked for a fade out: the rays do it by themselves, here within the 1.5 seconds that
    // the three totals took.
    EXPECT_EQ(rays->burstGraphic()->alpha(), 0);
}

TEST(HostessTest, SheComesEquallyLargeOnEveryScreen) {
    for (const int height : {450, 720, 1080}) {
        support::Program program;
        program.launch({"any", height * 16 / 9, height});
        program.waitForNoDialog();
        const auto shade = create<platform::drawing::Shape>();
        shade->fillLinear({{0, 0, 0.3}, {0, 1, 1}}, {0, 0}, {0, 10});
        shade->drawRect({0, 0, 10, 10});
        const auto row = program.show(create<UIBox>());
        row->setFixedSize(Core::screenWidth, Core::screenHeight);

        int layouts = 0;
        const auto add = [&](const char* name, double left, AssetGeneratorItem::Effects effects = {}) {
            const auto item = Core::zinniaGenerator->getAsset(name, *Core::persistanttextureGroup, std::move(effects));
            item->signalLayoutNeeded.add(row.get(), [&] { ++layouts; });
            item->attachLeft(left);
            item->attachTop(100);
            row->addChild(item);
            return item;
        };
        const auto hostess = add("HostGraphicPresentingA", 20);
        add("HostGraphicPresentingA", 410, {.filters = {platform::drawing::DropShadowFilter{}}, .overlay = shade});
        const auto nobody = add("Nobody", 0);
        // The unknown name must report a layout too, or whoever waits for it would wait for ever.
        program.waitUntil([&] { return layouts == 3; }, "the hostess");
        // Another call once everything is there must not report the layouts again, so the count
        // stays at 3.
        Core::zinniaGenerator->displayInternal();
        program.shoot("hostess-" + std::to_string(height));

        EXPECT_EQ(layouts, 3);
        EXPECT_FALSE(nobody->loadedassets());
        ASSERT_TRUE(hostess->loadedassets());
        // The height on the page is the asset's own height times its scale: one 664 high would
        // need a scale of 0.5. The same 332 is expected at all three screen heights.
        EXPECT_NEAR(hostess->loadedassets()->getHeight() * hostess->loadedassets()->getScaleY(), 332, 1);
        hostess->remove();
        EXPECT_FALSE(hostess->loadedassets());
    }
}

}  // namespace
}  // namespace client::ui
