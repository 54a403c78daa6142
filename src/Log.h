#pragma once
#include <string>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "base/Object.h"
#include "base/Value.h"
#include "platform/Clock.h"

namespace rigwork {
class LogManager;
}

// The logging facade: one short call from any class,
//
//     Log::info(this, "machine opened", "id", machineId);
//
// with the further values as keys and values alternately. The channel is the caller's class. Entries made before the
// log manager exists wait in cachedEntries.
class Log {
public:
    enum Level { ERROR = 4, WARN = 8, INFO = 16, DEBUG = 32 };

    // Who logs: an object (by its final class), or a class from its static methods: `typeid(Shop)`.
    class Source {
    public:
        template <class T>
        Source(const T* object) : type(object ? &typeid(*object) : &typeid(T)) {}
        Source(const std::type_info& named) : type(&named) {}

        const std::type_info* type;
    };

    struct Entry {
        Level level;
        Source source;
        std::string message;
        std::vector<base::Value> params;
        platform::Milliseconds time;  // since 1970
    };

    static void debug(Source source, std::string_view message, const auto&... params) {
        if (wants(DEBUG, source, message)) write(DEBUG, source, message, {base::Value(params)...});
    }
    static void info(Source source, std::string_view message, const auto&... params) {
        if (wants(INFO, source, message)) write(INFO, source, message, {base::Value(params)...});
    }
    static void warn(Source source, std::string_view message, const auto&... params) {
        if (wants(WARN, source, message)) write(WARN, source, message, {base::Value(params)...});
    }
    static void error(Source source, std::string_view message, const auto&... params) {
        if (wants(ERROR, source, message)) write(ERROR, source, message, {base::Value(params)...});
    }

    // Whether an entry would reach a log. Whoever has to work for one asks first.
    static bool wants(Level level, const Source& source, std::string_view message);

    // From here on entries go to `manager` (null: they are kept again). Whoever attaches it takes cachedEntries over.
    static void attach(rigwork::LogManager* manager);

    static inline std::vector<Entry> cachedEntries;

    // Sees every entry, also those from before there is a manager.
    static inline void (*witness)(const Entry& entry) = nullptr;

private:
    static void write(Level level, Source source, std::string_view message, std::vector<base::Value> params);
};
