/*
 * Starts the game on a desktop: it reads the command line, sets server and folders, builds stage
 * and program, runs the stage until it returns and turns the outcome into an exit code. That is 2
 * for a command line that is not understood, 1 for a failed start or a logged error, and 0
 * otherwise.
 */
#include <cstdio>
#include <cstdlib>
#include <exception>
#include <map>
#include <string>

#include "Log.h"
#include "MainAndroid.h"
#include "base/Gate.h"
#include "base/Number.h"
#include "base/Text.h"
#include "debug/Guide.h"
#include "debug/Tour.h"
#include "main/app/settings/ProductSettings.h"
#include "platform/files/Folders.h"
#include "platform/sound/Mixer.h"
#include "platform/window/Desktop.h"
#include "platform/window/NativeStage.h"
#include "zel/net/HttpCheckItem.h"

namespace {

using client::app::settings::ProductSettings;
using platform::files::Folders;
using platform::sound::Mixer;
using platform::window::NativeStage;
using platform::window::WindowSize;

void logError(std::exception_ptr error) {
    try {
        // Throwing it again is the way to get at the type and message inside an exception_ptr.
        std::rethrow_exception(error);
    } catch (const std::exception& caught) {
        Log::error(typeid(caught), std::string("Uncaught error: ") + caught.what());
    } catch (...) {
        Log::error(typeid(error), "Uncaught error of an unknown kind");
    }
}

// Once set it stays set, so one early error decides the exit code of a long run.
bool hasFailed = false;

// Whoever starts the program learns from its exit whether all went well. What a probe finds out about a lost connection
// is no failure yet: the game may get over it.
void watchLog() {
    Log::witness = [](const Log::Entry& entry) {
        // The exact type is compared: an entry from a class derived from the probe would count as
        // a failure.
        const bool isProbe = *entry.source.type == typeid(zel::net::HttpCheckItem);
        hasFailed = hasFailed || (entry.level == Log::ERROR && !isProbe);
    };
}

// "1600x720"; no size for anything else.
WindowSize readSize(const std::string& size) {
    const std::vector<std::string> sides = base::text::split(size, "x");
    // "1600" gives one piece and "1x2x3" gives three.
    if (sides.size() != 2) return {};
    return {base::number::toInt32(base::number::parseInt(sides[0], 10)),
            base::number::toInt32(base::number::parseInt(sides[1], 10))};
}

}  // namespace

int main(int count, char** arguments) {
    std::map<std::string, std::string> flags{
        {"--server", ""}, {"--files", ""}, {"--storage", ""}, {"--size", ""}, {"--shots", ""}};
    // The program's name and whole pairs make an odd count, so an even one leaves a last word
    // over. In "game --size 1600x720 LINK" the count is 4: the link is taken off and 3 remain. A
    // leftover that starts with a dash is a flag without its value, and the loop rejects it.
    const bool hasLink = count % 2 == 0 && arguments[count - 1][0] != '-';
    const std::string link = hasLink ? arguments[--count] : "";
    bool isUnderstood = true;
    for (int i = 1; i < count && isUnderstood; i += 2) {
        // contains() comes first because operator[] would add an unknown flag to the map. A flag
        // given twice keeps its last value.
        isUnderstood = i + 1 < count && flags.contains(arguments[i]);
        if (isUnderstood) flags[arguments[i]] = arguments[i + 1];
    }
    const std::string& asked = flags["--size"];
    const WindowSize size = asked.empty() ? platform::window::befittingSize({1280, 720}) : readSize(asked);
    if (!isUnderstood || size.width < 1 || size.height < 1) {
        std::fprintf(stderr,
                     "%s [--server URL] [--files FOLDER] [--storage FOLDER] [--size WIDTHxHEIGHT] [--shots FOLDER] "
                     "[LINK]\n",
                     arguments[0]);
        return 2;
    }
    // These come before stage and program are built, so that both start with them. An empty value
    // changes nothing.
    if (!flags["--server"].empty()) ProductSettings::serverPath = flags["--server"];
    if (!flags["--files"].empty()) Folders::setApplication(flags["--files"]);
    if (!flags["--storage"].empty()) Folders::setStorage(flags["--storage"]);

    watchLog();
    std::shared_ptr<NativeStage> stage;
    std::shared_ptr<MainAndroid> program;
    base::Gate::enter([&] {
        // A program that fails to come about takes its handler of errors with it.
        try {
            stage = base::create<NativeStage>(NativeStage::Options{
                .title = "Velvet Queens Dovadu", .width = size.width, .height = size.height, .link = link});
            program = base::create<MainAndroid>(stage);
        } catch (...) {
            logError(std::current_exception());
        }
    });
    // The program is assigned last, so it is null whichever of the two constructors threw.
    if (!program) {
        // What there was no log for yet.
        for (const Log::Entry& entry : Log::cachedEntries) std::fprintf(stderr, "%s\n", entry.message.c_str());
        return 1;
    }
    if (!stage->hasDisplay() && !std::getenv("SDL_VIDEODRIVER")) {
        std::fputs("No display can be opened. SDL_VIDEODRIVER=offscreen runs the game unseen.\n", stderr);
        return 1;
    }
    // Tour and guide are declared after the stage and so are destroyed before it.
    std::unique_ptr<debug::Tour> tour;
    if (!flags["--shots"].empty()) tour = std::make_unique<debug::Tour>(*stage, flags["--shots"]);
    std::unique_ptr<debug::Guide> guide;
    if (const char* const file = std::getenv("VQ_GUIDE")) guide = std::make_unique<debug::Guide>(file);
    if (!Mixer::openDevice()) std::fputs("No sound card: the game plays in silence.\n", stderr);
    // The game is silent while its window is put away.
    stage->signalDeactivate.add(stage.get(), &Mixer::closeDevice);
    // The lambda drops the result: a device that does not open again means silence, not a failure.
    stage->signalActivate.add(stage.get(), [] { Mixer::openDevice(); });
    stage->run();
    Mixer::closeDevice();
    return hasFailed ? 1 : 0;
}
