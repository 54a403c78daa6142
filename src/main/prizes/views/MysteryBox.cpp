/*
 * Finds the packs on sale for a machine and shows one of them as a crate with its count, its price
 * and a buy button. A click only dispatches signalBuy with the box; the purchase is left to the
 * listener.
 */
#include "main/prizes/views/MysteryBox.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"

namespace client::prizes::views {

std::vector<MysteryBox::Pack> MysteryBox::packsOf(const data::CollectionUserMachineProgress& progress) {
    const MysteryPrizePackManager& sold = *Core::mysteryPrizePackManager;
    std::vector<Pack> packs = sold.getMPPIAppPPForMachine(progress.getMachineId(), progress.getNextTier());
    // setUp() looks up the same price data and uses it unchecked, so a box should be made only
    // from a pack that passed this filter.
    std::erase_if(packs, [&](const Pack& pack) { return !sold.loadDfltMPPPricePointData(pack->tier, pack->prizes); });
    return packs;
}

MysteryBox::MysteryBox(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, Pack offer)
    : pack(std::move(offer)),
      _theme(theme),
      _textureGroup(textureGroup),
      _button(theme.button(textureGroup, Core::localString->load("BUY"), {.mode = DefaultButtonModes::PURCHASE})) {}

void MysteryBox::setUp() {
    constexpr double GAP = 8;
    setGap(GAP);
    _button->signalClicked.add(this, [this] { signalBuy.dispatch(*this); });
    const auto listed = Core::mysteryPrizePackManager->loadDfltMPPPricePointData(pack->tier, pack->prizes);
    // Escaped so that no character of the price is read as markup.
    const std::string price = base::text::escapeMarkup(Core::buyer->getFormattedPrice(*listed));
    with(sharedFrom(this), {createCrate(), _theme.text(_textureGroup, price, "MysteryBox_price"), _button->getUI()});
}

std::shared_ptr<UIObject> MysteryBox::createCrate() const {
    constexpr int LARGE = 20;
    constexpr double SMALLER = 0.8;
    const auto crate = _theme.picture("dialogs.collections.Crate");
    const auto place = create<UIBox>();
    place->setFixedSize(crate->getWidth(), crate->getHeight());
    // Packs of up to 20 prizes get a crate at 0.8 of its size. The place keeps the full size, so
    // small and large crates stand on one line.
    if (pack->prizes <= LARGE) crate->setScale(SMALLER, SMALLER);
    crate->attachBottom();
    return with(place, {crate, _theme.text(_textureGroup, std::to_string(pack->prizes), "MysteryBox_count")});
}

}  // namespace client::prizes::views
