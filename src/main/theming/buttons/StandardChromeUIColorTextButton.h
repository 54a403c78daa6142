#pragma once
#include "main/theming/buttons/ChromeUIColorTextButton.h"

namespace client::theming::buttons {

// What the factory makes unless a type asks for something else.
class StandardChromeUIColorTextButton : public ChromeUIColorTextButton {
public:
    using ChromeUIColorTextButton::ChromeUIColorTextButton;
};

}  // namespace client::theming::buttons
