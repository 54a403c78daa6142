/*
 * Turns a style document into a StyleSheet, from text or from a node that is already parsed. The
 * root must be "styles"; its "element" children are read in order and children of other names are
 * skipped. Faults are thrown before the sheet is built.
 */
#include "zel/styling/StyleSheetXMLDeserializer.h"

#include <cmath>
#include <pugixml.hpp>

#include "base/Error.h"
#include "base/Number.h"

namespace zel::styling {

namespace {

// Only the exact words become flags. NaN is the sign that the text is no number, so "0.5" becomes
// a number and "dropShadow" stays text.
base::Value typedValue(const std::string& text) {
    if (text == "true") return true;
    if (text == "false") return false;
    const double number = base::number::fromText(text);
    return std::isnan(number) ? base::Value(text) : base::Value(number);
}

base::Value propertiesOf(const pugi::xml_node& node, std::string_view keyName) {
    base::Value properties = base::Value::object();
    for (const pugi::xml_attribute attribute : node.attributes()) {
        // The key has a field of its own, so it must not turn up among the properties as well.
        if (attribute.name() != keyName) properties.set(attribute.name(), typedValue(attribute.value()));
    }
    return properties;
}

}  // namespace

StyleSheet StyleSheetXMLDeserializer::deserializeFromStr(std::string_view text) const {
    pugi::xml_document document;
    const pugi::xml_parse_result result = document.load_buffer(text.data(), text.size());
    if (!result) throw base::Error(std::string("Malformed style sheet: ") + result.description());
    return deserialize(document.document_element());
}

StyleSheet StyleSheetXMLDeserializer::deserialize(const pugi::xml_node& root) const {
    if (!root) throw base::Error("Cannot deserialise a null XML document.");
    if (root.name() != std::string_view("styles")) throw base::Error("No root element 'styles' found.");
    std::vector<StyleSheetElement> elements;
    for (const pugi::xml_node node : root.children("element")) elements.push_back(deserializeElement(node, "Element"));
    return StyleSheet(std::move(elements));
}

StyleSheetElement StyleSheetXMLDeserializer::deserializeElement(const pugi::xml_node& node,
                                                                std::string_view nodeName) const {
    StyleSheetElement element{node.attribute("id").value(), propertiesOf(node, "id"), {}};
    // A missing attribute reads as empty text, so this catches both a missing and an empty id.
    if (element.id.empty()) throw base::Error(std::string(nodeName) + " must have id.");
    for (const pugi::xml_node child : node.children("filter")) {
        StyleSheetElementFilter filter{child.attribute("type").value(), propertiesOf(child, "type")};
        if (filter.type.empty()) throw base::Error("Filter must have type.");
        element.filters.push_back(std::move(filter));
        // Filters after a "none" aren't even read, so a fault in them raises no Error.
        if (element.filters.back().type == "none") break;
    }
    return element;
}

}  // namespace zel::styling
