#include <gtest/gtest.h>

#include "base/Number.h"
#include "zel/data/ActiveBoolean.h"
#include "zel/data/RangeNumber.h"

namespace {

using zel::data::ActiveBoolean;
using zel::data::ActiveNumber;
using zel::data::RangeNumber;

struct ActiveValuesTest : testing::Test {
    // What a number tells, in order: "updated VALUE by DELTA", "over CHANGE VALUE", "under CHANGE VALUE".
    void listen(RangeNumber& number) {
        const auto text = [](double value) { return base::number::toText(value); };
        number.signalUpdated().add(listener.get(), [=, this](ActiveNumber& n) {
            heard.push_back("updated " + text(n.get()) + " by " + text(n.getDelta()));
        });
        number.signalOverflow.add(listener.get(), [=, this](double change, double value) {
            heard.push_back("over " + text(change) + " " + text(value));
        });
        number.signalUnderflow.add(listener.get(), [=, this](double change, double value) {
            heard.push_back("under " + text(change) + " " + text(value));
        });
    }
    std::vector<std::string> take() { return std::exchange(heard, {}); }

    std::vector<std::string> heard;
    std::shared_ptr<base::Object> listener = base::create<base::Object>();
};

using Heard = std::vector<std::string>;

TEST_F(ActiveValuesTest, ANumberTellsItsChangeAndThenWhetherItLeftItsRange) {
    RangeNumber number(5, 0, 10);
    EXPECT_TRUE(std::isnan(number.getDelta()));
    listen(number);
    const struct {
        double set;
        Heard heard;
    } cases[] = {
        {5, {"updated 5 by 0"}},
        {10, {"updated 10 by 5", "over -5 10"}},
        {-1, {"updated -1 by -11", "under 11 -1"}},
        {0, {"updated 0 by 1"}},
        {3e9 + 0.5, {"updated 3000000000.5 by 3000000000.5", "over -3000000000.5 3000000000.5"}},
    };
    for (const auto& c : cases) {
        number.set(c.set);
        EXPECT_EQ(take(), c.heard) << c.set;
    }
    number.reset(5);
    EXPECT_EQ(number.getDelta(), 0);
    EXPECT_EQ(take(), Heard{});
}

TEST_F(ActiveValuesTest, MovingTheRangeTakesTheValueAlong) {
    RangeNumber number(5, 0, 10);
    listen(number);
    number.setMax(20);
    EXPECT_EQ(take(), Heard{});
    number.setMax(4);
    EXPECT_EQ(take(), (Heard{"updated 4 by -1", "over 1 4"}));
    number.setMax(10);
    number.setMin(6);
    EXPECT_EQ(take(), Heard{"updated 6 by 2"});
}

TEST_F(ActiveValuesTest, AFlagTellsOnlyChanges) {
    ActiveBoolean flag(true);
    flag.signalUpdated.add(listener.get(), [&](bool value) { heard.push_back(value ? "on" : "off"); });
    flag.set(true);
    flag.toggle();
    EXPECT_EQ(take(), Heard{"off"});
}

}  // namespace
