/*
 * Lays out the bar that leads from card to card: a list button, an arrow on each side of a field,
 * and room for the dialog's close button. The field shows name, description and time left, and
 * takes swipes as well. Arrows and swipes both end in signalPaged with a step of -1 or 1, so the
 * listener need not know which was used. setUp() makes the buttons before the field, because the
 * field gets the width that they leave.
 */
#include "main/quests/views/QuestNavigator.h"

#include "zel/ui/text/TextDynamicProperties.h"

namespace client::quests::views {

using ui::components::subpages::navigation::SwipeNavigationHelper;

void QuestNavigator::setUp() {
    constexpr double GAP = 6;
    constexpr double CLOSE_BUTTON = 42;  // of the dialog, at the right
    // Makes a handler for each arrow that holds its own copy of the step.
    const auto page = [this](int step) { return [this, step] { signalPaged.dispatch(step); }; };
    const auto list =
        createButton(ButtonIDs::QUEST_NAVIGATOR_SETTINGS_BUTTON, SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_SETTINGS,
                     [this] { signalListClicked.dispatch(); });
    const auto previous = createButton(ButtonIDs::QUEST_NAVIGATOR_PREV_BUTTON,
                                       SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_ARROW, page(-1));
    const auto next = createButton(ButtonIDs::QUEST_NAVIGATOR_NEXT_BUTTON,
                                   SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_ARROW, page(1));
    const auto mirrored = with(create<UIBox>(), {next->getUI()});  // the same arrow, the other way
    mirrored->setScale(-1, 1);
    // Mirroring turns the arrow over to the other side of its origin; the shift by its width
    // brings it back into its place.
    mirrored->setOffset(mirrored->getWidth(), 0);
    double buttonsWidth = 0;
    for (const auto& button : _buttons) buttonsWidth += button->getUI()->getWidth() + GAP;
    // With a width of 748 and buttons of 40, the three buttons and their gaps take 138, and the
    // close button with its gap 48, which leaves 562. The row then fills the width exactly, with
    // four gaps between its five parts.
    createField(_width - buttonsWidth - CLOSE_BUTTON - GAP);

    const auto row = create<UIHBox>();
    row->setGap(GAP);
    addChild(with(row, {list->getUI(), previous->getUI(), _field, mirrored, create<UISpacer>(CLOSE_BUTTON)}));
}

std::shared_ptr<IButton> QuestNavigator::createButton(std::string_view id, std::string_view icon,
                                                      std::function<void()> clickH) {
    const auto button =
        _theme.button(_textureGroup, "", {.mode = DefaultButtonModes::PURCHASE, .id = id, .types = {icon}});
    button->signalClicked.add(this, [clickH = std::move(clickH)] { clickH(); });
    // The list serves twice: setUp() adds up the widths from it, and disable() switches off what
    // is in it. A button made elsewhere would be missed by both.
    _buttons.push_back(button);
    return button;
}

void QuestNavigator::createField(double width) {
    constexpr double HEIGHT = 54;
    constexpr double TIME_WIDTH = 92;
    constexpr double TIME_EDGE = 12;
    constexpr double SLICE = 19;
    const auto line = [&](std::string_view style) {
        const auto made = _theme.text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = style, .dynamic = true});
        // Takes the room for the timer off twice, so a field of 562 leaves 378 for the words.
        made->setDynamicProperty(zel::ui::text::TextDynamicProperties::SCALE_X_TEXT_FIT, width - 2 * TIME_WIDTH);
        return made;
    };
    _name = line(TextStyleIDs::QUEST_NAVIGATOR_TOP_TEXT);
    _description = line(TextStyleIDs::QUEST_NAVIGATOR_BOTTOM_TEXT);
    _words = create<UIVBox>();
    _words->setGap(-4);  // their lines are higher than their letters
    _words->attachCenterV(-2);
    _time = _theme.text(_textureGroup, "",
                        {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::QUEST_NAVIGATOR_TIMER_TEXT, .dynamic = true});
    _hourglass = _theme.picture("benefits.HourGlass");
    const auto timer =
        with(_theme.styled(create<UIHBox>(), UIObjectIDs::QUEST_NAVIGATOR_TIMER_HBOX), {_hourglass, _time});
    timer->attachRight(TIME_EDGE);

    _panel = IThemeHelper::nineSlice("listview.ListItemContainer", SLICE);
    // The panel comes first, so that it lies behind the words and the timer.
    _field = with(create<UIBox>(), {_panel, _words, timer});
    _field->setFixedSize(width, HEIGHT);
    // Listens on the display of the field, so it can be made only once the field exists.
    _swipes = create<SwipeNavigationHelper>(*_field->getDisplay());
    _swipes->signalSwipedLeft.add(this, [this] { signalPaged.dispatch(-1); });
    _swipes->signalSwipedRight.add(this, [this] { signalPaged.dispatch(1); });
}

void QuestNavigator::updateInfo(const std::string& name, const std::string& description) {
    _name->setText(name);
    _description->setText(description);
    // Emptied first, so that a card without a description leaves no blank second line and its name
    // stands alone in the middle.
    _words->removeChildren();
    _words->addChild(_name);
    if (!description.empty()) _words->addChild(_description);
}

void QuestNavigator::showTime(const std::string& left) {
    // An empty text means that there is no time to show, and an hourglass alone would mislead.
    _hourglass->setVisible(!left.empty());
    _time->setText(left);
}

void QuestNavigator::disable() {
    for (const auto& button : _buttons) {
        button->setActive(false);
        // Hidden but still in the row.
        button->getUI()->setVisible(false);
    }
    // The swipes have to go too, or the player could still page without the arrows.
    _swipes->destroy();
    // Only the panel fades: name, description and time are its siblings in the field and stay
    // readable.
    _panel->alpha(0);
}

}  // namespace client::quests::views
