#pragma once
#include "Vocabulary.h"

namespace client::common::machines {

// What the catalogue's entries and the lobby have to ask of others about a machine.
class MachinesHelpers {
public:
    bool containsValidTexture(const std::string& idName) const;  // for its tile
};

}  // namespace client::common::machines
