#pragma once
#include "main/ads/CrossPromoAdVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ads {

// Asks before a tapped poster leads out of the game.
class CrossPromoConfirmDialog : public ChromeUIDialog {
public:
    explicit CrossPromoConfirmDialog(const CrossPromoAdVO& advert) : _advert(advert) {}

    void initialise() override;

    Signal<> installBtnClickSignal;

private:
    const CrossPromoAdVO _advert;
};

}  // namespace client::ads
