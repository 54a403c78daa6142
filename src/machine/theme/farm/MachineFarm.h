#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::farm {

// The hill at harvest time.
class MachineFarm : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "farm";

    explicit MachineFarm(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::farm
