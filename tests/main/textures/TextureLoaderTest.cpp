/*
 * Unpacks texture archives into a temporary storage folder and checks when the work is done again,
 * when it is skipped and when it fails. The fixture points the global texture and file managers at
 * its own objects, and the load helper drives a loader until it reports that its textures are
 * ready. The clock is held, so the loop moves on when a test steps it. The last test needs no
 * files: it checks that a texture cache asks a factory for its picture once until it is cleared.
 */
#include <gtest/gtest.h>

#include "base/Gate.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/machines/MachinesModel.h"
#include "main/managers/files/RtFileManager.h"
#include "main/textures/GuiTextureLoader.h"
#include "main/textures/ITextureSourceFactory.h"
#include "main/textures/TextureCache.h"
#include "platform/Clock.h"
#include "support/Content.h"
#include "support/Screen.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/source/ColorSource.h"

namespace {

using client::Core;
using client::Gui;
using client::managers::files::RtFileManager;
using client::textures::GuiTextureLoader;
using client::textures::TextureLoader;
using platform::Loop;
namespace files = platform::files;

struct TextureLoaderTest : testing::Test {
    void SetUp() override {
        support::Content::install();
        files::Folders::setStorage(storage);
        Core::textureManager = screen.textures.get();
        manager = base::create<RtFileManager>(theme::settings::ThemeSettings(), machines);
        manager->init("");
        Core::fileManager = manager.get();
        platform::Clock::hold();
    }
    // The globals point at members of this fixture, so they are reset here, before the members
    // themselves are destroyed. The held clock is released for the tests that follow.
    ~TextureLoaderTest() override {
        platform::Clock::release();
        Core::textureManager = nullptr;
        Core::fileManager = nullptr;
        files::remove(storage);
    }

    files::Path archive(const std::string& name) const {
        return files::Folders::application() / "gui" / (name + "_hdpi_large_etc.ztex");
    }
    files::Path folder() const { return manager->getBaseLocation() / "gui"; }

    // Unpacking takes real time, however fast the held clock runs.
    static void waitUntil(const std::function<bool()>& isDone) {
        // Each try sleeps for at least a millisecond, so the wait gives up after 30 seconds or a
        // little more. It does so silently, and the caller has to check the result.
        for (int tries = 0; tries < 30'000 && !isDone(); ++tries) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            Loop::step(1ms);
        }
    }

    void load(TextureLoader& loader, const std::string& name = "guiEmbed") {
        bool isReady = false;
        // The listener is added before loading starts, so the signal cannot be missed.
        loader.texturesReady.add(&loader, [&] { isReady = true; });
        loader.addItem(archive(name), folder(), name);
        loader.load();
        waitUntil([&] { return isReady; });
        EXPECT_TRUE(loader.isComplete());
    }

    const files::Path storage = files::temporary();
    zel::debug::Debugger debugger;
    support::Screen screen;
    // The file manager is built with these machines. It is declared after them and therefore goes
    // first.
    MachinesModel machines;
    std::shared_ptr<RtFileManager> manager;
};

TEST_F(TextureLoaderTest, UnpacksAnArchiveOnceAndMendsADamagedFile) {
    const files::Path atlas = folder() / "guiEmbed.tex";
    const auto first = base::create<GuiTextureLoader>();
    load(*first);
    const auto* group = Gui::guiTextureGroup;
    EXPECT_EQ(group->getId(), "GUI_TextureFileAtlas");
    EXPECT_EQ(screen.textures->getTextureGroupByID("GUI_TextureFileAtlas").get(), group);
    const auto unpacked = files::read(atlas);

    const auto unpackedAt = std::filesystem::last_write_time(atlas);
    load(*base::create<GuiTextureLoader>());
    // An unchanged write time shows that the second loader left the unpacked file alone.
    EXPECT_EQ(std::filesystem::last_write_time(atlas), unpackedAt);
    EXPECT_EQ(Gui::guiTextureGroup, group);

    // Half a file gives itself away by its length.
    files::write(atlas, unpacked->substr(0, unpacked->size() / 2));
    load(*base::create<GuiTextureLoader>());
    // The comparison is made inside EXPECT_TRUE, so a failure does not print two whole atlases.
    EXPECT_TRUE(files::read(atlas) == unpacked);

    // Its length and its beginning are right.
    Gui::guiTextureGroup->clear();
    // Bytes 20 to 2019 become 0xFF. As many bytes go in as come out, so the damage shows in the
    // content alone.
    files::write(atlas, std::string(*unpacked).replace(20, 2000, std::string(2000, '\xFF')));
    load(*base::create<GuiTextureLoader>());
    EXPECT_TRUE(files::read(atlas) == unpacked);

    // A missing archive is refused as soon as it is added, before any loading.
    EXPECT_ANY_THROW(base::create<GuiTextureLoader>()->addItem(archive("none"), folder(), "none"));
}

TEST_F(TextureLoaderTest, DropsADownloadThatIsDamaged) {
    const files::Path download = manager->getBaseLocation() / "tiles.ztex";
    const std::string whole = files::read(archive("guiEmbed")).value();
    // The first download is no archive at all. The second has 5000 good bytes followed by 5000
    // wrong ones, so it begins like a whole one.
    for (const std::string& damaged : {std::string("none"), whole.substr(0, 5000) + std::string(5000, 'x')}) {
        files::write(download, damaged);
        int errors = 0;
        // The handler refers to the counter of this round, which is why it is taken off again
        // before the round ends.
        base::Gate::setErrorHandler([&](std::exception_ptr) { ++errors; });
        const auto loader = base::create<GuiTextureLoader>();
        base::Gate::enter([&] {
            loader->addItem(download, manager->getBaseLocation() / "tiles", "tiles");
            loader->load();
        });
        waitUntil([&] { return errors > 0; });
        base::Gate::setErrorHandler({});
        EXPECT_EQ(errors, 1);
        // A damaged download is deleted, and its loader does not count as complete.
        EXPECT_FALSE(files::exists(download) || loader->isComplete());
    }
    EXPECT_TRUE(files::exists(archive("guiEmbed")));
}

TEST_F(TextureLoaderTest, TakesADownloadedAtlasAsItIs) {
    load(*base::create<TextureLoader>(screen.group, true, *manager));
    const auto again = base::create<TextureLoader>(screen.group, true, *manager);
    // The path leads nowhere and still nothing is thrown, because the first loader has left an
    // atlas of this name in the folder. The GUI loader above throws for a missing archive whose
    // atlas is not there.
    again->addItem("no such archive", folder(), "guiEmbed");
    load(*again);
}

TEST_F(TextureLoaderTest, DrawsASharedPictureOnce) {
    struct Factory : client::textures::ITextureSourceFactory {
        std::shared_ptr<zel::gpustage::texture::source::TextureSourceI> produce() const override {
            ++drawn;
            return std::make_shared<zel::gpustage::texture::source::ColorSource>(0);
        }
        // It is mutable because produce() is const and yet has to count its calls.
        mutable int drawn = 0;
    };
    const Factory factory;
    client::textures::TextureCache cache(*screen.group);
    const auto texture = cache.getTextureFromSourceFactory(factory);
    EXPECT_EQ(cache.getTextureFromSourceFactory(factory), texture);
    EXPECT_EQ(factory.drawn, 1);
    cache.clear();
    // Once cleared, the cache has forgotten the factory and makes a new texture for it.
    EXPECT_NE(cache.getTextureFromSourceFactory(factory), texture);
}

}  // namespace
