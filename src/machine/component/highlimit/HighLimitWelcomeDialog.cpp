/*
 * Builds a popup from the machine's background picture, a close button and two prices, and styles
 * it with the machine's own style sheet. initialise() makes the tree, subscribes to taps and hides
 * the machine's title; startClose() undoes the last two before the base class goes on closing.
 * Both the price row and the modal container lead to the same tap handler.
 */
#include "machine/component/highlimit/HighLimitWelcomeDialog.h"

#include "machine/MachineBase.h"
#include "machine/component/background/BackgroundComponent.h"
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/styling/StylingHelpers.h"

namespace machine::component::highlimit {

namespace {

constexpr double BACKGROUND_SCALE = 2;
constexpr double PRICE_SIZE = 35;
constexpr double PRICE_HEIGHT = 40;
constexpr double PRICE_MAX_WIDTH = 200;

void showMachineTitle(bool visible) {
    // With no machine open there is no title to change, which can happen when the dialog closes
    // after the machine has gone.
    if (const auto machine = MachineBase::open()) machine->getBackgroundComponent().setTitleVisibility(visible);
}

}  // namespace

void HighLimitWelcomeDialog::initialise() {
    const auto machineTextures = _viewModel.machineTextureGroup.lock();
    // The dialog holds the textures only weakly while it waits, so they may be gone by its turn.
    // From here on the local pointer keeps the group in memory until initialise() returns.
    if (!machineTextures || machineTextures->isReleased()) return closeAndCancelPending();

    const auto prices = with(
        create<UIHBox>("HighLimitWelcomeDialog_horizUI"),
        {createPrice("HighLimitWelcomeDialog_vertLeftUI", "HighLimitWelcomeDialog_costMinText", _viewModel.minbet),
         createPrice("HighLimitWelcomeDialog_vertRightUI", "HighLimitWelcomeDialog_costMaxText", _viewModel.maxbet)});
    prices->getDisplay()->setTouch(true);
    prices->getDisplay()->signalTouch.add(this, &HighLimitWelcomeDialog::touchH);
    Core::dialogEngine->getModalContainer()->signalTouch.add(this, &HighLimitWelcomeDialog::touchH);

    initialisePopup(with(create<UIBox>(), {createBackground(), prices}));
    Core::styling->styleUntilClose(*this, *_rootUI, machineTextures, _viewModel.machineIdName);
    showMachineTitle(false);
}

std::shared_ptr<UIObject> HighLimitWelcomeDialog::createBackground() {
    const auto picture = create<UIQuad>(GpuHelper::quad2dFromTexture(_viewModel.background));
    picture->setScale(BACKGROUND_SCALE, BACKGROUND_SCALE);
    const auto closeButton =
        themeHelper().getCloseButton(_textureGroup, {StyleContextTypes::DIALOG}, ButtonIDs::HIGHLIMIT_CLOSE);
    closeButton->setClickSoundClass(vq::sfx::LobbyCancelClick);
    closeButton->signalClicked.add(this, closing());
    return with(create<UIBox>(nullptr, "HighLimitWelcomeDialog_bgWrapper"), {picture, closeButton->getUI()});
}

std::shared_ptr<UIObject> HighLimitWelcomeDialog::createPrice(const std::string& columnId, const std::string& textId,
                                                              std::int64_t amount) {
    using namespace platform::drawing;
    const FilterList outlined{GlowFilter{.color = 0x1F0722, .blurX = 3, .blurY = 3, .strength = 10},
                              DropShadowFilter{.distance = 3, .angle = 90, .alpha = 0.6}};
    const auto price = create<UIText>(_textureGroup, false, textId);
    // A large bet may need more than 200 units of width; it is fitted to that limit, so the two
    // columns keep their places.
    price->setFitMode(UIText::SCALE_FIT, PRICE_MAX_WIDTH);
    price->setFixedHeight(PRICE_HEIGHT);
    UIHelper::setup(TextStyle(FontCore::mainAppFont, PRICE_SIZE, 0xFFFFFF, outlined, false, "center"),
                    Core::localString->loadNumber("{number}", static_cast<double>(amount), true), price.get());
    return with(create<UIVBox>(nullptr, columnId), {price});
}

void HighLimitWelcomeDialog::touchH(const SwipeEvent& event) {
    // Other swipe events are ignored, and so are clicks while the dialog is not active.
    if (event.getType() == SwipeEvent::CLICK && isActive()) close();
}

void HighLimitWelcomeDialog::startClose(bool animated) {
    // The container belongs to the dialog engine and not to this dialog, so the subscription has
    // to be taken back here, or later taps would still be sent to a closing dialog.
    Core::dialogEngine->getModalContainer()->signalTouch.removeOwner(*this);
    showMachineTitle(true);
    PopupDialog::startClose(animated);
}

}  // namespace machine::component::highlimit
