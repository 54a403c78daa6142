#pragma once
#include "main/cheststutorial/views/BaseTutorialUI.h"

namespace client::cheststutorial::views {

// The hostess herself, over whatever screen is in front. Her hand finds the control that a step is about, wherever the
// shape of the screen has put it.
class TutorialHUDUI : public BaseTutorialUI {
public:
    static constexpr const char* CONTAINER_ID = "TutorialWelcomeUI";

    void present(std::string_view id);
    void tick(double dt) override;

protected:
    void setUp() override;
    std::shared_ptr<UIBox> createBubble(const char* words) const override;

private:
    void aim();

    std::string _target;  // the id of its container; empty: she points at nothing
    double _sinceAimed = 0;
};

}  // namespace client::cheststutorial::views
