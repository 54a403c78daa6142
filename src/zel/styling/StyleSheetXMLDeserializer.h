#pragma once
#include <string_view>

#include "zel/styling/StyleSheet.h"

namespace pugi {
class xml_node;
}

namespace zel::styling {

// Reads style sheets:
//
//     <styles><element id="TITLE" attachTop="8" color="0xfff4dc"><filter type="glow" blurX="2"/></element></styles>
//
// A document with a fault is an Error, and gives no sheet at all.
class StyleSheetXMLDeserializer {
public:
    StyleSheet deserializeFromStr(std::string_view text) const;
    StyleSheet deserialize(const pugi::xml_node& root) const;

    // A node of another name that is built like an element, such as a button's label.
    StyleSheetElement deserializeElement(const pugi::xml_node& node, std::string_view nodeName) const;
};

}  // namespace zel::styling
