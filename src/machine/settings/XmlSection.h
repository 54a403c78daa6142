#pragma once
#include <pugixml.hpp>

#include "machine/Forward.h"

namespace machine::settings {

// A built-in block of configuration, which a section names in its `template` attribute.
struct XMLComponentTemplate {
    std::string_view name;
    std::string_view xml;  // one element, shaped like the section
};

// An element or an attribute of a machine's configuration, which may be missing. Reading never fails: what is missing
// gives the fallback. Components read it once, into records of their own.
//
//     const XmlSection dynamics = xml.reels()["ReelDynamics"];
//     _speed = dynamics["Speed"].number(_speed);
class XmlSection {
public:
    using Templates = std::span<const XMLComponentTemplate>;

    XmlSection() = default;
    static XmlSection parse(std::string_view text);  // its root element; missing if it is no XML
    static XmlSection copyOf(pugi::xml_node element);

    bool exists() const { return _element || _attribute; }
    explicit operator bool() const { return exists(); }
    std::string_view name() const { return _element.name(); }

    XmlSection operator[](const char* child) const;  // of several, the last: a document's own over its template's
    XmlSection operator[](const std::string& child) const { return (*this)[child.c_str()]; }
    XmlSection attribute(const char* name) const;
    std::vector<XmlSection> children(std::string_view name = {}) const;  // without a name: all

    std::string text(std::string_view fallback = {}) const;
    double number(double fallback = 0) const;  // empty is 0, what is no number NaN
    int integer(int fallback = 0) const;       // the fraction cut; NaN is 0
    void readFinite(double& value) const;      // stays as it is unless there is a finite number
    bool flag(bool fallback = false) const;    // "true", in any case
    std::vector<std::string> texts() const;    // between commas; none for an empty text
    std::vector<double> numbers() const;
    std::vector<int> integers() const;

    // The template that this section names, with the section's children behind its own; this section where it names
    // none of them. With `part`, it is the children of that child that are merged.
    XmlSection appendedToTemplate(Templates templates, const char* part = nullptr) const;
    // This section, with the children of its `part` laid over those of the template's.
    XmlSection overridingTemplate(Templates templates, const char* part) const;

    pugi::xml_node node() const { return _element; }  // good while any section of its document lives

private:
    XmlSection(std::shared_ptr<pugi::xml_document> document, pugi::xml_node element, pugi::xml_attribute attribute = {})
        : _document(std::move(document)), _element(element), _attribute(attribute) {}

    XmlSection namedTemplate(Templates templates) const;

    std::shared_ptr<pugi::xml_document> _document;
    pugi::xml_node _element;
    pugi::xml_attribute _attribute;
};

}  // namespace machine::settings

using machine::settings::XMLComponentTemplate;
