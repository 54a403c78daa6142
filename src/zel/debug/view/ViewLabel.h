#pragma once
#include "zel/debug/view/ViewBox.h"

namespace zel::debug::view {

// A text to be read.
class ViewLabel : public ViewBox {
public:
    ViewLabel(std::string label, int width) : ViewBox(label.empty() ? "null" : std::move(label), width, Style::FLAT) {}
};

}  // namespace zel::debug::view
