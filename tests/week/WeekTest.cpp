// A very short week of a regular player. VQ_DAYS, VQ_SPINS_A_DAY and VQ_SEED make it another: see tools/week.
#include <gtest/gtest.h>

#include "faults/LongRun.h"
#include "platform/files/Files.h"
#include "week/Regular.h"

namespace {

TEST(WeekTest, ARegularPlayerComesEachDay) {
    support::NewPlayer visit;
    support::Regular regular(visit, support::setting("VQ_SEED", 1));
    const auto days = regular.live(support::setting("VQ_DAYS", 2), support::setting("VQ_SPINS_A_DAY", 3));
    const std::string diary = support::describe(days);
    std::printf("%s", diary.c_str());
    support::printTally(regular.met());
    if (const char* folder = std::getenv("VQ_OUT")) {
        platform::files::write(platform::files::Path(folder) / "week.txt", diary);
    }
}

}  // namespace
