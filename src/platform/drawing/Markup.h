#pragma once
#include <string_view>

#include "platform/drawing/TextFormat.h"

namespace platform::drawing {

// Reads text with markup: <b>, <i>, <u>, <br>, <a href>, <p align>, <font face size color letterspacing> and
// <textformat leading indent leftmargin rightmargin>. Forgiving, since players' names and translations stand in it:
// what is no tag or entity is text ("Tom & Jerry", "1 < 2"), unknown tags are left out, and what is never closed ends
// with the text.
StyledText readMarkup(std::string_view markup, const TextFormat& format);

}  // namespace platform::drawing
