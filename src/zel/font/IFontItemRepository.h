#pragma once
#include <memory>
#include <string>

namespace zel::font {

class FontItem;

// Where style sheets look fonts up.
class IFontItemRepository {
public:
    virtual ~IFontItemRepository() = default;
    virtual std::shared_ptr<const FontItem> getFontById(const std::string& id) const = 0;  // null if there is none
};

}  // namespace zel::font
