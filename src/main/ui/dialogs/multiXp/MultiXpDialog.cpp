/*
 * Lays words and a button over a picture and leads presses on either to one action. The picture's
 * touch signal calls pressedH(), as do the buttons that the subclasses pass in, and pressedH()
 * calls their actionH(). present() comes first, addCloseButton() after it.
 */
#include "main/ui/dialogs/multiXp/MultiXpDialog.h"

#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::multiXp {

namespace {

constexpr double PICTURE_SCALE = 2;
constexpr double FOOT = 28;      // of the picture, below the button
constexpr Point CORNER{-6, 14};  // of its frame, from its own

}  // namespace

void MultiXpDialog::present(const std::string& pictureId, std::shared_ptr<UIObject> words,
                            std::shared_ptr<IButton> button) {
    const auto picture = themeHelper().picture("dialogs.DoubleXP." + pictureId);
    picture->setScale(PICTURE_SCALE, PICTURE_SCALE);
    picture->getDisplay()->setTouch(true);
    picture->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        // Other swipe events on the picture are ignored.
        if (event.getType() == SwipeEvent::CLICK) pressedH();
    });
    const auto foot = column(4, {std::move(words), std::move(button)});
    foot->attachBottom(FOOT);
    foot->attachCenterH();
    // The picture comes first, so that words and button lie over it.
    _content = with(create<UIBox>(), {picture, foot});
    initialisePopup(_content);
}

void MultiXpDialog::addCloseButton() {
    enableDefaultClose();
    const auto close = themeHelper().getCloseButton(_textureGroup, {StyleContextTypes::DIALOG});
    close->setClickSoundClass(vq::sfx::LobbyCancelClick);
    close->signalClicked.add(this, closing());
    close->getUI()->setOffset(CORNER.x, CORNER.y);
    // _content is set by present(); before that there is nothing to add the button to.
    _content->addChild(close->getUI());
}

void MultiXpDialog::pressedH() {
    // Presses count only while the dialog is active and not on its way out, so a second tap
    // doesn't repeat an action that has closed it.
    if (isActive() && !isClosing()) actionH();
}

}  // namespace client::ui::dialogs::multiXp
