#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs::loading {

// A wait on a dark screen: the turning spinner, a message, and what a subclass puts below.
class SpinnerDialog : public PopupDialog {
public:
    static constexpr double RADIANS_PER_SECOND = 3;

protected:
    SpinnerDialog();

    // At the end of initialise().
    void initialiseSpinner(const std::string& message, std::initializer_list<Item> below = {}, bool zooms = false);
    std::shared_ptr<UIText> caption(const std::string& label) const;
    void tick(double dt) override;

private:
    std::shared_ptr<Quad2d> _spinner;
};

}  // namespace client::ui::dialogs::loading
