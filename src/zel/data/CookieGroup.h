#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "base/Value.h"

namespace zel::data {

class Cookie;
class CookieData;

// A handle on one map of the settings store. Handles are small and many may cover the same map; none outlives the
// store. The map is found when the handle is made, and kept also if it is taken out of the store later.
class CookieGroup {
public:
    CookieGroup(std::string name, base::Value map, Cookie& store);
    CookieGroup(const CookieGroup&) = delete;
    CookieGroup& operator=(const CookieGroup&) = delete;
    virtual ~CookieGroup() = default;

    const std::string& name() const { return _name; }

    std::shared_ptr<CookieGroup> getGroup(std::string_view name);  // made empty where there is none
    std::shared_ptr<CookieData> getData(std::string_view name, bool autoFlush = true) const;
    bool isEmpty() const { return _map.size() == 0; }
    const base::Value& getRawData() const { return _map; }

    virtual void clear();  // in place, without asking for a flush
    virtual void flush();  // asks the store to write at the end of the frame

protected:
    base::Value _map;

private:
    std::string _name;
    Cookie& _store;
};

}  // namespace zel::data
