/*
 * Shows the whole VIP status in a dialog. It keeps its own copy of the status and switches isWhole
 * on there, which lets in the table rows that are kept off the page.
 */
#pragma once
#include "main/Core.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/vip/VIPStatus.h"

namespace client::vip {

// The table of all tiers, with the player's own marked.
class VIPBenefitsDialog : public ChromeUIDialog {
public:
    explicit VIPBenefitsDialog(VIPStatusViewModel status) : _status(std::move(status)) { _status.isWhole = true; }

    void initialise() override {
        constexpr double WIDEST = 720;
        constexpr double MARGIN = 70;
        enableDefaultClose();
        _view = create<VIPStatus>(_status, themeHelper(), _textureGroup, std::min(WIDEST, Core::screenWidth - MARGIN));
        initialiseChrome(_view);
    }

protected:
    void tick(double dt) override {
        ChromeUIDialog::tick(dt);
        // There is no view until initialise() has run.
        if (_view) _view->tick(dt);
    }

private:
    VIPStatusViewModel _status;
    std::shared_ptr<VIPStatus> _view;
};

}  // namespace client::vip
