/*
 * Declares a theme that adds only a template name and a constructor to the classic machine.
 */
#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::soundgirls {

// The club at midnight.
class MachineSoundGirls : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "soundgirls";

    explicit MachineSoundGirls(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::soundgirls
