#pragma once

namespace zel::ui::text {

// Keeps a text styled while its style sheet is being edited.
class ITextAutoStyler {
public:
    virtual ~ITextAutoStyler() = default;
    virtual void stopStyling() = 0;
};

}  // namespace zel::ui::text
