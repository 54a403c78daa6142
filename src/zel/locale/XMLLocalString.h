#pragma once
#include <unordered_map>

#include "zel/locale/ILocalString.h"

namespace pugi {
class xml_node;
}

namespace zel::locale {

// The texts of the translation files. An id without a text is its own text: most ids are the English texts themselves.
class XMLLocalString : public ILocalString {
public:
    XMLLocalString();

    // Takes a document, or its root element: <list><text id="...">...</text> ... </list>. Later texts replace earlier
    // ones of the same id.
    void appendXml(const pugi::xml_node& xml);
    void addString(std::string_view id, std::string_view value);

    std::string load(std::string_view id) override;

private:
    const std::string* find(const std::string& id) const;

    std::unordered_map<std::string, std::string> _data;
};

}  // namespace zel::locale
