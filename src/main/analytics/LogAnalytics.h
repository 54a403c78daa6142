#pragma once
#include "Vocabulary.h"

namespace client::analytics {

// Reports trouble to the game-analytics provider, where there is one: Core::analytics().error("Connection lost").
class LogAnalytics {
public:
    enum class Severity { DEBUG = 1, INFO, WARNING, ERROR, CRITICAL };  // as the provider counts them

    void debug(const std::string& message, const Value& data = {}) const { log(Severity::DEBUG, message, data); }
    void info(const std::string& message, const Value& data = {}) const { log(Severity::INFO, message, data); }
    void warn(const std::string& message, const Value& data = {}) const { log(Severity::WARNING, message, data); }
    void error(const std::string& message, const Value& data = {}) const { log(Severity::ERROR, message, data); }
    void critical(const std::string& message, const Value& data = {}) const { log(Severity::CRITICAL, message, data); }

    void log(Severity severity, const std::string& message, const Value& data) const;
};

}  // namespace client::analytics
