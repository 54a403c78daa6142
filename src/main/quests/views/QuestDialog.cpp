#include "main/quests/views/QuestDialog.h"

#include "main/Core.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/views/QuestRewards.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::quests::views {

using ui::components::subpages::navigation::SwipeNavigationHelper;
using zel::ui::text::TextDynamicProperties;

void QuestDialog::initialise() {
    constexpr double EDGE = 26;
    constexpr double GAP = 8;
    const double width = Core::screenWidth - 2 * EDGE;
    enableDefaultClose();
    _applicator = create<stickerapplicator::StickerApplicator>(_textureGroup, themeHelper(), width);
    initialiseChrome(column(GAP, {createNavigator(width), createInfo(width), _applicator}),
                     {.size = ChromeOptions::FULL_SCREEN});
}

std::shared_ptr<UIObject> QuestDialog::createNavigator(double width) {
    constexpr double GAP = 6;
    constexpr double HEIGHT = 54;
    constexpr double CLOSE_BUTTON = 42;
    constexpr double TIME_WIDTH = 92;
    constexpr double SLICE = 19;
    const auto list = button("", [this] { signalListClicked.dispatch(); },
                             {.mode = DefaultButtonModes::SOCIAL,
                              .id = ButtonIDs::QUEST_NAVIGATOR_SETTINGS_BUTTON,
                              .types = {SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_SETTINGS}});
    const auto arrow = [this](std::string_view id, int step) {
        return button("", [this, step] { signalPaged.dispatch(step); },
                      {.mode = DefaultButtonModes::PURCHASE,
                       .id = id,
                       .types = {SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_ARROW}});
    };
    const auto previous = arrow(ButtonIDs::QUEST_NAVIGATOR_PREV_BUTTON, -1);
    const auto next = arrow(ButtonIDs::QUEST_NAVIGATOR_NEXT_BUTTON, 1);
    next->getUI()->setScale(-1, 1);  // the same arrow, the other way
    next->getUI()->setOffset(next->getUI()->getWidth(), 0);

    const double buttons = list->getUI()->getWidth() + 2 * previous->getUI()->getWidth();
    const double fieldWidth = width - buttons - CLOSE_BUTTON - 4 * GAP;
    const auto line = [&](std::string_view style) {
        const auto made =
            themeHelper().text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = style, .dynamic = true});
        made->setDynamicProperty(TextDynamicProperties::SCALE_X_TEXT_FIT, fieldWidth - 2 * TIME_WIDTH);
        return made;
    };
    _name = line(TextStyleIDs::QUEST_NAVIGATOR_TOP_TEXT);
    _description = line(TextStyleIDs::QUEST_NAVIGATOR_BOTTOM_TEXT);
    _time = themeHelper().text(
        _textureGroup, "",
        {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::QUEST_NAVIGATOR_TIMER_TEXT, .dynamic = true});
    _hourglass = themeHelper().picture("benefits.HourGlass");
    const auto timer = row(3, {_hourglass, _time});
    timer->attachRight(GAP * 2);
    const auto field = with(create<UIBox>(), {IThemeHelper::nineSlice("listview.ListItemContainer", SLICE),
                                              column(0, {_name, _description}), timer});
    field->setFixedSize(fieldWidth, HEIGHT);
    _swipes = create<SwipeNavigationHelper>(*field->getDisplay());
    _swipes->signalSwipedLeft.add(this, [this] { signalPaged.dispatch(-1); });
    _swipes->signalSwipedRight.add(this, [this] { signalPaged.dispatch(1); });
    return row(GAP, {list, previous, field, next, create<UISpacer>(CLOSE_BUTTON)});
}

std::shared_ptr<UIObject> QuestDialog::createInfo(double width) {
    constexpr double HEIGHT = 44;
    constexpr double GAP = 8;
    _title->attachLeft();
    _title->getDisplay()->setTouch(true);
    _title->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalTitleClicked.dispatch();
    });
    _sortButton = button(" ", [this] { signalSortClicked.dispatch(); },
                         {.mode = DefaultButtonModes::SOCIAL,
                          .contexts = {StyleContextTypes::UI_SMALL},
                          .id = ButtonIDs::STICKER_APPLICATOR_SORT_BUTTON});
    _replaceButton = button(
        "", [this] { signalReplaceClicked.dispatch(); },
        {.id = ButtonIDs::STICKER_APPLICATOR_REPLACE_BUTTON, .types = {SpecialisedButtonTypes::ICON_CARD_REPLACE}});
    const auto buttons = row(GAP, {_rewards, _sortButton, _replaceButton});
    buttons->attachRight();
    const auto info = with(create<UIBox>(), {_title, buttons});
    info->setFixedSize(width, HEIGHT);
    return info;
}

void QuestDialog::showCard(const QuestVO& card, const std::string& machineIdName, bool canBeReplaced) {
    _cardId = card.id;
    _name->setText(card.name);
    _description->setText(card.description);
    _rewards->removeChildren();
    _rewards->addChild(createRewards(_textureGroup, themeHelper(), TextStyleIDs::QUEST_DIALOG_REWARD_ITEMS_TEXT,
                                     card.coinValue, card.gemValue, card.stickerValue));
    _replaceButton->getUI()->setVisible(canBeReplaced);
    showTitle(machineIdName, card.type == enums::QuestTypesEnum::ANY_GAME.type);
}

void QuestDialog::showTitle(const std::string& machineIdName, bool fitsAnyGame) {
    _title->removeChildren();
    const std::string picture =
        fitsAnyGame ? "benefits.tabpagequests.any_game_card_heading" : "machine." + machineIdName + ".PayTableHeadingA";
    if (const auto texture = IThemeHelper::globalGuiTextureGroup().getTextureId(picture, false)) {
        _title->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(texture)));
    } else {
        Log::debug(this, "Unable to show game title texture: ", picture);
    }
}

void QuestDialog::showTime(const std::string& left) {
    _hourglass->setVisible(!left.empty());
    _time->setText(left);
}

void QuestDialog::showSort(const std::string& order) {
    _sortButton->getUI()->setVisible(!order.empty());
    _sortButton->setDynamicProperty(ButtonDynamicProperties::LABEL_TEXT, order);
}

void QuestDialog::tick(double dt) {
    const Hold hold(*this);
    ChromeUIDialog::tick(dt);
    _applicator->tick(dt);
    _second += dt;
    if (_second < 1) return;
    _second = 0;
    signalSecond.dispatch();
}

}  // namespace client::quests::views
