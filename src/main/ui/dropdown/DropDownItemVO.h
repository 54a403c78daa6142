#pragma once
#include "Vocabulary.h"

namespace client::ui::dropdown {

// One choice of a drop-down.
struct DropDownItemVO {
    std::string label;  // in the list
    Value value;        // a text or a number: shown once it is chosen, and read by the owner
    std::string id;     // its row is styled as "dropdown_" and this; empty: its value
};

}  // namespace client::ui::dropdown
