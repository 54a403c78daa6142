#pragma once
#include "main/genericassets/views/GenericLayoutProviderFactory.h"
#include "main/genericassets/views/IGenericView.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::genericassets::views {

// A popup whose whole content comes from an asset pack. It tells of every click, and closes on none by itself.
class GenericDialog : public ui::dialogs::PopupDialog, public IGenericView {
public:
    GenericDialog(GenericAssetLayoutProvider::ViewModel model, const GenericLayoutProviderFactory& providerFactory);

    const models::GenericAssetsViewModelVO& viewModel() const { return *_viewModel; }

    void initialise() override;

    // These three do nothing before its turn has come.
    void replaceText(const std::string& id, const std::string& text) override;
    void replaceButtonText(const std::string& styleID, const std::string& text) override;
    void clear() override;

    void close() override { PopupDialog::close(); }
    void hide() override { close(); }
    void onGenericViewClose(const events::GenericViewEvent& event) override;
    void onGenericViewOpen(const events::GenericViewEvent& event) override;

    Signal<const std::string&> signalButtonClicked;  // with its style id

protected:
    void tick(double dt) override;
    void destroy() override;

private:
    const GenericAssetLayoutProvider::ViewModel _viewModel;
    const GenericLayoutProviderFactory& _providerFactory;
    std::shared_ptr<UIBox> _anchor;  // takes no room: the layout spreads out from the middle of the screen
    std::shared_ptr<GenericAssetLayoutProvider> _provider;
};

}  // namespace client::genericassets::views
