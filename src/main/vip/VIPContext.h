#pragma once
#include "main/vip/VIPModel.h"
#include "main/vip/VIPTierHelpers.h"

namespace client::vip {

// The VIP programme, for code that the injector does not build: Core::vip.
class VIPContext {
public:
    VIPContext(VIPModel& vipModel, VIPTierHelpers& tierHelpers) : model(vipModel), helpers(tierHelpers) {}

    VIPModel& model;
    VIPTierHelpers& helpers;
};

}  // namespace client::vip
