/*
 * Sets out a row of boxes, one for each pack on sale for the given progress, and passes the chosen
 * pack to the purchase.
 */
#include "main/prizes/views/CollectionPrizesBuyDialog.h"

namespace client::prizes::views {

void CollectionPrizesBuyDialog::initialise() {
    constexpr double PACK_GAP = 26;
    enableDefaultClose();
    const auto packs = row(PACK_GAP, {});
    for (const MysteryBox::Pack& pack : MysteryBox::packsOf(*_progress)) {
        const auto box = create<MysteryBox>(themeHelper(), _textureGroup, pack);
        // The signal brings the box itself, so the handler needs no copy of the pack.
        box->signalBuy.add(this, [this](const MysteryBox& chosen) { _purchase->buy(chosen.pack, "mystery"); });
        packs->addChild(box);
    }
    initialiseChrome(column(8, {heading(local("Buy Mystery Prize Packs")),
                                text(local("Each prize pack contains a set of random prizes.")), packs}));
}

}  // namespace client::prizes::views
