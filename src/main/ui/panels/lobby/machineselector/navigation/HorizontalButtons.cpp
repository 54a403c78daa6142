/*
 * Builds both page arrows from one routine, hidden until updateScrollButtons learns the page, and
 * on a click passes their direction out through signalTurn.
 */
#include "main/ui/panels/lobby/machineselector/navigation/HorizontalButtons.h"

namespace client::ui::panels::lobby::machineselector::navigation {

void HorizontalButtons::setUp() {
    setFillMode(true, false);
    _left = createArrow(-1);
    _right = createArrow(1);
}

HorizontalButtons::Arrow HorizontalButtons::createArrow(int direction) {
    const auto picture = _theme.picture("lobby.ThemeSelectArrowRA");
    const auto number = _theme.text(_textureGroup, "0",
                                    {.mode = TextMode::BODY_TEXT_5,
                                     .contexts = {StyleContextTypes::PAGING},
                                     .id = TextStyleIDs::PAGING_ARROW_NUMBER_TEXT,
                                     .dynamic = true});
    number->attachCenterH(-4 * direction);
    number->attachCenterV(-2);
    const auto box = with(create<UIBox>(nullptr, direction < 0 ? "PreviousPage" : "NextPage"), {picture, number});
    if (direction < 0) {
        // Scaling by -1 flips the picture about its pivot, so the pivot moves to the far edge to
        // keep the flipped picture within its own box.
        picture->getQuad().setPivot(picture->getWidth(), 0);
        picture->getQuad().setScaleX(-1);
        box->attachLeft(4);
    } else {
        box->attachRight(4);
    }
    addChild(box);

    const auto button = create<BaseButton>(box->getDisplay());
    button->signalClicked.add(this, [this, direction] { signalTurn.dispatch(direction); });
    button->setVisible(false);
    return {button, number};
}

// On page 1 of 3 the left arrow hides, though its text becomes 0, and the right one shows 2; on
// page 3 only the left one shows, with 2.
void HorizontalButtons::updateScrollButtons(int page, int numberOfPages) {
    _left.button->setVisible(page > 1);
    _left.number->setText(std::to_string(page - 1));
    _right.button->setVisible(page < numberOfPages);
    _right.number->setText(std::to_string(page + 1));
}

}  // namespace client::ui::panels::lobby::machineselector::navigation
