/*
 * Draws the rows of the two friend lists and turns touches on them into signals of the friend on
 * show. A row is used again for one friend after another: show binds it to him, listens to his
 * signalChanged and redraws, and hide or the next show ends that. The rows change nothing about
 * who is chosen; they dispatch the friend's signalClicked and leave the rest to its listeners.
 * Pictures are asked for in the same way, through signalWantsPicture.
 */
#include "main/ui/dialogs/invite/InviteItemViews.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/fb/FriendPicture.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "zel/convert/TimeConvert.h"

namespace client::ui::dialogs::invite {

using zel::ui::control::ScrollItemData;

namespace {

constexpr std::uint32_t WAITING_COLOR = 0xB58FAF;
constexpr double WAITING_ALPHA = 0.5;
constexpr double NAME_SIZE = 18;
constexpr double TIME_SIZE = 14;
constexpr double TIME_ROOM = 76;
constexpr double MARGIN = 8;
constexpr double REMOVE_ROOM = 44;
constexpr double FULL_TIP_TIME = 2;  // seconds

const IThemeHelper& theme() {
    return Core::injector->getInstance<IThemeHelper>();
}

}  // namespace

// The base class gets a new box, and _row is that same box fetched back through getUI, so the base
// has to be constructed before the members. Whatever a subclass adds to _row is thereby part of
// the row's display.
InviteItemView::InviteItemView(std::shared_ptr<TextureGroup> textureGroup, double width, double height)
    : ScrollItemView(create<UIBox>()),
      _textureGroup(std::move(textureGroup)),
      _row(std::static_pointer_cast<UIBox>(getUI())) {
    constexpr double LINE_ALPHA = 0.16;
    _row->setFixedSize(width, height);
    const auto line = with(create<UIBox>(), {UIHelper::createSolidFill(_textureGroup, Palette::CREAM, LINE_ALPHA)});
    line->setFixedSize(width, 1);
    line->attachBottom();
    _row->addChild(line);
}

// The text is scaled to fit the room, so a long name does not run into what stands to its right.
std::shared_ptr<UIText> InviteItemView::addText(double size, double left, double room) {
    const auto text = create<UIText>(_textureGroup, true);
    text->setFormat(TextStyle(FontCore::razevudEzar, size, Palette::CREAM).getFormat(), *FontCore::razevudEzar);
    text->setFitMode(UIText::SCALE_FIT, room);
    text->attachLeft(left);
    _row->addChild(text);
    return text;
}

// letGo has to come first, while the data provider is still the former friend. After the base call
// it would be the new one, and the former friend would go on redrawing a row that no longer shows
// him.
void InviteItemView::show(std::shared_ptr<ScrollItemData> data) {
    letGo();
    ScrollItemView::show(std::move(data));
    friendData().signalChanged.add(this, [this] { redraw(); });
    redraw();
}

void InviteItemView::hide() {
    letGo();
    ScrollItemView::hide();
}

// A row that shows nobody has no data provider, and then there is nothing to stop listening to.
void InviteItemView::letGo() {
    if (getDataProvider()) friendData().signalChanged.removeOwner(*this);
}

// The rooms leave a margin between all parts. At a width of 400 the name starts at 42 + 16 = 58
// and has 400 - 42 - 76 - 32 = 250, so it ends at 308; the time starts at 316 and ends at 392, 8
// short of the edge.
InviteSelectItemView::InviteSelectItemView(std::shared_ptr<TextureGroup> textureGroup, double width)
    : InviteItemView(std::move(textureGroup), width, HEIGHT),
      _name(addText(NAME_SIZE, PICTURE_SIZE + 2 * MARGIN, width - PICTURE_SIZE - TIME_ROOM - 4 * MARGIN)),
      _time(addText(TIME_SIZE, width - TIME_ROOM - MARGIN, TIME_ROOM)),
      _button(create<BaseButton>(_row->getDisplay())) {
    _row->addChild(UIHelper::createSolidFill(_textureGroup, Palette::CREAM, 0));  // touches find all of the row
    _pictureBox->setFixedSize(PICTURE_SIZE, PICTURE_SIZE);
    _pictureBox->attachLeft(MARGIN);
    _row->addChild(_pictureBox);
    _row->id = "InviteSelectItem";
}

// A press on a friend with a full inbox explains why he can't be chosen. A click counts only for
// an active friend; for one who is merely waiting nothing happens, as his row already shows the
// time left.
void InviteSelectItemView::setUp() {
    InviteItemView::setUp();
    _button->signalPressed.add(this, [this] {
        if (!getDataProvider() || !friendData().isFull()) return;
        Gui::touchTip->openTip(Core::localString->load("User's gift inbox is currently full"), FULL_TIP_TIME);
    });
    _button->signalClicked.add(this, [this] {
        if (!getDataProvider() || !friendData().isActive()) return;
        const auto clicked = getDataProvider();  // the list goes on to show others here
        friendData().signalClicked.dispatch(friendData());
    });
}

// The former friend's picture goes before the new one is bound. The picture is read again straight
// after signalWantsPicture, so a listener must set it during the dispatch if it is to appear with
// this show.
void InviteSelectItemView::show(std::shared_ptr<ScrollItemData> data) {
    _pictureBox->removeChildren();
    InviteItemView::show(std::move(data));
    if (!friendData().picture) signalWantsPicture.dispatch(friendData());
    _pictureBox->addChild(friendData().picture);
}

void InviteSelectItemView::hide() {
    _pictureBox->removeChildren();
    InviteItemView::hide();
}

// A full inbox outranks the waiting time: the name and picture are dimmed in both cases, but the
// time shows only if the inbox has room. The time is written here alone, so it counts down only as
// often as the friend's signalChanged or a new show causes a redraw.
void InviteSelectItemView::redraw() {
    const InviteFriendData& shown = friendData();
    const bool isActive = shown.isActive();
    _name->setColor(isActive ? Palette::CREAM : WAITING_COLOR);
    // Names come from outside the game, so they are escaped lest their characters be read as
    // markup.
    _name->setText(base::text::escapeMarkup(shown.fullName()));
    _pictureBox->alpha(isActive ? 1 : WAITING_ALPHA);
    _time->setVisible(!shown.isFull() && shown.isTimeExcluded());
    if (_time->getVisible()) _time->setText(zel::convert::TimeConvert::formatTime(shown.exclusionLeft().count()));
}

InviteSendItemView::InviteSendItemView(std::shared_ptr<TextureGroup> textureGroup, double width)
    : InviteItemView(std::move(textureGroup), width, HEIGHT),
      _name(addText(NAME_SIZE, MARGIN, width - REMOVE_ROOM - 2 * MARGIN)) {
    const auto cross = theme().picture("invite.Remove");
    const auto area = with(create<UIBox>(nullptr, "InviteRemove"), {cross});
    area->setFixedSize(REMOVE_ROOM, HEIGHT);
    area->attachRight();
    _row->addChild(area);
    _removeButton = create<BaseButton>(area->getDisplay());
    // The border widens the touch area from the cross to the whole of its box. A cross of 20 by 20
    // would get (44 - 20) / 2 = 12 at the sides and (40 - 20) / 2 = 10 above and below, which
    // makes 44 by 40.
    _removeButton->setTouchBorder((REMOVE_ROOM - cross->getWidth()) / 2, (HEIGHT - cross->getHeight()) / 2);
}

// Unlike in the other list, there is no check for isActive: a chosen friend can be taken back even
// if his inbox has filled up since.
void InviteSendItemView::setUp() {
    InviteItemView::setUp();
    _removeButton->signalClicked.add(this, [this] {
        if (!getDataProvider()) return;
        // This copy keeps the friend alive during the dispatch, whose listeners may take him out
        // of the list and give the row to another.
        const auto clicked = getDataProvider();
        friendData().signalClicked.dispatch(friendData());
    });
}

void InviteSendItemView::redraw() {
    _name->setText(base::text::escapeMarkup(friendData().fullName()));
}

}  // namespace client::ui::dialogs::invite
