/*
 * Runs the memory and storage tools of the staff menu one after another and watches their console
 * registers and the disk. The fixture opens the menu on the memory page, and perform() picks a
 * test by its register before it presses the button. A test replaces the one before it, so the
 * order of the lists matters.
 */
#include <gtest/gtest.h>

#include "debug/Console.h"
#include "main/managers/files/IFileManager.h"
#include "platform/files/Files.h"
#include "support/StaffMenu.h"

namespace {

using debug::Console;

class MemoryToolsTest : public testing::Test {
protected:
    MemoryToolsTest() {
        program.server.setStaff(true);
        program.launch();
        menu.toggle();
        Console::set("debug_profile", "memory");
    }

    void perform(const char* test) {
        Console::set("memory_test", test);
        menu.press("Peform Test");
        // Half a second of frames lets the chosen test get to work before its count is read.
        program.run(0.5);
    }

    support::Program program;
    support::StaffMenu menu{program};
};

TEST_F(MemoryToolsTest, EachTestRunsUntilTheNext) {
    Console::set("texture_size", "50");
    support::ContactSheet sheet("staff-memory");
    for (const char* test : {"texture", "guiGraphic", "bitmapText", "binarybitmaptext", "createText"}) {
        perform(test);
        EXPECT_GE(Console::get("memory_count").number(), 20) << test;
        sheet.add(program.look(support::Program::Checks::NONE), test);
    }
    for (const char* test : {"md5", "systemVM", "systemMemory", "gc", "none"}) {
        perform(test);
        // The count must be gone and not merely zero; the first of these tests follows createText,
        // which has left one.
        EXPECT_TRUE(Console::get("memory_count").isMissing()) << test;
    }
    perform("blast");
    sheet.add(program.look(support::Program::Checks::NONE), "blast");
    program.comeBack();
}

TEST_F(MemoryToolsTest, TheDiskIsFilledOnlyAsFarAsWished) {
    const auto folder = platform::files::Path(Core::fileManager->getBaseLocation());
    const auto file = folder / "fillFile.fill";
    // Free bytes become mebibytes, less 8: with 1000 MiB free the register gets 992.
    Console::set("storage_space", static_cast<double>(platform::files::freeSpace(folder)) / (1 << 20) - 8);
    menu.press("Fill Space");
    program.run(0.05);
    EXPECT_TRUE(platform::files::exists(file));
    menu.toggle();
    menu.toggle();
    for (const char* button :
         {"DebugStorage", "Init TextureGroup test", "Run Compare Texture Group Test", "Clear Test"}) {
        menu.press(button);
    }
    program.shoot("staff-disk");
    // The fill file has to vanish when the player comes back to the game.
    program.comeBack();
    EXPECT_FALSE(platform::files::exists(file));
}

}  // namespace
