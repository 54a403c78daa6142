#pragma once
#include <cstdint>
#include <functional>
#include <vector>

#include "base/Value.h"
#include "server/Machine.h"
#include "server/slots/Play.h"

namespace server::features {

// What staff or a test want of one spin: the `forcedSpinResult` and `requirements` of its request.
class Cheat {
public:
    Cheat() = default;  // nothing
    Cheat(const base::Value& forced, const base::Value& requirements);

    // The first of a bounded number of real spins that is as required; if none is, an ordinary one.
    slots::Outcome play(const Machine& machine, const slots::FreeSpins& before, std::int64_t lineBet,
                        Chance& chance) const;

    // The spin that it gives then has room for one.
    bool wantsSticker() const { return _wantsSticker; }
    // Its machine has one, and the bet is high enough.
    bool wantsJackpot() const { return _wantsJackpot; }

private:
    using Requirement = std::function<bool(const slots::Outcome&)>;

    void requireFeatures(const base::Value& requirements);
    void requireWin(const base::Value& requirements);

    slots::Forced _forced;
    std::vector<Requirement> _requirements;
    bool _wantsSticker = false;
    bool _wantsJackpot = false;
};

}  // namespace server::features
