#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::hud::xp {

// An upright experience bar under a star with the level, for the slot of the persistent HUD.
class XpBarComponent : public UIBox {
public:
    virtual void tick(double dt) = 0;
    virtual void setXPScaleFactor(double value) = 0;
    double getXPScaleFactor() const { return _xpScaleFactor; }
    double getInternalOffset() const { return 15 - 21 * _xpScaleFactor; }

private:
    double _xpScaleFactor = 1;
};

}  // namespace client::ui::panels::hud::xp
