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
    // At the end of initialise().
    void initialisePopup(std::shared_ptr<Display2d> display, bool popupActive = true);

    void startOpen(bool animated = false) override;
    void startClose(bool animated = false) override;
    void tick(double dt) override;

    bool _popupActive = false;  // whether it zooms

private:
    void zoom(double shown);

    std::optional<GameTween> _openTween;
    std::optional<GameTween> _closeTween;
    std::optional<Point> _zoomOrigin;
};

}  // namespace client::ui::dialogs
