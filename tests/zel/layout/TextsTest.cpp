/*
 * Checks how the kinds of text, drawn natively, from glyph bitmaps or from an atlas font, claim
 * room in a box, follow alignment, shrink to fit and take typed input. The tests compare a box's
 * width, which the layout sees, with the position and scale of the node inside it, since the kinds
 * differ in when and whether a fit changes that room. The fixture supplies a screen, whose group
 * the texts are made from, and one shared style.
 */
#include <gtest/gtest.h>

#include "base/Error.h"
#include "platform/drawing/Faces.h"
#include "platform/drawing/TextField.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Text2d.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"
#include "zel/layout/UIBinaryBitmapText.h"
#include "zel/layout/UIBitmapText.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UINativeInputText.h"
#include "zel/layout/UIText.h"
#include "zel/layout/UIVBox.h"
#include "zel/ui/text/TextDynamicProperties.h"
#include "zel/ui/text/TextStyle.h"

namespace {

using base::create;
using zel::gpustage::texture::allocator::atlas::BinaryBitmapFont;
using zel::gpustage::texture::bitmaptext::BitmapTextData;
using zel::layout::UIBinaryBitmapText;
using zel::layout::UIBitmapText;
using zel::layout::UINativeInputText;
using zel::layout::UINativeText;
using zel::layout::UIText;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIObject;
using zel::ui::text::IText;
using zel::ui::text::TextDynamicProperties;
using zel::ui::text::TextStyle;

struct TextsTest : testing::Test {
    std::shared_ptr<UIText> text(const std::string& label) {
        const auto made = create<UIText>(screen.group);
        made->setFormat(style.getFormat(), *style.getFont());
        made->setText(label);
        return made;
    }

    support::Screen screen;
    // The faces are added before a style names one of them, and a const member can only be set
    // here, so both steps share one initialiser.
    const TextStyle style = [] {
        platform::drawing::addFaces();
        return TextStyle(std::make_shared<zel::font::FontItem>("Quicksand"), 20, 0xFFFFFF);
    }();
};

TEST_F(TextsTest, ATextTakesItsRoomAndStandsCentredOneUnitLower) {
    const auto label = text("Free spins");
    const auto& node = label->getText2d();
    EXPECT_EQ(label->getWidth(), 0);  // in no box: about its own position
    label->setX(100);
    label->setY(50);
    // Without a box the position is the text's centre: half its width goes off x, and half its
    // height off y after the one unit down, so 50 gives 51 minus half the height.
    EXPECT_EQ(node.x(), 100 - node.getTextWidth() / 2);
    EXPECT_EQ(node.y(), 51 - node.getTextHeight() / 2);

    const auto box = with(create<UIBox>(), {label});
    EXPECT_EQ(box->getWidth(), node.getTextWidth());
    EXPECT_EQ(node.getPosition(), (base::geom::Point{0, 1}));
    label->setText("Free spins for everybody");
    EXPECT_EQ(box->getWidth(), node.getTextWidth());

    label->setAlignH(UIObject::RIGHT);
    label->setAlignV(UIObject::BOTTOM);
    label->setFixedWidth(400);
    EXPECT_EQ(node.getPosition(), (base::geom::Point{400 - node.getTextWidth(), 1}));
    label->setFixedHeight(100);
    // Bottom in a room of 100 is 100 minus the height, plus the same one unit.
    EXPECT_EQ(node.y(), 101 - node.getTextHeight());
    label->useDecent();
    EXPECT_EQ(node.y(), 101 - node.getTextHeight() + node.getDecent());
}

TEST_F(TextsTest, ATextFitsFromItsNextDrawingOn) {
    const auto label = text("Free spins for everybody");
    const auto box = with(create<UIBox>(), {label});
    const double natural = label->getWidth();
    label->setDynamicProperty(TextDynamicProperties::SCALE_X_TEXT_FIT, natural / 2);
    // Setting the property alone changes nothing yet; redraw() applies the fit, and the box
    // shrinks with it because half the width gives a scale of 0.5 on x.
    EXPECT_EQ(label->getWidth(), natural);
    label->redraw();
    EXPECT_EQ(box->getWidth(), natural / 2);
    EXPECT_EQ(label->getDownScaleX(), 0.5);
    EXPECT_EQ(label->getDownScaleY(), 1);

    label->setDynamicProperty(TextDynamicProperties::LINEWIDTH, 80);
    const auto field = label->getDynamicProperty(TextDynamicProperties::TEXTFIELD);
    EXPECT_GT(field.program<platform::drawing::TextField>()->lines().size(), 1u);
    EXPECT_TRUE(label->getDynamicProperty(TextDynamicProperties::FIXED_WIDTH).isNothing());
}

TEST_F(TextsTest, AGlyphTextFitsWithoutGivingUpItsRoom) {
    const auto label = create<UIBitmapText>(std::make_shared<BitmapTextData>(screen.group, style, "0123456789"));
    const auto box = with(create<UIBox>(), {label});
    label->setText("1234567890");
    const double natural = label->getWidth();
    EXPECT_GT(natural, 0);
    // The glyphs were made for digits only, so the letter throws, and the text set before stays.
    EXPECT_THROW(label->setText("12a"), base::Error);
    EXPECT_EQ(label->getText(), "1234567890");

    label->setDynamicProperty(TextDynamicProperties::SCALE_X_TEXT_FIT, natural / 2);
    const auto& node = *label->getDisplay();
    EXPECT_EQ((base::geom::Point{node.getScaleX(), node.getScaleY()}), (base::geom::Point{0.5, 1}));
    EXPECT_EQ(box->getWidth(), natural);
    // The box keeps the full room and the node is centred in it: (natural - natural / 2) / 2 is a
    // quarter.
    EXPECT_EQ(node.x(), natural / 4);
    label->setDynamicProperty(TextDynamicProperties::FIXED_WIDTH, natural / 2);
    EXPECT_EQ(box->getWidth(), natural / 2);
    // Now the room equals the scaled width, so no margin is left.
    EXPECT_EQ(node.x(), 0);
    label->setText("1");
    EXPECT_EQ(node.getScaleX(), 1);
    // SCALE_FIT shrinks y along with x, where SCALE_X_TEXT_FIT left y at 1.
    label->setFitMode(UIBitmapText::SCALE_FIT, label->getWidth() / 100);
    EXPECT_LT(node.getScaleY(), 0.5);

    label->getDisplay()->darkenChildren({});
    label->setColor(0xFF0000);
    label->getDisplay()->removeDarkening();
    EXPECT_FALSE(node.getColor());
}

TEST_F(TextsTest, AnAtlasFontTextKeepsItsRoomUntilItsTextChanges) {
    const auto font = std::make_shared<BinaryBitmapFont>(nullptr, 60, 40);
    font->addChar('a', {.boundR = 20, .boundB = 40, .uvR = 1, .uvB = 1, .advance = 24});
    const auto label = create<UIBinaryBitmapText>(font);
    const auto box = with(create<UIBox>(), {label});
    label->setText("aaa");
    const double natural = box->getWidth();
    // The new size reaches the box only with the next setText(), where two letters come out wider
    // than three did before.
    label->setSize(120);
    EXPECT_EQ(box->getWidth(), natural);
    label->setText("aa");
    EXPECT_GT(box->getWidth(), natural);
}

TEST_F(TextsTest, ANativeFieldIsWrittenInWhereTheLayoutPutsIt) {
    const auto search = create<UINativeText>();
    search->setFormat(style.getFormat(), *style.getFont());
    search->enableInputMode();
    const auto message = create<UINativeInputText>(true);
    message->setFormat(style.getFormat(), *style.getFont());
    const auto form = with(create<UIVBox>(create<zel::gpustage::s2d::Container2d>()), {search, message});
    EXPECT_EQ(message->getHeight(), 0);
    form->setGap(20);
    search->setFixedSize(200, 30);
    message->setFixedSize(200, 60);
    form->setPadding(10);
    screen.root().addChild(form->getDisplay());
    screen.shoot();

    // With a padding of 10, a search field 30 high and a gap of 20, the message field spans 60 to
    // 120, so the tap at 80 lands in it and gives it the typing.
    screen.tap(50, 80);
    screen.window->sendText("Well played");
    EXPECT_EQ(message->getText(), "Well played");
    EXPECT_EQ(search->getText(), "");
    search->setText("Ann");
    screen.shoot("native_fields");
}

TEST_F(TextsTest, OneInterfaceServesThemAll) {
    const std::vector<std::shared_ptr<IText>> texts{
        text("one"), create<UIBitmapText>(std::make_shared<BitmapTextData>(screen.group, style, "one"))};
    const auto row = create<zel::layout::UIHBox>();
    for (const auto& each : texts) {
        row->addChild(each->getUI());
        each->setText("one");
        each->setVisible(false);
        EXPECT_FALSE(each->getUI()->getVisible());
        // Hiding a text does not take its room away.
        EXPECT_GT(each->getUI()->getWidth(), 0);
    }
}

}  // namespace
