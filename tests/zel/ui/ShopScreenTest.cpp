/*
 * Builds a shop screen out of layout boxes, gives it its looks from one style sheet, and plays
 * through it with touches while the clock is moved by hand. build() makes the fixed parts, and
 * fill() puts a tab's cards into the list. A click on a card's button leads through ask() to a
 * dialog in the engine, whose display lies over the shop. The atlas has to be loaded before any
 * part is built, and build() has to run before fill(), which uses the list, the bar and the width
 * that build() sets. The vectors of buttons, tabs and answers keep hold of what the test has to
 * touch.
 */
#include "base/Gate.h"
#include "platform/Clock.h"
#include "support/GuiTest.h"
#include "zel/font/IFontItemRepository.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UISolidFill.h"
#include "zel/layout/UIVBox.h"
#include "zel/styling/StyleSheetApplicator.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"
#include "zel/styling/Styler.h"
#include "zel/ui/button/CheckButton.h"
#include "zel/ui/control/GridScrollItem.h"
#include "zel/ui/control/NewScrollControl.h"
#include "zel/ui/control/TouchGridScrollControl.h"
#include "zel/ui/dialog/DialogEngine.h"

// A whole screen, put together as the game's screens are and used as a player uses it: a shop with tabs, a list that is
// flicked, its scroll bar, buttons in their states, and the question that opens over it. One style sheet gives it its
// measures and the looks of its texts.
namespace {

using base::create;
using platform::Clock;
using platform::window::PointerEvent;
using zel::helper::GpuHelper;
using zel::layout::UIHBox;
using zel::layout::UISolidFill;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIObject;
using zel::ui::button::BaseButton;
using zel::ui::button::CheckButton;
using zel::ui::control::GridScrollItem;
using zel::ui::control::NewScrollControl;
using zel::ui::control::TouchGridScrollControl;
using zel::ui::dialog::DialogEngine;
using zel::ui::dialog::DisplayDialog;
using zel::ui::dialog::isDialog;

// An element takes effect through its id, which has to equal the one a box, label or picture is
// given in the code below. The ids that end in _LABEL are partly put together there: button() adds
// the ending to the id of its box, so PRICE needs PRICE_LABEL and ANSWER needs ANSWER_LABEL.
constexpr const char* STYLES = R"(
<styles>
    <element id="RIBBON" setFixedSize="300, 60" attachTop="-30" setOffset="0, 3"/>
    <element id="TITLE" font="TrebuchetMSBoldFont" fontSize="31" color="0xfff4dc" setOffset="0, -5">
        <filter type="glow" color="0x560828" blurX="2.9" blurY="2.9" strength="12" quality="2"/>
        <filter type="dropShadow" color="0x560828" distance="2" angle="90" blurX="1" blurY="1" strength="4"/>
    </element>
    <element id="icons.CLOSE.STD" setOffset="0, -1.5"/>
    <element id="CLOSE" attachRight="-14" attachTop="-14"/>

    <element id="TABS" gap="7" attachLeft="24" attachTop="36"/>
    <element id="TAB" setFixedSize="110, 38"/>
    <element id="TAB_NAME" gap="2" setOffset="0, -1"/>
    <element id="TAB_LABEL" font="TrebuchetMSBoldFont" fontSize="17" color="0xfff4dc">
        <filter type="glow" color="0x3a1230" blurX="1.6" blurY="1.6" strength="12" quality="2"/>
    </element>
    <element id="BALANCE" setFixedSize="150, 32" attachRight="24" attachTop="38"/>
    <element id="COIN" attachLeft="-16"/>
    <element id="COINS" font="TrebuchetMSBoldFont" fontSize="18" color="0xfff4dc" attachCenterH="8">
        <filter type="glow" color="0x2b0a24" blurX="1.7" blurY="1.7" strength="12" quality="2"/>
    </element>

    <element id="AMOUNT" font="OliJoBoldFont" fontSize="22" color="0xfff0a8" attachTop="6">
        <filter type="dropShadow" color="0xf08c1a" distance="6" angle="270" blurX="9" blurY="9" inner="true"/>
        <filter type="glow" color="0x3a0a4a" blurX="2.1" blurY="2.1" strength="12" quality="2"/>
        <filter type="dropShadow" color="0x3a0a4a" distance="1" angle="90" blurX="1" blurY="1" strength="4"/>
    </element>
    <element id="PILE" attachTop="17"/>
    <element id="PRICE" setFixedSize="124, 36" attachBottom="5"/>
    <element id="PRICE_LABEL" font="TrebuchetMSBoldFont" fontSize="19" color="0xfff4dc" setOffset="0, -2">
        <filter type="glow" color="0x6e2c08" blurX="1.8" blurY="1.8" strength="12" quality="2"/>
    </element>
    <element id="MORE" setFixedSize="48, 24" attachRight="0" attachTop="-10"/>
    <element id="MORE_LABEL" font="TrebuchetMSBoldFont" fontSize="12.5" color="0xfff4dc" setOffset="0, -2">
        <filter type="glow" color="0x0b4420" blurX="1.2" blurY="1.2" strength="12" quality="2"/>
    </element>

    <element id="QUESTION" gap="12" setOffset="0, 12"/>
    <element id="SENTENCE" font="TrebuchetMSFont" fontSize="17" color="0xfff4dc"/>
    <element id="ANSWERS" gap="15"/>
    <element id="ANSWER" setFixedSize="170, 52"/>
    <element id="ANSWER_LABEL" font="TrebuchetMSBoldFont" fontSize="23" color="0xfff4dc" setOffset="0, -2">
        <filter type="glow" color="0x2b0a24" blurX="2.2" blurY="2.2" strength="12" quality="2"/>
    </element>
</styles>)";

// Makes a font item for whatever id it is asked for, so the font names in STYLES need no
// registration.
struct Faces : zel::font::IFontItemRepository {
    std::shared_ptr<const zel::font::FontItem> getFontById(const std::string& id) const override {
        return std::make_shared<zel::font::FontItem>(id);
    }
};

// Sinks a little while it is pressed, and turns mauve when it cannot be used.
struct Button : BaseButton {
    // The base is initialised before the members, so getDisplay() is called while shown still
    // holds the box; only then is it moved into the member.
    Button(std::shared_ptr<UIBox> shown, std::shared_ptr<UIObject> face, std::shared_ptr<UIObject> offFace)
        : BaseButton(shown->getDisplay()), box(std::move(shown)), _face(std::move(face)), _off(std::move(offFace)) {}

    // The looks are taken from _currentState after the base has run, not from the argument, so
    // they follow the state the base has settled on.
    void setState(int state) override {
        BaseButton::setState(state);
        const double light = _currentState == DOWN_STATE ? 0.85 : 1;
        // The container is tinted, not the face, so the label darkens together with what lies
        // under it.
        box->getContainer()->setColor(light, light, light);
        box->setOffset(0, _currentState == DOWN_STATE ? 1 : 0);
        // Exactly one of the two faces is visible in any state; both stay in the box.
        _face->setVisible(_currentState != DISABLED_STATE);
        _off->setVisible(_currentState == DISABLED_STATE);
    }

    const std::shared_ptr<UIBox> box;

private:
    const std::shared_ptr<UIObject> _face;
    const std::shared_ptr<UIObject> _off;
};

// The panel stands in a room as large as the engine's bounds, so its centring counts from the
// whole screen. Default closing is enabled here because processDefaultClose() passes over dialogs
// that have not allowed it.
struct Question : DisplayDialog {
    explicit Question(std::shared_ptr<UIBox> panel) : _panel(std::move(panel)) {
        enableDefaultClose();
        setModalAlpha(0.5);
    }
    void initialise() override {
        _room->addChild(_panel);
        initialiseDisplay(_room->getDisplay());
    }
    // Only the room is resized; the panel keeps its fixed size and is placed anew within it.
    void processBounds() override { _room->setFixedSize(_bounds.width, _bounds.height); }

private:
    const std::shared_ptr<UIBox> _room = create<UIBox>();
    const std::shared_ptr<UIBox> _panel;
};

struct ShopScreenTest : support::GuiTest {
    static constexpr double ROW = 149;  // the cards stand at its foot: their badges reach above them

    // The clock is held for as long as the fixture lives, and frames() moves it on. The destructor
    // lets it go, so that later tests find it running.
    ShopScreenTest() { Clock::hold(); }
    ~ShopScreenTest() override { Clock::release(); }

    void SetUp() override {
        GuiTest::SetUp();
        // A skip in the base's SetUp() returns only from that function, so it has to be asked for
        // here before anything is loaded.
        if (IsSkipped()) return;
        const auto pieces = platform::files::read(support::Content::install() / "fixtures/shopscreen.ztex").value();
        // The pieces are asked for by name from here on, so the atlas comes first.
        screen.group->loadAtlasFromBytes(pieces);
        build();
        fill(0);
        dialogs->init(*screen.group, *screen.stage);
        dialogs->setBounds({0, 0, width, HEIGHT});
        // Added after the shop's root, so that dialogs are drawn over it and get the touches
        // first.
        screen.root().addChild(dialogs->getDisplay());
    }

    // Styles a whole tree and hands it back, so that calls can be nested. Ids and children must be
    // in place before the call: what is added later, such as the cards that fill() makes, has to
    // be styled by itself.
    template <class T>
    std::shared_ptr<T> styled(std::shared_ptr<T> object) {
        styler.style(*object, STYLES);
        return object;
    }
    // The size of 20 and the white are only a start; the element with this id in STYLES replaces
    // them.
    std::shared_ptr<UIObject> label(const std::string& id, const std::string& words) {
        return text(words, LABEL, 20, 0xFFFFFF, id);
    }
    // A face that reaches beyond its box: its shadow takes no room.
    std::shared_ptr<UIBox> beyond(std::shared_ptr<UIObject> face, double left, double top, double right,
                                  double bottom) {
        const auto box = with(create<UIBox>(), {std::move(face)});
        box->setFillMode();
        // Paddings below zero push the face out past the box. card() passes 7.5, 3.75, 7.5 and
        // 13.75, which makes its face 15 wider and 17.5 taller than the card, while the card is
        // still laid out at its own size.
        box->setPadding(-left, -top, -right, -bottom);
        return box;
    }
    // The role picks the pair of faces and the id picks the measures. Both faces go in before the
    // label, so the words stay on top whichever of them is visible, and the same two are handed to
    // Button, which switches between them.
    std::shared_ptr<Button> button(const std::string& role, const std::string& id, const std::string& words) {
        const auto face = stretched("buttons." + role + ".STD", 15);
        const auto off = stretched("buttons." + role + ".DISABLED", 15);
        const auto box = with(create<UIBox>(nullptr, id), {face, off, label(id + "_LABEL", words)});
        return create<Button>(box, face, off);
    }

    // Velvet in its frame, with a ribbon for its title.
    std::shared_ptr<UIBox> panel(double panelWidth, double panelHeight, const std::string& title,
                                 std::shared_ptr<UIObject> content) {
        const auto velvet =
            with(create<UIBox>(), {stretched("dialogs.DialogBg", 8.125), stretched("dialogs.VignettingOverlay", 85)});
        velvet->setFillMode();
        velvet->setPadding(5);
        const auto ribbon =
            with(create<UIBox>(nullptr, "RIBBON"), {stretched("shopscreen.Ribbon", 50, 15), label("TITLE", title)});
        // Later children lie over earlier ones: the frame covers the velvet's edge, and the ribbon
        // comes last because it crosses the frame at the top.
        const auto box =
            with(create<UIBox>(), {velvet, stretched("dialogs.FrameGlow", 20), std::move(content), ribbon});
        box->setFixedSize(panelWidth, panelHeight);
        return box;
    }

    // Takes 0 to 5, the index of a pack in fill(): 3 gives "shop.tabPageCoins.Coins_3".
    static std::string coins(int size) { return "shop.tabPageCoins.Coins_" + std::to_string(size); }
    std::shared_ptr<UIObject> rays(double size, double alpha) {
        const auto made = picture("common.Rays", size);
        made->getDisplay()->setColor(1, 0.94, 0.75, alpha);
        // The rays are larger than what they shine behind, so their size is kept out of the
        // layout; otherwise they would stretch the box they are in.
        made->setIgnoreSize();
        return made;
    }

    // The fields point at string literals, so a copy of a pack stays valid for as long as it is
    // kept. An empty more means no badge; it must not be null, as card() reads its first
    // character.
    struct Pack {
        const char* amount;
        const char* price;
        const char* more;
    };

    std::shared_ptr<UIBox> card(const Pack& pack, int size, double cardWidth) {
        const auto light = with(create<UIBox>(), {rays(260, 0.26)});
        light->setFixedSize(cardWidth - 8, ROW - 18);
        // Cuts the rays, 260 in size, to a window that is 8 smaller than the card both ways: 149 -
        // 18 = 131 against a card height of 139.
        light->getContainer()->setScissorRectangle(base::geom::Rectangle{0, 0, cardWidth - 8, ROW - 18});
        const auto pile = picture(coins(size));
        // Only ever shrinks the pile. One 200 wide on a card of 190 gets 180 / 200 = 0.9, and one
        // of 150 stays at 1.
        const double fit = std::min(1.0, (cardWidth - 10) / pile->getWidth());
        pile->setScale(fit, fit);
        // Has to be set before styled() at the end, which finds the pile's place by it.
        pile->id = "PILE";
        const auto buy = button("PURCHASE", "PRICE", pack.price);
        // The buttons are kept in the order the cards are made, so the one at a given row and
        // column is at row * 3 + column.
        buttons.push_back(buy);
        const auto box = with(create<UIBox>(), {
                                                   beyond(stretched("common.Card", 25), 7.5, 3.75, 7.5, 13.75),
                                                   light,
                                                   label("AMOUNT", pack.amount),
                                                   pile,
                                                   buy->box,
                                               });
        // The line is 149 high and sets its cards at the bottom, so a card of 139 leaves 10 free
        // above it, which is what the badge uses with its attachTop of -10.
        box->setFixedSize(cardWidth, ROW - 10);
        if (*pack.more) {
            box->addChild(with(create<UIBox>(nullptr, "MORE"),
                               {stretched("shopscreen.Badge", 12, 11), label("MORE_LABEL", pack.more)}));
        }
        // The pack and its size are copied into the listener, which runs long after this call has
        // returned.
        buy->signalClicked.add(buy.get(), [this, pack, size] { ask(pack, size); });
        return styled(box);
    }

    // Four rows of three.
    void fill(int tab) {
        static constexpr Pack PACKS[] = {
            {"100,000", "$1.99", ""},        {"275,000", "$4.99", "+10%"},    {"600,000", "$9.99", "+20%"},
            {"1,300,000", "$19.99", "+30%"}, {"3,500,000", "$49.99", "+40%"}, {"8,000,000", "$99.99", "+60%"},
        };
        // The list and the buttons are emptied together, so that the indices in buttons go on
        // matching the cards on show. Buttons from before the call are no longer the ones on the
        // screen.
        list->clear();
        buttons.clear();
        for (int row = 0; row < 4; ++row) {
            const auto line = create<UIHBox>();
            line->setFixedSize(listWidth, ROW);
            line->setAlign(UIObject::LEFT, UIObject::BOTTOM);
            line->setGap(9);
            for (int column = 0; column < 3; ++column) {
                // Twelve cards share six packs, so each pack is shown twice, and a tab only shifts
                // where the row of packs starts. Row 3, column 2 of tab 0 gives 11 % 6 = 5; on tab
                // 1 it gives 12 % 6 = 0.
                const int size = (row * 3 + column + tab) % 6;
                // The two gaps of 9 make up the 18, so three cards and their gaps fill the line
                // exactly.
                line->addChild(card(PACKS[size], size, (listWidth - 18) / 3));
            }
            list->addItem(create<GridScrollItem>(line), -1, true);
        }
        // The bar takes its range from the list, so all lines have to be in and the list
        // initialised before it is asked.
        list->initialise();
        bar->setRange(0, list->getMaxScroll(), list->getViewCount());
        bar->setValue(0, false);
    }

    void build() {
        root->setFixedSize(width, HEIGHT);
        screen.root().addChild(root->getDisplay());
        // A margin of 16 stays on either side of a narrow screen: a width of 640 gives 608, while
        // 744 and more give 712.
        const double panelWidth = std::min(712.0, width - 32);
        // 48 is the margin of 24 on both sides, and 20 is kept for the scroll bar. A panel of 712
        // leaves 644 for the list, so a card is (644 - 18) / 3, about 208.7 wide.
        listWidth = panelWidth - 48 - 20;

        list = create<TouchGridScrollControl>();
        list->setupGrid(listWidth, ROW, true, 2);
        list->setLimits(0, 1);  // the last row ends at the window's foot
        list->getUI()->attachLeft(24);
        list->getUI()->attachTop(78);

        const auto track = with(create<UIBox>(), {stretched("shopscreen.Track", 6, 10)});
        const auto grip = with(create<UIBox>(), {stretched("shopscreen.Grip", 6, 10)});
        // Two rows are 298 high and the list starts at 78, so it ends at 376. The track starts 10
        // lower, at 88, and is 10 shorter, so it runs from the top of the first cards to that same
        // end.
        track->setFixedSize(12, 2 * ROW - 10);
        grip->setFixedSize(12, 24);
        grip->attachTop();
        const auto scrollbar = with(create<UIBox>(), {track, grip});
        scrollbar->attachRight(20);
        scrollbar->attachTop(88);
        bar = create<NewScrollControl>(2 * ROW - 10, grip, track);
        // The bar and the list are tied both ways: a moved bar scrolls the list, and the listener
        // below carries the list's own movement back to the bar.
        bar->signalUpdated.add(bar.get(), [this] { list->setScroll(bar->getValue()); });
        list->_signalHitLimit.add(list.get(), [this] { bar->setValue(list->getScroll(), false); });

        const auto tabRow = create<UIHBox>("TABS");
        // Only the first pair is spelled out: the element type is deduced from it, and the other
        // braces convert to that type. Name and icon are given apart because OFFERS shows the
        // GIFTS icon.
        for (const auto& [name, icon] : {std::pair("COINS", "COINS"), {"KEYS", "KEYS"}, {"OFFERS", "GIFTS"}}) {
            // True only on the first pass, since each pass ends by adding its tab. COINS thus
            // starts checked, which agrees with the fill(0) in SetUp().
            const bool isFirst = tabs.empty();
            const auto on = stretched("buttons.PURCHASE.STD", 15);
            const auto off = stretched("buttons.QUIET.STD", 15);
            const auto box = with(create<UIBox>(nullptr, "TAB"),
                                  {on, off,
                                   with(create<UIHBox>("TAB_NAME"), {picture(std::string("icons.") + icon + ".STD", 22),
                                                                     label("TAB_LABEL", name)})});
            const auto tab = create<CheckButton>(box->getDisplay(), on->getDisplay(), off->getDisplay(), isFirst);
            // The index is taken now, before the tab is added, so the three listeners hold 0, 1
            // and 2, their places in tabs.
            tab->signalClicked.add(tab.get(), [this, chosen = static_cast<int>(tabs.size())] { choose(chosen); });
            tabs.push_back(tab);
            // Kept at the same index as its button in tabs, because a tap needs an object with
            // bounds.
            tabBoxes.push_back(box);
            tabRow->addChild(styled(box));
        }
        const auto coin = picture("common.Coin", 40);
        coin->id = "COIN";
        const auto balance = with(create<UIBox>(nullptr, "BALANCE"),
                                  {stretched("shopscreen.Counter", 13.5), coin, label("COINS", "1,284,500")});

        const auto content = with(create<UIBox>(), {tabRow, balance, list->getUI(), scrollbar});
        content->setFillMode();
        const auto shop = panel(panelWidth, 396, "COIN SHOP", content);
        const auto cross = picture("buttons.CLOSE.STD");
        const auto offCross = picture("buttons.CLOSE.DISABLED");
        const auto closeBox = with(create<UIBox>(nullptr, "CLOSE"), {cross, offCross, picture("icons.CLOSE.STD")});
        shop->addChild(closeBox);
        close = create<Button>(closeBox, cross, offCross);
        // Hides only the shop; the display of the dialogs is beside root, not in it.
        close->signalClicked.add(close.get(), [this] { root->setVisible(false); });
        shop->attachCenterV(12);

        const auto salon = picture("BgB");
        // Enlarges the picture only where the screen is wider, and by the same factor both ways to
        // keep its shape: 1000 wide on a screen of 1200 gives 1.2.
        const double cover = std::max(1.0, width / salon->getWidth());
        salon->setScale(cover, cover);
        // From back to front: the picture, a dark veil that dims it, and the shop.
        with(root, {salon, create<UISolidFill>(GpuHelper::colorQuad(*screen.group, 0x1A0320, 0.72)), shop});
        styled(root);
    }

    void choose(int chosen) {
        // Every tab is set, not only the one that was clicked, so exactly one is checked
        // afterwards, even after a click on the tab that was already on.
        for (int tab = 0; tab < 3; ++tab) tabs[static_cast<std::size_t>(tab)]->setChecked(tab == chosen);
        fill(chosen);
    }

    void ask(const Pack& pack, int size) {
        const auto no = button("STANDARD", "ANSWER", "NOT NOW");
        const auto yes = button("EARN", "ANSWER", "BUY");
        // Replaces the answers of the question before. The refusal comes first, and the test
        // reaches it with front().
        answers = {no, yes};
        const auto question = with(create<UIVBox>(nullptr, "QUESTION"),
                                   {
                                       with(create<UIBox>(), {rays(300, 0.3), picture(coins(size))}),
                                       label("SENTENCE", std::string(pack.amount) + " coins for " + pack.price),
                                       with(create<UIHBox>("ANSWERS"), {styled(no->box), styled(yes->box)}),
                                   });
        const auto shown = styled(panel(412, 276, "BUY COINS", question));
        shown->attachCenterV(30);
        const auto dialog = create<Question>(shown);
        // The listener belongs to the dialog and holds a bare pointer to it, so the button does
        // not keep the dialog alive.
        no->signalClicked.add(dialog.get(), [asked = dialog.get()] { asked->close(); });
        // This only hands the question over: it opens after the next picture has been drawn, so a
        // caller has to run frames() before looking for it.
        dialogs->addDialog(dialog);
    }

    // Draws only the last: that takes most of the time.
    void frames(int count) {
        for (int i = 1; i <= count; ++i) {
            Clock::step(1s / 60.0);
            base::Gate::enter([&] {
                // The ticks get the same sixtieth of a second that the clock has just moved, so
                // what counts ticks and what reads the clock stay in step.
                list->tick(1.0 / 60);
                dialogs->tick(1.0 / 60);
                if (i == count) screen.stage->render();
            });
        }
    }
    // In pixels.
    base::geom::Point middleOf(const UIObject& object) const {
        const auto bounds = object.getGlobalBounds();
        // Bounds are in layout units and touches in pixels, hence the scale: x 100 and width 50 at
        // a scale of 2 give 250.
        return {(bounds.x + bounds.width / 2) * scale, (bounds.y + bounds.height / 2) * scale};
    }
    void tap(const UIObject& object) {
        const auto [x, y] = middleOf(object);
        screen.tap(x, y);
    }
    // In a tenth of a second.
    void drag(const UIObject& object, double way) {
        // The start is read once, before anything moves, and way is in layout units.
        const auto [x, y] = middleOf(object);
        screen.touch(PointerEvent::DOWN, x, y);
        for (int step = 1; step <= 6; ++step) {
            frames(1);
            // Each move follows a frame, so time passes between the touches and the drag has a
            // speed. For a way of -60 they stand at -10, -20 and so on to -60, times the scale,
            // and the finger lifts where the last one ended.
            screen.touch(PointerEvent::MOVE, x, y + way * scale * step / 6);
        }
        screen.touch(PointerEvent::UP, x, y + way * scale);
    }
    // The shape's name is part of the picture's name, so the shapes do not overwrite each other. A
    // failed ASSERT leaves only this function; the test goes on.
    void shoot(const std::string& moment) { ASSERT_TRUE(screen.shoot("shop_" + moment + "_" + GetParam().name)); }

    // These four are initialised from top to bottom, and the later ones are built on the earlier,
    // so their order has to stay.
    Faces faces;
    zel::styling::StyleSheetApplicator applicator{faces};
    zel::styling::StyleSheetXMLDeserializer reader;
    zel::styling::Styler styler{applicator, reader};

    const std::shared_ptr<UIBox> root = create<UIBox>();
    const std::shared_ptr<DialogEngine> dialogs = create<DialogEngine>();
    double listWidth = 0;
    std::shared_ptr<TouchGridScrollControl> list;
    std::shared_ptr<NewScrollControl> bar;
    std::shared_ptr<Button> close;
    std::vector<std::shared_ptr<CheckButton>> tabs;
    std::vector<std::shared_ptr<UIBox>> tabBoxes;
    std::vector<std::shared_ptr<Button>> buttons;
    std::vector<std::shared_ptr<Button>> answers;
};

// One long visit, in which each part starts from the state the last one left: the scroll, the
// chosen tab and the current set of buttons all carry over.
TEST_P(ShopScreenTest, IsUsedByTouches) {
    shoot("1_open");

    // A flick glides on to the end, and the bar goes with it.
    buttons[9]->setActive(false);
    // 60 units are about 0.4 of a row of 149, which leaves some room above the 0.3 asked for
    // below.
    drag(*list->getUI(), -60);
    const double letGo = list->getScroll();
    EXPECT_GT(letGo, 0.3);
    // A second and a half without a touch, so whatever is scrolled in it comes from the glide.
    frames(90);
    EXPECT_GT(list->getScroll(), letGo + 0.3);
    EXPECT_EQ(bar->getValue(), list->getScroll());
    // Far past the end of four rows, so the list has to stop at its limit. That brings the last
    // row into view, with buttons 9 and 10 in its first two places.
    list->setScroll(99);
    const auto [x, y] = middleOf(*buttons[10]->box);
    screen.touch(PointerEvent::DOWN, x, y);
    // Taken while the finger is down, so that the picture shows button 10 pressed beside button 9,
    // which is off.
    shoot("2_end");
    // The finger leaves the button before it lifts, so the press must not count as a click.
    screen.touch(PointerEvent::MOVE, x, 0);
    screen.touch(PointerEvent::UP, x, 0);
    tap(*buttons[9]->box);
    frames(60);
    EXPECT_TRUE(dialogs->isEmpty()) << "neither a button that is left nor one that is off has been clicked";

    tap(*tabBoxes[1]);
    EXPECT_EQ(list->getScroll(), 0);
    EXPECT_FALSE(tabs[0]->isChecked());
    // Back to the first tab. fill() has made new buttons by now, so the one that was switched off
    // is gone.
    tap(*tabBoxes[0]);

    // The question keeps the shop from all touches until the back key, or its answer, closes it.
    tap(*buttons[1]->box);
    // Only the second frame is drawn, and the question opens after it.
    frames(2);
    ASSERT_TRUE(dialogs->getActiveDialog());
    shoot("3_question");
    // Neither the tap on a card's button nor the drag may reach the shop: one dialog stays and the
    // list does not move.
    tap(*buttons[0]->box);
    drag(*list->getUI(), -60);
    frames(2);
    EXPECT_EQ(dialogs->getDialogCount(), 1);
    EXPECT_EQ(list->getScroll(), 0);
    dialogs->processDefaultClose();
    EXPECT_TRUE(dialogs->isEmpty());

    tap(*buttons[2]->box);
    frames(2);
    // NOT NOW closes the question during the tap itself, so no frame is needed before the check.
    tap(*answers.front()->box);
    EXPECT_TRUE(dialogs->isEmpty());
    tap(*close->box);
    EXPECT_FALSE(root->getVisible());
}

// Runs the whole visit once for each shape of screen and puts the shape into the test's name.
INSTANTIATE_TEST_SUITE_P(Shapes, ShopScreenTest, support::SHAPES, support::shapeName);

}  // namespace
