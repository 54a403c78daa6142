#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::tip::infoballoon {

// Explains a part of a screen from within that screen's layout. It is invisible until it gets its contents; its owner
// ticks it.
class InfoBalloon : public UIBox {
public:
    struct Placement {
        double parentPositionX = 0;  // on the screen
        Point pointerPosition;       // moves the whole balloon
        Point balloonOffset;         // moves all but the pointer
        bool fadeOutAfterDelay = true;
    };

    explicit InfoBalloon(bool includePointer = true) : _includePointer(includePointer) {}

    void setContents(std::shared_ptr<UIObject> contents, const Placement& placement);
    void setBalloonSize(double width, double height);
    void updateSize();  // to its contents
    void tick(double dt);
    void hide() { alpha(0); }

protected:
    void setUp() override;

private:
    const bool _includePointer;
    std::shared_ptr<UIObject> _contents;
    std::shared_ptr<UIQuad> _background;
    std::shared_ptr<UIQuad> _pointer;
    double _timeShown = 0;
    bool _fadeOutAfterDelay = false;
};

}  // namespace client::ui::panels::tip::infoballoon
