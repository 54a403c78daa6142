#pragma once

namespace machine::autoadjust {

// Lowers a bet that the balance no longer covers.
class IMachineAutoAdjust {
public:
    virtual ~IMachineAutoAdjust() = default;

    virtual void autoAdjustBet() = 0;           // to the highest that may be played, at or below the current one
    virtual bool canAutoAdjustBet() const = 0;  // the balance covers a lower one
};

}  // namespace machine::autoadjust
