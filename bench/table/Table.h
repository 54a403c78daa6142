#pragma once
#include <algorithm>
#include <cstdio>
#include <ctime>
#include <string>
#include <vector>

#include "base/Number.h"

// What the programs of the table share: clocks, samples and rows. Times are milliseconds.
namespace table {

inline double timeOf(clockid_t clock) {
    timespec time{};
    clock_gettime(clock, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

struct Samples : std::vector<double> {
    // The least value that this share of all does not exceed.
    double at(double share) const {
        std::vector<double> sorted = *this;
        std::ranges::sort(sorted);
        return sorted.at(static_cast<std::size_t>(share * static_cast<double>(size() - 1) + 0.5));
    }
    double median() const { return at(0.5); }
    double most() const { return at(1); }
};

struct Unit {
    const char* name;
    int decimals;

    std::string operator()(double value) const { return base::number::toFixed(value, decimals) + name; }
};

constexpr Unit COUNT{"", 0};
constexpr Unit SECONDS{" s", 2};
constexpr Unit MILLISECONDS{" ms", 2};
constexpr Unit MEGABYTES{" MB", 0};
constexpr Unit PERCENT{" %", 1};

inline void row(const std::string& what, double figure, double aim, Unit unit, const std::string& remark = {}) {
    std::printf("%-52s %10s %10s  %-7s %s\n", what.c_str(), unit(figure).c_str(), unit(aim).c_str(),
                figure <= aim ? "" : "MISSED", remark.c_str());
    std::fflush(stdout);
}

}  // namespace table
