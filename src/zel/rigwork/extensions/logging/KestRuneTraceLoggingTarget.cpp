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
    std::string message = entry.message;
    for (std::size_t i = 0; i < entry.params.size() && message.find('{') != std::string::npos; ++i) {
        message = base::text::replaceAll(std::move(message), "{" + std::to_string(i) + "}", entry.params[i].toText());
    }
    _console << base::number::toText(base::number::toInt64(entry.time)) + " " + std::string(nameOf(entry.level)) + " " +
                    base::shortClassName(*entry.source.type) + " -> " + message + "\n";
}

}  // namespace zel::rigwork::extensions::logging
