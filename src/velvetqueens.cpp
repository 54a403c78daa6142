#include <cstdio>
#include <cstdlib>
#include <exception>
#include <map>
#include <string>

#include "Log.h"
#include "MainAndroid.h"
#include "base/Gate.h"
#include "main/app/settings/ProductSettings.h"
#include "platform/Loop.h"
#include "platform/drawing/Bitmap.h"
#include "platform/files/Folders.h"
#include "platform/sound/Mixer.h"
#include "platform/window/NativeStage.h"

namespace {

using client::app::settings::ProductSettings;
using platform::files::Folders;
using platform::files::Path;
using platform::window::NativeStage;

void logError(std::exception_ptr error) {
    try {
        std::rethrow_exception(error);
    } catch (const std::exception& caught) {
        Log::error(typeid(caught), std::string("Uncaught error: ") + caught.what());
    } catch (...) {
        Log::error(typeid(error), "Uncaught error of an unknown kind");
    }
}

// Where nobody sees the window: a picture every two seconds, and the end after the last.
class Photographer {
public:
    Photographer(NativeStage& stage, Path folder) : _stage(stage), _folder(std::move(folder)) {
        platform::files::makeFolder(_folder);
        _timer.every(2000, [this] { shoot(); });
    }

private:
    void shoot() {
        _stage.captureNext([this](const std::shared_ptr<platform::drawing::Bitmap>& picture) {
            const Path file = _folder / ("play-" + std::to_string(++_count) + ".png");
            picture->writePng(file.string());
            std::printf("%s\n", file.c_str());
            if (_count == 5) _stage.exit();
        });
    }

    NativeStage& _stage;
    const Path _folder;
    platform::Timer _timer;
    int _count = 0;
};

}  // namespace

int main(int count, char** arguments) {
    std::map<std::string, std::string> flags{{"--server", ""}, {"--files", ""}, {"--storage", ""}, {"--shots", ""}};
    const bool hasLink = count % 2 == 0 && arguments[count - 1][0] != '-';
    const std::string link = hasLink ? arguments[--count] : "";
    for (int i = 1; i < count; i += 2) {
        if (i + 1 == count || !flags.contains(arguments[i])) {
            std::fprintf(stderr, "%s [--server URL] [--files FOLDER] [--storage FOLDER] [--shots FOLDER] [LINK]\n",
                         arguments[0]);
            return 2;
        }
        flags[arguments[i]] = arguments[i + 1];
    }
    if (!flags["--server"].empty()) ProductSettings::serverPath = flags["--server"];
    if (!flags["--files"].empty()) Folders::setApplication(flags["--files"]);
    if (!flags["--storage"].empty()) Folders::setStorage(flags["--storage"]);

    std::shared_ptr<NativeStage> stage;
    std::shared_ptr<MainAndroid> program;
    base::Gate::enter([&] {
        // A program that fails to come about takes its handler of errors with it.
        try {
            stage = base::create<NativeStage>(NativeStage::Options{.title = "Velvet Queens Dovadu", .link = link});
            program = base::create<MainAndroid>(stage);
        } catch (...) {
            logError(std::current_exception());
        }
    });
    if (!program) {
        // What there was no log for yet.
        for (const Log::Entry& entry : Log::cachedEntries) std::fprintf(stderr, "%s\n", entry.message.c_str());
        return 1;
    }
    if (!stage->hasDisplay() && !std::getenv("SDL_VIDEODRIVER")) {
        std::fputs("No display can be opened. SDL_VIDEODRIVER=offscreen runs the game unseen.\n", stderr);
        return 1;
    }
    std::unique_ptr<Photographer> photographer;
    if (!flags["--shots"].empty()) photographer = std::make_unique<Photographer>(*stage, flags["--shots"]);
    platform::sound::Mixer::openDevice();  // without one the game plays on in silence
    stage->run();
    platform::sound::Mixer::closeDevice();
}
