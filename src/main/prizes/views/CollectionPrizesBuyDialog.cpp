#include "main/prizes/views/CollectionPrizesBuyDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/IPurchaseController.h"

namespace client::prizes::views {

void CollectionPrizesBuyDialog::initialise() {
    constexpr double PACK_GAP = 26;
    enableDefaultClose();
    const auto packs = row(PACK_GAP, {});
    for (const MysteryBox::Pack& pack : MysteryBox::packsOf(*_progress)) {
        const auto box = create<MysteryBox>(themeHelper(), _textureGroup, pack);
        box->signalBuy.add(this, &CollectionPrizesBuyDialog::buyH);
        packs->addChild(box);
    }
    initialiseChrome(column(8, {heading(local("Buy Mystery Prize Packs")),
                                text(local("Each prize pack contains a set of random prizes.")), packs}));
}

// What he has bought is told by the payout. He who changes his mind may do so again.
void CollectionPrizesBuyDialog::buyH(const MysteryBox& box) {
    Core::injector->getInstance<IPurchaseController>()
        .purchase(box.pack, _signalLeft, "mystery")
        .then(this, [this](bool) { close(); });
}

void CollectionPrizesBuyDialog::endClose() {
    const Hold hold(*this);
    ChromeUIDialog::endClose();
    _signalLeft.dispatch();
}

}  // namespace client::prizes::views
