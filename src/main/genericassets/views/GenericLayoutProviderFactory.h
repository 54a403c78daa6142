#pragma once
#include "main/genericassets/views/GenericAssetLayoutProvider.h"
#include "zel/styling/AutoStylerFactory.h"

namespace client::genericassets::views {

// Makes what a host needs to show an asset pack: first the view model, and from that a provider of the layout.
class GenericLayoutProviderFactory {
public:
    using ViewModel = GenericAssetLayoutProvider::ViewModel;

    GenericLayoutProviderFactory(theming::IThemeHelper& theme, GenericAssetLayoutProvider::EditorFactory& editorFactory,
                                 zel::styling::AutoStylerFactory& stylerFactory,
                                 zel::styling::StyleSheetXMLDeserializer& deserializer,
                                 theming::buttons::ButtonStyleApplicator& buttonApplicator)
        : _theme(theme),
          _editorFactory(editorFactory),
          _stylerFactory(stylerFactory),
          _deserializer(deserializer),
          _buttonApplicator(buttonApplicator) {}

    // Of a pack that is loaded. One without a sound style sheet is an Error.
    ViewModel produceViewModel(std::shared_ptr<const models::IGenericAssetSource> source,
                               const models::GenericAssetsModelVO& pack) const;
    std::shared_ptr<GenericAssetLayoutProvider> produce(ViewModel viewModel, std::shared_ptr<TextureGroup> textureGroup,
                                                        UIGroup& mainUI) const;

private:
    const theming::IThemeHelper& _theme;
    const GenericAssetLayoutProvider::EditorFactory& _editorFactory;
    zel::styling::AutoStylerFactory& _stylerFactory;
    const zel::styling::StyleSheetXMLDeserializer& _deserializer;
    const theming::buttons::ButtonStyleApplicator& _buttonApplicator;
};

}  // namespace client::genericassets::views
