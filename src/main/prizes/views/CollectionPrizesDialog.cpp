/*
 * Lays out a full-screen page of a title bar, a line of explanation and a grid of prize items,
 * which all read one shared progress object. Its signals lead to refresh(), which updates these
 * views in place and does not rebuild them. A collected set or a completed tier also leaves a
 * Success behind, and close() turns the last one into an offer to share. The views must exist
 * before refresh() runs, so initialise() creates them first and subscribes afterwards.
 */
#include "main/prizes/views/CollectionPrizesDialog.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace client::prizes::views {

namespace {

constexpr double EDGE = 22;  // at both sides
constexpr double TOP = 10;
constexpr double BOTTOM = 14;
constexpr double GAP = 5;
constexpr double INFO_HEIGHT = 22;
constexpr double WIDEST_ITEM = 150;
constexpr double TALLEST_ITEM = 1.4;  // by its width

}  // namespace

CollectionPrizesDialog::CollectionPrizesDialog(std::shared_ptr<data::CollectionUserMachineProgress> progress)
    : _progress(std::move(progress)) {
    _pausesMachine = true;
    enableDefaultClose();
}

void CollectionPrizesDialog::initialise() {
    // Nothing is built or subscribed in this case, so no signal can reach refresh() while the
    // views are null.
    if (isOpenCancelled()) return;
    const double width = Core::screenWidth - 2 * EDGE;
    _titleBar = create<CollectionPrizesTitleBar>(themeHelper(), _textureGroup, _progress, width);
    _info = themeHelper().text(_textureGroup, {}, "CollectionPrizesDialog_info");
    const auto info = with(create<UIBox>(), {_info});
    info->setFixedSize(width, INFO_HEIGHT);
    // The grid gets what the rest leaves over. With a bar of 67, 10 + 67 + 22 + 2 * 5 + 14 = 123
    // is taken, so a screen 640 high leaves 517.
    const double height = Core::screenHeight - TOP - _titleBar->getHeight() - INFO_HEIGHT - 2 * GAP - BOTTOM;
    const auto page = column(GAP, {_titleBar, info, createGrid({width, height})});
    // Makes up for the unequal margins: (10 - 14) / 2 moves the page by -2.
    page->setOffset(0, (TOP - BOTTOM) / 2);
    _progress->signalProgress.add(this, &CollectionPrizesDialog::refresh);
    // Overwrites what a collected set may have put in _success, so the tier's coins are the ones
    // offered for sharing.
    _progress->signalTierComplete.add(this, [this] {
        const data::CollectionTierData& tier = Core::collectionData->getTier(_progress->getNormalisedTier());
        _success = {RequestType::COLLECTIONS_TIER_REWARD, tier.tierNumber, tier.tierCompletionShareCoins};
        refresh();
    });
    Core::collectionUserProgress->getCanGift()->signalUpdated.add(this, &CollectionPrizesDialog::refresh);
    refresh();
    initialiseChrome(page, {.size = ChromeOptions::FULL_SCREEN, .shrinks = true});
}

// Two rows, the longer one above.
std::shared_ptr<UIObject> CollectionPrizesDialog::createGrid(Point size) {
    const std::vector<int>& symbols = _progress->getSlotThemeData()->getPrizeSymbolList();
    // Rounds up, so 7 symbols make 4 columns, with four above and three below. At least 1, or an
    // empty list would divide by zero.
    const std::size_t columns = std::max<std::size_t>((symbols.size() + 1) / 2, 1);
    const double width = std::min(size.x / static_cast<double>(columns), WIDEST_ITEM);
    // With 5 columns on a width of 900, the 180 for each is cut to 150. The height is then 210, or
    // half of the grid if that is less.
    const Point cell{width, std::min(size.y / 2, width * TALLEST_ITEM)};
    const auto rows = std::array{row(0, {}), row(0, {})};
    // The tier is looked up when the signal comes, not when the grid is built, since it may have
    // risen in between.
    const auto collectedH = [this] {
        const data::CollectionTierData& tier = Core::collectionData->getTier(_progress->getNextTier());
        _success = {RequestType::COLLECTIONS_SYMBOL_REWARD, tier.tierNumber, tier.setCompletionShareCoins};
    };
    for (const int symbol : symbols) {
        const auto set = _progress->getSymbolProgress(symbol);
        set->signalCollect.add(this, collectedH, {.top = true});  // it may complete the tier
        const auto item = create<PrizeItem>(themeHelper(), _textureGroup, set, picturesOf(symbol), cell);
        // Before the push the size is the index of this item: of 7 symbols, 0 to 3 go to the first
        // row and 4 to 6 to the second. Counted after the push, the last of 8 would ask for a
        // third row.
        rows[_items.size() / columns]->addChild(item);
        _items.push_back(item);
    }
    const auto grid = column(0, {rows[0], rows[1]});
    grid->setFixedSize(size.x, size.y);
    return grid;
}

// Empty pictures are a valid answer: the item then shows an emblem instead. That happens when no
// machine is open, when another one is, or when it does not know the symbol.
PrizeItem::Pictures CollectionPrizesDialog::picturesOf(int symbolId) const {
    const auto machine = MachineBase::open();
    if (!machine || machine->getPlayableThemeData().getId() != _progress->getMachineId()) return {};
    const auto* const symbol = machine->getSymbolList().getMachineSymbolById(symbolId);
    if (!symbol) return {};
    const auto& pictures = machine->getMachineTextureGroup();
    const auto tile = pictures.findTexture("StaticTile" + symbol->getName());
    const Value scales = pictures.getMetaData("prizeSymbolScale");
    // The scales are keyed by the symbol's id as text. A symbol without an entry gets no scale,
    // and the item fits its picture to the room.
    const Value& scale = scales[base::number::toText(std::int64_t{symbolId})];
    return {.empty = pictures.findTexture("Empty" + symbol->getName()),
            .collecting = tile ? tile : symbol->getStatic(),
            .complete = pictures.findTexture("Complete" + symbol->getName()),
            .scale = scale.isMissing() ? std::nullopt : std::optional(scale.number())};
}

void CollectionPrizesDialog::refresh() {
    _titleBar->refresh();
    _info->setText(describeRewards());
    for (const auto& item : _items) item->refresh();
}

std::string CollectionPrizesDialog::describeRewards() const {
    const auto bright = [](const char* id) { return "<font color='#ff9af0'>" + local(id) + "</font>"; };
    // Must stay in the order of the placeholders below, as the two lists are matched by position.
    const std::vector<std::string> words{bright("Mystery Prize Box"), bright("Mystery Tier Box"), "."};
    const bool hasTierReward = _progress->getTier() < Core::collectionData->getNumTiers();
    Core::localString->load(hasTierReward ? "Complete a set to win a {Mystery Prize Box}. Complete all sets to win a "
                                            "{Mystery Tier Box}{.}"
                                          : "Complete a set to win a {Mystery Prize Box}");
    return Core::localString->replaceStrings(words, {"{Mystery Prize Box}", "{Mystery Tier Box}", "{.}"});
}

void CollectionPrizesDialog::close() {
    // Emptied before the offer is made, so closing again does not ask a second time.
    if (const auto success = std::exchange(_success, std::nullopt)) offerSharing(*success);
    ChromeUIDialog::close();
}

void CollectionPrizesDialog::offerSharing(const Success& success) const {
    const bool isWorthIt =
        success.coins > 0 && Core::requestOutManager->getRewardAmount(success.requestType, success.tier) > 0;
    if (!isWorthIt || !Dialog::canShare()) return;
    const std::string question = Core::localString->loadCurrency(
        "Celebrate and share {number} free extra coins with your friends?", static_cast<double>(success.coins));
    const auto dialog = Dialog::openVar(local("You're doing well! Keep it up!"), question,
                                        {{local("Share coins with friends"), "facebookBlue"}, {local("Skip")}});
    // The handler lives in the dialog's own signal, so it holds a plain pointer; a shared one
    // would keep the dialog alive through itself. The success is copied because this page is
    // closing. Button 0 is the first in the list above, the one that shares.
    dialog->signalPreClose.addOnce(dialog.get(), [success, asked = dialog.get()] {
        if (asked->getButtonClicked() == 0) Dialog::openInviteAppFriends(success.requestType, {}, success.tier);
    });
}

// What he has left uncollected the last time.
void CollectionPrizesDialog::endOpen() {
    ChromeUIDialog::endOpen();
    // initialise() has subscribed to signalTierComplete by now, so a completion signalled during
    // this check is recorded for sharing too.
    if (isOpen()) _progress->checkTierComplete();
}

}  // namespace client::prizes::views
