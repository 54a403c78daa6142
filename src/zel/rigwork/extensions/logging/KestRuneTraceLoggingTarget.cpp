/*
 * Turns a log entry into one line of text on a stream: time, level, short class name of the
 * source, then the message with its parameters. Entries above the target's level are dropped
 * before any text is built.
 */
#include "zel/rigwork/extensions/logging/KestRuneTraceLoggingTarget.h"

#include "base/ClassName.h"
#include "base/Number.h"
#include "base/Text.h"

namespace zel::rigwork::extensions::logging {

namespace {

std::string_view nameOf(Log::Level level) {
    switch (level) {
        case Log::ERROR:
            return "ERROR";
        case Log::WARN:
            return "WARN";
        case Log::INFO:
            return "INFO";
        case Log::DEBUG:
            break;
    }
    return "DEBUG";
}

}  // namespace

void KestRuneTraceLoggingTarget::log(const Log::Entry& entry) {
    if (entry.level > _level) return;
    std::string message = entry.message;
    std::string rest;  // what the message has no place for
    for (std::size_t i = 0; i < entry.params.size(); ++i) {
        const std::string place = "{" + std::to_string(i) + "}";
        const std::string value = entry.params[i].toText();
        // The original message decides whether a parameter has a place, not the partly filled one.
        // With the parameters Lobby and 5, "{0} opened" becomes "Lobby opened 5": the first fills
        // its place and the second is added at the end.
        if (entry.message.find(place) == std::string::npos) {
            rest += " " + value;
        } else {
            message = base::text::replaceAll(std::move(message), place, value);
        }
    }
    _console << base::number::toText(base::number::toInt64(entry.time.count())) + " " +
                    std::string(nameOf(entry.level)) + " " + base::shortClassName(*entry.source.type) + " -> " +
                    message + rest + "\n";
}

}  // namespace zel::rigwork::extensions::logging
