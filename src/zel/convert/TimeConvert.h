#pragma once
#include <string>
#include <string_view>

namespace zel::locale {
class XMLLocalString;
}

namespace zel::convert {

// Durations, in seconds, as a player reads them.
class TimeConvert {
public:
    // Where the unit letters and the plurals of days come from; the game's one builder, whose current text they take:
    // write a time before the chain of steps that it goes into. Without one the ids "d", "h", "m" and "s" stand.
    static inline locale::XMLLocalString* localString = nullptr;

    static std::string formatTime(double time, bool showHours = true);  // 01:02:05
    static std::string formatTimeNoZeros(double time);                  // 02:05 below an hour
    // 01:02 or 01 02 from an hour on, so that the separator can blink; 02:05 below.
    static std::string formatTimeXpBar(double time, bool collon);

    // 1d 1h 1m. `nTime` is in milliseconds with `bThousands`.
    static std::string formatTimeChar(double nTime, bool bThousands = false, bool bHideZeros = false,
                                      bool bShowMins = true, bool bShowSecs = false, bool bLeadingZeros = false,
                                      std::string_view seperator = " ");
    // The two largest units, and whole days from two days on: 59m 59s, 1h 0m, 4 days.
    static std::string niceFormatTimeChar(double nTime);
    // The same without units that are zero: 1m, 1h, 1h 30m.
    static std::string niceFormatShortTimeChar(double nTimeSec);
};

}  // namespace zel::convert
