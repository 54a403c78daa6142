#pragma once
#include <string>
#include <string_view>

#include <pugixml.hpp>

namespace zel::xml {

// An attribute or a child element, as a document answers it: maybe there is none.
class Property {
public:
    Property(pugi::xml_attribute attribute) : _attribute(attribute) {}
    Property(pugi::xml_node element) : _element(element) {}

    bool exists() const { return _attribute || _element; }
    std::string text() const;

private:
    pugi::xml_attribute _attribute;
    pugi::xml_node _element;
};

// Reads settings out of a document:
//
//     _speed = XMLHelper::getNumber(xml.attribute("speed"), 1);
//
// The default stands for what is missing; an attribute that is present and empty is not missing.
class XMLHelper {
public:
    static bool exists(const Property& property) { return property.exists(); }
    static std::string getString(const Property& property, std::string_view defaultVal);
    static bool getBool(const Property& property, bool defaultVal);        // any text but "true", in any case, is false
    static double getNumber(const Property& property, double defaultVal);  // NaN for what is no number

    static pugi::xml_node getObject(pugi::xml_node property, pugi::xml_node defaultVal) {
        return property ? property : defaultVal;
    }
};

}  // namespace zel::xml
