#pragma once
#include "zel/layout/core/UIBox.h"

namespace zel::layout {

class UISpacer;

// Children in a column.
class UIVBox : public core::UIBox {
public:
    using UIBox::UIBox;

    void setGap(double gap);
    double getGap() const { return _gap; }
    // Room after what is there so far; a negative height pulls the next child closer.
    std::shared_ptr<UISpacer> addSpacer(double height);

protected:
    void updateHeight() override;
    void processChildrenY() override;

private:
    double _gap = 0;
    double _calcChildrenHeight = 0;
};

}  // namespace zel::layout
