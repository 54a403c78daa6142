#include "zel/styling/StyleSheet.h"

#include <algorithm>

namespace zel::styling {

const StyleSheetElement* StyleSheet::getElementByID(const std::string& elementId) const {
    const auto at = std::find_if(_elements.rbegin(), _elements.rend(),
                                 [&](const auto& element) { return element.id == elementId; });
    return at == _elements.rend() ? nullptr : &*at;
}

}  // namespace zel::styling
