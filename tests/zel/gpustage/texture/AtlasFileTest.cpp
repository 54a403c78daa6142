/*
 * Loads the fixture pack through the screen's texture group and checks the records read from it,
 * when its pages are uploaded and how they blend. The later tests feed damaged or hand-built packs
 * to the same loaders and expect a base::Error. Loading a pack only lists its pages; their pixels
 * come with preRender or shoot, so a test has to run one of these before it asks whether a page is
 * loaded.
 */
#include <gtest/gtest.h>

#include <random>

#include "base/Error.h"
#include "platform/Clock.h"
#include "platform/files/Files.h"
#include "support/Screen.h"
#include "zel/Host.h"
#include "zel/data/BlockFile.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/gpustage/texture/source/SolidMaskSource.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

// The builder's fixture holds one of every record; its recipe stands in content/fixtures.
namespace {

using namespace zel::gpustage;
using texture::allocator::atlas::animation::AtlasGroup;
namespace files = platform::files;

// A failed ASSERT in SetUp makes GoogleTest skip the test body, so no test goes on without the
// fixture. Without VQ_CONTENT the path stays empty.
struct AtlasFileTest : testing::Test {
    void SetUp() override {
        const char* folder = std::getenv("VQ_CONTENT");
        if (folder) path = files::Path(folder) / "fixtures" / "every_record.tex";
        ASSERT_TRUE(files::exists(path)) << "build the target content first";
    }

    files::Path path;
    support::Screen screen{64, 48};
};

TEST_F(AtlasFileTest, ReadsEveryKindOfRecord) {
    screen.group->loadAtlasFromFile(path.string());
    const auto& group = *screen.group;
    const auto movieTexture = group.getTextureId("movie_0");
    EXPECT_EQ(movieTexture->getSource()->getWidth(), 0.5);
    EXPECT_EQ(movieTexture->getSource()->getPivotY(), 0.5);
    EXPECT_EQ(group.getTextureId("opaque")->getWidth(), 3);
    EXPECT_EQ(group.getTextureList("movie").size(), 2u);
    // A missing id throws by default; with false as the second argument the same lookup gives null
    // instead.
    EXPECT_THROW(group.getTextureId("missing"), base::Error);
    EXPECT_EQ(group.getTextureId("missing", false), nullptr);

    const auto animation = group.getAnimation("outer");
    EXPECT_EQ(animation->frameCount, 3);
    EXPECT_EQ(animation->getLabelFrameId("end"), 2);
    EXPECT_EQ(animation->getLabelFrameId("none"), -1);
    ASSERT_EQ(animation->groups.size(), 4u);
    EXPECT_EQ(animation->groups[0].maskCount, 2);
    EXPECT_EQ(animation->groups[1].getFrame(0)->transform->m[13], 20);
    EXPECT_EQ(animation->groups[2].texture, nullptr);
    EXPECT_EQ(animation->groups[2].getFrame(1)->alpha, 0.25);
    EXPECT_EQ(animation->groups[3].type, AtlasGroup::TYPE_ANIMATION);
    // A nested layer points at the very object that the group hands out under that name, not at a
    // copy.
    EXPECT_EQ(animation->groups[3].animation, group.getAnimation("inner"));
    EXPECT_EQ(group.getFrameMovie("movie")->frames[1], group.getTextureId("movie_1"));
    EXPECT_EQ(group.getFont("digits")->getKerning('1', 0xE9), -2.5);
    EXPECT_EQ(group.getFonts().at("digits"), group.getFont("digits"));
    EXPECT_EQ(group.getMetaData("prizeSymbolScale")["list"][1].whole(), 2);
}

TEST_F(AtlasFileTest, APictureOfTheGamesLanguageStandsInForThePlainOne) {
    // The session enters itself in the host when built and takes itself out when destroyed, so the
    // host keeps no pointer to this local object after the test. The cast gives the null pointer
    // the type that fill expects.
    struct French : zel::ISession {
        French() { zel::Host::fill(this); }
        ~French() override { zel::Host::fill(static_cast<zel::ISession*>(nullptr)); }
        std::string languageCode() const override { return "fr_FR"; }
    } french;
    screen.group->loadAtlasFromFile(path.string());
    const auto& group = *screen.group;
    EXPECT_EQ(group.getTextureId("red"), group.getTextureId("red@fr_FR"));
    EXPECT_EQ(group.getAnimation("inner")->groups[0].texture, group.getTextureId("red@fr_FR"));
    EXPECT_EQ(group.getFrameMovie("movie")->frames[0], group.getTextureId("movie_0@fr_FR"));
}

TEST_F(AtlasFileTest, PagesOfOtherPacksAreUploadedOnlyWhenAskedFor) {
    screen.group->loadAtlasFromFile(path.string());
    // Stands for the work of one frame without drawing anything, so that only requested pages can
    // become loaded, not pages needed by a picture.
    const auto finishWork = [&] { screen.textures->preRender(0ms, false); };
    const auto isLoaded = [&](std::size_t page) {
        return screen.group->getFileAllocator().pageList()[page]->isLoaded();
    };
    finishWork();
    EXPECT_TRUE(isLoaded(0));
    EXPECT_FALSE(isLoaded(1));
    screen.group->loadPack("extra");
    finishWork();
    EXPECT_TRUE(isLoaded(1));
    screen.group->unloadPack("extra");
    // Unloading "extra" is meant for page 1; page 0 goes with the release of the whole group.
    screen.group->release();
    finishWork();
    EXPECT_FALSE(isLoaded(0));
    EXPECT_FALSE(isLoaded(1));
    // Both pages are free at this point, so the quad can only show if shoot itself brings the page
    // back before it draws. The pixel looked at is the middle of the 64 x 48 screen, and black
    // would mean that nothing was drawn.
    screen.root().addChild(base::create<s2d::Quad2d>(64, 48, screen.group->getTextureId("half red")));
    EXPECT_NE(screen.shoot()->row(24)[32], 0xFF000000u) << "a picture waits for what it shows";
}

TEST_F(AtlasFileTest, APageOfStraightAlphaBlendsLikeAnyOther) {
    screen.group->loadAtlasFromFile(path.string());
    const auto white = std::make_shared<texture::source::ColorSource>(0xFFFFFF);
    const auto mask = std::make_shared<texture::source::SolidMaskSource>(0, 1, 32, 48);
    screen.root().addChild(base::create<s2d::Quad2d>(64, 48, screen.group->createTexture(white)));
    const auto veil = base::create<s2d::Quad2d>(64, 48, screen.group->getTextureId("half red"));
    // The half alpha of the veil and that of the texture multiply to a quarter. Red over white
    // keeps red at 255, while blue falls to 255 * 0.75 = 191. The mask covers the left 32 columns,
    // so column 16 is veiled and column 48 stays white.
    veil->setAlpha(0.5);
    const auto left = base::create<s2d::Container2d>();
    left->setMask(base::create<s2d::Quad2d>(32, 48, screen.group->createTexture(mask)));
    left->addChild(veil);
    screen.root().addChild(left);
    const auto picture = screen.shoot();
    const std::uint32_t veiled = picture->row(24)[16];
    EXPECT_NEAR((veiled >> 16) & 255, 255, 3);
    EXPECT_NEAR(veiled & 255, 191, 3);
    EXPECT_EQ(picture->row(24)[48], 0xFFFFFFFFu);
}

TEST_F(AtlasFileTest, DamagedFilesEndInAnErrorAndLeaveNothingBehind) {
    const std::string sound = *files::read(path);
    const files::Path damagedPath = files::temporary(".tex");
    // A fixed seed gives the same damage in every run, so a failure can be repeated.
    std::mt19937 random(20);
    int refused = 0;
    for (int run = 0; run < 3000; ++run) {
        std::string damaged = sound;
        // Every third file is cut to a length from 0 to one byte less than the whole, so it may be
        // empty.
        if (run % 3 == 0) damaged.resize(random() % sound.size());
        // The other files get one to four random bytes. Cut files get none, which also keeps the
        // modulo below from dividing by the size of an empty string.
        for (unsigned flips = run % 3 == 0 ? 0 : 1 + random() % 4; flips > 0; --flips) {
            damaged[random() % damaged.size()] = static_cast<char>(random());
        }
        files::write(damagedPath, damaged);
        // Each run has a group of its own, so the page list checked after a refusal can hold
        // nothing from an earlier run.
        const auto group = screen.textures->createTextureGroup();
        try {
            group->loadAtlasFromFile(damagedPath.string());
        } catch (const base::Error&) {
            ++refused;
            EXPECT_TRUE(group->getFileAllocator().pageList().empty());
        }
        group->destroy();
    }
    // A random byte may hit pixels or equal the old one, so not every file must be refused. Only
    // 1000 of the 3000 files are cut, so a count above that needs refusals among the overwritten
    // ones too.
    EXPECT_GT(refused, 1000);
    files::remove(damagedPath);
    // The flag belongs to the class and not to a group, so it is put back for the tests that
    // follow.
    texture::allocator::atlas::FileAtlas::debugErrorFlag = false;
}

TEST_F(AtlasFileTest, AnimationsCannotNestWithoutEnd) {
    std::string records;
    // Writes the lowest bytes of the value, highest first: put(40, 2) appends 0 and 40.
    const auto put = [&](std::uint32_t value, int bytes) {
        while (bytes-- > 0) records += static_cast<char>(value >> (8 * bytes));
    };
    // Animation A is a leaf and each later one holds its predecessor twice, so animation number i
    // unfolds into 2^i leaves. The last, with i = 39, would come to about 550 billion from a file
    // of a few hundred bytes.
    constexpr int ANIMATIONS = 40;
    put(0, 2);  // pages
    put(ANIMATIONS, 2);
    for (int i = 0; i < ANIMATIONS; ++i) {
        put(1, 2), put('A' + i, 1);
        put(10, 1), put(1, 2), put(0, 2);
        put(i == 0 ? 0 : 2, 2);  // each holds the one before it twice
        for (int twice = i == 0 ? 0 : 2; twice > 0; --twice) {
            put(AtlasGroup::TYPE_ANIMATION, 1), put(0, 1), put(1, 2), put('A' + i - 1, 1), put(1, 2), put(0, 2);
        }
    }
    put(0, 4), put(0, 4);  // movies, fonts, metadata
    std::string file = records;
    // put writes into records, so the body is moved aside and the string reused for the header,
    // which needs the length of the finished body.
    records.clear();
    put(8, 4), put(0, 4), put(static_cast<std::uint32_t>(file.size()), 4);
    const files::Path hostile = files::temporary(".tex");
    files::write(hostile, records + file);
    try {
        screen.group->loadAtlasFromFile(hostile.string());
        ADD_FAILURE();
    } catch (const base::Error& error) {
        // M is the animation with i = 12, so reading stops at twelve levels of nesting, long
        // before the last one is reached.
        EXPECT_STREQ(error.what(), "Too many nested layers: M");
    }
    files::remove(hostile);
    texture::allocator::atlas::FileAtlas::debugErrorFlag = false;
}

TEST_F(AtlasFileTest, RecordsCannotClaimWhatTheFileDoesNotHold) {
    using blockfile::u32;
    const std::string sound = *files::read(path);
    // The counts take two bytes each: u32(0) serves as two of them, and substr(2) keeps the low
    // half of 300.
    std::string movies = u32(0) + u32(300).substr(2);                                      // no pages, no animations
    for (int i = 0; i < 300; ++i) movies += std::string("\0\1m\x10\0\1\xFF\xFF\0\0", 10);  // of 65,535 frames
    // The empty rest of the body, so that the file is complete and its stated length right; only
    // the frame counts are false. They claim 300 * 65,535, nearly 20 million frames, in 3000
    // bytes.
    movies += std::string(6, '\0');
    // In turn: a length field of 2^31 - 1 in bytes 8 to 11, a file short of its last byte, and the
    // movies above.
    for (const std::string& hostile :
         {sound.substr(0, 8) + u32(0x7FFFFFFF) + sound.substr(12), sound.substr(0, sound.size() - 1),
          u32(8) + u32(0) + u32(movies.size()) + movies}) {
        EXPECT_THROW(screen.group->loadAtlasFromBytes(blockfile::of({hostile})), base::Error);
    }
}

TEST_F(AtlasFileTest, APageWhoseFileWasMissingIsReadAgain) {
    platform::Clock::hold();
    const files::Path copy = files::temporary(".tex");
    files::copy(path, copy);
    screen.group->loadAtlasFromFile(copy.string());
    const auto& page = *screen.group->getFileAllocator().pageList().front();
    screen.root().addChild(base::create<s2d::Quad2d>(10, 10, screen.group->getTextureId("red")));
    // The records are read by now but the page's pixels are not, so the first shoot finds no file.
    files::remove(copy);
    EXPECT_TRUE(screen.shoot()) << "the picture does not wait for it";
    EXPECT_FALSE(page.isLoaded());
    files::copy(path, copy);
    // The clock is held, so without this step no time would pass between the two attempts.
    platform::Clock::step(2s);
    screen.shoot();
    EXPECT_TRUE(page.isLoaded());
    files::remove(copy);
    platform::Clock::release();
}

}  // namespace
