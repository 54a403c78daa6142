#pragma once
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/BitmapNumberCountup.h"

namespace client::jackpots::views {

// The player has won a jackpot, which counts up under fireworks. It closes by itself. Nothing is booked here.
class JackpotWinDialog : public PopupDialog {
public:
    explicit JackpotWinDialog(std::int64_t coins);

    void initialise() override;
    void resizeH() override;
    void onPause() override;
    void onResume() override;

protected:
    void endOpen() override;
    void tick(double dt) override;
    void destroy() override;

private:
    void tickCount(double dt);
    void tickEnd(double dt);
    void stopCountUpSound();
    void fallSilent();
    void write(double coins);

    const double _coins;
    const std::shared_ptr<Container2d> _sky = create<Container2d>();
    const std::shared_ptr<Container2d> _numberBox = create<Container2d>();
    const std::shared_ptr<AtlasAnimation2d> _animation;
    // Its own: the reels that stop below end those of the machine.
    ui::dialogs::spinwin::FireworkManager _fireworks;
    ui::dialogs::spinwin::anounce::numbercountup::BitmapNumberCountup _number;
    GameTween _growth;
    GameTween _countUp;
    GameTween _end;
    std::shared_ptr<SoundItem> _countUpS;
    int _ticksSinceChange = 0;
    bool _isLeaving = false;
};

}  // namespace client::jackpots::views
