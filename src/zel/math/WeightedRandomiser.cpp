#include "zel/math/WeightedRandomiser.h"

#include <numeric>

#include "base/Error.h"
#include "base/Number.h"

namespace zel::math {

std::size_t WeightedRandomiser::pickIndex(std::size_t count, std::span<const std::int32_t> weights) const {
    if (count == 0) throw base::Error("No items to pick from!");
    if (count == 1) return 0;
    weights = weights.first(std::min(count, weights.size()));
    const auto total = std::accumulate(weights.begin(), weights.end(), std::int64_t{0});
    const std::int64_t drawn = base::number::toInt64(_generator.next() * static_cast<double>(total));
    // The last item that starts at or before what was drawn.
    std::int64_t start = total;
    for (std::size_t i = count; i-- > 0;) {
        if (i < weights.size()) start -= weights[i];
        if (start <= drawn) return i;
    }
    throw base::Error("Should never get here!");
}

}  // namespace zel::math
