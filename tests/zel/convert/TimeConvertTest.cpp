#include "zel/convert/TimeConvert.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <ctime>

#include "zel/convert/TimeHelper.h"
#include "zel/locale/XMLLocalString.h"

namespace {

using zel::convert::TimeConvert;
using zel::convert::TimeHelper;

TEST(TimeConvert, WritesClocks) {
    struct Case {
        double time;
        const char *full, *noZeros, *bar, *blinked;
    };
    const Case cases[] = {
        {65.9, "00:01:05", "01:05", "01:05", "01:05"},
        {3725, "01:02:05", "01:02:05", "01:02", "01 02"},
        {360000, "100:00:00", "100:00:00", "100:00", "100 00"},
        {-3, "00:00:00", "00:00", "00:00", "00:00"},
    };
    for (const Case& test : cases) {
        EXPECT_EQ(TimeConvert::formatTime(test.time), test.full);
        EXPECT_EQ(TimeConvert::formatTimeNoZeros(test.time), test.noZeros);
        EXPECT_EQ(TimeConvert::formatTimeXpBar(test.time, true), test.bar);
        EXPECT_EQ(TimeConvert::formatTimeXpBar(test.time, false), test.blinked);
    }
}

TEST(TimeConvert, WritesUnits) {
    EXPECT_EQ(TimeConvert::formatTimeChar(90061), "1d 1h 1m");
    EXPECT_EQ(TimeConvert::formatTimeChar(90061000, true), "1d 1h 1m");
    EXPECT_EQ(TimeConvert::formatTimeChar(0), "0d 0h 0m");
    EXPECT_EQ(TimeConvert::formatTimeChar(0, false, true), "0m");
    EXPECT_EQ(TimeConvert::formatTimeChar(3605, false, true, true, true), "1h 0m");
    EXPECT_EQ(TimeConvert::formatTimeChar(3725, false, false, true, true, true), "0d 01h 02m 05s");
}

TEST(TimeConvert, WritesTheLargestUnits) {
    struct Case {
        double time;
        const char *nice, *brief;
    };
    const Case cases[] = {
        {0, "0s", "0m"},
        {45, "45s", "45s"},
        {60, "1m 0s", "1m"},
        {65, "1m 5s", "1m 5s"},
        {3599, "59m 59s", "59m 59s"},
        {3600, "1h 0m", "1h"},
        {3605, "1h 0m", "1h"},
        {5400, "1h 30m", "1h 30m"},
        {86399, "23h 59m", "23h 59m"},
        {86400, "1d 0h", "1d 0h"},
        {90061, "1d 1h", "1d 1h"},
        {172800, "2d 0h", "2d 0h"},
        {172801, "2 jours", "2 jours"},
        {302400, "4 jours", "4 jours"},
    };
    zel::locale::XMLLocalString french;
    french.addString("{number} day.s", "{number} jours");
    TimeConvert::localString = &french;
    for (const Case& test : cases) {
        EXPECT_EQ(TimeConvert::niceFormatTimeChar(test.time), test.nice) << test.time;
        EXPECT_EQ(TimeConvert::niceFormatShortTimeChar(test.time), test.brief) << test.time;
    }
    TimeConvert::localString = nullptr;
}

TEST(TimeHelper, TellsTheLocalTimeOfDay) {
    setenv("TZ", "XYZ-2", 1);
    tzset();
    EXPECT_EQ(TimeHelper::getTimeString(25503007), "09:05:03");
    EXPECT_EQ(TimeHelper::getTimeString(25503007, true), "09:05:03:007");
    unsetenv("TZ");
    tzset();
}

}  // namespace
