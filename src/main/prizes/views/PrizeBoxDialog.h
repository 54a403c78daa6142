#pragma once
#include "main/ui/components/CoverPicture.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "zel/anim/Timeline.h"

namespace client::prizes::views {

// A box falls in and waits for a touch. Then it springs open, and what was in it stays until the next touch. Everything
// stands about the middle of the screen.
class PrizeBoxDialog : public PopupDialog {
public:
    void initialise() override;

protected:
    explicit PrizeBoxDialog(std::string box) : _boxId(std::move(box)) {}

    std::shared_ptr<UIObject> createRibbon(const std::string& title) const;
    IThemeHelper::Text hint(const std::string& label) const;
    void letContinue(double hintDelay = 0);  // with a touch; he is told so after that many seconds
    virtual void revealH() {}                // he has touched the box
    virtual void continueH() { close(); }

    void processBounds() override;
    void tick(double dt) override;

    std::shared_ptr<AtlasAnimation2d> _box;  // tells by its labels how far it has come
    std::shared_ptr<UIBox> _stage;           // over it, for what comes out
    Timeline _timeline;

private:
    enum class State { CLOSED, OPENING, TAPABLE };

    static constexpr int REVEAL_FRAME = 84;  // where the box begins to open

    std::shared_ptr<UIBox> createGlows();
    void fadeGlows(double from, double to);
    void touchH(const SwipeEvent& event);

    const std::string _boxId;
    State _state = State::CLOSED;
    std::shared_ptr<ui::components::CoverPicture> _background;
    std::array<std::shared_ptr<Quad2d>, 5> _glows;
    IThemeHelper::Text _openHint;
    IThemeHelper::Text _continueHint;
};

}  // namespace client::prizes::views
