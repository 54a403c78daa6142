/*
 * Runs the spin-response command on made-up quest data, three times against one shared model, and
 * checks which box type the model then names as the next.
 */
#include <gtest/gtest.h>

#include "main/common/spins/SpinResponseProcessCommand.h"

namespace {

using client::common::spins::SpinRequestEvent;
using client::common::spins::SpinResponseProcessCommand;

TEST(SpinReplyTest, NamesTheNextBoxOrHasNone) {
    const auto bus = create<EventDispatcher>();
    ChestsModel boxes;
    const auto nextAfter = [&](const Value& userQuestData) {
        const SpinRequestEvent event(Value::object({{"userQuestData", userQuestData}}));
        SpinResponseProcessCommand(event, *bus, boxes).execute();
        return boxes.nextBoxAwardedType;
    };
    EXPECT_EQ(nextAfter(Value::object({{"nextBoxType", "silver"}})), "silver");
    // An empty name leaves the earlier one standing, while a missing key, below, clears it.
    EXPECT_EQ(nextAfter(Value::object({{"nextBoxType", ""}})), "silver");
    EXPECT_EQ(nextAfter(Value::object()), "");
}

}  // namespace
