/*
 * Builds the page of one card from three rows: the navigator, a line with title, rewards and
 * buttons, and the sticker applicator. Clicks leave as signals, and the show methods put in what
 * they are given, so the dialog itself decides nothing about the cards. initialise() has to run
 * before those methods, as it creates the navigator and the buttons that they use. The sort and
 * replace buttons live on while they are out of sight; two flags say which of them are in the row.
 */
#include "main/quests/views/QuestDialog.h"

#include "main/Core.h"
#include "main/cheststutorial/hints.h"
#include "main/quests/views/QuestRewards.h"

namespace client::quests::views {

void QuestDialog::initialise() {
    constexpr double EDGE = 26;
    const double width = Core::screenWidth - 2 * EDGE;
    enableDefaultClose();
    _navigator = create<QuestNavigator>(_textureGroup, themeHelper(), width);
    _applicator = create<stickerapplicator::StickerApplicator>(_textureGroup, themeHelper(), width);
    const auto info = createInfo(width);
    // The info row is created first because the hints below are hung onto it, not onto the page.
    with(_page, {_navigator, info, _applicator});
    initialiseChrome(_page, {.size = ChromeOptions::FULL_SCREEN, .shrinks = true});
    for (const auto* hint :
         {&ChestTutorialUnStagedLocalHintsEnum::CARD_HEADER, &ChestTutorialUnStagedLocalHintsEnum::ANYCARD_HEADER}) {
        info->addChild(
            themeHelper().styled(cheststutorial::createHint(*hint), UIObjectIDs::QUEST_DIALOG_UNSTAGED_TUTORIAL));
    }
    _page->bringToTop(*info);  // they hang over the card
}

void QuestDialog::resizeH() {
    constexpr double LOWEST = 450;  // screen
    constexpr double TIGHT = 8;
    constexpr double SPREAD = 0.2;  // of the room that a higher one has
    // Up to a height of 450 the gap stays at 8; at 600 it is 8 + 150 * 0.2 = 38.
    _page->setGap(TIGHT + std::max(0.0, Core::screenHeight - LOWEST) * SPREAD);
    ChromeUIDialog::resizeH();
}

std::shared_ptr<UIBox> QuestDialog::createInfo(double width) {
    constexpr double HEIGHT = 44;
    constexpr double GAP = 8;
    _title->attachLeft();
    _title->getDisplay()->setTouch(true);
    _title->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        // Touches of other kinds, such as swipes, arrive here too and must not count as a click.
        if (event.getType() == SwipeEvent::CLICK) signalTitleClicked.dispatch();
    });
    // Both buttons are made here but not placed; _actions stays empty until showSort() or
    // showReplace() calls for one.
    _sortButton = button(" ", [this] { signalSortClicked.dispatch(); },
                         {.mode = DefaultButtonModes::SOCIAL,
                          .contexts = {StyleContextTypes::UI_SMALL},
                          .id = ButtonIDs::STICKER_APPLICATOR_SORT_BUTTON});
    _replaceButton = button(
        "", [this] { signalReplaceClicked.dispatch(); },
        {.id = ButtonIDs::STICKER_APPLICATOR_REPLACE_BUTTON, .types = {SpecialisedButtonTypes::ICON_CARD_REPLACE}});
    _actions->setGap(GAP);
    const auto right = row(2 * GAP, {row(GAP, {createRewardLabels(), _rewards}), _actions});
    right->attachRight();
    const auto info = with(create<UIBox>(), {_title, right});
    info->setFixedSize(width, HEIGHT);
    return info;
}

std::shared_ptr<UIObject> QuestDialog::createRewardLabels() {
    constexpr double LINE_WIDTH = 2;
    constexpr double LINE_HEIGHT = 30;
    constexpr double GAP = 8;
    // Negative, to pull the two lines of text closer together.
    constexpr double LINES_GAP = -6;
    const auto label = [this](const char* words) {
        return themeHelper().text(_textureGroup, local(words), TextStyleIDs::QUEST_DIALOG_REWARD_TEXT);
    };
    const auto labels = column(LINES_GAP, {label("Completion"), label("Rewards")});
    labels->setAlignH(UIObject::RIGHT);
    const auto line = create<UIQuad>(GpuHelper::colorQuad(*_textureGroup, ACCENT, 0.6));
    line->setFixedSize(LINE_WIDTH, LINE_HEIGHT);
    return row(GAP, {labels, line});
}

void QuestDialog::showCard(const QuestVO& card) {
    // From here on cardId() names the new card, so whoever looks a card up by it gets this one.
    // Title, time and buttons are not touched and need their own calls.
    _cardId = card.id;
    _navigator->updateInfo(card.name, card.description);
    _rewards->removeChildren();
    _rewards->addChild(createRewards(_textureGroup, themeHelper(), TextStyleIDs::QUEST_DIALOG_REWARD_ITEMS_TEXT,
                                     card.coinValue, card.gemValue, card.stickerValue));
}

bool QuestDialog::showTitle(const std::string& picture) {
    // The old title goes even if the new picture is missing, so a card never stands under the
    // title of another; the caller learns of the gap from the result.
    _title->removeChildren();
    const auto texture = IThemeHelper::globalGuiTextureGroup().getTextureId(picture, false);
    if (texture) _title->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(texture)));
    return texture != nullptr;
}

void QuestDialog::showReplace(bool isPossible) {
    // exchange() stores the new value and returns the old one, so the row is rebuilt on a change
    // and not at every call.
    if (std::exchange(_canReplace, isPossible) != isPossible) placeButtons();
}

void QuestDialog::showSort(const std::string& order) {
    // An empty order leaves the old label alone, as the button is about to go anyway.
    if (!order.empty()) _sortButton->setDynamicProperty(ButtonDynamicProperties::LABEL_TEXT, order);
    // True exactly when the flag changes, since its new value is the opposite of order.empty().
    // With the button hidden, an order gives false == false and the row is rebuilt; with it shown
    // already, true == false leaves the row alone and just the label is new.
    if (std::exchange(_canSort, !order.empty()) == order.empty()) placeButtons();
}

void QuestDialog::placeButtons() {
    // Cleared and filled anew, so that sorting stands before replacing whichever became possible
    // first.
    _actions->removeChildren();
    if (_canSort) _actions->addChild(_sortButton->getUI());
    if (_canReplace) _actions->addChild(_replaceButton->getUI());
}

void QuestDialog::disableLeaving() {
    _navigator->disable();
    setCloseEnabled(false);
    // Turned off as objects, not through the flags, so a later placeButtons() can still show them
    // but does not wake them. Nothing in this class turns them on again.
    for (const auto& action : {_sortButton, _replaceButton}) {
        action->setActive(false);
        action->enabled(false);
    }
}

}  // namespace client::quests::views
