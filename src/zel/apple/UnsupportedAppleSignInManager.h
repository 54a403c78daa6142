#pragma once
#include "zel/apple/AppleSignInManager.h"

namespace zel::apple {

// For devices of other makers.
class UnsupportedAppleSignInManager : public AppleSignInManager {};

}  // namespace zel::apple
