#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// Has the game server fail over the next receipts.
class PaymentTestGroup : public ToolGroup {
public:
    PaymentTestGroup() {
        toggle({0, 0, 7}, "testServerDuplicate", "testServerDuplicate");
        toggle({0, ROW, 7}, "testServerPayoutFail", "testServerPayoutFail");
    }
};

}  // namespace debug::groups
