#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs {

// Gives a dialog or a panel a background of its own, in the place of the theme's.
class IBackgroundProvider {
public:
    virtual ~IBackgroundProvider() = default;
    virtual void createBackground(UIBox& box) = 0;  // the box fills the whole frame
};

}  // namespace client::ui::dialogs
