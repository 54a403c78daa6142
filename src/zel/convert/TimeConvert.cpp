/*
 * Writes durations either as clock digits or as numbers with unit letters. Parts cuts a time into
 * days, hours, minutes and seconds, which the clock forms pad and formatTimeChar() joins, leaving
 * out zeros if asked. The two "nice" forms choose its flags by the size of the time and change to
 * a count of days for long ones. Units and plurals come from the shared text builder, or from a
 * plain one if none is set.
 */
#include "zel/convert/TimeConvert.h"

#include <algorithm>
#include <cmath>

#include "base/Number.h"
#include "base/Text.h"
#include "zel/convert/TimeHelper.h"
#include "zel/locale/XMLLocalString.h"

namespace zel::convert {

namespace {

constexpr double LONG = 2.0 * TimeHelper::SEC_DAY;  // from here on only whole days are told

struct Parts {
    // A time below zero counts as zero.
    explicit Parts(double time) : whole(base::number::toInt64(std::max(time, 0.0))) {}

    std::int64_t days() const { return whole / TimeHelper::SEC_DAY; }
    // All the hours, not those of a day: 90000 seconds give 25. formatTimeChar() takes the rest by
    // 24 itself.
    std::int64_t hours() const { return whole / TimeHelper::SEC_HOUR; }
    std::int64_t minutes() const { return whole / TimeHelper::SEC_MINUTE % 60; }
    std::int64_t seconds() const { return whole % 60; }

    std::int64_t whole;
};

std::string padded(std::int64_t value) {
    return TimeHelper::padNumber(static_cast<double>(value));
}

locale::XMLLocalString& texts() {
    // Static, because a reference to it is returned.
    static locale::XMLLocalString plain;
    return TimeConvert::localString ? *TimeConvert::localString : plain;
}

std::string days(double time) {
    // Rounds to the nearest day: 2.4 days read as 2, 2.5 as 3.
    return texts().loadPlural("{number} day", std::floor(time / TimeHelper::SEC_DAY + 0.5));
}

}  // namespace

std::string TimeConvert::formatTime(double time, bool showHours) {
    const Parts parts(time);
    return (showHours ? padded(parts.hours()) + ":" : "") + padded(parts.minutes()) + ":" + padded(parts.seconds());
}

std::string TimeConvert::formatTimeNoZeros(double time) {
    return formatTime(time, Parts(time).hours() != 0);
}

std::string TimeConvert::formatTimeXpBar(double time, bool collon) {
    const Parts parts(time);
    // Below an hour minutes and seconds are shown, always with a colon, whatever `collon` says.
    if (parts.hours() == 0) return formatTime(time, false);
    return padded(parts.hours()) + (collon ? ":" : " ") + padded(parts.minutes());
}

std::string TimeConvert::formatTimeChar(double nTime, bool bThousands, bool bHideZeros, bool bShowMins, bool bShowSecs,
                                        bool bLeadingZeros, std::string_view seperator) {
    const Parts parts(bThousands ? nTime / TimeHelper::MS_SEC : nTime);
    const auto written = [&](std::int64_t value, std::string_view unit) {
        // A zero gets no second zero, even with leading zeros on.
        const bool isFilled = bLeadingZeros && value >= 1 && value <= 9;
        return (isFilled ? "0" : "") + base::number::toText(value) + texts().load(unit);
    };
    const auto isHidden = [&](std::int64_t value) { return bHideZeros && value == 0; };

    std::string text;
    bool skipped = isHidden(parts.days());  // nothing larger is shown yet
    if (!skipped) text += written(parts.days(), "d").append(seperator);
    const std::int64_t hours = parts.hours() % 24;
    // Once a larger unit is written, a zero is shown after it: 86400 seconds give 1d 0h even when
    // zeros are hidden.
    if (!skipped || !isHidden(hours)) {
        text += written(hours, "h").append(seperator);
        skipped = false;
    }
    if (bShowMins && (!skipped || !isHidden(parts.minutes()))) {
        text += written(parts.minutes(), "m");
        skipped = false;
    }
    // With no unit written and no seconds wanted, 0m keeps the result from being empty.
    if (text.empty() && !bShowSecs) text = "0" + texts().load("m");
    // With zeros hidden, 45 gives 45s, as nothing came before, and 65 gives 1m 5s.
    if (bShowSecs && (skipped || !isHidden(parts.minutes()))) {
        if (!text.empty()) text += seperator;
        text += written(parts.seconds(), "s");
    }
    // Days and hours each leave a separator behind them; if nothing follows, the blank is cut off
    // here.
    return std::string(base::text::trim(text));
}

std::string TimeConvert::niceFormatTimeChar(double nTime) {
    if (nTime > LONG) return days(nTime);
    // Minutes only below a day and seconds only below an hour keep it to two units: 3599 gives 59m
    // 59s, 90000 gives 1d 1h.
    return formatTimeChar(nTime, false, true, nTime < TimeHelper::SEC_DAY, nTime < TimeHelper::SEC_HOUR);
}

std::string TimeConvert::niceFormatShortTimeChar(double nTimeSec) {
    if (nTimeSec > LONG) return days(nTimeSec);
    // The minutes within the hour: 5400 is 90 minutes, which leaves 30, so 1h 30m; 3600 leaves 0,
    // so just 1h.
    const bool hasMinutes = std::fmod(std::trunc(nTimeSec / TimeHelper::SEC_MINUTE), 60) != 0;
    const bool hasSeconds = std::fmod(nTimeSec, TimeHelper::SEC_MINUTE) != 0;
    return formatTimeChar(nTimeSec, false, true, nTimeSec < TimeHelper::SEC_DAY && hasMinutes,
                          nTimeSec < TimeHelper::SEC_HOUR && hasSeconds);
}

}  // namespace zel::convert
