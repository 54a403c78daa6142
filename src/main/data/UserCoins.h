#pragma once
#include "Vocabulary.h"

namespace client::data {

// The coin balance. After the start no reply sets it: whoever pays or charges books the amount here, exactly once.
class UserCoins : public ActiveNumber {
public:
    using ActiveNumber::ActiveNumber;
};

}  // namespace client::data
