#pragma once
#include "zel/layout/core/UIBox.h"

namespace zel::layout {

// A box that asks for its mediators whenever it is shown, in whatever tree it stands: dialogs are no part of the
// application's own.
class MediatedUIBox : public core::UIBox {
public:
    explicit MediatedUIBox(Container container = nullptr, std::string id = {});

    void addDisplay(gpustage::s2d::Container2d& container, int index) override;

    // Its mediators end. The box stays where it is.
    virtual void destroy();
};

}  // namespace zel::layout
