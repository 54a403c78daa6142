#pragma once
#include "main/theming/IStyleApplicator.h"
#include "main/ui/buttons/IButton.h"

namespace client::theming::buttons {

// Styles buttons from the application's own sheets.
using IThemeButtonStyleApplicator = IStyleApplicator<IButton>;

}  // namespace client::theming::buttons
