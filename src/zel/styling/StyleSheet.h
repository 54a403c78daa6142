#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "base/Value.h"

namespace zel::styling {

struct StyleSheetElementFilter {
    std::string type;  // "glow", "dropShadow" or "none"
    base::Value properties = base::Value::object();
};

// What a sheet says of one object. A value is a flag, a number or text.
struct StyleSheetElement {
    std::string id;
    base::Value properties = base::Value::object();
    std::vector<StyleSheetElementFilter> filters;
};

// Elements in the order of their document. Where two share an id, the later one is found.
class StyleSheet {
public:
    explicit StyleSheet(std::vector<StyleSheetElement> elements);

    std::string id;  // for the log

    const std::vector<StyleSheetElement>& elements() const { return _elements; }
    const StyleSheetElement* getElementByID(std::string_view elementId) const;  // null if there is none

private:
    std::vector<StyleSheetElement> _elements;
    std::map<std::string, std::size_t, std::less<>> _places;
};

}  // namespace zel::styling
