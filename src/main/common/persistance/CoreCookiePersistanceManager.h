#pragma once
#include "Vocabulary.h"
#include "zel/data/IPersistanceManager.h"

namespace client::common::persistance {

// The entries that features keep at the root of the settings store.
class CoreCookiePersistanceManager : public zel::data::IPersistanceManager {
public:
    Value getData(std::string_view id, const Value& defaultValue = {}) override;
    void setData(std::string_view id, Value value) override;
    void update() override;
    void clear(std::string_view id) override;
};

}  // namespace client::common::persistance
