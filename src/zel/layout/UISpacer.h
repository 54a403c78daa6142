#pragma once
#include "zel/layout/core/UIObject.h"

namespace zel::layout {

// Nothing to see: it keeps room in a row or a column.
class UISpacer : public core::UIObject {
public:
    explicit UISpacer(double width = 0, double height = 0, std::string id = {}) : UIObject(std::move(id)) {
        _fixedWidth = _calcWidth = width;
        _fixedHeight = _calcHeight = height;
    }
};

}  // namespace zel::layout
