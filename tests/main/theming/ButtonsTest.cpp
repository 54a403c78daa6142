/*
 * Builds buttons through the theme, or directly where the theme is not involved, and checks their
 * looks and their behaviour under a finger. Most tests read the result from the button's own
 * parts: its label, its icon and the quad behind them, whose texture tells which state is shown.
 * Style rows are applied from small sheets written inside the tests. Where a press or a picture's
 * arrival matters, the button is shown or the program is run until it has happened.
 */
#include <gmock/gmock.h>

#include "Themed.h"
#include "main/managers/files/IFileManager.h"
#include "main/theming/buttons/ButtonStyleApplicator.h"
#include "main/theming/buttons/ChromeUIColorTextButton.h"
#include "main/theming/buttons/ChromeUIImageColorTextButton.h"
#include "main/theming/buttons/IButtonContextStyleApplicator.h"
#include "main/ui/buttons/ExpandableQuadTextTextureButton.h"
#include "platform/drawing/Bitmap.h"
#include "platform/files/Files.h"
#include "zel/ui/button/TextureButton.h"

namespace client::theming::buttons {
namespace {

using testing::ElementsAre;
using Types = SpecialisedButtonTypes;

class ButtonsTest : public testing::Test, public Themed {
protected:
    // The cast gives null if the theme makes another kind of button, so a test that uses the
    // result relies on the theme making this one.
    std::shared_ptr<ChromeUIColorTextButton> chrome(const std::string& label, const ButtonLook& look = {}) {
        return std::dynamic_pointer_cast<ChromeUIColorTextButton>(theme->button(group, label, look));
    }

    // Makes a sheet with a single element and applies it at once. The attributes belong to the
    // button itself, as setOffset does, and the parts are rows for what is inside it, such as its
    // label or background.
    static void apply(IButton& button, const std::string& parts, const std::string& attributes = {}) {
        const std::string sheet = "<styles><element id='ID' " + attributes + ">" + parts + "</element></styles>";
        get<ButtonStyleApplicator>().applyStyleFromStyleSheet(
            button, "ID", {get<zel::styling::StyleSheetXMLDeserializer>(), sheet, "test"});
    }

    // Relies on the background being the first child of the button's box. The casts are to
    // references, so another structure throws std::bad_cast instead of handing out a null. The
    // result belongs to the button and must not outlive it.
    static Quad2d& backgroundOf(IButton& button) {
        return dynamic_cast<UIQuad&>(*dynamic_cast<UIBox&>(*button.getUI()).getChildAtIndex(0)).getQuad();
    }
    static std::shared_ptr<CoreTexture> texture(const std::string& id) {
        return Gui::guiTextureGroup->getTextureId(id);
    }
};

TEST_F(ButtonsTest, StylesRunFromTheGeneralToTheParticular) {
    const std::string c = "ButtonClassTypes_BUTTONCHROME", t = "ButtonClassTypes_TEXT";
    const ButtonLook look{.mode = "M", .contexts = {"X"}, .types = {"T"}};
    // The plain ids come first and those joined with the context X after them, ending with the
    // longest, which names context, class, text and mode together.
    EXPECT_THAT(get<IButtonContextStyleApplicator>().getStyleClasses(*chrome("OK"), look),
                ElementsAre(c, t, "M", "T", "X-T", "X-" + c, "X-" + c + "-" + t, "X-" + c + "-" + t + "-M"));
}

TEST_F(ButtonsTest, ItsLastKnownTypeDecidesWhatAButtonShows) {
    // An empty label means that the button shows no text, and a null icon that it has no picture.
    // Each button is asked for with the text GO, so the icon types must drop it themselves.
    const struct {
        StyleIds types;
        const char* label;
        const char* icon;
    } cases[] = {
        {{}, "GO", nullptr},
        {{Types::FACTORY_PIGGY_BUTTON}, "GO", nullptr},
        {{Types::ICON_BETSELECTOR_PLUS}, "", "icons.BETSELECTOR_PLUS.STD"},
        {{Types::ICON_TEXT_RATE}, "GO", "icons.RATE.STD"},
        {{Types::ICON_TEXT_RATE, Types::ICON_HOME, "unknown"}, "", "icons.HOME.STD"},
    };
    // In the last case RATE would keep the text, but HOME comes later and removes it. The unknown
    // type after HOME changes nothing.
    for (const auto& [types, label, icon] : cases) {
        const auto button = chrome("GO", {.types = types});
        EXPECT_EQ(button->getLabel().getText(), label);
        EXPECT_EQ(button->iconUI() ? button->iconUI()->getQuad().getTexture() : nullptr,
                  icon ? texture(icon) : nullptr);
        EXPECT_EQ(button->getStyleClasses().contains(ButtonClassTypes::TEXT), *label != 0);
        // The style classes have to agree with what is shown, as sheets choose their rows by them.
        EXPECT_EQ(button->getStyleClasses().contains(ButtonClassTypes::ICON), icon != nullptr);
    }
}

TEST_F(ButtonsTest, ALayoutAloneKeepsAButtonWorkingAndEndsIt) {
    const auto listener = create<Object>();
    const auto box = program.show(create<UIBox>());
    std::weak_ptr<IButton> watched;
    {
        const auto button = theme->button(group, "GO");
        // The handler takes the button out of the layout while its own click is still being
        // signalled. At that moment the layout holds what keeps the button alive, so the button
        // has to last until the signal is done.
        button->signalClicked.add(listener.get(), [&] { box->removeChildren(); });
        box->addChild(button->getUI());
        // The shared pointer ends with this block. From there on the test merely watches, and the
        // tap works only if the layout keeps the button.
        watched = button;
    }
    program.tap("GO");
    EXPECT_EQ(box->getChildCount(), 0);
    EXPECT_TRUE(watched.expired());
}

TEST_F(ButtonsTest, APressedButtonSinksAndReturnsEvenIfRestyledMeanwhile) {
    const auto button = chrome("GO");
    apply(*button, "", "setOffset='3, 4'");
    const auto root = program.show(button->getUI());
    program.fingerDown({Core::screenWidth / 2, Core::screenHeight / 2});
    // The styled offset is 4 and a pressed button lies one lower.
    EXPECT_EQ(root->getOffsetY(), 5);
    EXPECT_EQ(backgroundOf(*button).getTexture(), texture("buttons.STANDARD.PRESSED"));
    // The new style arrives while the finger is down. On release the button must return to its
    // styled offset of 4, not to 5 or 3, and show the new mode's normal face instead of the one it
    // had before the press.
    theme->buttonFactory().style(*button, {.mode = DefaultButtonModes::EARN});
    program.fingerUp();
    EXPECT_EQ(root->getOffsetY(), 4);
    EXPECT_EQ(backgroundOf(*button).getTexture(), texture("buttons.EARN.STD"));
}

TEST_F(ButtonsTest, AnInactiveButtonKeepsItsNewColourForLater) {
    const auto button = chrome("GO", {.types = {Types::ICON_TEXT_GEMS}});
    button->setActive(false);
    const std::uint32_t inactive = button->getLabel().getColor();
    // The colour is not shown yet, as the button is inactive, but it has to be remembered.
    apply(*button, "<label id='label' color='0x123456'/>");
    // This row names no colour and must not wipe out the one that is waiting.
    apply(*button, "<label id='label' fontSize='12'/>");
    EXPECT_EQ(button->getLabel().getColor(), inactive);
    EXPECT_EQ(button->iconUI()->getQuad().getTexture(), texture("icons.GEMS.DISABLED"));
    EXPECT_EQ(backgroundOf(*button).getTexture(), texture("buttons.STANDARD.DISABLED"));
    button->setActive(true);
    EXPECT_EQ(button->getLabel().getColor(), 0x123456u);
}

TEST_F(ButtonsTest, RowsThatDoNotFitAButtonDoNothing) {
    const auto button = chrome("GO");
    // Keeps the address of the quad, so that the loop also notices a background that was replaced
    // by an equal one.
    const Quad2d* const sliced = &backgroundOf(*button);
    // No bounds, too few of them, words instead of numbers and a negative one. Combined with an
    // unknown picture, each has to leave the background as it was.
    for (const std::string bounds : {"", "1,2", "a,b,c,d", "1,1,1,-1"}) {
        apply(*button, "<background id='NO_SUCH' sliceBounds='" + bounds + "'/>");
        EXPECT_EQ(&backgroundOf(*button), sliced) << bounds;
        EXPECT_EQ(sliced->getTexture(), texture("buttons.STANDARD.STD"));
    }
    // This button has no icon, so rows and properties meant for one find nothing to change. The
    // label stays the single child of the inner box.
    apply(*button, "<iconUI id='i' width='9'/><iconBox id='b' width='9'/><iconTextOrder id='o' isReversed='true'/>");
    button->setDynamicProperty(ButtonDynamicProperties::SET_ICON_RGB, 0xFF0000);
    EXPECT_EQ(button->innerBox().getChildCount(), 1);
    // A row without an id is an error, unlike the rows above, which are merely ignored.
    EXPECT_THROW(apply(*button, "<label/>"), base::Error);
}

TEST_F(ButtonsTest, ALabelIsSqueezedOnItsSideOfTheIcon) {
    const auto button = chrome("A very long label", {.types = {Types::ICON_TEXT_GEMS}});
    apply(*button, "<iconTextOrder id='o' isReversed='true'/>");
    const double height = button->getLabel().getHeight();
    // The text is squeezed to a width of 60 in x alone, so its height stays the same.
    button->setDynamicProperty(ButtonDynamicProperties::SCALE_X_TEXT_FIT, 60);
    EXPECT_NEAR(button->getLabel().getWidth(), 60, 1);
    EXPECT_EQ(button->getLabel().getHeight(), height);
    // The reversed order puts the label first, ahead of the icon.
    EXPECT_EQ(button->innerBox().getChildIndex(button->getLabel()), 0);
}

TEST_F(ButtonsTest, AButtonInOwnPicturesGrowsWithItsLabelUpToALimit) {
    using ui::buttons::ExpandableQuadTextTextureButton;
    const auto make = [&](const std::string& label, std::optional<double> maxWidth) {
        return create<ExpandableQuadTextTextureButton>(
            group, label,
            ExpandableQuadTextTextureButton::Options{.up = texture("buttons.EARN.STD"), .maxWidth = maxWidth});
    };
    const auto free = make("START", std::nullopt);
    const Quad2d& background = backgroundOf(*free);
    // The quad is stretched by its scale, so its visible width is the product of both: the label's
    // width and 20 more.
    EXPECT_DOUBLE_EQ(background.getWidth() * background.getScaleX(), free->getLabel().getWidth() + 20);
    EXPECT_EQ(make("START", 300)->getUI()->getWidth(), 344);
    // Sixty letters W are far wider than 300, so the label has to be squeezed to the limit.
    const auto shrunk = make(std::string(60, 'W'), 300);
    EXPECT_NEAR(shrunk->getLabel().getWidth(), 300, 1);
    EXPECT_LT(shrunk->getUI()->getWidth(), 322);
}

TEST_F(ButtonsTest, ALitButtonGoesOutOnceTheFingerIsLifted) {
    const auto face = texture("buttons.EARN.STD");
    // All three states get the same picture, so a change can be seen in the brightness alone.
    const auto button = create<zel::ui::button::TextureButton>(*group, face, face, face, true);
    program.show(button->getUI());
    const auto brightness = [&] {
        const auto& color = button->getUI()->getContainer()->getColor();
        // Without a colour of its own the container counts as having brightness 1. A lit one lies
        // above that.
        return color ? color->r : 1;
    };
    const Point place = button->getUI()->getGlobalPosition() + Point{20, 10};
    // The finger goes down 150 below the place and is then moved onto the button, which lights up
    // without having been pressed there.
    program.fingerDown(place + Point{0, 150});
    program.fingerMove(place, 0.2);
    EXPECT_GT(brightness(), 1);
    program.fingerUp();
    EXPECT_EQ(brightness(), 1);
}

TEST_F(ButtonsTest, AnImageButtonShowsAndPulsesItsPictureOnceThatHasCome) {
    // The picture is put where the cache looks for this address before the button is made, so it
    // can be found without a server.
    const auto file = Core::fileManager->getCacheFile("http://localhost/button.png");
    platform::files::makeFolder(file.parent_path());
    platform::drawing::Bitmap(1000, 600).writePng(file);
    const auto button = create<ChromeUIImageColorTextButton>("http://localhost/button.png", group);
    // Pulsing and activating a button whose picture has not come yet must do no harm.
    button->pulse();
    button->setActive(true);
    // The label stands in for the picture until it arrives, so its removal is the sign to go on.
    // The assertion stops the test here because the casts below need the picture.
    ASSERT_TRUE(program.runUntil([&] { return !button->innerBox().hasChild(button->getLabel()); }, 5));

    const UIObject& image = *dynamic_cast<UIBox&>(*button->innerBox().getChildAtIndex(0)).getChildAtIndex(0);
    button->pulse();
    // One pulse takes the width from 100 to 130 and back within two ticks of 0.2. The third tick
    // shows that it does not start again.
    for (const double width : {130.0, 100.0, 100.0}) {
        button->tick(0.2);
        EXPECT_NEAR(image.getWidth(), width, 1);
    }
}

}  // namespace
}  // namespace client::theming::buttons
