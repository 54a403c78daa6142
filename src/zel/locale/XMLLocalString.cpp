/*
 * Gathers texts from parsed XML in a map and looks them up by id. appendXml() hands each element
 * to addString(), so several documents can be laid over one another; load() then makes the text
 * found the current one, on which the replacements of the base class work. For an unknown id it
 * answers that id, which is what the fallbacks of the base class test for.
 */
#include "zel/locale/XMLLocalString.h"

#include <pugixml.hpp>

#include "Log.h"
#include "base/Text.h"
#include "zel/xml/XMLHelper.h"

namespace zel::locale {

namespace {

constexpr std::string_view THOUSANDS_SEPARATOR = "IDS_MISC_THOUSANDS_SEPARATOR";  // of a language without the comma

// Only what XML itself calls white space: a text may begin or end with a no-break space.
std::string_view trimmed(std::string_view text) {
    constexpr std::string_view BLANKS = " \t\r\n";
    const std::size_t begin = text.find_first_not_of(BLANKS);
    if (begin == std::string_view::npos) return {};
    return text.substr(begin, text.find_last_not_of(BLANKS) + 1 - begin);
}

}  // namespace

XMLLocalString::XMLLocalString() {
    // The comma is only a default: addString() replaces it when a language brings its own
    // separator.
    _comma = ",";
    _decimal = ".";
    _hoursChar = "h";
    _minutesChar = "m";
    _secondsChar = "s";
}

void XMLLocalString::appendXml(const pugi::xml_node& xml) {
    if (!xml) {
        Log::debug(this, "appendXml errorID = ", 0);
        Log::debug(this, "appendXml message = ", "no document");
        Log::debug(this, "appendXml name = ", "Error");
        Log::debug(this, "appendXml xml = ", "");
        Log::debug(this, "appendXml id = ", "");
        Log::debug(this, "appendXml _data valid = ", true);
        return;
    }
    const auto isElement = [](const pugi::xml_node& node) { return node.type() == pugi::node_element; };
    // In a document the root may stand behind comments, so the first element is searched for. If
    // there is none, the node is empty and the loop below does not run.
    const pugi::xml_node root = xml.type() == pugi::node_document ? xml.find_child(isElement) : xml;
    for (const pugi::xml_node entry : root.children()) {
        if (!isElement(entry)) continue;
        const std::string text = xml::XMLHelper::getString(entry, "");
        // Trimming comes before the escapes are turned into line breaks. The other way round, a
        // "\n" written on purpose at either end would be cut off with the file's own white space.
        addString(entry.attribute("id").value(), base::text::replaceAll(std::string(trimmed(text)), "\\n", "\n"));
    }
}

void XMLLocalString::addString(std::string_view id, std::string_view value) {
    if (id == THOUSANDS_SEPARATOR) _comma = value;
    _data.insert_or_assign(std::string(id), std::string(value));
}

std::string XMLLocalString::load(std::string_view id) {
    std::string key(id);
    const std::string* text = find(key);
    // The files write an id's line breaks as a backslash and an n.
    if (!text && key.find('\n') != std::string::npos) text = find(base::text::replaceAll(key, "\n", "\\n"));
    // The id is answered as it was asked for, not in its escaped spelling, so that a comparison
    // with it holds.
    _baseStr = text ? *text : std::string(id);
    return _baseStr;
}

const std::string* XMLLocalString::find(const std::string& id) const {
    const auto found = _data.find(id);
    // An entry with an empty text counts as missing, so its id is shown instead.
    return found == _data.end() || found->second.empty() ? nullptr : &found->second;
}

}  // namespace zel::locale
