/*
 * Turns a loaded pack into a view model, and a view model into a layout provider. The style text
 * is read once from the pack's texture group and used twice: parsed into the sheet for the layout,
 * and given as text to the applicator for the buttons.
 */
#include "main/genericassets/views/GenericLayoutProviderFactory.h"

namespace client::genericassets::views {

GenericLayoutProviderFactory::ViewModel GenericLayoutProviderFactory::produceViewModel(
    std::shared_ptr<const models::IGenericAssetSource> source, const models::GenericAssetsModelVO& pack) const {
    const auto stylingInfo =
        std::make_shared<zel::styling::TextureGroupStylingInfoProvider>(pack.textureGroup(), "", "styles", "stylesSrc");
    // A pack without initial styles gives an empty text, which still goes through the
    // deserializer.
    const std::string styles = stylingInfo->getInitialStyles().value_or("");
    return std::make_shared<models::GenericAssetsViewModelVO>(
        models::GenericAssetsViewModelVO{.source = std::move(source),
                                         .bitmapFonts = pack.bitmapFonts(),
                                         .textureGroup = pack.textureGroup(),
                                         .styling = zel::styling::StylingHelpers(_stylerFactory),
                                         .styleSheet = _deserializer.deserializeFromStr(styles),
                                         .buttonStyleSheetApplicator = {styles, _deserializer, _buttonApplicator},
                                         .stylingInfo = stylingInfo,
                                         .assetID = pack.assetID()});
}

// Two texture groups are in play: textureGroup is the host's own, to draw into, while the pack's
// is inside viewModel. The provider keeps the theme and the editor factory by reference, so both
// must outlive it.
std::shared_ptr<GenericAssetLayoutProvider> GenericLayoutProviderFactory::produce(
    ViewModel viewModel, std::shared_ptr<TextureGroup> textureGroup, UIGroup& mainUI) const {
    return create<GenericAssetLayoutProvider>(std::move(viewModel), std::move(textureGroup), _theme, _editorFactory,
                                              mainUI);
}

}  // namespace client::genericassets::views
