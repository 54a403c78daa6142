/*
 * Shows what was in a prize box, in steps driven by labels of the box animation: first the
 * picture, then the text, then the buttons. The reward's type selects picture and wording, and the
 * presence of a price point decides between an offer to buy and a plain continue. The doubling
 * button only sends a signal; the new amount comes back through doubleUpActivated(), which counts
 * the label up. The reward object is shared with the model, so its value can grow while the dialog
 * is open.
 */
#include "main/prizes/views/CollectSymbolRewardDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/offers/OfferManager.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::prizes::views {

using ui::dialogs::anchor;

namespace {

constexpr Point AWARD{0, -42};
constexpr double TEXT = 86;
constexpr double BUTTONS = 158;

// He has earned the box: a pause that he has from videos doesn't count here.
bool hasVideo() {
    return Core::offerManager->hasAdvertisingSDKVideoOffers() && !Core::offerManager->hasReachedCapOfDay();
}

}  // namespace

// How a type of reward looks: picture is the end of a theme path under "dialogs.rewardprizes.",
// and text is a phrase whose {val} takes the amount.
struct CollectSymbolRewardDialog::Kind {
    std::string_view type;
    const char* picture;
    const char* text;
};

CollectSymbolRewardDialog::CollectSymbolRewardDialog(PrizeReward reward)
    : PrizeBoxDialog("PurpleRewardA"), _reward(std::move(reward)), _kind(kindOf(_reward->type)) {
    enableDefaultClose();
}

// Each type that PrizeRewardVO::read can return needs a row here, as the result of the search is
// dereferenced directly. The table is static, so the returned reference stays valid.
const CollectSymbolRewardDialog::Kind& CollectSymbolRewardDialog::kindOf(std::string_view type) {
    static constexpr Kind KINDS[] = {
        {PrizeRewardVO::COINS, "AwardCoinsA", "{val} COINS!"},
        {PrizeRewardVO::PRIZE_SYMBOLS, "AwardPrizeSymbolsA", "{val} PRIZE SYMBOLS!"},
        {PrizeRewardVO::DOUBLE_XP, "AwardDoubleXpA", "{val} MINUTES DOUBLE XP ADDED!"},
        {PrizeRewardVO::XP, "AwardXpAddedA", "{val} XP ADDED!"},
        {PrizeRewardVO::NEXT_LEVELUP_COINS_MULTIPLIER, "AwardMoreLevelUpCoinsA",
         "{val}X MORE COINS\nAT NEXT LEVEL UP!"},
        {PrizeRewardVO::IAP, "AwardSuperDealA", "SUPER {val}X COINS DEAL:"},
    };
    return *std::ranges::find(KINDS, type, &Kind::type);
}

void CollectSymbolRewardDialog::initialise() {
    PrizeBoxDialog::initialise();
    _burst = create<ui::components::StarBurstAnimation>(*_textureGroup);
    _burst->setPosition(AWARD.x, AWARD.y);
    _stage->getContainer()->addChild(_burst);
    _stage->addChild(createRibbon(local("PRIZE BOX")));
    _box->setLabelCallback("award", this, &CollectSymbolRewardDialog::showAward);
    _box->setLabelCallback("coins", this, &CollectSymbolRewardDialog::showText);
    _box->setLabelCallback("button", this, &CollectSymbolRewardDialog::showButtons);
}

void CollectSymbolRewardDialog::tick(double dt) {
    // The base tick can run callbacks that let go of the dialog, and _burst is still needed
    // afterwards.
    const Hold hold(*this);
    PrizeBoxDialog::tick(dt);
    _burst->tick(dt);
}

void CollectSymbolRewardDialog::showAward() {
    const auto picture = themeHelper().picture(std::string("dialogs.rewardprizes.") + _kind.picture);
    const auto place = anchor({picture}, AWARD);
    _stage->addChild(place);
    // The picture grows from a tenth to full size in 0.3 seconds. Meanwhile it moves from y -42 to
    // -82 and back, 0.15 seconds each way, so both movements end together.
    _timeline.add(GameTween::fromTo(0.1, 1, 0.3, TweenFcn::outBack),
                  [place = place.get()](double scale) { place->setScale(scale, scale); });
    _timeline
        .add(GameTween::fromTo(0, -40, 0.15, TweenFcn::outQuad),
             [place = place.get()](double rise) { place->setOffset(AWARD.x, AWARD.y + rise); })
        .add(GameTween::fromTo(-40, 0, 0.15, TweenFcn::inQuad),
             [place = place.get()](double rise) { place->setOffset(AWARD.x, AWARD.y + rise); });
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxDispensePrizeS);
}

void CollectSymbolRewardDialog::showText() {
    // Keeps the figure on screen apart from the reward's own value, which a doubling changes
    // before the dialog hears of it.
    _shownValue = _reward->value;
    _label = themeHelper().text(_textureGroup, describe(_shownValue), "CollectSymbolRewardDialog_reward");
    _text = anchor({column(2, {_label, _reward->pricePoint ? createPriceLine() : nullptr})}, {0, TEXT});
    _stage->addChild(_text);
    _timeline.add(GameTween::fromTo(0, 1, 1.5), [this](double alpha) { _text->alpha(alpha); });
}

std::string CollectSymbolRewardDialog::describe(std::int64_t value) const {
    return Core::localString->loadNumber(_kind.text, static_cast<double>(value), false, "{val}");
}

void CollectSymbolRewardDialog::doubleUpActivated() {
    // Without a label there is nothing to count up; showText() will read the increased value when
    // it runs.
    if (!_label) return;
    // By now the reward holds the sum. If 500 was shown and 500 was added, the label runs from 500
    // to 1000, and _shownValue becomes 1000 as the start for a further increase.
    const auto from = static_cast<double>(std::exchange(_shownValue, _reward->value));
    _timeline.add(GameTween::fromTo(from, static_cast<double>(_reward->value), 1.5),
                  [this](double value) { _label->setText(describe(static_cast<std::int64_t>(value))); });
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
}

std::shared_ptr<UIObject> CollectSymbolRewardDialog::createPriceLine() const {
    const auto bold = [this](const std::string& label) {
        return themeHelper().text(_textureGroup, label, "CollectSymbolRewardDialog_price");
    };
    const auto coin = themeHelper().picture("icons.COINS.STD");
    // The formatted price is inserted into text that may contain markup, so its special characters
    // are escaped first.
    const std::string price = base::text::escapeMarkup(Core::buyer->getFormattedPrice(*_reward->pricePoint));
    const std::string coins = base::number::toText(_reward->pricePoint->coins);
    return row(6, {bold(coins), coin, bold(Core::localString->loadString("FOR {val}!", price, "{val}"))});
}

void CollectSymbolRewardDialog::showButtons() {
    constexpr double HINT_DELAY = 1;
    _box->setVisible(false);
    // A coin offer whose price never arrived also takes this path: it can't be bought, so the
    // player can only continue.
    if (!_reward->pricePoint) {
        if (_reward->doubleUpAble && hasVideo()) offerDoubling();
        return letContinue(HINT_DELAY);
    }
    const auto buy = button(local("BUY!"), [this] { buyH(); }, {.mode = DefaultButtonModes::PURCHASE});
    _stage->addChild(anchor({row(20, {cancelButton(local("NO, THANKS!"), closing()), buy})}, {0, BUTTONS}));
}

void CollectSymbolRewardDialog::offerDoubling() {
    // The holder is created empty so that the button's callback can refer to it. The callback
    // takes a plain pointer, as a shared one would make the button own its own parent.
    const auto place = anchor({}, {0, BUTTONS});
    place->addChild(mainButton(local("Double Your Reward!"), [this, place = place.get()] {
                        // Hidden before the signal goes out, so one box can't ask for two videos.
                        place->setVisible(false);
                        doubleUpTriggerSignal.dispatch();
                    })->getUI());
    _stage->addChild(place);
}

// The purchase goes on without the dialog.
void CollectSymbolRewardDialog::buyH() {
    // The purchase call takes a cancel signal, but nothing is connected to this one, as the dialog
    // closes right away whatever the player decides.
    Signal<> nobodyCancels;
    Core::injector->getInstance<IPurchaseController>().purchase(_reward->pricePoint, nobodyCancels, "prizereward");
    close();
}

}  // namespace client::prizes::views
