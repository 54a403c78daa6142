/*
 * Spoils files that the game keeps on disk and expects them back byte for byte. The first test
 * harms a machine's package and the settings between leaving the machine and entering it again.
 * The second harms interface textures between two launches, then deletes one under the running
 * game, which takes a dialog and a restart to mend.
 */
#include <gtest/gtest.h>

#include "main/managers/files/IFileManager.h"
#include "support/MachineVisit.h"

namespace {

namespace files = platform::files;

void cut(const files::Path& file) {
    std::filesystem::resize_file(file, *files::size(file) / 2);
}
// A digit stays a digit, so that settings can still be read.
void flip(const files::Path& file) {
    std::string bytes = *files::read(file);
    // Flipping the lowest bit swaps 2 with 3 and 4 with 5, so the length stays the same and only
    // the content differs. The search starts halfway, and the file must have one of these digits
    // from there on.
    bytes[bytes.find_first_of("2345", bytes.size() / 2)] ^= 1;
    files::write(file, bytes);
}
void lose(const files::Path& file) {
    files::remove(file);
}

TEST(DamageTest, AMachinesCachedPackageIsMendedWithoutAWord) {
    support::MachineVisit visit;
    visit.open();
    const files::Path settings = Core::fileManager->getBaseLocation() / "floral.xml";
    const files::Path marker = Core::fileManager->getCacheFile(visit.machine().getPlayableThemeData().getMachineUrl());
    const files::Path folder = files::Path(marker).replace_extension();
    const auto unpacked = files::listAll(folder);
    const files::Path sound = *std::ranges::find(unpacked, ".somesfx", &files::Path::extension);

    const std::pair<files::Path, void (*)(const files::Path&)> damages[] = {
        {folder / "machine/machine.ztex", cut},
        {folder / "machine/machine.tex", flip},
        {folder / "bonus/bonus.ztex", lose},
        {folder / "bonus/bonus.tex", cut},
        {sound, flip},
        {sound, lose},
        {marker, flip},
        {settings, flip},
        {settings, cut},
    };
    // Each round needs the last one's repair: the same sound is first altered, then deleted.
    for (const auto& [file, damage] : damages) {
        SCOPED_TRACE(file);
        visit.leave();
        const auto before = files::read(file);
        damage(file);
        visit.enter();
        EXPECT_TRUE(files::read(file) == before);
    }

    visit.end();
    // The marker lies beside the folder, not in it, so it still stands when the unpacked files are
    // gone.
    lose(folder);
    visit.open();
    visit.play(R"({"bgw": 1, "fsw": 0})");
    visit.expectBalancedBooks();
}

TEST(DamageTest, TheInterfaceIsMendedAtTheNextStart) {
    support::MachineVisit visit;
    visit.launch();
    const files::Path cache = Core::fileManager->getBaseLocation();
    const files::Path gui = cache / "gui/gui.tex";
    const files::Path tiles = cache / "externalMachines_xhdpi_large_etc/externalMachines.tex";
    for (const files::Path& file : {gui, tiles, cache / "gui/guiEmbed.tex"}) {
        SCOPED_TRACE(file);
        const auto before = files::read(file);
        visit.end();
        flip(file);
        visit.launch();
        EXPECT_TRUE(files::read(file) == before);
    }

    visit.expectError("The page's file has gone");
    // The lobby's next song goes, too, whether it is still being written or read already.
    for (const char* lost : {"File not written", "local file load error", "sfxRequestLoaderErrorH"}) {
        visit.allowError(lost);
    }
    lose(gui);
    visit.stage->loseContext();  // all pictures are read again
    visit.waitFor("Oops, looks like some files need to be redownloaded.*");
    visit.tap("Ok");
    // Without this, the next wait could be satisfied by the game that is still loaded from before
    // the restart.
    visit.waitUntil([] { return !Core::app->isPreloaded(); }, "the restart");
    visit.waitUntilLoaded();
    visit.run(3);
    EXPECT_TRUE(visit.canTap("Tile_floral"));
    visit.shoot("damage-mended");
}

}  // namespace
