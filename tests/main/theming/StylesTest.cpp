/*
 * Checks how style ids are joined, which row of a sheet wins and what kind of text comes out of
 * it. The fixture writes sheets into a temporary folder, loads an applicator from them and builds
 * a text factory on top, so each test decides which rows exist. Other tests register glyph sets
 * and fonts through the event bus, as texts can be drawn from bitmaps only while those are known.
 * The last ones feed in broken sheets and change a sheet while a text is being watched.
 */
#include <gmock/gmock.h>

#include "Themed.h"
#include "main/theming/fonts/BitmapFontDataEvent.h"
#include "main/theming/fonts/FontLoadEvent.h"
#include "main/theming/objects/UIObjectStyleApplicator.h"
#include "main/theming/texts/TextAutoStylerFactory.h"
#include "main/theming/texts/TextContextStyleApplicator.h"
#include "main/theming/texts/TextStyleApplicator.h"
#include "main/theming/texts/ThemeTextFactory.h"
#include "main/ui/CommonStyleHelper.h"
#include "platform/drawing/Fonts.h"
#include "support/Content.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"
#include "zel/layout/UIBinaryBitmapText.h"

namespace client::theming {
namespace {

using platform::files::Folders;
using testing::ElementsAre;
using testing::StrEq;
using testing::ThrowsMessage;

TEST(StyleIdsTest, AChainJoinsContextsFromTheFirstOn) {
    EXPECT_THAT(StyleContexts().chain(), ElementsAre());
    EXPECT_THAT(StyleContexts{"A"}.chain(), ElementsAre("A"));
    // The single contexts come first, then the joined ones, which all begin with the first
    // context. B, A and C thus give B-A and B-A-C, but no A-C.
    EXPECT_THAT((StyleContexts{"B", "A", "C"}.chain()), ElementsAre("B", "A", "C", "B-A", "B-A-C"));
}

TEST(BitmapFontsTest, AllAreThereOnceThePlayerHasLoggedIn) {
    support::Program program;
    program.launch();
    const auto& model = Themed::get<fonts::BitmapFontModel>();
    // Waits for one font and then expects the others without waiting, so this has to be the one
    // that arrives last.
    program.waitUntil([&] { return model.getBinaryBitmapFont("TrebuchetMSFont") != nullptr; }, "the last font");
    for (const char* id : {"NUMBER_COUNTER", "NUMBER_COUNTER_2", "WIN_BUT", "GAME_PAYS", "KEYS_FONT"}) {
        EXPECT_TRUE(model.getBitmapTextData(id)) << id;
    }
    for (const char* name : {"MentoneMonospace", "TrebuchetMSBoldFont"}) {
        EXPECT_TRUE(model.getBinaryBitmapFont(name)) << name;
    }
}

// With sheets of the test's own.
class StylesTest : public testing::Test, public Themed {
protected:
    ~StylesTest() override { platform::files::remove(_folder); }

    // Wraps the rows in a root element. Another root name makes a sheet that cannot be read.
    void write(const char* file, const std::string& rows, const std::string& root = "styles") {
        platform::files::write(_folder / "styles" / file, "<" + root + ">" + rows + "</" + root + ">");
    }

    // Builds an applicator from the sheets of this test. The application folder is switched for
    // that moment alone, because everything else needs the real content.
    template <class Applicator>
    std::unique_ptr<Applicator> load() {
        Folders::setApplication(_folder);
        // The pointer is null, but a shared pointer made with a deleter still calls it at the end
        // of the scope. The real content is thus put back even if the applicator throws, as it
        // does for a broken sheet.
        const std::shared_ptr<void> restore(nullptr, [](void*) { support::Content::install(); });
        return std::make_unique<Applicator>(get<zel::styling::StyleSheetXMLDeserializer>(),
                                            get<zel::styling::IStyleSheetApplicator>());
    }

    // Writes both sheets, even an empty one, and rebuilds the chain from the applicator to the
    // factory. The factory is given references to the other two, so they have to be made first.
    // The result is valid until the next call, which replaces all three.
    const IThemeTextFactory& textsOf(const std::string& globalRows, const std::string& themeRows = {}) {
        write("globalTextStyles.xml", globalRows);
        write("textStyles.xml", themeRows);
        applicator = load<texts::TextStyleApplicator>();
        return _factory.emplace(*applicator, _contextApplicator.emplace(*applicator), bitmapFonts);
    }

    // The pictures are loaded before the event that asks for the fonts.
    void loadBitmapFonts() {
        support::Content::loadGui(*Gui::guiTextureGroup, "hdpi");
        Core::eventBus->dispatchEvent(fonts::FontLoadEvent(fonts::FontLoadEvent::POST_PRELOAD_INIT));
    }

    // The cast is to a reference, so a text made of bitmaps throws std::bad_cast here.
    static std::uint32_t colorOf(const IThemeTextFactory::Text& text) {
        return dynamic_cast<UIText&>(*text).getColor();
    }

    fonts::BitmapFontModel& bitmapFonts = get<fonts::BitmapFontModel>();
    // Declared before the factory and the context applicator, which were built on it, so it is
    // destroyed after them.
    std::unique_ptr<texts::TextStyleApplicator> applicator;

private:
    const platform::files::Path _folder = platform::files::temporary();
    std::optional<texts::TextContextStyleApplicator> _contextApplicator;
    std::optional<texts::ThemeTextFactory> _factory;
};

TEST_F(StylesTest, TheMostParticularRowOfATextWins) {
    const auto& factory =
        textsOf(R"(<element id="M" color="1"/><element id="X-M" color="2"/><element id="Y-M" color="3"/>
                                     <element id="X-Y-M" color="4"/><element id="ID" color="5"/>
                                     <element id="BOTH" color="6"/><element id="SIZED" color="0xff00"/>)",
                R"(<element id="BOTH" color="7"/><element id="SIZED" fontSize="9"/>)");
    // With Y before X there is no row Y-X-M, and X-M wins over Y-M because its context comes
    // later. With X before Y the joined row X-Y-M exists and wins. An id beats them all. BOTH
    // takes its colour from the theme's sheet over the global one, and SIZED keeps the global
    // colour because the theme's row names none.
    const std::pair<TextLook, std::uint32_t> cases[] = {
        {{.mode = "M"}, 1},
        {{.mode = "M", .contexts = {"X"}}, 2},
        {{.mode = "M", .contexts = {"Y", "X"}}, 2},
        {{.mode = "M", .contexts = {"X", "Y"}}, 4},
        {{.mode = "M", .contexts = {"X", "Y"}, .id = "ID"}, 5},
        {{.mode = "M", .id = "BOTH"}, 7},
        {{.mode = "M", .id = "SIZED"}, 0x00FF00},
        {{.mode = "none", .id = "none"}, IThemeTextFactory::UNSTYLED_COLOR},
    };
    for (const auto& [look, color] : cases) EXPECT_EQ(colorOf(factory.produceText(group, "a", look)), color);

    const auto text = factory.produceText(group, "a", {.mode = "M", .id = "ID"});
    // The mode's colour is 1, but the text keeps the 5 that it got from its id.
    factory.style(*text, {.mode = "M"});
    EXPECT_EQ(colorOf(text), 5u) << "restyling leaves the mode out";
    // A new text with this look would be 4, from X-Y-M. Restyling tries X-M and Y-M alone, and the
    // later one gives 3.
    factory.style(*text, {.mode = "M", .contexts = {"X", "Y"}});
    EXPECT_EQ(colorOf(text), 3u) << "and joins no contexts";

    EXPECT_EQ(factory.getStyleColor("SIZED"), "#00ff00");
    // The colour is written with six digits, so 7 becomes #000007. An unknown id gives black.
    EXPECT_EQ(factory.getStyleColor("BOTH"), "#000007");
    EXPECT_EQ(factory.getStyleColor("none"), "#000000");
}

TEST_F(StylesTest, ARestyledTextShowsItsNewFitAtOnce) {
    const auto& factory = textsOf(R"(<element id="NARROW" fitModeScale="40"/>)");
    const auto text = factory.produceText(group, "A long line of words");
    const auto box = with(create<UIBox>(), {text});
    // The text is already in its box, whose width has to follow without a step of the program in
    // between.
    factory.style(*text, {.id = "NARROW"});
    EXPECT_NEAR(box->getWidth(), 40, 1);
}

TEST_F(StylesTest, ATextIsOfBitmapsWhileItsGlyphsAreRegistered) {
    const auto& factory = textsOf(R"(<element id="KEYS" font="BITMAPTEXT2D_KEYS_FONT"/>
                                     <element id="MONO" font="BINARYBITMAP_MentoneMonospace"/>)");
    // The text is gone when this returns, but the type information it refers to lives as long as
    // the program.
    const auto kindOf = [&](const TextLook& look) -> const std::type_info& {
        const auto text = factory.produceText(group, "12", look);
        return typeid(*text);
    };
    // The glyphs are not registered yet, so the text falls back to an ordinary one.
    EXPECT_EQ(kindOf({.id = "KEYS"}), typeid(UIText));
    loadBitmapFonts();
    EXPECT_EQ(kindOf({.id = "KEYS"}), typeid(UIBitmapText));
    EXPECT_EQ(kindOf({.id = "MONO"}), typeid(zel::layout::UIBinaryBitmapText));
    // The same row reached as a mode does not bring in the bitmap font.
    EXPECT_EQ(kindOf({.mode = "KEYS"}), typeid(UIText));

    // The glyphs of KEYS go with the textures of this group. MONO is not affected and keeps its
    // bitmap text.
    Core::persistanttextureGroup->clear();
    EXPECT_EQ(kindOf({.id = "KEYS"}), typeid(UIText));
    EXPECT_EQ(kindOf({.id = "MONO"}), typeid(zel::layout::UIBinaryBitmapText));
}

TEST_F(StylesTest, AGlyphSetKeepsItsNameUntilItsOwnGroupIsCleared) {
    using fonts::BitmapFontDataEvent;
    loadBitmapFonts();
    const auto keys = bitmapFonts.getBitmapTextData("KEYS_FONT");
    // This set is made on the test's own group, so its life is tied to that group and not to the
    // persistent one.
    const auto own = std::make_shared<zel::gpustage::texture::bitmaptext::BitmapTextData>(
        group, Gui::commonStyleHelper->STYLE_NORMAL, "1");
    // The same set is offered under a name that is taken and under a free one. The free name
    // accepts it, and the taken one keeps the set it had.
    for (const char* id : {"KEYS_FONT", "OWN"}) {
        Core::eventBus->dispatchEvent(BitmapFontDataEvent(BitmapFontDataEvent::REGISTER, id, own));
    }
    EXPECT_EQ(bitmapFonts.getBitmapTextData("OWN"), own);
    // Destroying the group removes the set registered as OWN. Had KEYS_FONT been replaced by it,
    // that name would now be empty as well.
    group->destroy();
    EXPECT_EQ(bitmapFonts.getBitmapTextData("OWN"), nullptr);
    EXPECT_EQ(bitmapFonts.getBitmapTextData("KEYS_FONT"), keys);
}

TEST_F(StylesTest, EveryFontOfTheSheetsHasItsFace) {
    FontCore::init();
    // The fixed count makes the test fail when a font is added or dropped, so the change is
    // noticed.
    EXPECT_EQ(FontCore::fontMappings.size(), 41u);
    for (const auto& [key, font] : FontCore::fontMappings) {
        EXPECT_TRUE(platform::drawing::Fonts::has(font->getName())) << key;
    }
}

TEST_F(StylesTest, AQuadKeepsTheOffsetOfARowThatAlsoScalesIt) {
    write("uiObjectStyles.xml", "");
    write("globalUIObjectStyles.xml", R"(<element id="Q" setOffset="10, 12" scale="0.5"/>)");
    const auto quad = create<UIQuad>(create<Quad2d>(20, 20));
    load<objects::UIObjectStyleApplicator>()->applyStyle(*quad, "Q");
    // The quad is 20 wide and scaled by a half. The offset must stay 12 and not shrink to 6 with
    // it.
    EXPECT_EQ(quad->getWidth(), 10);
    EXPECT_EQ(quad->getOffsetY(), 12);
}

TEST_F(StylesTest, ABrokenSheetIsAnError) {
    // Loading is wrapped in a function because the matcher has to call it itself to catch the
    // error. Each call reads the files anew.
    const auto loadTexts = [this] { load<texts::TextStyleApplicator>(); };
    write("textStyles.xml", "");
    write("globalTextStyles.xml", "", "other");
    EXPECT_THAT(loadTexts,
                ThrowsMessage<base::Error>(StrEq("unable to deserialise styles : No root element 'styles' found.")));
    // The global sheet still has its wrong root here, yet the missing id in the theme's sheet is
    // what gets reported.
    write("textStyles.xml", "<element/>");
    EXPECT_THAT(loadTexts, ThrowsMessage<base::Error>(StrEq("Element must have id.")));
}

TEST_F(StylesTest, AWatchedTextFollowsItsSheetAndSurvivesABrokenOne) {
    const auto text = textsOf(R"(<element id="ID" color="1"/>)").produceText(group, "a", {.id = "ID"});
    const auto styler =
        texts::TextAutoStylerFactory(get<zel::changewatch::FileChangeWatcherFactory>(), *applicator).produce();
    styler->beginStyling(text, {.id = "ID"});
    // A styler follows one text at a time, so a second start is refused while the first is
    // running.
    EXPECT_THROW(styler->beginStyling(text, {}), base::Error);

    write("globalTextStyles.xml", R"(<element id="ID" color="2"/>)");
    const auto file = applicator->getGlobalStylesPath();
    // Both versions may be written so quickly that their file times are equal. Moving the time 5
    // seconds ahead makes the change visible to the watcher.
    std::filesystem::last_write_time(file, std::filesystem::last_write_time(file) + std::chrono::seconds(5));
    EXPECT_TRUE(program.runUntil([&] { return colorOf(text) == 2; }, 1));

    // The sheet breaks off in the middle of a tag. Applying it must not throw, and the text keeps
    // the colour of the last good version.
    write("globalTextStyles.xml", "<element");
    styler->applyStylesFromSource();
    EXPECT_EQ(colorOf(text), 2u);
}

}  // namespace
}  // namespace client::theming
