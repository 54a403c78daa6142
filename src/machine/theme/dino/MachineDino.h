#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::dino {

// The crater where the dinosaurs breed.
class MachineDino : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "dino";

    explicit MachineDino(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::dino
