/*
 * Follows styles from XML text to the objects on screen. The deserializer turns a document into a
 * sheet of elements with typed properties and filters; the styler works with it and the applicator
 * to put the properties on the objects with matching ids. The live part adds a file watcher: a
 * saved style file is read again and applied until styling is stopped, its dialog is destroyed or
 * a reset event arrives. Time is held there, so changes are noticed when the loop is stepped.
 */
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "base/Error.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Files.h"
#include "rigwork/EventDispatcher.h"
#include "support/Screen.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"
#include "zel/font/FontItem.h"
#include "zel/font/IFontItemRepository.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UISpacer.h"
#include "zel/layout/UIText.h"
#include "zel/styling/AutoStylerFactory.h"
#include "zel/styling/StyleSheetApplicator.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"
#include "zel/styling/Styler.h"
#include "zel/styling/StylesheetElementFilterHelpers.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/ui/dialog/DisplayDialog.h"

namespace {

using namespace zel::styling;
using platform::drawing::DropShadowFilter;
using platform::drawing::GlowFilter;
using zel::layout::UIHBox;
using zel::layout::UIText;

const StyleSheetXMLDeserializer READER;

TEST(StyleSheet, TypesItsValuesAndFindsTheLastOfAnId) {
    const StyleSheet sheet = READER.deserializeFromStr(
        "<styles><!-- texts --><other id='x'/>"
        "<element id='A' width='' visible='True' gap='-25' color='0x4381CE' setOffset='-1, 0' scale='.7' on='true'/>"
        "<element id='A' width='9'><filter type='glow'/><filter type='none'/><filter "
        "type='dropShadow'/></element></styles>");
    // Takes the first A by position, since the lookup by id further down gives the last. An empty
    // value becomes 0, true a boolean while True stays text, and 0x4381CE is 4424142.
    const base::Value& first = sheet.elements().at(0).properties;
    EXPECT_EQ(first["width"], base::Value(0));
    EXPECT_EQ(first["visible"], base::Value("True"));
    EXPECT_EQ(first["gap"], base::Value(-25));
    EXPECT_EQ(first["color"], base::Value(4424142));
    EXPECT_EQ(first["setOffset"], base::Value("-1, 0"));
    EXPECT_EQ(first["scale"], base::Value(0.7));
    EXPECT_EQ(first["on"], base::Value(true));
    EXPECT_EQ(sheet.getElementByID("A")->properties["width"], base::Value(9));
    EXPECT_EQ(sheet.getElementByID("A")->filters.size(), 2u);
    EXPECT_EQ(sheet.getElementByID("B"), nullptr);
}

TEST(StyleSheet, SaysWhatIsWrongWithADocument) {
    const std::pair<const char*, const char*> cases[] = {
        {"<sheet/>", "No root element 'styles' found."},
        {"<styles><element id=''/></styles>", "Element must have id."},
        {"<styles><element id='a'><filter/></element></styles>", "Filter must have type."},
    };
    for (const auto& [document, message] : cases) {
        try {
            READER.deserializeFromStr(document);
            ADD_FAILURE() << document;
        } catch (const base::Error& error) {
            EXPECT_STREQ(error.what(), message);
        }
    }
    // Text that is not even XML must surface as the same error type, whatever its message.
    EXPECT_THROW(READER.deserializeFromStr("<styles><element"), base::Error);
}

// Knows no font at all, so a style that names one has to be applied without it.
struct NoFonts : zel::font::IFontItemRepository {
    std::shared_ptr<const zel::font::FontItem> getFontById(const std::string&) const override { return nullptr; }
};

struct StylingTest : testing::Test {
    StylingTest() {
        box = base::create<UIHBox>();
        box->id = "ROW";
        spacer = base::create<zel::layout::UISpacer>(10, 10);
        spacer->id = "SPACER";
        text = base::create<UIText>(screen.group);
        text->setText("Collect & Send {number}!");
        box->addChild(spacer);
        box->addChild(text);
    }
    void style(const std::string& elements) { styler.style(*box, "<styles>" + elements + "</styles>"); }

    // Declaration order counts: the applicator takes the fonts, and the styler takes the
    // applicator and the reader.
    support::Screen screen;
    NoFonts fonts;
    StyleSheetApplicator applicator{fonts};
    StyleSheetXMLDeserializer reader;
    Styler styler{applicator, reader};
    std::shared_ptr<UIHBox> box;
    std::shared_ptr<zel::layout::UISpacer> spacer;
    std::shared_ptr<UIText> text;
};

TEST_F(StylingTest, ReachesObjectsByIdAndByWhatTheyAre) {
    // Gives the text an id made from its wording, which the sheet below then uses.
    styler.autoApplyTextStyleIDs(*box);
    EXPECT_EQ(text->id, "collect--send-{number}-");
    // An unknown property, a font that cannot be found and an id nobody has are passed over
    // without an error.
    style(
        "<element id='ROW' gap='7' padLeft='3' unknown='1'/>"
        "<element id='SPACER' width='30' scale='1,0.5' visible='0' color='0xff0000' ignoreSize='false'/>"
        "<element id='collect--send-{number}-' color='0x112233' fontSize='20' font='none such'/>"
        "<element id='NOBODY' width='1'/>");
    EXPECT_EQ(spacer->getWidth(), 30);
    EXPECT_FALSE(spacer->getVisible());
    // 30 of width plus a gap of 7. The left padding shifts both alike and drops out, and the
    // hidden spacer still takes up its room.
    EXPECT_EQ(text->getX() - spacer->getX(), 37);
    EXPECT_EQ(text->getColor(), 0x112233u);
}

TEST_F(StylingTest, FiltersReplaceThoseOfATextAndKeepWhatTheyDoNotName) {
    text->id = "T";
    text->setFilter({GlowFilter{.color = 0, .blurX = 1, .strength = 20}, DropShadowFilter{}});
    // No filter goes by this type, so the two already set stay.
    style("<element id='T'><filter type='shadow'/></element>");
    EXPECT_EQ(text->getTextFilters().size(), 2u);
    // Names blurX alone: colour 0 and strength 20 come from the glow the text already had, while
    // the drop shadow goes.
    style("<element id='T'><filter type='glow' blurX='2'/></element>");
    ASSERT_EQ(text->getTextFilters().size(), 1u);
    EXPECT_EQ(std::get<GlowFilter>(text->getTextFilters().front()),
              (GlowFilter{.color = 0, .blurX = 2, .strength = 20}));
    // A none empties the list even when a glow follows it.
    style("<element id='T'><filter type='none'/><filter type='glow'/></element>");
    EXPECT_TRUE(text->getTextFilters().empty());
}

struct FileStyles : IAutoStylingInfoProvider {
    std::optional<std::string> getInitialStyles() const override {
        return "<styles><element id='SPACER' width='20'/></styles>";
    }
    std::optional<std::string> getStylesSourcePath() const override { return path.string(); }
    platform::files::Path path = platform::files::temporary(".xml");
};

TEST_F(StylingTest, ASavedStyleFileIsAppliedAtOnceUntilStylingStops) {
    platform::Clock::hold();
    rigwork::EventDispatcher bus;
    zel::changewatch::FileChangeWatcherFactory watchers(bus);
    const auto provider = std::make_shared<FileStyles>();
    const auto save = [&](const std::string& content) {
        static int seconds = 0;
        platform::files::write(provider->path, content);
        // Each save gets a later time stamp than the last, a second apart, so that quick saves in
        // a row still look like changes; the step then lets the watcher see it.
        std::filesystem::last_write_time(provider->path,
                                         std::filesystem::file_time_type(std::chrono::seconds(++seconds)));
        platform::Loop::step(250ms);
    };
    save("<styles><element id='SPACER' width='30'/></styles>");
    const auto autoStyler = base::create<AutoStyler>(watchers, styler);
    autoStyler->beginStyling(*box, provider, true);
    // The file's 30 wins over the provider's initial 20.
    EXPECT_EQ(spacer->getWidth(), 30);
    EXPECT_THROW(autoStyler->beginStyling(*box, provider, true), base::Error);
    save("<styles><element id='SPACER' width='40'/></styles>");
    EXPECT_EQ(spacer->getWidth(), 40);
    save("<styles><element");
    // Half a document leaves the last good styles in place.
    EXPECT_EQ(spacer->getWidth(), 40);
    autoStyler->stopStyling();
    save("<styles><element id='SPACER' width='50'/></styles>");
    EXPECT_EQ(spacer->getWidth(), 40);

    // A dialog that is cleared away ends its styling, though it never closes.
    AutoStylerFactory stylers(watchers, styler);
    const auto dialog = base::create<zel::ui::dialog::DisplayDialog>();
    StylingHelpers::liveStyler = true;
    StylingHelpers(stylers).styleUntilCloseWithInfoProvider(*dialog, *box, provider);
    // The switch matters when styling starts; turning it off again does not end what is running,
    // as the next save shows.
    StylingHelpers::liveStyler = false;
    save("<styles><element id='SPACER' width='55'/></styles>");
    EXPECT_EQ(spacer->getWidth(), 55);
    dialog->internalDestroy();
    save("<styles><element id='SPACER' width='50'/></styles>");
    EXPECT_EQ(spacer->getWidth(), 55);

    autoStyler->beginStyling(*box, provider, true);
    // The reset ends the watching through the bus, so the 50 applied at the start of this styling
    // stays.
    bus.dispatchEvent(rigwork::Event(rigwork::EventType<rigwork::Event>{"AppEvent_SOFT_RESET"}));
    save("<styles><element id='SPACER' width='60'/></styles>");
    EXPECT_EQ(spacer->getWidth(), 50);
    platform::files::remove(provider->path);
    platform::Clock::release();
}

}  // namespace
