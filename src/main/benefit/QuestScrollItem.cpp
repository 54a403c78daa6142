/*
 * Builds and animates one row of the goal list, and the header that stands above a group of rows.
 * A row keeps its card for life while its State can be replaced: update() stores the new one and
 * refills _content, leaving the background and the label for new cards untouched. Clicks leave
 * through two signals that carry the card, so what happens next is up to the listener. The icon
 * loop and the sliding label move only while the owner calls tick().
 */
#include "main/benefit/QuestScrollItem.h"

#include "main/Core.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/views/QuestRewards.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "zel/convert/TimeConvert.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::benefit {

using quests::enums::QuestTypesEnum;
using zel::ui::text::TextDynamicProperties;

namespace {

constexpr double TILE_WIDTH = 108;
constexpr double ROW_GAP = 8;
constexpr double ROW_SLICE = 19;

}  // namespace

QuestScrollItem::QuestScrollItem(Quest card, State state, std::shared_ptr<TextureGroup> textureGroup,
                                 const IThemeHelper& theme, double width)
    : _card(std::move(card)), _state(std::move(state)), _textureGroup(std::move(textureGroup)), _theme(theme) {
    setFixedSize(width, HEIGHT);
}

// The background and the label are added here once, outside _content, so build() can empty
// _content as often as it likes without losing them.
void QuestScrollItem::setUp() {
    id = "Goal_" + std::to_string(_card->id);
    _content->setFixedSize(getWidth(), HEIGHT);
    addChild(IThemeHelper::nineSlice(isPlaceholder() ? "listview.ListItemContainerGreen" : "listview.ListItemContainer",
                                     ROW_SLICE));
    addChild(_content);
    build();
    if (_card->isNew) addNewLabel();
}

void QuestScrollItem::update(State state) {
    _state = std::move(state);
    build();
}

// The card is shared, not copied, so clearing isNew also reaches other holders of it: a row built
// later from the same card gets no label. _newLabel is null if the card wasn't new at setUp().
void QuestScrollItem::viewed() {
    _card->isNew = false;
    if (_newLabel) _newLabel->setVisible(false);
}

void QuestScrollItem::build() {
    _content->removeChildren();
    // createActions() makes this icon only for a card that can be filled. Without the reset,
    // tick() would go on driving an icon that has just left the row.
    _readyIcon.reset();
    const auto tile = with(create<UIBox>(), {createTile()});
    tile->setFixedSize(TILE_WIDTH, HEIGHT);
    tile->attachLeft(2);
    _content->addChild(tile);
    // Stays 0 for a placeholder, which has no stickers or button, so its text may use that room as
    // well.
    double actionsWidth = 0;
    if (!isPlaceholder()) {
        const auto actions = createActions();
        actions->attachRight(ROW_GAP);
        actionsWidth = actions->getWidth() + ROW_GAP;
        _content->addChild(actions);
    }
    // The actions have to be built first, since their width decides what is left for the text. In
    // a row 600 wide with actions of 150, actionsWidth is 158 and the text gets 600 - 108 - 158 -
    // 24 = 310. It then runs from 116 to 426, and the actions start at 442.
    const auto info = createInfo(getWidth() - TILE_WIDTH - actionsWidth - 3 * ROW_GAP);
    info->attachLeft(TILE_WIDTH + ROW_GAP);
    _content->addChild(info);
}

std::shared_ptr<UIObject> QuestScrollItem::createTile() {
    if (isPlaceholder()) return _theme.picture("stickers.AchievementTick");
    const bool fitsAnyGame = _card->type == QuestTypesEnum::ANY_GAME.type;
    // Without a texture there is nothing to show or click, but build() still gives the empty box
    // the full TILE_WIDTH, so the texts of all rows start at the same place.
    if (!fitsAnyGame && !_state.tile) return create<UIBox>();
    const auto tile = fitsAnyGame
                          ? _theme.picture("benefits.tabpagequests.any_game", UIObjectIDs::QUEST_ITEM_ANY_GAME_TILE)
                          : _theme.styled(create<UIQuad>(GpuHelper::quad2dFromTexture(_state.tile)),
                                          UIObjectIDs::QUEST_ITEM_MACHINE_TILE);
    tile->id = "GoalTile";
    tile->getDisplay()->setTouch(true);
    tile->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        // The signal carries other swipe events too; they are passed over, so dragging the list by
        // a tile doesn't count as a click.
        if (event.getType() == SwipeEvent::CLICK) signalTileClicked.dispatch(_card);
    });
    // The handler is connected before this point, so being locked adds the padlock but doesn't
    // disconnect the tile. A listener has to look at the lock itself.
    if (!_state.isLocked) return tile;
    return with(create<UIBox>(), {tile, createPadlock()});
}

std::shared_ptr<UIObject> QuestScrollItem::createPadlock() const {
    const auto padlock =
        create<AtlasAnimation2d>(IThemeHelper::globalGuiTextureGroup().getAnimation("UnlockingTilePadlockAnim"), false);
    // Stands still as a plain picture: the row keeps no pointer to it and doesn't tick it.
    padlock->stop();
    const auto place = with(create<UIBox>(), {create<UIBox>(padlock)});
    place->setFixedSize(0, 0);
    return place;
}

std::shared_ptr<UIObject> QuestScrollItem::createInfo(double width) const {
    const auto info = create<UIVBox>();
    info->setAlignH(LEFT);
    const auto line = [&](const std::string& label, std::string_view style) {
        const auto made = _theme.text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = style, .dynamic = true});
        // The text starts out empty and gets its label last, so the width limit is already set
        // when the label arrives.
        made->setDynamicProperty(TextDynamicProperties::SCALE_X_TEXT_FIT, width);
        made->setText(label);
        return made;
    };
    const auto words = with(create<UIHBox>(), {line(_card->name, TextStyleIDs::QUEST_ITEM_DESCRIPTION)});
    words->setGap(ROW_GAP);
    if (isPlaceholder()) words->addChild(line(_card->description, TextStyleIDs::QUEST_ITEM_REWARDS));
    return with(info, {words, createRewards()});
}

std::shared_ptr<UIObject> QuestScrollItem::createRewards() const {
    const auto rewards = create<UIHBox>();
    rewards->setGap(ROW_GAP);
    with(rewards, {_theme.text(_textureGroup, Core::localString->load("Rewards"), TextStyleIDs::QUEST_ITEM_REWARDS)});
    if (isPlaceholder()) {  // nobody knows yet what the next ones pay
        return with(rewards, {_theme.text(_textureGroup, "?", TextStyleIDs::QUEST_ITEM_COINS_VALUE),
                              _theme.picture("shop.tabPageCoins.Coin")});
    }
    return with(rewards, {quests::views::createRewards(_textureGroup, _theme, TextStyleIDs::QUEST_ITEM_COINS_VALUE,
                                                       _card->coinValue, _card->gemValue, _card->stickerValue)});
}

// The achievements that the player has yet to earn, whether his stickers would fill the card, and the way to it.
std::shared_ptr<UIObject> QuestScrollItem::createActions() {
    constexpr double READY_SCALE = 0.7;
    constexpr double READY_WIDTH = 40;
    const auto actions = create<UIHBox>();
    actions->setGap(ROW_GAP);
    for (const Sticker& sticker : _state.missingAchievements) {
        actions->addChild(create<BaseSticker>(sticker, _textureGroup, _theme, true));
    }
    if (_state.canBeFilled) {
        _readyIcon =
            create<AtlasAnimation2d>(IThemeHelper::globalGuiTextureGroup().getAnimation("quests.CardReadyLoop"));
        _readyIcon->setScale(READY_SCALE, READY_SCALE);
        const auto middle = create<UIBox>(_readyIcon);
        // The icon hangs on a box without size, so the fixed READY_WIDTH of the outer place
        // decides how much room it takes among the actions, not the size of its frames.
        middle->setFixedSize(0, 0);
        const auto place = with(create<UIBox>(), {middle});
        place->setFixedSize(READY_WIDTH, HEIGHT);
        actions->addChild(place);
    }
    // The row of actions receives just the button's UI object; the button itself, with its
    // signalClicked, is held by this member until the next build.
    _openButton = _theme.button(_textureGroup, Core::localString->load("Open"),
                                {.mode = DefaultButtonModes::PURCHASE, .contexts = {StyleContextTypes::UI_SMALL}});
    _openButton->signalClicked.add(this, [this] { signalOpen.dispatch(_card); });
    actions->addChild(_openButton->getUI());
    return actions;
}

void QuestScrollItem::addNewLabel() {
    constexpr double START = -120;
    constexpr double END = -10;
    constexpr double TOP = -2;
    _newLabel = _theme.picture("quests.New");
    _newLabel->attachLeft();
    _newLabel->attachTop(TOP);
    // Puts the label at its starting point at once. The tween has no say before the first tick(),
    // and until then the label would show at its attached place.
    _newLabel->setOffset(START, 0);
    addChild(_newLabel);
    // Ends at -10 rather than 0, so the label comes to rest a little to the left of the row's
    // edge.
    _newLabelWay = GameTween::fromTo(START, END, 2, TweenFcn::outBounce);
    _newLabelWay->setDelay(1);
}

void QuestScrollItem::tick(double dt) {
    if (_readyIcon) _readyIcon->tick(dt);
    // Empty for a card that wasn't new. The call that completes the tween still sets the offset
    // below, so the label reaches END before this return takes over.
    if (!_newLabelWay || _newLabelWay->isComplete()) return;
    _newLabelWay->tick(dt);
    _newLabel->setOffset(_newLabelWay->getValue(), 0);
}

QuestHeaderScrollItem::QuestHeaderScrollItem(int type, bool allCompleted,
                                             const std::shared_ptr<TextureGroup>& textureGroup,
                                             const IThemeHelper& theme, double width)
    : _type(type),
      _allCompleted(allCompleted),
      _time(theme.text(textureGroup, "",
                       {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::QUEST_ITEM_TIMER_VALUE, .dynamic = true})),
      _hourglass(theme.picture("benefits.HourGlass")) {
    constexpr double ICON_SIZE = 28;
    const QuestTypesEnum& kind = QuestTypesEnum::of(type);
    const auto icon = theme.picture(std::string(kind.icon));
    icon->scaleToHeight(ICON_SIZE);
    // The key for the translation is put together from the kind's uiName, so each kind that gets a
    // header needs its own text ending in " Goals".
    const std::string title = Core::localString->load(std::string(kind.uiName) + " Goals");
    const auto name =
        with(create<UIHBox>(), {icon, theme.text(textureGroup, title, TextStyleIDs::QUEST_ITEM_AVAILABLE_VALUE)});
    const auto timer = with(create<UIHBox>(), {_time, _hourglass});
    name->setGap(ROW_GAP);
    timer->setGap(ROW_GAP / 2);
    name->attachLeft(ROW_GAP);
    timer->attachRight(ROW_GAP);
    // Hidden until there is a time to show, as the timer's text is still empty.
    _hourglass->setVisible(false);
    setFixedSize(width, HEIGHT);
    addChild(name);
    addChild(timer);
}

void QuestHeaderScrollItem::updateCoolDownLabel(std::int64_t seconds) {
    // Zero or less changes nothing: a header that has shown no time stays bare, and one that has
    // keeps its last text.
    if (seconds <= 0) return;
    // Just the daily cards that are still open run out. For a finished daily set, and for the
    // other kinds, the same seconds tell when new cards come.
    const bool ends = _type == QuestTypesEnum::DAILY.type && !_allCompleted;
    const std::string left = zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(seconds));
    _hourglass->setVisible(true);
    _time->setText(Core::localString->loadString(ends ? "Ends in {time}" : "Next in {time}", left, "{time}"));
}

}  // namespace client::benefit
