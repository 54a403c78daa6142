#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::sunkentreasure {

// The galleon on the sea bed, and the octopus who took it over.
class MachineSunkenTreasure : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "sunkentreasure";

    explicit MachineSunkenTreasure(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::sunkentreasure
