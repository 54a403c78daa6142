#pragma once
#include "Vocabulary.h"

namespace machine::theme {

// The look that most themes give a line button: its number, centred on a picture or standing alone.
struct LineButton {
    static std::shared_ptr<Container2d> create(TextureGroup& textures, int number, const TextStyle& style,
                                               std::shared_ptr<Display2d> picture = nullptr, Point numberOffset = {},
                                               double numberScale = 1);
    // Takes the number off a button that has a picture, and gives it as it stood there; null for any other button.
    static std::shared_ptr<Display2d> takeNumber(Display2d& button);
};

}  // namespace machine::theme
