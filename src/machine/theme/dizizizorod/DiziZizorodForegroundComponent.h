#pragma once
#include "machine/component/foreground/ForegroundComponent.h"

namespace machine::theme::dizizizorod {

// The curtain that closes before a round of free spins, and after it.
class DiziZizorodForegroundComponent : public ForegroundComponent {
public:
    using ForegroundComponent::ForegroundComponent;

    void performAction(const std::string& actionId) override;
    void tick(double dt) override;

    bool hasCurtain() const { return _curtain != nullptr; }

private:
    void closeCurtain(bool reports);
    void removeCurtain();

    std::shared_ptr<FrameMovie2d> _curtain;
};

}  // namespace machine::theme::dizizizorod
