/*
 * Runs the whole client inside a test, against a server of its own and on a clock that is held and
 * moved by hand. start() makes the stage and the game and end() takes them down, while the server
 * lives as long as the object, so a player can quit and come back to the same books. Waiting comes
 * down to frame(), which lets the other threads finish and then moves the clock by one fixed step.
 * A wait that fails ends in giveUp(), which throws Stuck with a report and, if possible, a
 * picture.
 */
#include "support/Program.h"

#include <gtest/gtest.h>

#include <thread>

#include "base/Random.h"
#include "main/app/RtAppMain.h"
#include "main/app/settings/ProductSettings.h"
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/models/HintsCookie.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "server/Game.h"
#include "support/Content.h"
#include "support/OtherThreads.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/source/ColorSource.h"

namespace support {

namespace {

constexpr double FRAME_SECONDS = MainBase::FIXED_DT;
constexpr double HURRIED_SECONDS = 20;  // what takes longer may be waiting for real time to pass
constexpr double LONGEST_OPENING = 3;
constexpr int RESTING_FRAMES = 6;
constexpr std::uint32_t BACKDROP_COLOR = 0x2A1250;
constexpr const char* PRELOADED_PICTURE = "dialogs.DialogBg";

constexpr std::int64_t NOON = 20'000 * server::Clock::DAY + server::Clock::DAY / 2;

int framesIn(double seconds) {
    // Rounds up, so that even a short time gets a frame. The 1e-6 absorbs rounding errors of the
    // division: a quotient of 60.0000001 gives 60 frames and not 61. A negative time gives no
    // positive number, and so no frames in run().
    return static_cast<int>(std::ceil(seconds / FRAME_SECONDS - 1e-6));
}

bool hasLoaded() {
    if (!Core::app || !Core::app->isPreloaded()) return false;
    // Preloaded is not enough: the loading dialog must have closed as well.
    return std::dynamic_pointer_cast<DisplayDialog>(Core::app->getLoadingDialog())->isClosed();
}

}  // namespace

Program::Program() : server({.content = Content::install().string()}) {
    using client::app::settings::ProductSettings;
    platform::files::Folders::setStorage(_storage);
    server.start();
    server.setTime(NOON);  // whatever the hour is, the day does not end in a test that lets minutes pass
    server.setSurprises({});
    server.seed(1);  // so that a test fails every time, or never
    ProductSettings::serverPath = server.serverPath();
    ProductSettings::contentPath = server.contentPath();
    // From here on the game's time moves only as the loop is stepped, in frame() and end().
    platform::Clock::hold();
    base::seedRandom(1);
}

Program::~Program() {
    // The order matters: the game goes first, then its threads finish, and only then is the
    // storage removed, or a late write could still go into it.
    end();
    waitForOtherThreads();  // they may still be writing
    platform::Clock::release();
    platform::files::remove(_storage);
    if (!language.empty()) unsetenv("LANG");
}

void Program::start(int width, int height) {
    using platform::window::NativeStage;
    // Makes start() a restart as well: comeBack() relies on it.
    end();
    if (!language.empty()) {
        setenv("LANG", language.c_str(), 1);
        // LANGUAGE can take precedence over LANG, and would then undo the choice.
        unsetenv("LANGUAGE");
    }
    _shape = {"", width, height};
    _watchdog.takeUncaughtErrors();
    stage = create<NativeStage>(NativeStage::Options{
        .title = "Velvet Queens", .width = width, .height = height, .dpi = dpi, .capturesOnly = true});
    main = create<MainAndroid>(stage);
    // After the game is made, because the injector comes with it, and before anyone waits for it
    // to load.
    if (knowsHints) skipHints();
}

void Program::skipHints() {
    using client::cheststutorial::models::HintsCookie;
    auto& store = Core::injector->getInstance<zel::data::IPersistanceManager>();
    ChestTutorialModel seen;
    // Loaded first, so that saving keeps whatever else the cookie holds. The model is a temporary
    // one that only carries the values.
    HintsCookie::load(seen, store);
    for (const auto* hint : ChestTutorialUnStagedLocalHintsEnum::LIST) seen.unstagedLocalHints[hint->nameID] = true;
    HintsCookie::save(seen, store);
}

void Program::launch(const Shape& shape, Caller caller) {
    start(shape);
    waitUntilLoaded(caller);
}

void Program::startAlone(const Shape& shape, Caller caller) {
    allowError(".net::");
    // Set before the start, so that already the first request for it is lost.
    server.faults().add({.kind = server::Fault::Kind::LOSE, .name = "remote/bootvars.php", .count = -1});
    start(shape);
    Core::server->signalPendingRetry.removeAll();  // however long he stays, nobody asks him to try again
    // Waits for a picture that the dialogs need, and not for the end of loading as launch() does.
    // The texture group is missing at first, so it is checked before it is asked.
    waitUntil([] { return Gui::guiTextureGroup && Gui::guiTextureGroup->getTextureId(PRELOADED_PICTURE, false); },
              "the pictures of the dialogs", caller);
}

void Program::end() {
    // The game hears that it goes inactive while it still exists. Then the parts go in the reverse
    // order of their making, main before the stage it was given. Parts that are missing are passed
    // over, so this may be called at any time, even twice.
    if (stage) stage->sendActive(false);
    _showcase.reset();
    main.reset();
    stage.reset();
    platform::Loop::step(Seconds(FRAME_SECONDS));  // the mixer finds that nothing plays, and rests
}

void Program::comeBack(Caller caller) {
    launch(_shape, caller);
}

void Program::frame() {
    waitForOtherThreads();
    platform::Loop::step(Seconds(FRAME_SECONDS));
    platform::Loop::frame();
    // The stage still lacks pages after its first drawing. The other threads get time to bring
    // them and the same moment is drawn again, so a picture does not depend on how fast they were.
    if (!Core::gpuStage || !Core::gpuStage->awaitsPages()) return;
    waitForOtherThreads();
    platform::Loop::frame();  // no time has passed
}

void Program::run(double seconds) {
    for (int left = framesIn(seconds); left > 0; --left) frame();
}

bool Program::runUntil(const std::function<bool()>& isSo, double seconds) {
    // Asked before the first frame, so what is already so costs no time, and once more after the
    // last frame before it fails.
    for (int done = 0; !isSo(); ++done) {
        if (done == framesIn(seconds)) return false;
        if (done > framesIn(HURRIED_SECONDS)) std::this_thread::sleep_for(std::chrono::milliseconds(1));
        frame();
    }
    return true;
}

void Program::waitUntil(const std::function<bool()>& isSo, const std::string& what, Caller caller) {
    if (!runUntil(isSo)) giveUp("waited in vain for " + what, caller);
}

void Program::waitUntilLoaded(Caller caller) {
    waitUntil(hasLoaded, "the game to load", caller);
}

void Program::waitFor(const Query& what, Caller caller) {
    waitUntil([&] { return shows(what); }, what.toString(), caller);
}

void Program::waitUntilGone(const Query& what, Caller caller) {
    waitUntil([&] { return !shows(what); }, what.toString() + " to go", caller);
}

void Program::waitForNoDialog(Caller caller) {
    // An engine that does not exist yet counts as not closed, so this can also be called early in
    // a start.
    waitUntil([] { return Core::dialogEngine && Core::dialogEngine->isEmpty(); }, "the dialogs to close", caller);
}

std::string Program::textOf(const Query& what, Caller caller) {
    waitFor(what, caller);
    const Sight sight;
    return base::text::join(sight.texts(sight.find(what).front()), " ");
}

Rectangle Program::boundsOf(const Query& what, Caller caller) {
    waitFor(what, caller);
    // No frame runs between the wait and this look, so what the wait has found is still there to
    // be the first match.
    const Sight sight;
    return sight.find(what).front()->bounds;
}

std::shared_ptr<DisplayDialog> Program::activeDialog() {
    return Core::dialogEngine ? Core::dialogEngine->getActiveDialog() : nullptr;
}

// Needs an active dialog. Returns when its transform has stayed the same for six frames in a row,
// when another dialog has taken its place, or after three seconds, without a failure in any case.
void Program::letDialogOpen() {
    const auto opening = activeDialog();
    base::geom::Matrix4 last;
    int resting = 0;
    runUntil(
        [&] {
            if (activeDialog() != opening || !opening->getDisplay()) return true;
            const base::geom::Matrix4& now = opening->getDisplay()->getTransform();
            // Stores the new transform and compares it with the one before in a single step. Any
            // movement starts the count at 0 again, so a short halt within the animation does not
            // end the wait.
            resting = std::exchange(last, now) == now ? resting + 1 : 0;
            return resting == RESTING_FRAMES;
        },
        LONGEST_OPENING);
}

void Program::showDialog(const std::shared_ptr<DisplayDialog>& dialog, Caller caller) {
    if (_showcase) std::exchange(_showcase, nullptr)->remove();
    Core::dialogEngine->addDialog(dialog, true);
    waitUntil([&] { return activeDialog() == dialog; }, base::className(*dialog) + " to open", caller);
    letDialogOpen();
}

void Program::showObject(const std::shared_ptr<UIObject>& object) {
    using zel::gpustage::texture::source::ColorSource;
    if (_showcase) _showcase->remove();
    const auto color = Gui::guiTextureGroup->createTexture(std::make_shared<ColorSource>(BACKDROP_COLOR));
    const auto backdrop = create<Quad2d>(Core::screenWidth, Core::screenHeight, color);
    // Takes the touches that miss the object, which would otherwise reach the game behind it.
    backdrop->setTouch(true);
    _showcase = create<UIBox>();
    _showcase->setFixedSize(Core::screenWidth, Core::screenHeight);
    _showcase->addChild(create<UIQuad>(backdrop));
    main->rootBox()->addChild(_showcase);
    _showcase->addChild(object);
    // Lets the object pass through one frame before the caller looks at it.
    frame();
}

void Program::eachFrame(std::function<void(double dt)> tick) {
    // The tick is given the fixed step by which frame() moves the clock, not a measured time.
    Core::injector->getInstance<TickProvider>().tickSignal.add(main.get(),
                                                               [tick = std::move(tick)] { tick(FRAME_SECONDS); });
}

Picture Program::capture() {
    // Shared with the callback, which may come only after this method has stopped waiting. A
    // reference to a local would then point nowhere. If no picture comes, the result is null.
    const auto picture = std::make_shared<Picture>();
    stage->captureNext([picture](Picture taken) { *picture = std::move(taken); });
    runUntil([&] { return *picture != nullptr; });
    return *picture;
}

Picture Program::look(Checks checks, Caller caller) {
    const Picture picture = capture();
    if (!picture) giveUp("waited in vain for a picture", caller);
    if (checks == Checks::NONE) return picture;
    for (const std::string& flaw : Sight().flaws()) {
        // Reported at the caller's line and without stopping, so one look can show several flaws.
        ADD_FAILURE_AT(caller.file_name(), static_cast<int>(caller.line())) << flaw;
    }
    return picture;
}

Picture Program::shoot(const std::string& name, Checks checks, Caller caller) {
    const Picture picture = look(checks, caller);
    saveShot(*picture, name);
    return picture;
}

void Program::strip(const std::string& name, double seconds, int frames, Caller caller) {
    ContactSheet sheet(name, 4);
    const Milliseconds began = platform::Clock::now();
    const auto passed = [&] { return Seconds(platform::Clock::now() - began).count(); };
    for (int i = 0; i < frames; ++i) {
        // Spreads the pictures evenly from 0 to the last second: of 5 in 2 seconds, the third is
        // due at 1.0. What has already passed is taken off, along with one frame that the capture
        // itself needs. A negative rest runs no frames, and max() avoids a division by 0 when only
        // one picture is wanted.
        run(seconds * i / std::max(frames - 1, 1) - passed() - FRAME_SECONDS);
        const Picture picture = look(Checks::NONE, caller);
        sheet.add(picture, base::number::toFixed(passed(), 2) + " s");
    }
}

void Program::giveUp(const std::string& reason, Caller caller) {
    std::string report = std::string(caller.file_name()) + ":" + std::to_string(caller.line()) + ": " + reason;
    if (const auto onTop = activeDialog()) report += "\n  dialog: " + base::className(*onTop);
    report += "\n" + Sight().describe();
    // capture() returns null when it waits in vain. look() would call giveUp() again here, and
    // never come to an end.
    if (const Picture picture = stage ? capture() : nullptr) {
        // Only within a running test: outside of one, current_test_info() is null.
        const std::string test = testing::UnitTest::GetInstance()->current_test_info()->name();
        // Names of parameterized tests contain slashes, which would be read as folders: "Opens/3"
        // becomes "stuck-Opens-3".
        const std::string name = "stuck-" + base::text::replaceAll(test, "/", "-");
        saveShot(*picture, name);
        report += "\n  picture: shots/" + name + ".png";
    }
    throw Stuck(report);
}

}  // namespace support
