#include "main/quests/mediators/QuestDialogMediator.h"

#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/TabPageQuestsEvent.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestCompleteEvent.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/events/QuestReplaceEnableEvent.h"
#include "main/quests/events/QuestReplaceEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/events/RewardEvent.h"
#include "main/quests/helpers/QuestStickerHelper.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/StickersEvent.h"
#include "main/vibration/VibrateEvent.h"
#include "vq/sfx/Sounds.h"
#include "zel/convert/TimeConvert.h"

namespace client::quests::mediators {

using benefit::BenefitDialogEvent;
using benefit::TabPageQuestsEvent;
using events::QuestCompleteEvent;
using events::QuestDialogEvent;
using events::QuestEvent;
using events::QuestViewEvent;
using stickers::events::StickersEvent;
using stickers::models::StickersModel;

void QuestDialogMediator::initialize() {
    listen();
    if (const Quest shown = card()) show(shown);
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::VIEW, _view.cardId()));
}

void QuestDialogMediator::listen() {
    _view.signalPaged.add(this, &QuestDialogMediator::pageH);
    _view.signalSortClicked.add(this, &QuestDialogMediator::sortH);
    _view.signalTitleClicked.add(this, &QuestDialogMediator::titleH);
    _view.signalSecond.add(this, [this] { showTime(); });
    _view.signalReplaceClicked.add(this, [this] {
        if (const Quest shown = card())
            _eventBus.dispatchEvent(events::QuestReplaceEvent(events::QuestReplaceEvent::REPLACE, shown));
    });
    _view.signalListClicked.add(this, [this] {
        const Hold hold(_view);
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, "TabPageQuests"));
        _view.close();
    });
    _view.applicator().stickerApplySignal.add(this, [this](int slot) { move(false, slot); });
    _view.applicator().stickerRemoveSignal.add(this, [this](int slot) { move(true, slot); });

    _view.applicator().shopCartTouchedSignal.add(this, [this] {
        _eventBus.dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "sticker_applicator", shop::ShopPages::PRIZES));
    });

    _eventBus.add(QuestEvent::IS_UPDATED, this, [this] { refresh(); });
    _eventBus.add(StickersEvent::QUEST_STICKERS_UPDATED, this, [this] { showStickers(card()); });
    _eventBus.add(shop::events::ShopStickersDataEvent::UPDATED, this, [this] { showStickers(card()); });
    _eventBus.add(events::QuestReplaceEnableEvent::UPDATE, this, [this] { refresh(); });
    _eventBus.add(QuestCompleteEvent::COMPLETE, this, &QuestDialogMediator::completeH);
    _eventBus.add(events::RewardEvent::QUEST_REWARD_COLLECTED, this, [this] { _view.close(); });
}

// A reward that the player did not wait for is announced all the same.
void QuestDialogMediator::destroy() {
    if (_secondsToLoot) createLoot();
    _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::CLOSED));
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::QUEST_VIEW_DIALOG_CLOSED));
}

void QuestDialogMediator::show(const Quest& card) {
    const auto machine = _machines.getThemeDataById(card->machineId);
    _view.showCard(*card, machine ? machine->getIdName() : "", _cards.canReplaceCard && card->endTime == -1);
    showStickers(card);
    showTime();
}

void QuestDialogMediator::showStickers(const Quest& card) {
    constexpr std::size_t WORTH_SORTING = 18;
    if (!card || _isComplete) return;
    Stickers valid;
    std::ranges::copy_if(_shop.availableStickers, std::back_inserter(valid), [&card](const Sticker& sticker) {
        return sticker->num > 0 && QuestStickerHelper::isValidFor(*sticker, card->id);
    });
    const auto byId = [](const Sticker& sticker) { return base::number::toInt32(sticker->id); };
    std::ranges::sort(valid, {}, byId);
    if (_stickers.sortType == 0) {
        std::ranges::stable_sort(valid, std::greater(), [](const Sticker& sticker) {
            return std::isnan(sticker->lastTimeObtained) ? 0 : sticker->lastTimeObtained;
        });
    } else if (_stickers.sortType == 2) {
        std::ranges::stable_sort(valid, std::greater(), [](const Sticker& sticker) { return sticker->num; });
    }
    const std::string order(StickersModel::SORT_TYPES[_stickers.sortType]);
    _view.showSort(valid.size() > WORTH_SORTING ? Core::localString->load(order) : "");
    _view.applicator().updateQuest(*card, std::move(valid));
}

void QuestDialogMediator::showTime() {
    if (_secondsToLoot && --*_secondsToLoot <= 0) return createLoot();
    const Quest shown = card();
    if (!shown) return;
    const std::int64_t left = std::max<std::int64_t>(0, shown->endTime - _time.serverTimeSec());
    _view.showTime(shown->endTime == -1 ? ""
                                        : zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(left)));
}

// The card may have gone: it has run out, or another has taken its place, which stands last.
void QuestDialogMediator::refresh() {
    if (_isComplete) return;
    if (_cards.quests.empty()) return _view.close();
    const Quest shown = card();
    show(shown ? shown : _cards.quests.back());
}

void QuestDialogMediator::pageH(int step) {
    if (_isComplete || _cards.quests.empty()) return;
    const int count = static_cast<int>(_cards.quests.size());
    const int index = std::max(0, _cards.getQuestIndexById(_view.cardId()));
    const Quest next = _cards.quests[static_cast<std::size_t>((index + step + count) % count)];
    show(next);
    _eventBus.dispatchEvent(QuestViewEvent(QuestViewEvent::VIEW, next->id));
}

void QuestDialogMediator::sortH() {
    _stickers.sortType = (_stickers.sortType + 1) % StickersModel::SORT_TYPES.size();
    _store.setData(StickersModel::SORT_COOKIE_NAME, std::string(StickersModel::SORT_TYPES[_stickers.sortType]));
    showStickers(card());
}

void QuestDialogMediator::titleH() {
    const Quest shown = card();
    if (!shown || _isComplete) return;
    const Hold hold(*this);
    const auto machine = _machines.getThemeDataById(shown->machineId);
    _view.close();
    if (shown->type == enums::QuestTypesEnum::ANY_GAME.type) {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::LOBBY_TILE_CLICKED));
    } else {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::MACHINE_TILE_CLICKED, shown->machineId,
                                                   machine && machine->isUnlocked()));
    }
}

void QuestDialogMediator::move(bool removes, int slot) {
    using vibration::VibrateEvent;
    const Quest shown = card();
    if (!shown || _isComplete) return;
    const std::string sticker = shown->stickersRequired.at(static_cast<std::size_t>(slot))->id;
    _eventBus.dispatchEvent(
        StickersEvent(removes ? StickersEvent::REMOVE : StickersEvent::APPLY, sticker, shown, slot));
    if (!removes) _eventBus.dispatchEvent(VibrateEvent(VibrateEvent::ATTEMPT));
}

void QuestDialogMediator::completeH() {
    _isComplete = true;
    _secondsToLoot = 2;
    Core::sfxEngine->playQuickSfx(vq::sfx::CardCompleteS);
    _view.applicator().disableStickersDraggingOffCard();
    _view.applicator().playDropFX();
}

void QuestDialogMediator::createLoot() {
    _secondsToLoot.reset();
    _eventBus.dispatchEvent(QuestCompleteEvent(QuestCompleteEvent::CREATE_LOOT));
}

}  // namespace client::quests::mediators
