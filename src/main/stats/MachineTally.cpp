#include "main/stats/MachineTally.h"

namespace client::stats {

void MachineTally::load() {
    if (stored().isObject()) _counts = stored().copy();
}

// Sums are made as reals, so that no stored figure can overflow them.
void MachineTally::add(int machineId, std::int64_t amount) {
    const double sum = static_cast<double>(of(machineId)) + static_cast<double>(amount);
    _counts.set(std::to_string(machineId), base::number::toInt64(sum));
    if (_stored) _stored->set(_counts);
}

std::int64_t MachineTally::total() const {
    double sum = 0;
    for (const auto& [machineId, count] : _counts.members()) sum += count.number();
    return base::number::toInt64(sum);
}

}  // namespace client::stats
