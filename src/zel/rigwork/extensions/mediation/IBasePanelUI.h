#pragma once
#include "rigwork/View.h"

namespace zel::rigwork::extensions::mediation {

// A layout object that is the display of a panel. The panel has mediators of its own while that object is on the
// screen.
class IBasePanelUI {
public:
    virtual ~IBasePanelUI() = default;
    virtual ::rigwork::View& getBasePanel() = 0;
};

}  // namespace zel::rigwork::extensions::mediation
