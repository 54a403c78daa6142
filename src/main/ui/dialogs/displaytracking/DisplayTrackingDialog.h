#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs::displaytracking {

// Lists what is drawn at one point of the screen when it opens, the frontmost first, and where the pictures come from.
class DisplayTrackingDialog : public ChromeUIDialog {
public:
    explicit DisplayTrackingDialog(Point position) : _position(position) {}  // in pixels of the stage

    void initialise() override;

    Signal<DisplayTrackingDialog&> signalComplete;  // it starts to close

protected:
    void tick(double dt) override;
    void startClose(bool animated = false) override;

private:
    std::shared_ptr<UIObject> createRow(const zel::gpustage::CoreDisplay& node);

    const Point _position;
    std::shared_ptr<zel::ui::control::TouchGridScrollControl> _scrollControl;
};

}  // namespace client::ui::dialogs::displaytracking
