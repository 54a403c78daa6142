#pragma once
#include <cstdint>
#include <string>

namespace zel::convert {

// The units of time, and times of day for the log.
class TimeHelper {
public:
    static constexpr std::int32_t MS_SEC = 1000;
    static constexpr std::int32_t SEC_MINUTE = 60;
    static constexpr std::int32_t SEC_HOUR = 3600;
    static constexpr std::int32_t SEC_DAY = 86400;
    static constexpr std::int32_t SEC_WEEK = 604800;
    static constexpr std::int32_t MS_WEEK = 604800000;
    static constexpr std::int32_t SEC_PCM_MONTH = 2628000;  // a twelfth of a year of 365 days

    // The local time of day of a time in epoch milliseconds: 09:05:03, or 09:05:03:007.
    static std::string getTimeString(double timeStamp, bool showMilliseconds = false);

    // With zeros in front up to so many digits before the point: 05, 05.5.
    static std::string padNumber(double value, int digits = 2);
};

}  // namespace zel::convert
