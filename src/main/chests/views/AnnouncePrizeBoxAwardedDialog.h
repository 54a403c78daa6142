#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::chests::views {

// A new box drops out of nowhere, with its name. It closes by itself.
class AnnouncePrizeBoxAwardedDialog : public PopupDialog {
public:
    explicit AnnouncePrizeBoxAwardedDialog(std::string boxType) : _boxType(std::move(boxType)) {}

    Signal<> signalAnimationFinished;

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    void showBox(Container2d& place) const;
    void showTitle(Container2d& place) const;

    const std::string _boxType;
    std::shared_ptr<Quad2d> _box;
    std::shared_ptr<UIBox> _title;
    std::shared_ptr<AtlasAnimation2d> _animation;
    std::optional<TickDelay> _pause;  // after the last frame
};

}  // namespace client::chests::views
