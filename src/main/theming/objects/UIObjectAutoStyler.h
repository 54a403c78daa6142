#pragma once
#include "main/theming/AbstractAutoStyler.h"

namespace client::theming::objects {

// Styles an object at once, and remembers it for applyStylesFromSource().
class UIObjectAutoStyler : public AbstractAutoStyler<UIObject> {
public:
    using AbstractAutoStyler::AbstractAutoStyler;

    void beginStyling(const std::shared_ptr<UIObject>& target, std::string_view id) {
        record(target, {id});
        _applicator.applyStyle(*target, id);
    }
};

}  // namespace client::theming::objects
