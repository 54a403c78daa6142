#pragma once
#include <string>

namespace client::analytics {

// The settings of install attribution.
struct AppsFlyerModel {
    std::string developerKey;  // never logged
    std::string appID;
    bool enabled = false;  // from the first start-up configuration that has both
};

}  // namespace client::analytics
