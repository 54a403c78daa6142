/*
 * Wraps pugixml nodes so that configuration can be read without checking at each step whether an
 * element exists. A section found through another shares ownership of the document, which keeps
 * its nodes valid. The readers build on each other: number() parses text(), integer() converts
 * number(), and the list readers start from texts() in the same way. The two template methods
 * merge into a freshly parsed or copied document, so neither the template nor this section is
 * changed.
 */
#include "machine/settings/XmlSection.h"

#include "zel/xml/XMLHelper.h"

namespace machine::settings {

namespace {

// Adds the element when it is missing, so that the caller has a node to append to.
pugi::xml_node partOf(pugi::xml_node section, const char* part) {
    if (!part) return section;
    return section.child(part) ? section.child(part) : section.append_child(part);
}

}  // namespace

XmlSection XmlSection::parse(std::string_view text) {
    const auto document = std::make_shared<pugi::xml_document>();
    // load_buffer copies the text, so `text` need not outlive the call.
    if (!document->load_buffer(text.data(), text.size())) return {};
    return {document, document->document_element()};
}

XmlSection XmlSection::copyOf(pugi::xml_node element) {
    const auto document = std::make_shared<pugi::xml_document>();
    return {document, document->append_copy(element)};
}

XmlSection XmlSection::operator[](const char* child) const {
    pugi::xml_node last;
    // Taking the last match lets children appended behind a template's win over them.
    for (const pugi::xml_node found : _element.children(child)) last = found;
    return {_document, last};
}

XmlSection XmlSection::attribute(const char* name) const {
    return {_document, {}, _element.attribute(name)};
}

std::vector<XmlSection> XmlSection::children(std::string_view name) const {
    std::vector<XmlSection> found;
    for (const pugi::xml_node child : _element) {
        // Passes over text and comments, which are nodes too.
        if (child.type() != pugi::node_element) continue;
        if (name.empty() || name == child.name()) found.push_back({_document, child});
    }
    return found;
}

std::string XmlSection::text(std::string_view fallback) const {
    using zel::xml::Property;
    return zel::xml::XMLHelper::getString(_attribute ? Property(_attribute) : Property(_element), fallback);
}

double XmlSection::number(double fallback) const {
    return exists() ? base::number::fromText(text()) : fallback;
}

int XmlSection::integer(int fallback) const {
    return base::number::toInt32(number(fallback));
}

void XmlSection::readFinite(double& value) const {
    if (const double read = number(value); std::isfinite(read)) value = read;
}

bool XmlSection::flag(bool fallback) const {
    return exists() ? base::text::toUpper(text()) == "TRUE" : fallback;
}

std::vector<std::string> XmlSection::texts() const {
    const std::string list = text();
    return list.empty() ? std::vector<std::string>() : base::text::split(list, ",");
}

std::vector<double> XmlSection::numbers() const {
    std::vector<double> values;
    // An item that is no number keeps its place as NaN, so the positions of the others do not
    // shift.
    for (const std::string& item : texts()) values.push_back(base::number::fromText(item));
    return values;
}

std::vector<int> XmlSection::integers() const {
    std::vector<int> values;
    for (const double value : numbers()) values.push_back(base::number::toInt32(value));
    return values;
}

XmlSection XmlSection::namedTemplate(Templates templates) const {
    const auto named = std::ranges::find(templates, attribute("template").text(), &XMLComponentTemplate::name);
    // Parsed anew on each call, which is why the callers may modify the result.
    return named == templates.end() ? XmlSection() : parse(named->xml);
}

XmlSection XmlSection::appendedToTemplate(Templates templates, const char* part) const {
    const XmlSection merged = namedTemplate(templates);
    if (!merged) return *this;
    pugi::xml_node target = partOf(merged._element, part);
    // Own children go last, so operator[] prefers them to the template's, while children() lists
    // both.
    for (const XmlSection& own : (part ? (*this)[part] : *this).children()) target.append_copy(own._element);
    return merged;
}

XmlSection XmlSection::overridingTemplate(Templates templates, const char* part) const {
    const XmlSection preset = namedTemplate(templates);
    if (!preset) return *this;
    pugi::xml_node target = partOf(preset._element, part);
    for (const XmlSection& own : (*this)[part].children()) {
        // Without this removal, children() would list the template's element beside the section's
        // own.
        target.remove_child(own._element.name());
        target.append_copy(own._element);
    }
    XmlSection merged = copyOf(_element);
    // The old part goes before the merged one is added, or the section would hold both.
    merged._element.remove_child(part);
    merged._element.append_copy(target);
    return merged;
}

}  // namespace machine::settings
