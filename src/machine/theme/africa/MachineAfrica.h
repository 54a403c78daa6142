#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::africa {

// The plain where the herds go, and the mask dancers.
class MachineAfrica : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "africa";

    explicit MachineAfrica(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::africa
