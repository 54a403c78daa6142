#pragma once
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::ui::screens::start {

// Explains the game, until a tap anywhere on it.
class BaseStartScreen : public BaseScreen {
protected:
    void setUI(std::shared_ptr<UIObject> ui) override {
        BaseScreen::setUI(std::move(ui));
        getUI()->getDisplay()->setTouch(true);
        getUI()->getDisplay()->signalTouch.add(this, &BaseStartScreen::displayTouchH);
    }
    // For a screen with controls of its own, which completes itself.
    void setAdvancedUI(std::shared_ptr<UIObject> ui) { BaseScreen::setUI(std::move(ui)); }

    virtual void displayTouchH(const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalComplete.dispatch();
    }
};

}  // namespace bonus::ui::screens::start

using bonus::ui::screens::start::BaseStartScreen;
