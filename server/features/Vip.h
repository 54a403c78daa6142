/*
 * Declares the lookup from VIP points to the tier reached.
 */
#pragma once
#include "server/Economy.h"

namespace server::features {

const economy::VipTier& vipTierAt(std::int64_t points);

}  // namespace server::features
