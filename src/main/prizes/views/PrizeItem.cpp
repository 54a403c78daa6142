/*
 * Draws one card with a picture and a foot, and rebuilds the contents of both from _progress on
 * each refresh(). The foot holds the collect button, the word for a collected set, or a counter
 * with an ask button where sharing is possible. Clicks lead to collecting, asking friends or a tip
 * about the wait. The texts and the collect button are made in setUp(), so refresh() must not run
 * before it.
 */
#include "main/prizes/views/PrizeItem.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::prizes::views {

namespace {

constexpr double CARD_SLICE = 15;
constexpr double MARGIN = 3;
constexpr double FOOT = 40;  // below the picture
constexpr double FOOT_GAP = 8;

// "1 hour 1 minute", "59 seconds"
std::string describeTime(std::int64_t seconds) {
    const auto words = [](const char* one, const char* more, std::int64_t number) {
        return Core::localString->loadNumber(number == 1 ? one : more, static_cast<double>(number));
    };
    if (seconds < 60) return words("{number} second", "{number} seconds", seconds);
    // Whole units only, the rest is dropped: 119 seconds give "1 minute". For 3660, 61 % 60 leaves
    // 1 minute beside the 1 hour, and 7200 gives "2 hours 0 minutes".
    const std::string minutes = words("{number} minute", "{number} minutes", seconds / 60 % 60);
    return seconds < 3600 ? minutes : words("{number} hour", "{number} hours", seconds / 3600) + " " + minutes;
}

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
    // A cell of 150 by 210 leaves 150 - 12 = 138 by 210 - 6 - 40 = 164 for the picture.
    _picturePlace->setFixedSize(getWidth() - 4 * MARGIN, getHeight() - 2 * MARGIN - FOOT);
    _picturePlace->attachTop(MARGIN);
    _counter = _theme.text(_textureGroup, {}, "PrizeItem_counter");
    _collected = _theme.text(_textureGroup, Core::localString->load("COLLECTED"), "PrizeItem_collected");
    _collectButton = _theme.button(_textureGroup, Core::localString->load("COLLECT"),
                                   {.mode = DefaultButtonModes::EARN, .id = ButtonIDs::PRIZEITEM_COLLECT_BTN});
    // Connected once, as this button is kept and merely taken out of the foot and put back by
    // refresh(). The ask button is made anew each time.
    _collectButton->signalClicked.add(this, &PrizeItem::collectH);
    _foot->setGap(FOOT_GAP);
    _foot->setFixedHeight(FOOT);
    _foot->attachBottom(MARGIN);
    with(sharedFrom(this), {card, _picturePlace, _foot});
    refresh();
}

void PrizeItem::refresh() {
    const int held = _progress->getNumPrizesThisSet();
    const int lacking = _progress->getNumPrizesTillSetComplete();
    _foot->removeChildren();
    // Tested first, so that a set awaiting collection gets its button even when nothing is
    // lacking.
    if (_progress->isAwaitingCollection()) {
        _foot->addChild(_collectButton->getUI());
    } else if (lacking <= 0) {
        _foot->addChild(_collected);
    } else {
        // The size of the set is the sum of both numbers: 3 held and 2 lacking read "3/5".
        _counter->setText(std::to_string(held) + "/" + std::to_string(held + lacking));
        _foot->addChild(_counter);
        if (Dialog::canShare()) _foot->addChild(createAskButton()->getUI());
    }
    showPicture();
}

// After he has asked, the player waits a while.
std::shared_ptr<IButton> PrizeItem::createAskButton() {
    // Read once for both the look and the handler, so they agree. A change shows only after the
    // next refresh(). The disabled look does not stop clicks here: they lead to tellWait().
    const bool mayAsk = Core::collectionUserProgress->isAskFriendsEnabled();
    const auto button = _theme.button(_textureGroup, Core::localString->load("ASK"),
                                      {.mode = mayAsk ? DefaultButtonModes::STANDARD : DefaultButtonModes::DISABLED,
                                       .id = ButtonIDs::PRIZEITEM_ASK_BTN});
    button->signalClicked.add(this, mayAsk ? &PrizeItem::askH : &PrizeItem::tellWait);
    return button;
}

void PrizeItem::showPicture() {
    _picturePlace->removeChildren();
    const bool isComplete = _progress->getNumPrizesTillSetComplete() <= 0;
    // Completeness is tested before emptiness, so a set that lacks nothing gets the complete
    // picture whatever number is held.
    const auto& texture = isComplete                              ? _pictures.complete
                          : _progress->getNumPrizesThisSet() <= 0 ? _pictures.empty
                                                                  : _pictures.collecting;
    if (!texture) return showUnknown();
    const auto picture = GpuHelper::quad2dFromTexture(texture);
    const double room = std::min(_picturePlace->getWidth(), _picturePlace->getHeight());
    // Shrinks but never enlarges: in a room of 138 a picture of 276 by 200 gets 0.5, and one of
    // 100 by 100 stays at 1. A scale from the machine's package is used instead as it is, without
    // regard to the room.
    const double fitting = std::min(1.0, room / std::max(picture->getWidth(), picture->getHeight()));
    const double scale = _pictures.scale.value_or(fitting);
    picture->setScale(scale, scale);
    const auto middle = create<UIBox>();
    // The picture hangs in the container of a box without size, so the layout places a point and
    // does not reckon with the picture's extent.
    middle->setFixedSize(0, 0);
    middle->getContainer()->addChild(picture);
    _picturePlace->addChild(middle);
}

// Away from its machine.
void PrizeItem::showUnknown() {
    constexpr double FAINT = 0.35;
    const auto emblem = _theme.picture("dialogs.collections.PrizesDialogHeading");
    // Faint while he holds none, so that an empty set still differs from a started one without the
    // machine's pictures.
    if (_progress->getNumPrizesThisSet() <= 0) emblem->alpha(FAINT);
    _picturePlace->addChild(emblem);
}

void PrizeItem::collectH() {
    // Collecting may run handlers outside this item, as the dialog listens to the same progress,
    // and refresh() still has to follow. The hold covers all of it.
    const Hold hold(*this);
    report("prize_collection_collect");
    _progress->collect();
    refresh();
}

void PrizeItem::askH() {
    const data::CollectionUserMachineProgress& machine = _progress->machineProgress();
    report("prize_collection_ask");
    if (Core::localMode) {
        Dialog::openFBLoadingDialog();
    } else {
        // The request is for the tier that the machine's collection works towards, not the one
        // already reached.
        Dialog::openAskForPrizes(machine.getMachineId(), _progress->symbolId(),
                                 Core::collectionData->getTier(machine.getNextTier()));
    }
}

void PrizeItem::tellWait() {
    constexpr double TIP_SECONDS = 2;
    // Rounded up, so that 0.2 seconds left read as "1 second" and not as none.
    const double seconds = std::ceil(Seconds(Core::collectionUserProgress->getTimeTillAskFriendsEnabled()).count());
    // The wait may have run out since the button was made; there is nothing to tell then.
    if (seconds <= 0) return;
    const std::string time = describeTime(base::number::toInt64(seconds));
    Gui::touchTip->openTip(Core::localString->loadString("You can ask again in {string_time}", time, "{string_time}"),
                           TIP_SECONDS);
}

// Both events carry the same two ids, so they can be matched by machine and symbol.
void PrizeItem::report(const char* event) const {
    Core::analyticsManager->logEvent(event, Value::object({{"machine_id", _progress->machineProgress().getMachineId()},
                                                           {"symbol_id", _progress->symbolId()}}));
}

}  // namespace client::prizes::views
