#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// A button for each font, which shows what it makes of the characters of our languages.
class TranslationsGroup : public ToolGroup {
public:
    TranslationsGroup();
};

}  // namespace debug::groups
