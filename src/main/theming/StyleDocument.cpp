/*
 * Parses a sheet once and keeps it in two forms: the rows as the deserializer gives them, and a
 * map from row id to the button parts inside that row, which part() searches.
 */
#include "main/theming/StyleDocument.h"

#include <pugixml.hpp>

namespace client::theming {

StyleDocument::StyleDocument(const zel::styling::StyleSheetXMLDeserializer& deserializer, std::string text,
                             std::string name)
    : _text(std::move(text)), _sheet(std::vector<Element>()) {
    pugi::xml_document document;
    const pugi::xml_parse_result result = document.load_buffer(_text.data(), _text.size());
    if (!result) throw base::Error(std::string("Malformed style sheet: ") + result.description());
    _sheet = deserializer.deserialize(document.document_element());
    _sheet.id = std::move(name);

    for (const pugi::xml_node row : document.document_element().children("element")) {
        Parts parts;
        for (const char* node : {"background", "label", "innerbox", "iconBox", "iconUI", "iconTextOrder"}) {
            const pugi::xml_node child = row.child(node);
            // A missing attribute reads as an empty text in pugixml, so a background without an id
            // is left out just like one with an empty id.
            const bool namesNoPicture = node == std::string_view("background") && !*child.attribute("id").value();
            if (child && !namesNoPicture) parts.emplace(node, deserializer.deserializeElement(child, node));
        }
        // If an id occurs twice, the later row's parts replace the earlier ones as a whole.
        _parts[row.attribute("id").value()] = std::move(parts);
    }
}

const StyleDocument::Element* StyleDocument::part(std::string_view id, std::string_view node) const {
    const auto row = _parts.find(id);
    if (row == _parts.end()) return nullptr;
    const auto found = row->second.find(node);
    // Points into the map, so it is valid only while this document lives.
    return found == row->second.end() ? nullptr : &found->second;
}

}  // namespace client::theming
