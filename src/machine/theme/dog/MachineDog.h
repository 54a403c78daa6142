#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::dog {

// The yard where a puppy digs.
class MachineDog : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "dog";

    explicit MachineDog(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::dog
