/*
 * Keeps a sheet's elements in document order, with an index from id to place rather than to
 * address, so a copied sheet still finds its own elements.
 */
#include "zel/styling/StyleSheet.h"

namespace zel::styling {

StyleSheet::StyleSheet(std::vector<StyleSheetElement> elements) : _elements(std::move(elements)) {
    for (std::size_t place = 0; place < _elements.size(); ++place) _places[_elements[place].id] = place;
}

const StyleSheetElement* StyleSheet::getElementByID(std::string_view elementId) const {
    const auto found = _places.find(elementId);
    return found == _places.end() ? nullptr : &_elements[found->second];
}

}  // namespace zel::styling
