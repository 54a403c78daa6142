#pragma once
#include <string>

#include "base/Value.h"
#include "zel/signals/Signal.h"

namespace zel::data {

class Cookie;

// A handle on one named value of the settings store. It holds no copy: every read goes to the store. A stored null
// counts as absent.
class CookieData {
public:
    CookieData(std::string name, base::Value map, Cookie& store, bool autoFlush);

    void set(base::Value value);
    const base::Value& get() const { return _map[_name]; }
    base::Value getOrDefault(base::Value defaultValue = nullptr) const;
    void setDefault(base::Value value);  // only where there is no value
    void increment();
    bool exists() const { return !get().isMissing(); }
    void clear();

    // A value was set through this very handle, be it the same.
    signals::Signal<CookieData&> signalChanged;

private:
    std::string _name;
    base::Value _map;
    Cookie& _store;
    bool _autoFlush;
};

}  // namespace zel::data
