#pragma once
#include "main/Words.h"

namespace bonus::pick {

using client::amountText;

}  // namespace bonus::pick
