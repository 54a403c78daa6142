#pragma once
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::ui::screens::start {

// Explains the game, until a tap anywhere.
class BaseStartScreen : public BaseScreen {
protected:
    void setUI(std::shared_ptr<UIObject> ui) override {
        BaseScreen::setUI(std::move(ui));
        Container2d& surface = *getUI()->getContainer();
        surface.setTounchBounds(Rectangle{-2000, -2000, 4000, 4000});  // also beside its picture
        surface.setTouch(true);
        surface.signalTouch.add(this, &BaseStartScreen::displayTouchH);
    }
    // For a screen with controls of its own, which completes itself.
    void setAdvancedUI(std::shared_ptr<UIObject> ui) { BaseScreen::setUI(std::move(ui)); }

    virtual void displayTouchH(const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalComplete.dispatch();
    }
};

}  // namespace bonus::ui::screens::start

using bonus::ui::screens::start::BaseStartScreen;
