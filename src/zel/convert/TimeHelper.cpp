/*
 * Turns an epoch time in milliseconds into local clock text, padding each field with zeros.
 */
#include "zel/convert/TimeHelper.h"

#include <cmath>
#include <ctime>

#include "base/Number.h"

namespace zel::convert {

std::string TimeHelper::getTimeString(double timeStamp, bool showMilliseconds) {
    // Floor, not truncation, keeps the milliseconds below within 0 to 999 also before 1970: -1
    // gives second -1 and 999.
    const double seconds = std::floor(timeStamp / MS_SEC);
    const auto time = static_cast<std::time_t>(base::number::toInt64(seconds));
    std::tm local{};
    localtime_r(&time, &local);
    std::string text = padNumber(local.tm_hour) + ":" + padNumber(local.tm_min) + ":" + padNumber(local.tm_sec);
    if (showMilliseconds) text += ":" + padNumber(std::floor(timeStamp - seconds * MS_SEC), 3);
    return text;
}

std::string TimeHelper::padNumber(double value, int digits) {
    std::string zeros;
    double power = 10;
    // 42 with three digits: not below 10, but below 100, so one zero: 042.
    for (int i = 1; i < digits; ++i, power *= 10) {
        if (value < power) zeros += '0';
    }
    return zeros + base::number::toText(value);
}

}  // namespace zel::convert
