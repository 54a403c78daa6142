#pragma once
#include "zel/fb/FbNxRequest.h"

namespace zel::fb {

// Asks what the player has allowed: a list of objects with `permission` and `status`.
class FbPermissionsRequest : public FbNxRequest {
public:
    FbPermissionsRequest() : FbNxRequest("me/permissions") {}
};

}  // namespace zel::fb
