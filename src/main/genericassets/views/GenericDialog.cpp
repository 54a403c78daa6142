/*
 * Shows an asset pack as a popup in two stages: the constructor only keeps the model and the
 * factory, and initialise() builds the layout from them. Until then _provider is null, so the
 * calls that reach for it test it first. Afterwards ticks drive the layout's animations and
 * particles, clicks are passed on with their style id, and destroy() takes the particles down
 * before the popup itself.
 */
#include "main/genericassets/views/GenericDialog.h"

namespace client::genericassets::views {

GenericDialog::GenericDialog(GenericAssetLayoutProvider::ViewModel model,
                             const GenericLayoutProviderFactory& providerFactory)
    : _viewModel(std::move(model)), _providerFactory(providerFactory) {
    enableDefaultClose();
}

void GenericDialog::initialise() {
    PopupDialog::initialise();
    // Returns with _provider still null, so nothing is built on textures that are gone.
    if (_viewModel->textureGroup->isDestroyed()) return closeAndCancelPending();  // unloaded while it waited
    const auto mainBox = create<UIBox>(nullptr, "DIALOG");  // a pack that is made for another place gives it a size
    _provider = _providerFactory.produce(_viewModel, _textureGroup, *mainBox);
    _provider->signalButtonClicked.add(this, [this](const std::string& id) { signalButtonClicked.dispatch(id); });

    _anchor = create<UIBox>();
    _anchor->setFixedSize(0, 0);
    _anchor->addChild(mainBox);
    const auto display = create<Container2d>();
    display->addChild(_anchor->getDisplay());
    initialisePopup(display);
    // Comes after produce(), because the sheet is to style what the provider has put under
    // mainBox.
    _viewModel->styling.styleUntilCloseWithInfoProvider(*this, *mainBox, _viewModel->stylingInfo);
}

void GenericDialog::replaceText(const std::string& id, const std::string& text) {
    if (_provider) _provider->replaceText(id, text);
}

void GenericDialog::replaceButtonText(const std::string& styleID, const std::string& text) {
    if (_provider) _provider->replaceButtonText(styleID, text);
}

void GenericDialog::clear() {
    if (!_provider) return;
    _provider->clear();
    signalClear.dispatch(*this);
}

// A close event that comes before the layout exists is ignored; close() itself has no such test.
void GenericDialog::onGenericViewClose(const events::GenericViewEvent&) {
    if (_provider) close();
}

void GenericDialog::onGenericViewOpen(const events::GenericViewEvent&) {
    Log::debug(this, "already opened..");
}

void GenericDialog::tick(double dt) {
    // Its turn may have come just when the pack's unloading had been told.
    if (_viewModel->textureGroup->isDestroyed()) return close();
    if (_provider) _provider->tick(dt);
    PopupDialog::tick(dt);
}

// The particles go and the listeners are told before the popup's own destruction runs.
void GenericDialog::destroy() {
    if (_provider) _provider->destroyParticles();
    signalViewDestroy.dispatch();
    PopupDialog::destroy();
}

}  // namespace client::genericassets::views
