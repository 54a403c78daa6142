#include <cstdio>
#include <exception>
#include <map>
#include <string>

#include "Log.h"
#include "MainAndroid.h"
#include "base/Gate.h"
#include "main/app/settings/ProductSettings.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"

namespace {

using client::app::settings::ProductSettings;
using platform::files::Folders;

void logError(std::exception_ptr error) {
    try {
        std::rethrow_exception(error);
    } catch (const std::exception& caught) {
        Log::error(typeid(caught), std::string("Uncaught error: ") + caught.what());
    } catch (...) {
        Log::error(typeid(error), "Uncaught error of an unknown kind");
    }
}

}  // namespace

int main(int count, char** arguments) {
    const std::map<std::string, void (*)(const char*)> flags{
        {"--server", [](const char* address) { ProductSettings::serverPath = address; }},
        {"--content", [](const char* address) { ProductSettings::contentPath = address; }},
        {"--files", [](const char* folder) { Folders::setApplication(folder); }},
        {"--storage", [](const char* folder) { Folders::setStorage(folder); }},
    };
    for (int i = 1; i < count; i += 2) {
        const auto flag = flags.find(arguments[i]);
        if (flag == flags.end() || i + 1 == count) {
            std::fprintf(stderr, "%s [--server URL] [--content URL] [--files FOLDER] [--storage FOLDER]\n",
                         arguments[0]);
            return 2;
        }
        flag->second(arguments[i + 1]);
    }

    base::Gate::setErrorHandler(logError);
    const auto stage = base::create<platform::window::NativeStage>(
        platform::window::NativeStage::Options{.title = "Velvet Queens Dovadu"});
    std::shared_ptr<MainAndroid> program;
    base::Gate::enter([&] { program = base::create<MainAndroid>(stage); });
    if (!program) return 1;
    stage->run();
}
