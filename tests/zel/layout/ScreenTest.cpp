/*
 * Builds a whole screen, a balance bar and an offer dialog over a lobby picture, as one nested
 * expression of boxes and checks where its parts end up. The boxes are made and nested first, then
 * sized, attached and spaced through the handles kept from the tree, and only then is the screen
 * drawn and measured. The same test runs once for each shape in support::SHAPES, which also names
 * the picture it shoots.
 */
#include "support/GuiTest.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UILine.h"
#include "zel/layout/UISolidFill.h"
#include "zel/layout/UIVBox.h"

// An offer over the lobby, written as the tree that it is, in the shapes of three kinds of screens.
namespace {

using base::create;
using zel::helper::GpuHelper;
using zel::layout::UIDisplayFill;
using zel::layout::UIHBox;
using zel::layout::UILine;
using zel::layout::UIQuad;
using zel::layout::UISolidFill;
using zel::layout::UIText;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIObject;

struct ScreenTest : support::GuiTest {
    // The background is listed before the label so that the label lies over it; the box keeps its
    // fixed size whatever the label's length.
    std::shared_ptr<UIBox> button(const std::string& role, const std::string& label) {
        const auto box = with(create<UIBox>(nullptr, label),
                              {stretched("buttons." + role + ".STD", 15), text(label, LABEL, 20, 0xFFFFFF)});
        box->setFixedSize(150, 46);
        return box;
    }
};

TEST_P(ScreenTest, AnOfferOverTheLobbyFitsTheScreen) {
    const auto root = create<UIBox>(create<zel::gpustage::s2d::Container2d>(), "root");
    screen.root().addChild(root->getDisplay());
    root->setFixedSize(width, HEIGHT);

    // These stay null until the tree below assigns them from within its own expression, so nothing
    // may be called on them before it.
    std::shared_ptr<UIHBox> hud, prices, buttons;
    std::shared_ptr<UIVBox> column;
    std::shared_ptr<UIBox> dialog, velvet;
    const auto salon = picture("BgB");
    // The picture only grows: one 800 wide on a screen of 1200 gets 1.5 on both axes, while one
    // wider than the screen keeps 1.
    const double cover = std::max(1.0, width / salon->getWidth());
    salon->setScale(cover, cover);
    const auto balance = text("1,250,400", LABEL, 16, 0xFFFFFF);
    const auto oldPrice = text("$ 9.99", LABEL, 24, 0xC99ABF);
    const auto strike = create<UILine>(screen.group, "strike");
    const auto body = text("A chest of coins, gems and free spins waits for you in the salon.", BODY, 17, 0xFFF4DC);
    const auto shade = create<UISolidFill>(GpuHelper::colorQuad(*screen.group, 0x2B0A24, 0.55));

    // clang-format off
    with(root, {
        salon,
        hud = with(create<UIHBox>("hud"), {
            with(create<UIBox>(), {picture("panels.hud.BalanceXpElement"), balance}),
            picture("lobby.GetCoinsA", 46),
        }),
        shade,
        dialog = with(create<UIBox>(nullptr, "dialog"), {
            velvet = with(create<UIBox>(), {
                create<UIDisplayFill>(GpuHelper::quad2dFromTexture(screen.group->getTextureId("dialogs.DialogBg"))),
            }),
            stretched("dialogs.FrameGlow", 24),
            column = with(create<UIVBox>(), {
                text("Queen's offer", LABEL, 34, 0xFFCF7A),
                picture("dialogs.DialogSeperatorA"),
                body,
                prices = with(create<UIHBox>("prices"), {
                    with(create<UIBox>(), {oldPrice, strike}),
                    text("$ 4.99", LABEL, 34, 0xFFFFFF),
                }),
                buttons = with(create<UIHBox>("buttons"), {button("STANDARD", "Later"), button("EARN", "Get it")}),
            }),
        }),
    });
    // clang-format on
    hud->attachTop(8);
    hud->attachLeft(16);
    hud->setGap(10);
    balance->attachTop(2);
    balance->attachRight(12);
    dialog->setFixedSize(440, 290);
    velvet->setFillMode();
    velvet->setPadding(6);  // its square corners lie under the round ones of the frame
    column->setGap(14);
    body->setLineWidth(360);
    prices->setGap(24);
    buttons->setGap(16);
    // The line copies the width the price has at this moment; a later change of the price's text
    // would need this call again.
    strike->setLength(oldPrice->getWidth());
    strike->setThickness(4);
    strike->setAngle(-8);
    strike->setColor(0xF4486B);

    const auto picture = screen.shoot(std::string("layout_") + GetParam().name);
    ASSERT_TRUE(picture);
    // The dialog stands in the middle, and all that it holds within it.
    const auto frame = dialog->getGlobalBounds();
    EXPECT_NEAR(frame.x + frame.width / 2, width / 2, 1);
    for (const auto& part : column->childList()) {
        const auto bounds = part->getGlobalBounds();
        // The union equals the frame only if the part adds nothing to it, so a part that sticks
        // out on one side fails and is named by its id.
        EXPECT_EQ(frame.united(bounds), frame) << part->id;
    }
    EXPECT_EQ(hud->getGlobalPosition(), (base::geom::Point{16, 8}));
}

INSTANTIATE_TEST_SUITE_P(Shapes, ScreenTest, support::SHAPES, support::shapeName);

}  // namespace
