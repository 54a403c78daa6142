#pragma once

namespace client::ui::dialogs::faq {

// Marks the dialog of the help pages.
class IFaqDialog {
public:
    virtual ~IFaqDialog() = default;
};

}  // namespace client::ui::dialogs::faq
