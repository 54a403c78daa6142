#include "support/Watchdog.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "base/ClassName.h"
#include "base/Gate.h"
#include "base/Json.h"

namespace support {

Watchdog::Watchdog() {
    _current = this;
    Log::witness = loggedH;
    base::Gate::witness = uncaughtH;
}

Watchdog::~Watchdog() {
    Log::witness = nullptr;
    base::Gate::witness = nullptr;
    base::Gate::setErrorHandler({});
    for (const Announcement& announced : _announced) {
        if (announced.isAwaited) ADD_FAILURE() << "The expected error never came: " << announced.piece;
    }
}

void Watchdog::takeUncaughtErrors() {
    base::Gate::setErrorHandler([](std::exception_ptr) {});
}

void Watchdog::loggedH(const Log::Entry& entry) {
    // The game bears a refusal by restarting in silence, and then its books balance whatever went before. This is told
    // without the class's name: who allows errors of the connection has not allowed that.
    const bool isRefusal = entry.message == "FATAL ERROR - INITIATE RESTART";
    // A message of which nobody said that it may repeat: often a tap that got lost.
    const bool isLost = entry.message.ends_with("because the same request is already in the queue");
    if (entry.level != Log::ERROR && !isRefusal && !isLost && entry.message != "The program has no such sound") return;
    std::string error =
        isRefusal ? "The server refused a message:" : base::className(*entry.source.type) + " logs: " + entry.message;
    for (const base::Value& value : entry.params) {
        error += " " + (value.isObject() ? base::json::write(value) : value.toText());
    }
    _current->judge(error);
}

void Watchdog::uncaughtH(std::exception_ptr error) {
    try {
        std::rethrow_exception(error);
    } catch (const std::exception& caught) {
        _current->judge(std::string("Uncaught: ") + caught.what());
    } catch (...) {
        _current->judge("Uncaught: an error of an unknown kind");
    }
}

void Watchdog::judge(const std::string& error) {
    bool isAnnounced = false;
    for (Announcement& announced : _announced) {
        if (error.find(announced.piece) == std::string::npos) continue;
        announced.isAwaited = false;
        isAnnounced = true;
    }
    if (isAnnounced || std::ranges::count(_reported, error) > 0) return;
    _reported.push_back(error);
    ADD_FAILURE() << error;
}

}  // namespace support
