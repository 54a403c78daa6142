#pragma once
#include "main/data/LevelData.h"

namespace client::ui::dialogs::levelup {

// A dialog that celebrates the levels which one turn has brought.
class ILevelUpDialog {
public:
    virtual ~ILevelUpDialog() = default;

    virtual const LevelData& levelUpData() const = 0;
};

}  // namespace client::ui::dialogs::levelup
