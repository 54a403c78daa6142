/*
 * Takes the errors that reach the gate uncaught and sees each through to a message and a report.
 * uncaughtH() leads: it announces the error, logs diagnostics, applies the remedy for the id,
 * tells the player, uploads and pauses. Most steps run inside attempt(), so that one failing does
 * not stop the rest. Flags and a count kept across errors see to it that one loading panel is
 * shown, GPU details are logged once and only the first errors are uploaded.
 */
#include "main/common/errorhandling/ErrorManager.h"

#include "base/Gate.h"
#include "base/Json.h"
#include "main/Core.h"
#include "main/analytics/LogAnalytics.h"
#include "main/app/RtAppMain.h"
#include "main/app/settings/LocalSettings.h"
#include "main/common/errorhandling/FileReport.h"
#include "main/common/errorhandling/Remedy.h"
#include "main/managers/files/IFileManager.h"
#include "main/net/LogRequest.h"
#include "main/stats/LocalStats.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"
#include "main/ui/dialogs/error/NativeErrorDialog.h"
#include "main/ui/dialogs/error/RenderErrorDialog.h"
#include "platform/window/NativeStage.h"
#include "zel/data/BlockCompression.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"

namespace client::common::errorhandling {

namespace {

constexpr std::size_t HISTORY_LENGTH = 15;
constexpr int UPLOADED_ERRORS = 2;  // of a run
constexpr auto GPU_EXIT_DELAY = 10s;
constexpr int ERROR_OUT_OF_MEMORY = 1000;
constexpr int ERROR_ATLAS_FILE = 12346;

// The pointer must hold an exception, as rethrowing a null one is undefined. std::bad_alloc is
// itself a std::exception, so its handler has to come first; otherwise a lack of memory would lose
// the id 1000 that logDiagnostics() looks for.
base::Error asError(const std::exception_ptr& thrown) {
    try {
        std::rethrow_exception(thrown);
    } catch (const base::Error& error) {
        return error;
    } catch (const std::bad_alloc& error) {
        return base::Error(error.what(), ERROR_OUT_OF_MEMORY);
    } catch (const std::exception& error) {
        return base::Error(error.what());
    } catch (...) {
        return base::Error("An error of an unknown kind");
    }
}

// An error may come before the translations are loaded. The text then goes out as written, with
// {ApplicationName} still in it.
std::string translated(std::string_view text) {
    if (!Core::localString) return std::string(text);
    return Core::localString->loadString(text, Core::localString->load("ApplicationName"), "{ApplicationName}");
}

std::string whileLoading(int id) {
    return "Error #" + std::to_string(id) + " while loading";
}

bool hasGuiTextures() {
    return Core::app && Core::app->guiEmbedTexturesLoaded();
}

// The readers' flags are taken down again: the next error may have nothing to do with them.
void logDiagnostics(int id) {
    using zel::data::BlockCompression;
    using zel::gpustage::texture::allocator::atlas::FileAtlas;
    if (id == 0) Log::debug(typeid(ErrorManager), "Possibly Sandbox Issue - Connection Issue");
    // The exchange has to stand left of the ||. With the id tested first, a matching id would skip
    // the exchange and leave the flag up for the next error.
    if (std::exchange(FileAtlas::debugErrorFlag, false) || id == ERROR_ATLAS_FILE) {
        const auto& files = FileAtlas::debugFileHistory;
        FileReport::log("FileAtlas Error. File list:", {files.begin(), files.end()});
    }
    if (std::exchange(BlockCompression::debugErrorFlag, false) || id == ERROR_OUT_OF_MEMORY) {
        FileReport::log("BlockCompression Error. File list:", BlockCompression::debugFileHistory);
    }
}

// Errors carry no stack here; their message stands in for it.
void addToHistory(const base::Error& error) {
    if (!Core::errorHistoryCookie) return;
    // The new entry goes first, and line breaks in its message become " ^ " so that it stays on
    // one line.
    Value history = Value::list({"Runtime #" + std::to_string(error.id()) + ": " +
                                 base::text::replaceAll(error.what(), "\n", " ^ ") + " [" +
                                 base::number::toFixed(platform::Clock::epoch().count(), 0) + "]"});
    for (const Value& earlier : Core::errorHistoryCookie->get().items()) {
        // The limit includes the new entry: of 15 earlier ones 14 are kept, and the oldest drops
        // out.
        if (history.size() < HISTORY_LENGTH) history.push(earlier);
    }
    Core::errorHistoryCookie->set(history);
}

}  // namespace

// The handler holds a bare pointer to this object and must not outlive it. An instance that was
// never initialised leaves the gate's handler alone.
ErrorManager::~ErrorManager() {
    if (_isListening) base::Gate::setErrorHandler(nullptr);
}

void ErrorManager::init() {
    _isListening = true;
    base::Gate::setErrorHandler([this](const std::exception_ptr& thrown) { uncaughtH(asError(thrown)); });
}

void ErrorManager::uncaughtH(const base::Error& error) {
    const int id = error.id();
    // The order below matters: listeners hear of the error before the cache is cleared, and the
    // history is written before the player is told.
    const Remedy& remedy = Remedy::of(id);
    announce(error);
    attempt("diagnostics", [&] { logDiagnostics(id); });
    if (remedy.clearsCache && Core::fileManager) attempt("repair", [] { Core::fileManager->clear(); });

    // Without its textures the game can't draw its own dialogs, so a full disk during loading gets
    // the native panel. This path ends here: no history entry, no upload, no pause and no
    // counting.
    if (remedy.cause == Remedy::Cause::NO_SPACE && !hasGuiTextures()) {
        Log::debug(this, "USER DOES NOT HAVE ENOUGH SPACE TO PLAY GAME");
        return showLoadingPanel(
            translated("MORE SPACE REQUIRED"),
            translated("Not enough free space, please free up some space to continue playing."), id,
            "\n \n---" + translated("Please add any additional information above this line") + "----\n\n");
    }
    // A GPU error still goes through the steps below. If its own dialog came up, _isPanelShown
    // keeps tellPlayer() from adding a loading panel.
    if (remedy.cause == Remedy::Cause::GPU) attempt("GPU failure", [&] { handleGpuFailure(id); });

    // The dialog engine stands before the textures that its dialogs are drawn from.
    const bool hasDialogs = _errorDialogInitialised && hasGuiTextures();
    attempt("history", [&] { addToHistory(error); });
    Log::debug(this, "Runtime Error: " + std::string(error.what()) + " (Mobile)", "errorDialogInitialised", hasDialogs);
    tellPlayer(id, hasDialogs);

    // Counted only after tellPlayer(), which takes a count of 0 to mean the first error of the
    // run. The first and second errors are uploaded, the third is not.
    if (++_runtimeErrorCount <= UPLOADED_ERRORS) {
        attempt("upload", [&] {
            Core::logError("Runtime error: #" + std::to_string(id), {},
                           Value::object({{"errorDialogInitialised", hasDialogs}}));
        });
    }
    Core::runtimeErrorPause = true;
    if (Core::fileManager) attempt("downloads", [] { Core::fileManager->cancelAll(); });
}

// Runs one step and turns whatever it throws into a log line and false. An exception that left a
// step would otherwise escape from the error handler itself and skip the steps after it.
bool ErrorManager::attempt(const char* step, const std::function<void()>& work) const {
    try {
        work();
        return true;
    } catch (...) {
        Log::error(this, "Failed while handling an error", "step", step, "error",
                   asError(std::current_exception()).what());
        return false;
    }
}

void ErrorManager::announce(const base::Error& error) {
    const std::string id = std::to_string(error.id());
    const std::string message = error.what();
    Log::error(this, "Uncaught error ID: " + id, "message", message);
    // Guarded, so that a listener that throws can't keep the error from analytics or from the
    // remedy.
    attempt("listeners", [&] { signalUnCaughtError.dispatch(error); });
    Core::analytics().critical("[" + id + "]" + message,
                               Value::object({{"errorID", error.id()}, {"stackTrace", ""}, {"message", message}}));
}

// Tries the game's own dialog first and falls back on the native panel when dialogs aren't ready
// or showing one throws.
void ErrorManager::tellPlayer(int id, bool hasDialogs) {
    const auto showRestartDialog = [&] {
        const Remedy& remedy = Remedy::of(id);
        ErrorDialogProperties properties(translated(remedy.message));
        properties.continueButtonLabel = translated("Ok");
        Core::fatalError(properties);
        if (!Core::localStats) return;
        Core::localStats->runtimeErrorCount->increment();
        // The session count rises once in a run, however many errors follow; the count above rises
        // with each dialog.
        if (_runtimeErrorCount == 0) Core::localStats->runtimeErrorSessionCount->increment();
    };
    if (hasDialogs && attempt("dialog", showRestartDialog)) return;

    // Tested before showLoadingPanel() raises the flag. While a panel is up, a further error sends
    // no automatic report and shows nothing new.
    if (!_isPanelShown) sendAutoReport(whileLoading(id));
    showLoadingPanel(whileLoading(id),
                     translated("Please quit the game and try again.") + "\n" +
                         translated("The error has been reported to our team to investigate."),
                     id, {});
}

// The cookie is written for each GPU error, always with the latest id. The rest happens once for
// this object.
void ErrorManager::handleGpuFailure(int id) {
    if (Core::renderCrashCookie) Core::renderCrashCookie->set(Value::object({{"errorId", id}}));
    if (std::exchange(_renderDebugSent, true)) return;
    Core::killAppOnExit = true;
    // Arranged before the debug information is gathered. The whole method is one attempt, so an
    // exception there would cost the dialog but not the exit.
    if (Core::stage) _exitTimer.once(GPU_EXIT_DELAY, [] { Core::stage->exit(); });
    if (Core::textureManager) {
        Log::debug(this, "TextureManager.getDebugInfo():" + base::json::write(Core::textureManager->getDebugInfo()));
    }
    if (Core::gpuStage) {
        Log::debug(this, "GpuStage.getDebugInfo():" + base::json::write(Core::gpuStage->getDebugInfo()));
    }
    // Without a stage the flag stays down, because || stops before the exchange.
    if (!Core::stage || std::exchange(_isPanelShown, true)) return;
    create<ui::dialogs::error::RenderErrorDialog>(
        translated("Error"), translated("An error has occurred which requires {ApplicationName} to close.\n"
                                        "Do not worry, all your progress was safely stored on our server and will be "
                                        "restored.\nSorry for the inconvenience."))
        ->show();
}

// Sends at once if the storage debugger and the server are there and the upload call doesn't
// throw. Otherwise the description is left for the next start.
void ErrorManager::sendAutoReport(const std::string& description) const {
    const auto send = [&] {
        const auto& email = app::settings::LocalSettings::emailCookie;
        zel::Host::reports().uploadLogs(
            {.type = net::LogRequest::REPORT_TYPE,
             .description = "Auto Report on Error",
             .fields = Value::object(
                 {{"repSrc", "autoreport"}, {"bugDesc", description}, {"email", email ? email->get().text() : ""}})});
    };
    if (Core::storageDebugger && Core::server && attempt("report", send)) {
        return Log::debug(this, "autoreport sent at time of error");
    }
    zel::Host::reports().uploadLogsAtNextStart(description);
    Log::debug(this, "autoreport failed, cookie set to try again on app start");
}

void ErrorManager::showLoadingPanel(const std::string& title, const std::string& advice, int id,
                                    const std::string& emailBody) {
    // The first panel stays and later calls do nothing. The flag goes up before the panel is
    // built, so one that fails to appear isn't tried again.
    if (!Core::stage || std::exchange(_isPanelShown, true)) return;
    attempt("panel", [&] {
        const std::string body = translated("Oops, something went wrong while loading the game.") + "\n" + advice;
        create<ui::dialogs::error::NativeErrorDialog>(title, body, whileLoading(id), emailBody, /*sendReport=*/false)
            ->show();
    });
}

}  // namespace client::common::errorhandling
