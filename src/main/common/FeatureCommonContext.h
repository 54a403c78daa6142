#pragma once
#include "main/common/purchasing/IPurchaseController.h"

namespace client::common {

// What several features share, for code that the injector does not build: Core::common.
class FeatureCommonContext {
public:
    explicit FeatureCommonContext(IPurchaseController& controller) : purchaseController(controller) {}

    IPurchaseController& purchaseController;
};

}  // namespace client::common
