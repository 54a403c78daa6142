#pragma once
#include "main/ui/dialogs/spinwin/anounce/WinAnnouncements.h"

namespace client::ui::dialogs::spinwin::anounce {

// The largest win has an animation for its title. It stays long, and steps back so that the cells that have won can be
// seen.
class AnnounceMegaBigWinDialog : public AnnounceFireworksDialog {
public:
    AnnounceMegaBigWinDialog(std::int64_t win, double duration, XmlSection settings = {});

    void initialise() override;
    void forceFinish() override;

private:
    Number getNumberText(const std::shared_ptr<TextureGroup>& textureGroup) const override;
    void celebrate() override;
    void showClosing(double growth) override;
    void tick(double dt) override;

    std::shared_ptr<AtlasAnimation2d> _animation;
    GameTween _retreat = GameTween::fromTo(1, 0.6, 1, [](double t) { return t * t * t * t; });
    bool _isLeaving = false;
};

}  // namespace client::ui::dialogs::spinwin::anounce
