#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs {

// A box of no size: what stands in it takes no room, and scales and turns about its middle.
inline std::shared_ptr<UIBox> anchor(std::initializer_list<std::shared_ptr<UIObject>> children, Point offset = {}) {
    const auto box = zel::layout::core::with(create<UIBox>(), children);
    box->setFixedSize(0, 0);
    box->setOffset(offset.x, offset.y);
    return box;
}

// For two that stand on the same place: they make room for each other.
inline void standSideBySide(UIObject& left, UIObject& right) {
    constexpr double GAP = 14;
    const double middle = right.attachOffsetH();
    left.attachCenterH(middle - (right.getWidth() + GAP) / 2);
    right.attachCenterH(middle + (left.getWidth() + GAP) / 2);
}

}  // namespace client::ui::dialogs
