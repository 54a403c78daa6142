/*
 * Loads memory and disk on purpose, so that the effect on the running game can be watched. A
 * chosen test either acts once or becomes a crowd, an object whose step runs frame by frame until
 * the next test replaces it. The disk fill runs on a timer instead and writes blocks to one file
 * until the wanted space is left. Both keep their state in a member of the group, so that dropping
 * the member ends the work, and both report through console registers which the displays show.
 */
#include "debug/groups/MemoryGroup.h"

#include <fstream>

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/RtAppMain.h"
#include "main/managers/files/IFileManager.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"
#include "platform/Clock.h"
#include "platform/Device.h"
#include "platform/Digest.h"
#include "platform/Heap.h"
#include "platform/Loop.h"
#include "platform/gpu/GpuContext.h"
#include "zel/debug/DebugRegister.h"
#include "zel/gpustage/s2d/BitmapText2d.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"
#include "zel/layout/UIBinaryBitmapText.h"
#include "zel/math/NumberUtils.h"

namespace debug::groups {

using client::ui::UIHelper;
using zel::gpustage::s2d::BitmapText2d;
using zel::gpustage::texture::bitmaptext::BitmapTextData;
using zel::math::NumberUtils;

namespace {

constexpr const char* TEST = "memory_test";
constexpr const char* COUNT = "memory_count";
constexpr const char* TEXTURE_INDEX = "texture_index";  // its power of two is the size
constexpr const char* TEXTURE_SIZE = "texture_size";
constexpr const char* SPACE_TO_LEAVE = "storage_space";  // MiB
constexpr const char* FILL_STATUS = "spaceAvialable";
constexpr double MIB = 1024 * 1024;
constexpr int BATCH = 200;
constexpr int FRAMES_TO_BATCH = 4;
constexpr int FRAMES_TO_CLEARING = 30;

Point anywhere() {
    return {static_cast<double>(NumberUtils::randRange(20, 800)), static_cast<double>(NumberUtils::randRange(20, 800))};
}

std::string anyJackpot() {
    return "JACKPOT" + std::to_string(NumberUtils::randRange(1, 800));
}

void measureDigests() {
    constexpr int DIGESTS = 10'000;
    Log::debug(typeid(MemoryGroup), "start md5 10000 times");
    const Milliseconds start = platform::Clock::now();
    for (int i = 1; i <= DIGESTS; ++i) platform::md5("1032-" + std::to_string(i));
    Log::debug(typeid(MemoryGroup), "result ms diff", (platform::Clock::now() - start).count());
}

// What a test puts on the screen, frame by frame. It lies over the game, which stays as it was below.
struct Crowd : Object {
    using Step = void (*)(Crowd&);

    Crowd(Step each, int counted) : step(each), countedPerFrame(counted) {}
    ~Crowd() override { box->remove(); }

    void setUp() override {
        Core::app->getUI()->addChild(box);
        frames = platform::Loop::onFrame([this] { frameH(); });
    }

    void frameH() {
        // The step runs before the counter rises, so its first call sees frame 0, where isDue is
        // true for any period.
        step(*this);
        ++frame;
        // COUNT shows frames, multiplied for createText by the texts made in each: its third frame
        // shows 600. Five frames of guiGraphic show 5, with 400 pictures up from the batches at
        // frames 0 and 4.
        Console::set(COUNT, frame * countedPerFrame);
    }
    bool isDue(int everyFrames) const { return frame % everyFrames == 0; }

    const Step step;
    const int countedPerFrame;
    const std::shared_ptr<UIBox> box = create<UIBox>();
    std::vector<std::shared_ptr<platform::gpu::Texture>> textures;
    std::shared_ptr<void> frames;
    int frame = 0;
};

void addTexture(Crowd& crowd) {
    const int size = std::clamp(static_cast<int>(Console::get(TEXTURE_SIZE).toNumber()), 1, 2048);
    // Kept in the crowd, so that memory grows with each frame: at size 2048 and four bytes a
    // pixel, by 16 MiB.
    crowd.textures.push_back(
        Core::textureManager->createRawTexture(size, size, platform::gpu::TextureFormat::BGRA, nullptr));
}

void addPictures(Crowd& crowd) {
    if (!crowd.isDue(FRAMES_TO_BATCH)) return;
    const auto picture = Gui::guiTextureGroup->getTextureId("icons.COINS.STD");
    for (int i = 0; i < BATCH; ++i) {
        const auto quad = GpuHelper::quad2dFromTexture(picture);
        const Point place = anywhere();
        quad->setPosition(place.x, place.y);
        crowd.box->getContainer()->addChild(quad);
    }
}

void addBitmapTexts(Crowd& crowd) {
    if (crowd.frame == 0) {
        const TextStyle style(FontCore::mainAppFont, 28, 0xFEAA1A);
        const auto letters = std::string(BitmapTextData::ALPHA_NUMERIC_PUNCTUATION);
        Gui::bmptd = std::make_shared<BitmapTextData>(sharedFrom(Core::persistanttextureGroup), style, letters);
    }
    if (!crowd.isDue(FRAMES_TO_BATCH)) return;
    for (int i = 0; i < BATCH; ++i) {
        const auto text = create<BitmapText2d>(Gui::bmptd);
        const Point place = anywhere();
        text->setText(anyJackpot());
        text->setPosition(place.x, place.y);
        crowd.box->getContainer()->addChild(text);
    }
}

void addBinaryTexts(Crowd& crowd) {
    // Clearing comes before adding, so frame 60, due for both, keeps its new batch. The batches at
    // frames 0, 4 and so on to 28 make 1600 texts before the clearing at frame 30.
    if (crowd.isDue(FRAMES_TO_CLEARING)) crowd.box->removeChildren();
    if (!crowd.isDue(FRAMES_TO_BATCH)) return;
    const auto font = Gui::guiTextureGroup->getFont(FontCore::mainAppBitmapFontName());
    for (int i = 0; i < BATCH; ++i) {
        const auto text = create<zel::layout::UIBinaryBitmapText>(font);
        const Point place = anywhere();
        text->setSize(26);
        text->setText(anyJackpot());
        text->setOffset(place.x, place.y);
        crowd.box->addChild(text);
    }
}

void renewTexts(Crowd& crowd) {
    // The box holds 200 texts at a time, made anew each frame: the load is the making and not the
    // number.
    crowd.box->removeChildren();
    for (int i = 0; i < BATCH; ++i) {
        const auto text = UIHelper::createText(sharedFrom(Core::persistanttextureGroup));
        UIHelper::setup(Gui::commonStyleHelper->STYLE_BLACK, "test", text.get());
        crowd.box->addChild(text);
    }
}

struct CrowdTest {
    std::string_view name;
    Crowd::Step step;
    int countedPerFrame = 1;
};
// The names must equal the values that the Test menu writes, letter for letter; its "Memory"
// entry, for one, writes texture.
constexpr CrowdTest CROWDS[] = {{"texture", addTexture},
                                {"guiGraphic", addPictures},
                                {"bitmapText", addBitmapTexts},
                                {"binarybitmaptext", addBinaryTexts},
                                {"createText", renewTexts, BATCH}};

}  // namespace

struct MemoryGroup::Fill {
    std::ofstream stream;
    std::string block;
    double startSpace = 0;
    double mbTarget = 0;
    // Declared last and so destroyed first, before the stream and the block that its callback
    // uses.
    platform::Timer timer;
};

// Constructor and destructor are defined here, since the unique_ptr needs the whole Fill, which
// the header just declares.
MemoryGroup::MemoryGroup() = default;

MemoryGroup::~MemoryGroup() = default;

void MemoryGroup::setUp() {
    Console::addCommand("performTest", *this, [this](auto) { performTest(); });
    Console::addCommand("fillSpace", *this, [this](auto) { fillSpace(); });
    Console::addCommand("debugStorage", [](auto) { Core::fileManager->debug(); });
    Console::addCommand("clearTextureGroupTest", [](auto) { Core::textureManager->clearTextureGroupTest(); });
    Console::addCommand("initTextureGroupTest", [](auto) { Core::textureManager->initTextureGroupTest(); });
    Console::addCommand("runCompareTextureGroupTest", [](auto) { Core::textureManager->runCompareTextureGroupTest(); });

    menu({0, 0, 5}, "Test", TEST,
         {{"None", "'none'"},
          {"guiGraphic", "'guiGraphic'"},
          {"blastGlobalGUI", "'blast'"},
          {"BinaryBitmapText", "'binarybitmaptext'"},
          {"BitmapText", "'bitmapText'"},
          {"createText", "'createText'"},
          {"MD5", "'md5'"},
          {"System VM", "'systemVM'"},
          {"System Memory", "'systemMemory'"},
          {"GC", "'gc'"},
          {"Memory", "'texture'"}});
    display({5, 0, 5}, TEST);
    button({10, 0, 5}, "Peform Test", "performTest()");
    slider({0, ROW, 8}, TEXTURE_INDEX, 4, 11);
    display({8, ROW, 3}, TEXTURE_SIZE);
    display({11, ROW, 3}, COUNT);
    menu({14, ROW, 4}, "TextureSize", TEXTURE_SIZE, {{"50", "'50'"}, {"100", "'100'"}});
    button({0, 2 * ROW, 5}, "DebugStorage", "debugStorage()");
    button({5, 2 * ROW, 5}, "Fill Space", "fillSpace()");
    slider({10, 2 * ROW, 8}, SPACE_TO_LEAVE, 0, 500);
    button({0, 3 * ROW, 5}, "Clear Test", "clearTextureGroupTest()");
    display({5, 3 * ROW, 13}, FILL_STATUS);
    button({0, 4 * ROW, 9}, "Init TextureGroup test", "initTextureGroupTest()");
    button({9, 4 * ROW, 9}, "Run Compare Texture Group Test", "runCompareTextureGroupTest()");

    // The slider gives the exponent: 4 makes 16 and 11 makes 2048. The TextureSize menu writes the
    // size directly, which then holds until the index is set again.
    Console::cell(TEXTURE_INDEX).signalSet.add(this, [](const Value& index) {
        Console::set(TEXTURE_SIZE, 1 << std::clamp<std::int64_t>(index.whole(), 0, 11));
    });
    Console::cell(SPACE_TO_LEAVE).signalSet.add(this, [](const Value& space) {
        Console::set(FILL_STATUS, "target " + space.toText() + "mb");
    });
    // Set after the listeners are in place, so that the first values pass through them and give a
    // size of 2048 and the status "target 500mb".
    Console::set(TEXTURE_INDEX, 11);
    Console::set(SPACE_TO_LEAVE, 500);
}

void MemoryGroup::performTest() {
    // The old crowd goes first, so two do not load the game together. With "none", or a name that
    // matches no branch, nothing follows.
    _crowd.reset();
    Console::set(COUNT, nullptr);
    const std::string test = Console::get(TEST).text();
    if (const auto crowd = std::ranges::find(CROWDS, test, &CrowdTest::name); crowd != std::end(CROWDS)) {
        _crowd = create<Crowd>(crowd->step, crowd->countedPerFrame);
    } else if (test == "blast") {
        Gui::guiTextureGroup->clear();  // until the program starts anew
        platform::heap::giveBackFreedMemory();
    } else if (test == "md5") {
        measureDigests();
    } else if (test == "gc") {
        platform::heap::giveBackFreedMemory();
    } else if (test == "systemVM") {
        Log::debug(this, platform::Device::operatingSystem());
    } else if (test == "systemMemory") {
        const platform::heap::Use heap = platform::heap::use();
        Log::debug(this, "Memory " + std::to_string(heap.taken) + "," +
                             std::to_string(platform::Device::memoryInUse()) + "," + std::to_string(heap.spare));
    }
}

// The cache drops the file at the next start, as it does with all that the server does not name.
void MemoryGroup::fillSpace() {
    const platform::files::Path folder = Core::fileManager->getBaseLocation();
    // A press during a fill drops the old one here, which closes its stream before the same file
    // is opened and emptied below.
    _fill = std::make_unique<Fill>();
    _fill->block.assign(static_cast<std::size_t>(MIB), 'v');
    _fill->startSpace = static_cast<double>(platform::files::freeSpace(folder));
    _fill->mbTarget = Console::get(SPACE_TO_LEAVE).number();
    _fill->stream.open(folder / "fillFile.fill", std::ios::binary | std::ios::trunc);
    // One block of 1 MiB goes out per tick, so at most about 60 MiB a second, and the game keeps
    // running in between.
    _fill->timer.every(1s / 60.0, [this] { fillOn(); });
}

void MemoryGroup::fillOn() {
    const auto space = static_cast<double>(platform::files::freeSpace(Core::fileManager->getBaseLocation()));
    // Room for the next block is counted in, so that writing it does not cut into the target: with
    // 500 to leave, the fill goes on above 501 MiB and stops at 501.
    const bool hasRoom = space > _fill->mbTarget * MIB + static_cast<double>(_fill->block.size());
    // Flushing hands the bytes to the system, so that the next tick's reading can count them. A
    // failed write, as on a full disk, ends the fill just as reaching the target does.
    if (hasRoom && _fill->stream.write(_fill->block.data(), std::ssize(_fill->block)).flush()) {
        Log::debug(this, "spaceAvailable " + base::number::toText(space));
        const double part = std::floor(space / _fill->startSpace * 100);
        return Console::set(FILL_STATUS,
                            base::number::toText(part) + "% of " + base::number::toText(_fill->mbTarget) + "mb left");
    }
    Log::debug(this, "finished fill");
    Console::set(FILL_STATUS, "finished");
    // Destroys the timer whose callback is running, so nothing after this may use _fill.
    _fill.reset();
}

void MemoryGroup::createDisplay(zel::debug::view::DebugView& view, bool flipH, bool flipV) {
    ToolGroup::createDisplay(view, flipH, flipV);
    Console::set(FILL_STATUS, "cleared");
}

void MemoryGroup::destroyDisplay() {
    // Stops the fill and closes its file, but leaves the file on the disk. A crowd goes on until
    // the next test or the group's end.
    _fill.reset();
    ToolGroup::destroyDisplay();
}

}  // namespace debug::groups
