#pragma once
#include "platform/store/Billing.h"

namespace client::common::purchasing {

// The App Store knows a product under the application's name and its own; every other store as the server writes it.
constexpr std::string_view APP_STORE_PREFIX = "com.velvetqueensapp.";

inline std::string cleanInAppPriceID(const platform::store::Billing& store, std::string id) {
    const std::size_t prefix = store.isAppStore() ? id.find(APP_STORE_PREFIX) : std::string::npos;
    return prefix == std::string::npos ? id : id.erase(prefix, APP_STORE_PREFIX.size());
}

inline std::string getFormatedIAPForStore(const platform::store::Billing& store, const std::string& id) {
    return (store.isAppStore() ? std::string(APP_STORE_PREFIX) : "") + cleanInAppPriceID(store, id);
}

}  // namespace client::common::purchasing
