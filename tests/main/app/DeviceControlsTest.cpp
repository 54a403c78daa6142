/*
 * Plays the device against the program: it is turned, sent to the background and brought back, and
 * its back key is pressed. The orientation test needs just a bare stage and an OrientationWatch
 * that is polled after every turn, while the others launch the whole program and act through its
 * stage or its back key.
 */
#include <gtest/gtest.h>

#include "main/app/OrientationWatch.h"
#include "main/app/RtAppMain.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "support/Program.h"
#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace {

using platform::window::NativeStage;
using platform::window::Orientation;
using enum Orientation;

TEST(DeviceControlsTest, TheStageStaysWideHoweverTheDeviceIsTurned) {
    // In the first case NATURAL changes nothing and ROTATED_LEFT then turns the stage to
    // ROTATED_RIGHT. The second shows that going back to NATURAL keeps what was reached. With the
    // mirrored flag the same left turn gives ROTATED_LEFT instead.
    const struct {
        Orientation stageAtStart;  // of a wide stage: sideways on a phone
        bool isMirrored;
        std::vector<Orientation> turns;
        Orientation stage;
    } cases[] = {
        {ROTATED_LEFT, false, {NATURAL, ROTATED_LEFT}, ROTATED_RIGHT},
        {ROTATED_LEFT, false, {ROTATED_LEFT, NATURAL}, ROTATED_RIGHT},
        {ROTATED_RIGHT, true, {ROTATED_LEFT}, ROTATED_LEFT},
        {NATURAL, false, {NATURAL, ROTATED_LEFT}, NATURAL},
        {NATURAL, false, {UPSIDE_DOWN, ROTATED_LEFT}, UPSIDE_DOWN},
        {NATURAL, false, {ROTATED_RIGHT}, UPSIDE_DOWN},
    };
    const auto stage = create<NativeStage>(NativeStage::Options{.width = 160, .height = 90});
    for (const auto& c : cases) {
        stage->setOrientation(c.stageAtStart);
        Core::kindleOrientationHack = c.isMirrored;
        // Built anew for each case, after the starting orientation and the flag are set, so
        // nothing that a watch remembers passes from one case to the next.
        client::app::OrientationWatch watch(*stage);
        for (const Orientation turn : c.turns) {
            stage->turnDevice(turn);
            watch.check();
        }
        EXPECT_EQ(stage->orientation(), c.stage) << &c - cases;
    }
}

TEST(DeviceControlsTest, TheSystemsBarsAreHiddenAgainAfterAnAbsence) {
    support::Program program;
    program.launch();
    program.stage->sendActive(false);
    EXPECT_FALSE(program.stage->isImmersive());
    program.stage->sendActive(true);
    EXPECT_TRUE(program.stage->isImmersive());
}

TEST(DeviceControlsTest, TheBackKeyClosesTheTopmostThingAndIsElseLeftToTheSystem) {
    support::Program program;
    program.launch();
    int focusCloses = 0;
    Gui::closeFocusFcn = [&focusCloses] {
        Gui::closeFocusFcn = nullptr;
        ++focusCloses;
    };
    // Each press takes away one layer. The focus counter must stay at 0 while the alert and then
    // the tray are closed, and reach 1 only at the third press.
    Dialog::openAlert("Hello")->enableDefaultClose();
    program.waitForDialog<client::ui::dialogs::alert::AlertDialog>();
    program.back();
    program.waitForNoDialog();
    EXPECT_EQ(focusCloses, 0);
    program.tap("BOXES");
    EXPECT_TRUE(program.shows("PrizeBoxTray"));
    program.back();
    EXPECT_FALSE(program.shows("PrizeBoxTray"));
    EXPECT_EQ(focusCloses, 0);
    program.back();
    EXPECT_EQ(focusCloses, 1);

    // Handed over directly so that the event can be looked at afterwards. With nothing left to
    // close, its default must stay unprevented, which leaves the key to the system.
    const zel::rigwork::extensions::nativecommandmap::KeyboardEvent back({.key = "Back", .down = true});
    Core::app->processBackButton(back);
    EXPECT_FALSE(back.isDefaultPrevented());
}

}  // namespace
