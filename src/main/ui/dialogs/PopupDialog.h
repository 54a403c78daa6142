#pragma once
#include <optional>

#include "main/ui/dialogs/GameDialog.h"
#include "zel/anim/GameTween.h"

namespace client::ui::dialogs {

// A dialog that zooms into the screen while it fades in. It closes at once, unless a subclass starts its close as
// animated.
class PopupDialog : public GameDialog {
public:
    void quickClose();

    // Where in the dialog layer it grows from and shrinks to; without it, it stays in place.
    void setZoomOriginPoint(const base::geom::Point& point) { _zoomOrigin = point; }

protected:
    // At the end of initialise().
    void initialisePopup(std::shared_ptr<zel::gpustage::s2d::Display2d> display, bool popupActive = true);

    void startOpen(bool animated = false) override;
    void startClose(bool animated = false) override;
    void tick(double dt) override;

    bool _popupActive = false;  // whether it zooms

private:
    void zoom(double shown);

    std::optional<zel::anim::GameTween> _openTween;
    std::optional<zel::anim::GameTween> _closeTween;
    std::optional<base::geom::Point> _zoomOrigin;
};

}  // namespace client::ui::dialogs
