#pragma once
#include "zel/layout/UIDisplayFill.h"

namespace zel::layout {

// A plain colour over its whole box, padding and all.
class UISolidFill : public UIDisplayFill {
public:
    using UIDisplayFill::UIDisplayFill;

    void processParentSize() override;
};

}  // namespace zel::layout
