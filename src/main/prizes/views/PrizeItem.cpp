#include "main/prizes/views/PrizeItem.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/data/CollectionUserMachineProgress.h"

namespace client::prizes::views {

namespace {

constexpr double CARD_SLICE = 15;
constexpr double MARGIN = 3;
constexpr double FOOT = 40;  // below the picture

}  // namespace

PrizeItem::PrizeItem(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                     std::shared_ptr<data::CollectionUserSymbolProgress> progress, Pictures pictures, Point size)
    : _theme(theme),
      _textureGroup(std::move(textureGroup)),
      _progress(std::move(progress)),
      _pictures(std::move(pictures)) {
    setFixedSize(size.x, size.y);
}

void PrizeItem::setUp() {
    const auto card = with(create<UIBox>(), {IThemeHelper::nineSlice("common.Well", CARD_SLICE)});
    card->setFixedSize(getWidth() - 2 * MARGIN, getHeight() - 2 * MARGIN);
    _picturePlace->setFixedSize(getWidth() - 4 * MARGIN, getHeight() - 2 * MARGIN - FOOT);
    _picturePlace->attachTop(MARGIN);
    _counter = _theme.text(_textureGroup, {}, "PrizeItem_counter");
    _collected = _theme.text(_textureGroup, Core::localString->load("COLLECTED"), "PrizeItem_collected");
    _collectButton = _theme.button(_textureGroup, Core::localString->load("COLLECT"),
                                   {.mode = DefaultButtonModes::EARN, .id = ButtonIDs::PRIZEITEM_COLLECT_BTN});
    _collectButton->signalClicked.add(this, &PrizeItem::collectH);
    const auto foot = with(create<UIBox>(), {_counter, _collected, _collectButton->getUI()});
    foot->setFixedSize(getWidth(), FOOT);
    foot->attachBottom(MARGIN);
    with(sharedFrom(this), {card, _picturePlace, foot});
    refresh();
}

void PrizeItem::refresh() {
    const bool isComplete = _progress->getNumPrizesTillSetComplete() <= 0;
    const bool isAwaiting = _progress->isAwaitingCollection();
    const int held = _progress->getNumPrizesThisSet();
    _counter->setText(std::to_string(held) + "/" + std::to_string(held + _progress->getNumPrizesTillSetComplete()));
    _counter->setVisible(!isComplete);
    _collected->setVisible(isComplete && !isAwaiting);
    _collectButton->setVisible(isAwaiting);
    showPicture();
}

void PrizeItem::showPicture() {
    _picturePlace->removeChildren();
    const bool isComplete = _progress->getNumPrizesTillSetComplete() <= 0;
    const auto& texture = isComplete                              ? _pictures.complete
                          : _progress->getNumPrizesThisSet() <= 0 ? _pictures.empty
                                                                  : _pictures.collecting;
    if (!texture) return showUnknown();
    const auto picture = GpuHelper::quad2dFromTexture(texture);
    const double room = std::min(_picturePlace->getWidth(), _picturePlace->getHeight());
    const double scale = std::min(1.0, room / std::max(picture->getWidth(), picture->getHeight()));
    picture->setScale(scale, scale);
    const auto middle = create<UIBox>();
    middle->setFixedSize(0, 0);
    middle->getContainer()->addChild(picture);
    _picturePlace->addChild(middle);
}

// Away from its machine.
void PrizeItem::showUnknown() {
    constexpr double FAINT = 0.35;
    const auto emblem = _theme.picture("dialogs.collections.PrizesDialogHeading");
    if (_progress->getNumPrizesThisSet() <= 0) emblem->alpha(FAINT);
    _picturePlace->addChild(emblem);
}

void PrizeItem::collectH() {
    const Hold hold(*this);
    report("prize_collection_collect");
    _progress->collect();
    refresh();
}

void PrizeItem::report(const char* event) const {
    Core::analyticsManager->logEvent(event, Value::object({{"machine_id", _progress->machineProgress().getMachineId()},
                                                           {"symbol_id", _progress->symbolId()}}));
}

}  // namespace client::prizes::views
