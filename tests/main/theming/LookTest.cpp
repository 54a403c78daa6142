/*
 * Lays out the theme's texts, buttons, dialogs and small parts, and takes a picture of each page
 * in every shape of the suite. The helpers build boxes, put a themed frame around the content and
 * name the picture. A page has to be shown before anything on it can be found, pressed or taken.
 * The last test takes no stored picture: it reads single pixels to see how far the background
 * reaches inside a box.
 */
#include "Themed.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"

namespace {

using Contexts = StyleContextTypes;
using Modes = DefaultButtonModes;
using Types = SpecialisedButtonTypes;

// Pictures of everything that the theme makes. Taking them fails on a text without a style, or outside the screen.
class LookTest : public testing::TestWithParam<support::Shape>, public Themed {
protected:
    // The parameter can be read in the constructor already, because GoogleTest sets it before it
    // makes the fixture. The program thus has its shape from the start.
    LookTest() : Themed(GetParam()) {}

    // Makes a row or a column, depending on the box type. With a parent it is also added there, so
    // the caller can go on filling it in place.
    template <class Box>
    static std::shared_ptr<Box> spaced(double gap, UIGroup* parent = nullptr) {
        const auto box = create<Box>();
        box->setGap(gap);
        if (parent) parent->addChild(box);
        return box;
    }

    // Background and border are made before their frame has a size. In fill mode they follow it
    // once it is fixed.
    static std::shared_ptr<UIBox> filling() {
        const auto box = create<UIBox>();
        box->setFillMode();
        return box;
    }

    // Stacks background, border, close button and content in that order, and adds the title last,
    // on top of them. All parts get the same contexts, so they are styled as one.
    std::shared_ptr<UIBox> framed(const std::shared_ptr<UIObject>& content, Point size, const StyleContexts& contexts,
                                  const std::string& title = {}) {
        const auto background = filling();
        const auto border = filling();
        theme->createBackground(*background, contexts);
        theme->createBorder(*border, contexts);
        const auto close = theme->getCloseButton(group, contexts);
        const auto box = with(create<UIBox>(), {background, border, close->getUI(), content});
        box->setFixedSize(size.x, size.y);
        if (title.empty()) return box;
        // The border takes its edge on both sides, so a dialog 420 wide leaves the title 420 less
        // twice the edge.
        const double width = size.x - 2 * theme->getDialogBorderEdgeSize(contexts);
        const auto bar = theme->createTitle(title, group, {.innerBorderWidth = width, .contexts = contexts})->getUI();
        bar->attachTop();
        box->addChild(bar);
        return box;
    }

    std::shared_ptr<UIBox> fullScreen(const std::shared_ptr<UIObject>& content, const std::string& title) {
        // This changes the content that was handed in, moving it 22 off the middle.
        content->attachCenterV(22);
        return framed(content, {Core::screenWidth, Core::screenHeight}, {Contexts::DIALOG_FULLSCREEN}, title);
    }

    // The shape is part of the name, as in theme_texts_ followed by the shape's name, so the
    // pictures of different shapes do not overwrite each other.
    void shoot(const std::string& name) { program.shoot("theme_" + name + "_" + GetParam().name); }
};

TEST_P(LookTest, Texts) {
    const auto columns = spaced<UIHBox>(24);
    // One column for headings and one for body texts. Below the modes, the first mode of each is
    // repeated in the large and the small context.
    for (const auto& modes : {TextMode::getHeadingTypes(), TextMode::getBodyTextTypes()}) {
        const auto column = spaced<UIVBox>(8, columns.get());
        // The sample has accented letters, digits and a comma, so a font that lacks one of them
        // shows up in the picture.
        for (const auto mode : modes) column->addChild(theme->text(group, "Élysée 1,250", {.mode = mode}));
        for (const auto size : {Contexts::UI_LARGE, Contexts::UI_SMALL}) {
            column->addChild(theme->text(group, "Élysée 1,250", {.mode = modes.front(), .contexts = {size}}));
        }
    }
    const auto others = spaced<UIVBox>(8, columns.get());
    for (const auto context : {Contexts::HIGHLIGHT_1, Contexts::GLOBAL_FONT}) {
        others->addChild(theme->text(group, "Queen's ball", {.contexts = {context}}));
    }
    const client::ui::CommonStyleHelper& common = *Gui::commonStyleHelper;
    for (const auto& style : {common.STYLE_NORMAL_YELLOW, common.STYLE_STROKE_SMALL_YELLOW_TITLE}) {
        // These texts take their style from the common helper and not from the theme's modes.
        others->addChild(UIHelper::getBuiltText("Queen's ball", group, style));
    }
    // Dark letters are for light surfaces.
    for (const auto& dark : std::initializer_list<std::shared_ptr<UIObject>>{
             theme->text(group, "Drop-down", {.mode = TextMode::DROPDOWN_TEXT}),
             UIHelper::getBuiltText("Active tab", group, common.STYLE_TAB_ACTIVE)}) {
        // The text is added after the picture, so it lies on top of the plate.
        const auto plate = with(create<UIBox>(), {IThemeHelper::nineSlice("buttons.PURCHASE.STD", 15), dark});
        dark->attachCenterH();
        dark->attachCenterV(-3);
        plate->setFixedSize(130, 44);
        others->addChild(plate);
    }
    program.show(fullScreen(columns, "TEXTS"));
    shoot("texts");
}

TEST_P(LookTest, Buttons) {
    const auto rows = spaced<UIVBox>(4);
    // Adds one row of buttons that share a label and an active state and differ in their looks.
    const auto addRow = [&](const std::string& label, const std::vector<ButtonLook>& looks, bool active = true) {
        const auto row = spaced<UIHBox>(6, rows.get());
        for (const ButtonLook& look : looks) {
            const auto button = theme->button(group, label, look);
            button->setActive(active);
            row->addChild(button->getUI());
        }
    };
    std::vector<ButtonLook> modes;
    for (const auto mode : {Modes::EARN, Modes::PURCHASE, Modes::STANDARD, Modes::SOCIAL, Modes::DISABLED}) {
        modes.push_back({.mode = mode});
    }
    // The types without TEXT in their name show no label, so 250 appears on the others only.
    const std::vector<ButtonLook> icons{{.types = {Types::ICON_HOME}},
                                        {.mode = Modes::BET_SELECTOR, .types = {Types::ICON_BETSELECTOR_MINUS}},
                                        {.mode = Modes::BET_SELECTOR, .types = {Types::ICON_BETSELECTOR_PLUS}},
                                        {.mode = Modes::PURCHASE, .types = {Types::ICON_TEXT_GEMS}},
                                        {.contexts = {Contexts::TAB}, .types = {Types::ICON_TEXT_COINS}},
                                        {.contexts = {Contexts::TAB}}};
    addRow("PLAY", modes);
    // The same looks as in the row above, under a label that no other row has, so the button to be
    // pressed can be found by it.
    addRow("HOLD", modes);
    addRow("PLAY", modes, false);
    addRow("250", icons);
    // The same icons once more on inactive buttons.
    addRow("250", icons, false);
    addRow("COLLECT", {{.mode = Modes::EARN, .contexts = {Contexts::UI_LARGE}},
                       {.mode = Modes::PURCHASE, .contexts = {Contexts::UI_MEDIUM}},
                       {.contexts = {Contexts::UI_SMALL}}});
    program.show(fullScreen(rows, "BUTTONS"));
    // The finger goes down in the middle of the first HOLD button and stays there, so the picture
    // holds a pressed button among the normal ones.
    program.fingerDown(program.boundsOf({"HOLD", 0}).middle());
    shoot("buttons");
}

TEST_P(LookTest, Dialog) {
    // The frame and both buttons share these contexts, so the buttons are styled as parts of a
    // medium dialog.
    const StyleContexts contexts{Contexts::DIALOG, Contexts::UI_MEDIUM};
    const auto content =
        with(spaced<UIVBox>(10),
             {theme->picture("icons.KEYS.STD"),
              theme->text(group, "Moon Masquerade opens for 12 keys.", {.mode = TextMode::BODY_TEXT_4}),
              theme->text(group, "You have 15.", {.mode = TextMode::BODY_TEXT_4, .id = TextStyleIDs::HIGHLIGHT}),
              with(spaced<UIHBox>(14),
                   {theme->button(group, "NOT NOW", {.contexts = contexts})->getUI(),
                    theme->button(group, "UNLOCK", {.mode = Modes::EARN, .contexts = contexts})->getUI()})});
    content->attachCenterV(14);
    program.show(framed(content, {420, 280}, contexts, "UNLOCK MACHINE"));
    shoot("dialog");
}

TEST_P(LookTest, SmallChrome) {
    const auto note = [&](const char* words) { return theme->text(group, words, {.mode = TextMode::BODY_TEXT_5}); };
    const auto tip = create<UIBox>();
    theme->createTipBackground(*tip);
    tip->addChild(note("A tip"));
    tip->setFixedSize(140, 64);
    const auto panel = framed(note("A panel"), {190, 130}, {Contexts::CHROME_PANEL});
    // The panel was framed without a title, so this bar is added to it afterwards and lies above
    // what is already there.
    theme->createTitleBarBackground(*panel, 40);
    // Kept in a variable because the title is later looked up on the screen by the same words.
    const char* const title = "A TITLE MUCH TOO LONG FOR IT";
    program.show(with(spaced<UIHBox>(30), {framed(note("A narrow dialog"), {300, 380}, {Contexts::DIALOG}, title),
                                           with(spaced<UIVBox>(30), {panel, tip})}));
    // The dialog is 300 wide, and the title has to be narrowed to under 200 rather than run over
    // the frame.
    EXPECT_LT(program.boundsOf(title).width, 200);
    shoot("chrome");
}

// Each test above runs once for every shape, with the shape's name in the name of the test.
INSTANTIATE_TEST_SUITE_P(Shapes, LookTest, support::SHAPES, support::shapeName);

TEST(ChromeTest, TheBackgroundEndsUnderTheFrameInEveryShape) {
    // A fixture of its own, as this is a plain test without a shape parameter.
    Themed themed;
    // A tall box, a wide one and one without any size, for which nothing may be drawn.
    for (const Point size : {Point{200, 400}, Point{700, 120}, Point{0, 0}}) {
        const auto box = create<UIBox>();
        // The border is left out on purpose of the check, so the pixels that it would cover stay
        // visible.
        themed.theme->createBackground(*box);
        box->setFixedSize(size.x, size.y);
        themed.program.show(box);
        const auto picture = themed.program.look();
        // Takes a place measured from the middle of the screen in layout units and turns it into a
        // picture pixel. At a scale of 2 and a screen width of 800, an x of -96 is column 608.
        const auto pixel = [&](double x, double y) {
            return picture->row(
                int((Core::screenHeight / 2 + y) * Core::dpiScale))[int((Core::screenWidth / 2 + x) * Core::dpiScale)];
        };
        // The corner of the screen lies outside all three boxes and gives the colour to compare
        // with.
        const std::uint32_t backdrop = picture->row(0)[0];
        EXPECT_EQ(pixel(0, 0) != backdrop, size.x > 0);
        // For the tall box this is 196 below the middle, 4 inside its lower edge. The background
        // must have ended before that, as the next check demands at the left edge too, at -96.
        EXPECT_EQ(pixel(0, size.y / 2 - 4), backdrop);
        EXPECT_EQ(pixel(4 - size.x / 2, 0), backdrop);
    }
}

}  // namespace
