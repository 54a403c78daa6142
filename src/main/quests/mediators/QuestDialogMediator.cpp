/*
 * Runs the dialog of one quest card: it turns touches on the view into events, and redraws the
 * view when the models behind it change. The models are only read here; stickers, sorting and
 * replacement are changed by whoever handles the events. When the card is complete, `_isComplete`
 * blocks paging, redrawing of stickers and moves. A short delay then lets the effect play before
 * the loot is asked for, and the dialog closes once the reward has been collected.
 */
#include "main/quests/mediators/QuestDialogMediator.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/events/AppEvent.h"
#include "main/app/events/AppLoadMachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/benefit/TabPageQuestsEvent.h"
#include "main/cheststutorial/moveOn.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestCompleteEvent.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestDisableOnMachineEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/events/QuestReplaceEnableEvent.h"
#include "main/quests/events/QuestReplaceEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/events/RewardEvent.h"
#include "main/quests/helpers/QuestStickerHelper.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/StickerApplicatorEvent.h"
#include "main/stickers/events/StickersEvent.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "main/vibration/VibrateEvent.h"
#include "vq/sfx/Sounds.h"
#include "zel/convert/TimeConvert.h"

namespace client::quests::mediators {

using app::events::AppEvent;
using app::events::AppLoadMachineEvent;
using benefit::BenefitDialogEvent;
using benefit::TabPageQuestsEvent;
using enums::QuestTypesEnum;
using events::QuestCompleteEvent;
using events::QuestDialogEvent;
using events::QuestEvent;
using events::QuestReplaceEvent;
using events::QuestViewEvent;
using stickers::events::StickerApplicatorEvent;
using stickers::events::StickersEvent;
using stickers::models::StickersModel;

void QuestDialogMediator::initialize() {
    listenToView();
    listenToGame();
    // The listeners are already in place here, because showing a card can send an event itself, if
    // its title has no picture.
    if (const Quest shown = card()) show(shown);
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::VIEW, _view.cardId()));
    if (_tutorial.stagesActive()) startTutorial();
}

void QuestDialogMediator::listenToView() {
    _view.navigator().signalPaged.add(this, &QuestDialogMediator::pageH);
    _view.navigator().signalListClicked.add(this, [this] {
        // Opening the list may close this dialog, so the view is held until its own close() has
        // been called.
        const Hold hold(_view);
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::GOALS)));
        _view.close();
    });
    _view.signalSortClicked.add(this, &QuestDialogMediator::sortH);
    _view.signalTitleClicked.add(this, &QuestDialogMediator::titleH);
    _view.signalReplaceClicked.add(this, [this] {
        const Quest shown = card();
        if (shown && !_isComplete) _eventBus.dispatchEvent(QuestReplaceEvent(QuestReplaceEvent::REPLACE, shown));
    });
    _view.signalPostOpen.add(this, [this] {
        if (_tutorial.stagesActive()) _view.applicator().showHand();
        _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPENED, card()));
    });
    _view.applicator().stickerApplySignal.add(this, [this](int slot) { move(false, slot); });
    _view.applicator().stickerRemoveSignal.add(this, [this](int slot) { move(true, slot); });
    _view.applicator().field().shopCartTouchedSignal.add(this, [this] {
        if (_tutorial.stagesActive()) return;
        _eventBus.dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "sticker_applicator", shop::ShopPages::PRIZES));
    });
    _ticks.tickSignal.add(this, &QuestDialogMediator::tick);
}

void QuestDialogMediator::listenToGame() {
    const auto closeH = [this] { _view.close(); };
    const auto showStickersH = [this] { showStickers(); };
    _eventBus.add(QuestEvent::IS_UPDATED, this, &QuestDialogMediator::cardsUpdatedH);
    _eventBus.add(QuestEvent::UPDATE, this, [this](const QuestEvent& event) {
        // The tracking of expiry sends the ids of the cards that have run out. A complete card
        // stays open even if it is among them, as its reward is still to come.
        const bool hasExpired = std::ranges::count(event.expiredQuests, _view.cardId()) > 0;
        if (hasExpired && !_isComplete) _view.close();
    });
    _eventBus.add(StickersEvent::QUEST_STICKERS_UPDATED, this, showStickersH);
    _eventBus.add(shop::events::ShopStickersDataEvent::UPDATED, this, showStickersH);
    _eventBus.add(events::QuestReplaceEnableEvent::UPDATE, this, [this] { showReplace(); });
    _eventBus.add(QuestCompleteEvent::COMPLETE, this, &QuestDialogMediator::completeH);
    _eventBus.add(events::RewardEvent::QUEST_REWARD_COLLECTED, this, closeH);
    _eventBus.add(AppLoadMachineEvent::LOAD_MACHINE, this, closeH);
    _eventBus.add(AppEvent::ATTEMPT_BACK_TO_LOBBY, this, closeH);
}

// It takes the player from the list to his first card, and then to its prizes. He does not leave by himself.
void QuestDialogMediator::startTutorial() {
    _view.disableLeaving();
    cheststutorial::moveOn(_eventBus, _tutorial, cheststutorial::enums::ChestTutorialStageTypeEnum::INTRODUCINGCARD);
}

// A reward that the player did not wait for is announced all the same.
void QuestDialogMediator::destroy() {
    // A delay that is still set means that CREATE_LOOT has not been sent yet.
    if (_lootDelay) createLoot();
    _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::CLOSED));
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::QUEST_VIEW_DIALOG_CLOSED));
}

void QuestDialogMediator::show(const Quest& card) {
    // The view must take the new card first, since the next three steps ask card() for the one on
    // show.
    _view.showCard(*card);
    showStickers();
    showReplace();
    showTime();
    showTitle(*card);
}

void QuestDialogMediator::showTitle(const QuestVO& card) {
    const auto machine = _machines.getThemeDataById(card.machineId);
    const std::string picture = card.type == QuestTypesEnum::ANY_GAME.type
                                    ? "benefits.tabpagequests.any_game_card_heading"
                                    : "machine." + (machine ? machine->getIdName() : "") + ".PayTableHeadingA";
    // The event names the machine and not the card, as the heading belongs to the machine.
    if (_view.showTitle(picture)) return;
    Log::debug(this, "Unable to show game title texture: ", picture);
    _eventBus.dispatchEvent(events::QuestDisableOnMachineEvent(card.machineId));
}

void QuestDialogMediator::showStickers() {
    constexpr std::size_t WORTH_SORTING = 18;
    const Quest shown = card();
    // After completion the stickers are frozen, and a late update of the inventory must not draw
    // them anew.
    if (!shown || _isComplete) return;
    const Stickers inventory = sortedInventory(*shown);
    const std::string order(StickersModel::SORT_TYPES[_stickers.sortType]);
    // Up to 18 stickers the sort label stays empty; from 19 on it names the current order.
    _view.showSort(inventory.size() > WORTH_SORTING ? Core::localString->load(order) : "");
    _view.applicator().updateQuest(*shown, inventory, hintsFor(*shown));
}

Stickers QuestDialogMediator::sortedInventory(const QuestVO& card) const {
    Stickers valid;
    std::ranges::copy_if(_shop.availableStickers, std::back_inserter(valid),
                         [&card](const Sticker& sticker) { return QuestStickerHelper::isValidFor(*sticker, card.id); });
    // Ids are compared as numbers, so 10 comes after 9. This order also settles ties below,
    // because the later sorts are stable: ids 3, 7 and 10 with the counts 2, 2 and 5 become 10, 3,
    // 7 by quantity.
    std::ranges::sort(valid, {}, [](const Sticker& sticker) { return base::number::toInt32(sticker->id); });
    if (_stickers.sortType == StickersModel::BY_NEWEST) {
        std::ranges::stable_sort(valid, std::greater(), [](const Sticker& sticker) {
            // NaN compares false with everything, which would break the ordering that the sort
            // relies on. As 0, such a sticker goes behind those with a later time.
            return std::isnan(sticker->lastTimeObtained) ? 0 : sticker->lastTimeObtained;
        });
    } else if (_stickers.sortType == StickersModel::BY_QUANTITY) {
        std::ranges::stable_sort(valid, std::greater(), [](const Sticker& sticker) { return sticker->num; });
    }
    return valid;
}

stickerapplicator::SlotHints QuestDialogMediator::hintsFor(const QuestVO& card) const {
    const auto machine = _machines.getThemeDataById(card.machineId);
    const auto isForSale = [this, &card](const StickerVO& sticker) {
        const PurchaseStickersVO* const offer = _shop.getPurchaseStickerVoById(sticker.id);
        const Sticker held = _shop.getStickerVOById(sticker.id);
        // With 4 required and 1 applied, 3 are missing: a player who holds 2 is offered the
        // sticker, and one who holds 3 is not.
        const int missing =
            card.getTotalStickersRequiredById(sticker.id) - card.getTotalStickersAppliedById(sticker.id);
        return offer && !offer->isSoldOut() && (!held || held->num < missing);
    };
    return {.machineName = machine ? machine->getMachineName() : "", .isForSale = isForSale};
}

void QuestDialogMediator::showReplace() {
    const Quest shown = card();
    // A card with an end time can't be replaced, whatever the model allows.
    _view.showReplace(shown && _cards.canReplaceCard && shown->endTime == -1);
}

void QuestDialogMediator::showTime() {
    const Quest shown = card();
    if (!shown) return;
    // A card whose end has passed shows zero, not a negative time, until the list is updated. For
    // a card without an end the result is not used.
    const std::int64_t left = std::max<std::int64_t>(0, shown->endTime - _time.serverTimeSec());
    _view.navigator().showTime(
        shown->endTime == -1 ? "" : zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(left)));
}

// A card that takes the place of another stands last.
void QuestDialogMediator::cardsUpdatedH() {
    // A finished card waits for its reward, and the tutorial needs its card to stay, so neither
    // gives way to a new list.
    if (_isComplete || _tutorial.stagesActive()) return;
    if (_cards.quests.empty()) return _view.close();
    show(_cards.quests.back());
}

void QuestDialogMediator::pageH(int step) {
    if (_isComplete || _cards.quests.empty()) return;
    const int count = static_cast<int>(_cards.quests.size());
    // A card that has left the list counts as the first one.
    const int index = std::max(0, _cards.getQuestIndexById(_view.cardId()));
    // The count is added because % keeps the sign of a negative number in C++. With 5 cards, a
    // step of -1 from index 0 gives (0 - 1 + 5) % 5 = 4, the last card; a step of 1 from index 4
    // gives 0.
    const Quest next = _cards.quests[static_cast<std::size_t>((index + step + count) % count)];
    show(next);
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::VIEW, next->id));
}

void QuestDialogMediator::sortH() {
    const auto next = static_cast<StickersModel::SortType>((_stickers.sortType + 1) % StickersModel::SORT_TYPES.size());
    // The sort type is not written here. showStickers() reads it from the model right after, so
    // the handler of this event must have stored it before the dispatch returns.
    _eventBus.dispatchEvent(StickerApplicatorEvent(next));
    showStickers();
}

// It leads to where the card is played.
void QuestDialogMediator::titleH() {
    constexpr double TIP_SECONDS = 2;
    const Quest shown = card();
    if (!shown || _isComplete || _tutorial.stagesActive()) return;
    const auto machine = _machines.getThemeDataById(shown->machineId);
    // This case comes before the checks of the machine, because such a card is not tied to one and
    // leads to the lobby instead.
    if (shown->type == QuestTypesEnum::ANY_GAME.type) {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::LOBBY_TILE_CLICKED));
    } else if (!machine || !machine->isUnlocked()) {
        Gui::touchTip->openTip(Core::localString->load("You need to unlock this game in the lobby first."),
                               TIP_SECONDS);
    } else if (_machines.getCurrentMachineId() != shown->machineId) {
        _eventBus.dispatchEvent(AppLoadMachineEvent(AppLoadMachineEvent::LOAD_MACHINE, shown->machineId));
    }
}

void QuestDialogMediator::move(bool removes, int slot) {
    using vibration::VibrateEvent;
    const Quest shown = card();
    if (!shown || _isComplete) return;
    // The id is read from the required stickers for both directions, since an applied sticker has
    // the same slot number there. A slot outside the card throws.
    const std::string sticker = shown->stickersRequired.at(static_cast<std::size_t>(slot))->id;
    _eventBus.dispatchEvent(
        StickersEvent(removes ? StickersEvent::REMOVE : StickersEvent::APPLY, sticker, shown, slot));
    if (!removes && _vibration.useVibration) _eventBus.dispatchEvent(VibrateEvent(VibrateEvent::ATTEMPT));
}

// The card stays as it is from now on, until its reward has been collected.
void QuestDialogMediator::completeH() {
    constexpr double EFFECT_SECONDS = 1.2;
    // It is not set back, so this dialog can't go on to another card afterwards.
    _isComplete = true;
    // The tick counts this down, and destroy() cuts it short if the dialog goes away sooner.
    _lootDelay.emplace(EFFECT_SECONDS);
    Core::sfxEngine->playQuickSfx(vq::sfx::CardCompleteS);
    _view.applicator().field().freezeStickers();
    _view.applicator().field().playDropFX();
}

void QuestDialogMediator::createLoot() {
    // Cleared before the dispatch: if a listener tears the dialog down, destroy() finds no delay
    // and does not ask for the loot a second time.
    _lootDelay.reset();
    _eventBus.dispatchEvent(QuestCompleteEvent(QuestCompleteEvent::CREATE_LOOT));
}

void QuestDialogMediator::tick(double dt) {
    _view.applicator().tick(dt);
    const std::int64_t now = _time.serverTimeSec();
    // Ticks come more often than the shown time changes, so it is written once for each new server
    // second.
    if (std::exchange(_shownAt, now) != now) showTime();
    if (!_lootDelay) return;
    _lootDelay->tick(dt);
    if (_lootDelay->isComplete()) createLoot();
}

}  // namespace client::quests::mediators
