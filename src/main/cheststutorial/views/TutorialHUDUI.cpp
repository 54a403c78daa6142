/*
 * Keeps a pointing hand on the screen control that belongs to a tutorial step. present() looks the
 * step up in a table of container ids, starts the inherited animation and aims; tick() then aims
 * again about five times a second. Aiming finds the container on the GPU stage, hides the hand if
 * there is nothing to point at, and otherwise places, mirrors and turns it by the quarter of the
 * screen that the control lies in.
 */
#include "main/cheststutorial/views/TutorialHUDUI.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/TouchLimit.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "zel/gpustage/GpuStage.h"

namespace client::cheststutorial::views {

namespace {

// A step that has no row here is still presented, but without a hand.
constexpr std::pair<std::string_view, const char*> TARGETS[] = {
    {"welcome", MainMachineButton::CONTAINER_ID},
    {"welcomeTwoMore", MainMachineButton::CONTAINER_ID},
    {"welcomeOneMore", MainMachineButton::CONTAINER_ID},
    {"twoMore", MainMachineButton::CONTAINER_ID},
    {"oneMore", MainMachineButton::CONTAINER_ID},
    {"gotBox", TouchLimit::FIRST_BOX},
    {"bakingBox", TouchLimit::FIRST_BOX},
    {"gotPrizes", TouchLimit::GOALS},
    {"infoButton", Gui::CONTAINER_ID_SETTINGS_BUTTON},
};

// Several displays may bear one id, so the first that is a live UIObject, visible and not fully
// transparent wins. Only its own alpha is tested here, not that of its parents.
std::optional<Rectangle> boundsOf(const std::string& id) {
    for (const auto& display : Core::gpuStage->findById(id)) {
        const auto object = std::dynamic_pointer_cast<UIObject>(display->layoutObject.lock());
        if (object && display->getVisible() && object->alpha() > 0) return object->getGlobalBounds();
    }
    return std::nullopt;
}

}  // namespace

void TutorialHUDUI::setUp() {
    BaseTutorialUI::setUp();
    getContainer()->setId(CONTAINER_ID);
    attachBottom();
}

// The target has to be set before aim() reads it. Aiming at once spares the hand the wait for the
// next interval in tick().
void TutorialHUDUI::present(std::string_view id) {
    const auto* const found = std::ranges::find(TARGETS, id, [](const auto& each) { return each.first; });
    _target = found == std::end(TARGETS) ? "" : found->second;
    startAnimation(id);
    aim();
}

std::shared_ptr<UIBox> TutorialHUDUI::createBubble(const char* words) const {
    const auto bubble = createWords(words);
    bubble->attachBottom();
    const auto anchor = with(create<UIBox>(), {bubble});
    // With no extent, the middle by which the bubble is placed is a single point, however long the
    // words are.
    anchor->setFixedSize(0, 0);
    return anchor;
}

void TutorialHUDUI::tick(double dt) {
    constexpr double AIM_SECONDS = 0.2;  // the control may move, or come later
    BaseTutorialUI::tick(dt);
    // The time is added only while she is visible, as the first test cuts the second short. With
    // ticks of 0.06 s the sum reaches 0.24 on the fourth, which aims and sets it back to 0.
    if (!getVisible() || (_sinceAimed += dt) < AIM_SECONDS) return;
    aim();
}

// From above, if it lies in the lower half of the screen, and from the middle.
void TutorialHUDUI::aim() {
    constexpr double INSET = 8;
    _sinceAimed = 0;
    const std::optional<Rectangle> target = _target.empty() ? std::nullopt : boundsOf(_target);
    hand()->setVisible(target.has_value());
    if (!target) return;
    const Rectangle here = getGlobalBounds();
    const auto [x, middle] = target->middle();
    const bool isLow = middle > Core::screenHeight / 2;
    const bool isRight = x > Core::screenWidth / 2;
    // The hand reaches 8 into the near edge. On a screen 800 high, a control at y 700 has its
    // middle in the lower half and gets 708; one at y 20 and 60 high gets 72.
    double y = isLow ? target->y + INSET : target->y + target->height - INSET;
    if (_target == MainMachineButton::CONTAINER_ID) {  // his last win stands on it
        // Without a visible plate the height found from the button itself stays.
        if (const auto plate = boundsOf(MainMachineButton::GAME_PAYS_ID)) y = plate->y - INSET;
    }
    // The bounds are global and the hand's position is relative to this box, hence the
    // subtraction.
    hand()->setPosition(x - here.x, y - here.y);
    // Half a turn also swaps left and right, so the mirroring must allow for it. At the upper
    // right the scale of -1 mirrors the hand; at the lower right the rotation has already done so,
    // and the scale stays 1.
    hand()->setScale(isLow == isRight ? 1 : -1, 1);
    hand()->setRotation(isLow ? 180 : 0);
}

}  // namespace client::cheststutorial::views
