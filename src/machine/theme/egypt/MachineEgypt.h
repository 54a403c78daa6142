#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::egypt {

// The tomb of the cats.
class MachineEgypt : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "egypt";

    explicit MachineEgypt(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::egypt
