#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/GameDialog.h"

namespace client::ui::dialogs {

// A dialog that zooms into the screen while it fades in. It closes at once, unless a subclass starts its close as
// animated.
class PopupDialog : public GameDialog {
public:
    void quickClose();

    // Where in the dialog layer it grows from and shrinks to; without it, it stays in place.
    void setZoomOriginPoint(const Point& point) { _zoomOrigin = point; }

protected:
    // At the end of initialise(): with a piece of layout, which it centres and holds, or with a bare node.
    void initialisePopup(std::shared_ptr<UIObject> content, bool popupActive = true);
    void initialisePopup(std::shared_ptr<Display2d> display, bool popupActive = true);

    void startOpen(bool animated = false) override;
    void startClose(bool animated = false) override;
    void tick(double dt) override;
    void setFit(double scale);  // of the open dialog; 1 unless the screen is too small for it

    std::shared_ptr<UIBox> _rootUI;  // of no size, in the middle of the screen
    bool _popupActive = false;       // whether it zooms

private:
    void zoom(double shown);

    std::optional<GameTween> _openTween;
    std::optional<GameTween> _closeTween;
    std::optional<Point> _zoomOrigin;
    double _fit = 1;
};

}  // namespace client::ui::dialogs

using client::ui::dialogs::PopupDialog;
