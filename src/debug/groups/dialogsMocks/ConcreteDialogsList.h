#pragma once
#include "Vocabulary.h"

namespace debug::groups::dialogsMocks {

// The names that the gallery's four menus offer. One without a row in the gallery opens nothing.
struct ConcreteDialogsList {
    using Names = std::vector<std::string>;

    static Names getLobbyDialogList();
    static Names getMachineDialogList();
    static Names getDebugDialogList();  // ends with the rows that no list names
    static Names getDefauldStyleDialogList();
};

}  // namespace debug::groups::dialogsMocks
