#include "main/common/offerack/OfferAckDialog.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/ui/FontCore.h"
#include "zel/ui/control/GridScrollItem.h"

namespace client::common::offerack {

namespace {

constexpr double ROW_WIDTH = 560;
constexpr double ROW_HEIGHT = 48;
constexpr double DESCRIPTION_WIDTH = 300;
constexpr double DATE_WIDTH = 110;
constexpr std::size_t MOST_ROWS_SHOWN = 4;

}  // namespace

void OfferAckDialog::initialise() {
    enableDefaultClose();
    double total = 0;
    for (const OfferAck& reward : _rewards) total += static_cast<double>(reward->coinValue);
    const bool isFresh = _rewards.front()->awardedInSession;
    const double balance = Core::userManager->currentPlayer()->getCoins()->get() + (isFresh ? total : 0);
    const std::string message = Core::localString->loadCurrency(
        isFresh ? "Your coins balance will be {number} coins" : "Your coins balance is now {number} coins", balance);
    initTitleDialog(column(12, {createList(), text(message, 20), mainButton(local("Ok"), closing())}),
                    Core::localString->loadCurrency("YOU HAVE RECEIVED {number} COINS!", total),
                    {.hasCloseButton = true});
}

std::shared_ptr<UIObject> OfferAckDialog::createList() {
    _list = create<zel::ui::control::TouchGridScrollControl>(Core::dpiScale);
    _list->setupGrid(ROW_WIDTH, ROW_HEIGHT, true, static_cast<double>(std::min(_rewards.size(), MOST_ROWS_SHOWN)));
    for (const OfferAck& reward : _rewards) {
        _list->addItem(create<zel::ui::control::GridScrollItem>(createRow(*reward)), -1, true);
    }
    _list->initialise();
    const auto padded = with(create<UIBox>(), {_list->getUI()});
    padded->setPadding(14, 6);
    return with(create<UIBox>(), {IThemeHelper::nineSlice("common.Well", 15), padded});
}

std::shared_ptr<UIObject> OfferAckDialog::createRow(const OfferAckVO& reward) const {
    const auto cell = [this](const std::string& label, std::uint32_t color, double width) {
        const auto made = create<UIText>(_textureGroup);
        made->setFormat(TextStyle(FontCore::razevudEzar, 18, color).getFormat(), *FontCore::razevudEzar);
        made->setFitMode(UIText::SCALE_FIT, width);
        made->setText(base::text::escapeMarkup(label));
        return made;
    };
    const auto description = cell(reward.description, CREAM, DESCRIPTION_WIDTH);
    const std::string coins = Core::localString->calculateCurrency(static_cast<double>(reward.coinValue));
    const auto amount = row(5, {cell(coins, ACCENT, DATE_WIDTH), themeHelper().picture("shop.tabPageCoins.Coin")});
    const auto date = cell(reward.dateString, CREAM, DATE_WIDTH);
    description->attachLeft();
    amount->attachRight(DATE_WIDTH + 16);
    date->attachRight();
    const auto line = with(create<UIBox>(), {description, amount, date});
    line->setFixedSize(ROW_WIDTH, ROW_HEIGHT);
    return line;
}

void OfferAckDialog::tick(double dt) {
    _list->tick(dt);
    TitleDialog::tick(dt);
}

}  // namespace client::common::offerack
