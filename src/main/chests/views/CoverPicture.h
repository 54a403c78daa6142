#pragma once
#include "Vocabulary.h"

namespace client::chests::views {

// Scales an anchored picture so that it covers all of the screen.
inline void coverScreen(UIBox& place, const Rectangle& screen) {
    const UIObject& picture = *place.getChildAtIndex(0);
    const double scale = std::max(screen.width / picture.getWidth(), screen.height / picture.getHeight());
    place.setScale(scale, scale);
}

}  // namespace client::chests::views
