#pragma once
#include "main/ui/dialogs/multiXp/MultiXpDialog.h"

namespace client::ui::dialogs::multiXp {

// Tells that for now all packs of coins bring double experience too, and leads to them.
class MultiXpOfferDialog : public MultiXpDialog {
public:
    explicit MultiXpOfferDialog(std::string hrs) : _hrs(std::move(hrs)) {}

    void initialise() override;

protected:
    void actionH() override;

private:
    const std::string _hrs;
};

}  // namespace client::ui::dialogs::multiXp
