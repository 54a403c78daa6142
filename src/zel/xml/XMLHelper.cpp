/*
 * Turns XML attributes and child elements into strings, booleans and numbers, with a default for
 * what is missing.
 */
#include "zel/xml/XMLHelper.h"

#include "base/Number.h"
#include "base/Text.h"

namespace zel::xml {

std::string Property::text() const {
    if (_attribute) return _attribute.value();
    std::string text;
    // Joins only the element's direct text and CDATA: 1, then a child element holding 2, then 3
    // gives "13".
    for (const pugi::xml_node part : _element) {
        if (part.type() == pugi::node_pcdata || part.type() == pugi::node_cdata) text += part.value();
    }
    return text;
}

std::string XMLHelper::getString(const Property& property, std::string_view defaultVal) {
    return property.exists() ? property.text() : std::string(defaultVal);
}

bool XMLHelper::getBool(const Property& property, bool defaultVal) {
    return property.exists() ? base::text::toUpper(property.text()) == "TRUE" : defaultVal;
}

double XMLHelper::getNumber(const Property& property, double defaultVal) {
    return property.exists() ? base::number::fromText(property.text()) : defaultVal;
}

}  // namespace zel::xml
