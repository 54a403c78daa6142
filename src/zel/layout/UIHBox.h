#pragma once
#include "zel/layout/core/UIBox.h"

namespace zel::layout {

class UISpacer;

// Children in a row.
class UIHBox : public core::UIBox {
public:
    explicit UIHBox(std::string id = {}) : UIBox(nullptr, std::move(id)) {}

    void setGap(double gap);
    double getGap() const { return _gap; }
    // Room after what is there so far; a negative width pulls the next child closer.
    std::shared_ptr<UISpacer> addSpacer(double width);

protected:
    void updateWidth() override;
    void processChildrenX() override;

private:
    double _gap = 0;
    double _calcChildrenWidth = 0;
};

}  // namespace zel::layout
