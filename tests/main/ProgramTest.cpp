/*
 * Tries the test player itself: how it finds, taps, drags and types, what it refuses to touch, and
 * which flaws and logged errors fail a test. Most tests start the program, put up a small panel
 * with one button through open(), act on it by name and then compare the click count or the
 * reported failure. The program has to be started before anything is built, as the patches and
 * labels take their textures from Gui::guiTextureGroup. Failures that are meant to happen are
 * caught by the macros of gtest-spi, so that they don't fail the test around them.
 */
#include "support/Program.h"

#include <gmock/gmock.h>
#include <gtest/gtest-spi.h>

#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/layout/UINativeInputText.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using zel::layout::core::with;

std::shared_ptr<UIQuad> patch(double width, double height, std::uint32_t color, const std::string& id = {}) {
    const auto source = std::make_shared<zel::gpustage::texture::source::ColorSource>(color);
    return create<UIQuad>(create<Quad2d>(width, height, Gui::guiTextureGroup->createTexture(source)), id);
}

std::shared_ptr<UIText> label(const std::string& text, std::uint32_t color = 0xFFFFFF) {
    const TextStyle style(std::make_shared<zel::font::FontItem>("_sans"), 22, color);
    const auto made = create<UIText>(sharedFrom(Gui::guiTextureGroup));
    made->setFormat(style.getFormat(), *style.getFont());
    made->setText(text);
    return made;
}

// The player for the tests, tried on a panel with one button.
struct ProgramTest : testing::Test {
    // Each call builds a new panel and overwrites the members, but clicks runs on, so a test that
    // opens several panels counts the clicks on all of them.
    void open(const std::string& text = "Retry") {
        face = with(create<UIBox>(), {patch(160, 50, 0x208020), label(text)});
        button = create<BaseButton>(face->getDisplay());
        button->styleID = "RetryButton";
        button->soundEnabled(false);
        button->signalClicked.add(button.get(), [this] { ++clicks; });
        panel = program.show(with(create<UIBox>(nullptr, "Panel"), {patch(400, 200, 0x404080), face}));
    }

    support::Program program;
    std::shared_ptr<UIBox> panel;
    std::shared_ptr<UIBox> face;
    std::shared_ptr<BaseButton> button;
    int clicks = 0;
};

TEST_F(ProgramTest, FindsAButtonByItsIdOrItsTextInEveryLanguage) {
    program.language = "fr_FR";
    program.launch(support::TABLET);
    open(Core::localString->load("Retry"));
    // Four ways to the same button: its style id, the English key, the French text in capitals,
    // and a pattern with a star. With the tap inside "Panel" below that makes five clicks.
    for (const char* name : {"RetryButton", "Retry", "RÉESSAYER", "Ré*"}) program.tap(name);
    program.tap(support::Query("Retry").in("Panel"));
    EXPECT_EQ(clicks, 5);
    // Without a star the name has to match the whole text, so "Ré" finds nothing. The index in the
    // next query starts at 0, so 1 asks for a second button, and there is just one.
    EXPECT_FALSE(program.shows("Ré"));
    EXPECT_FALSE(program.shows({"Retry", 1}));
    EXPECT_EQ(program.textOf("Panel"), "Réessayer");

    // The finger goes down on the button and comes up 90 below it. The button is only 50 high, so
    // this is no click and the count stays at 5.
    program.drag("Retry", {0, 90});
    EXPECT_EQ(clicks, 5);
    const support::Picture picture = program.shoot("program-panel");
    // The face was made with 0x208020; the picture puts the full alpha 0xFF in front of it.
    EXPECT_EQ(picture->row(360)[480 - 90], 0xFF208020);
}

TEST_F(ProgramTest, CannotTapWhatAPlayerCouldNot) {
    const auto cover = [&] {
        const auto veil = patch(300, 100, 0, "Veil");
        veil->getQuad().setTouch(true);
        panel->addChild(veil);
    };
    // Every round opens a fresh panel, so what hinders one button is gone for the next. The last
    // row is different: it turns off input for the whole stage and nothing turns it on again, so
    // new rows belong above it.
    const std::pair<std::function<void()>, const char*> obstacles[] = {
        {cover, "covered by Veil"},
        {[&] { panel->getContainer()->setTouch(true); }, "covered by Panel"},
        {[&] { button->setActive(false); }, "disabled"},
        {[&] { panel->setVisible(false); }, "not shown"},
        {[&] { panel->alpha(0); }, "not shown"},
        {[&] { face->setOffset(900, 0); }, "not shown"},
        {[&] {
             // Only a corner of 50 by 50 is left of a panel of 400 by 200, and the button lies
             // outside it.
             panel->getContainer()->setScissorRectangle(Rectangle{0, 0, 50, 50});
         },
         "not shown"},
        {[&] { face->getContainer()->setTouch(false); }, "takes no touches"},
        {[&] { Core::gpuStage->setInputEnabled(false); }, "ignores all touches"},
    };
    program.launch();
    for (const auto& [hinder, reason] : obstacles) {
        open();
        hinder();
        EXPECT_THAT([&] { program.tap("Retry"); }, testing::ThrowsMessage<support::Stuck>(HasSubstr(reason)));
    }
    // Clicks add up over all rounds, so one tap that got through would show here.
    EXPECT_EQ(clicks, 0);
}

TEST_F(ProgramTest, APictureIsCheckedForWhatAProgramCanSee) {
    program.launch();
    open();
    EXPECT_THAT(support::Sight().flaws(), IsEmpty());
    face->setOffset(0, 225);
    EXPECT_THAT(support::Sight().flaws(),
                ElementsAre("RetryButton lies outside the screen", "\"Retry\" is cut off by the screen"));
    program.show(label("Oops", 0xFF0000));
    // The macro wants exactly one nonfatal failure, with this text in it; none at all would fail
    // the test too.
    EXPECT_NONFATAL_FAILURE(program.look(), "fallback style");
    program.show(label("Win {amount} coins"));
    EXPECT_NONFATAL_FAILURE(program.look(), "not filled in");
}

TEST_F(ProgramTest, ErrorsFailTheTestUnlessTheyAreAnnounced) {
    program.launch();
    EXPECT_NONFATAL_FAILURE(Log::error(this, "out of coins"), "out of coins");
    // No frame runs between the two sends, so the first request still waits when its double comes.
    Core::gameRequestManager->send("uData");
    EXPECT_NONFATAL_FAILURE(Core::gameRequestManager->send("uData"), "the same request is already in the queue");
    program.expectError("out of gems");
    Log::error(this, "out of gems");
    program.allowError(".net::");
    Core::gameRequestManager->send("unheardOf");
    const std::int64_t session = Core::bootVars["fid"].whole();
    const auto hasRestarted = [session] { return Core::bootVars["fid"].whole() > session; };
    // Sending only queues the request. The server's refusal arrives in a later frame, so the
    // failure is raised during this wait, which ends when the restart has brought a higher "fid"
    // than the one noted before.
    EXPECT_NONFATAL_FAILURE(program.waitUntil(hasRestarted, "the restart"), "MSG_UNKNOWN_REQUEST");
    program.waitUntilLoaded();

    open();
    button->signalClicked.add(button.get(), [] { Gui::guiTextureGroup->getTextureId("nothing.Drawn"); });
    testing::TestPartResultArray failures;
    {
        // The reporter gathers failures only while it lives. The block ends before the assertions,
        // or their own failures would land in the array as well. Unlike the macro, it takes more
        // than one failure.
        const testing::ScopedFakeTestPartResultReporter reporter(&failures);
        program.tap("Retry");
    }
    ASSERT_GT(failures.size(), 0);
    EXPECT_THAT(failures.GetTestPartResult(0).message(), HasSubstr("nothing.Drawn"));
    program.allowError("");
}

TEST(WatchdogTest, AnExpectedErrorMustCome) {
    // The Watchdog is a temporary and is gone at the end of the statement, with its error still
    // awaited.
    EXPECT_NONFATAL_FAILURE(support::Watchdog().expect("out of gems"), "never came");
}

TEST_F(ProgramTest, ShowsADialogWithoutLoggingInAndWritesInIt) {
    struct Form : client::ui::dialogs::PopupDialog {
        void initialise() override {
            field->setFixedSize(200, 30);
            field->id = "Name";
            box = with(create<UIVBox>(), {label("Who are you?"), field});
            initialisePopup(box->getDisplay());
        }
        std::shared_ptr<zel::layout::UINativeInputText> field = create<zel::layout::UINativeInputText>();
        std::shared_ptr<UIBox> box;
    };
    program.startAlone();
    const auto form = program.show(create<Form>());
    EXPECT_EQ(program.dialog<Form>(), form);
    EXPECT_TRUE(program.shows("Who are you?"));
    EXPECT_FALSE(program.canTap("Who are you?"));
    program.type("Name", "Ann");
    EXPECT_EQ(form->field->getText(), "Ann");
    // Boot variables come with a login, so their absence shows that none took place.
    EXPECT_TRUE(Core::bootVars.isNothing());
}

TEST_F(ProgramTest, TheSamePlayerComesBackAndTimePassesOnlyInFrames) {
    program.launch();
    const std::string player = Core::uid;
    program.comeBack();
    EXPECT_EQ(Core::uid, player);

    const auto mover = program.show(patch(60, 60, 0xFFD700, "Mover"));
    // The test holds the mover itself, so the bare pointer stays valid. At 6 a second, 60 seconds
    // add 360 to the left edge, which starts at 370.
    program.eachFrame([mover = mover.get()](double dt) { mover->setOffset(mover->getOffsetX() + 6 * dt, 0); });
    program.run(60);
    EXPECT_NEAR(program.boundsOf("Mover").x, 370 + 360, 1);
    program.strip("program-strip", 2);
}

}  // namespace
