#pragma once
#include "Vocabulary.h"

namespace client::theming::fonts {

// Offers fonts in the atlas of the interface to the text styles.
class BitmapFontEvent : public Event {
public:
    static constexpr EventType<BitmapFontEvent> REGISTER{"BitmapFontEvent_REGISTER"};

    explicit BitmapFontEvent(EventType<BitmapFontEvent> type, std::vector<std::string> fontNames = {})
        : Event(type), fontNames(std::move(fontNames)) {}

    Value fields() const override { return Value::object({{"fontNames", base::text::join(fontNames, ",")}}); }

    std::vector<std::string> fontNames;
};

}  // namespace client::theming::fonts
