#pragma once
#include "Vocabulary.h"

namespace client::stats {

// One count for each machine. With a value of the settings store, each change is stored there.
class MachineTally {
public:
    MachineTally() = default;
    explicit MachineTally(std::shared_ptr<CookieData> stored) : _stored(std::move(stored)) {}

    void load();  // goes on from what is stored
    void add(int machineId, std::int64_t amount = 1);
    void clear() { _counts.clear(); }

    std::int64_t of(int machineId) const { return _counts[std::to_string(machineId)].whole(); }
    std::int64_t total() const;
    const Value& stored() const { return _stored->get(); }

private:
    std::shared_ptr<CookieData> _stored;
    Value _counts = Value::object();
};

}  // namespace client::stats
