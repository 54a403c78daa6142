/*
 * Builds and animates one row of the inbox, with its portrait, text and two buttons. Taps go out
 * as signals and the dialog does the answering; it then calls closeItem, and each tick shrinks and
 * fades the row until it reports that it is gone. The label, the gifted back note and the name
 * depend on the sender's data, so they are set again when that data changes.
 */
#include "main/ui/dialogs/requests/RequestsDialogItem.h"

#include "main/Core.h"
#include "main/data/UserManager.h"
#include "main/fb/FriendPicture.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/dialogs/requests/InboxLook.h"

namespace client::ui::dialogs::requests {

using data::user::FbData;

namespace {

constexpr double PORTRAIT_SIZE = 42;

}  // namespace

// The requests must not be empty and must share sender and kind, as both are read from the first.
// Members are set in the order of the class, so label() can already use _requests and _sender when
// _collect is made.
RequestsDialogItem::RequestsDialogItem(std::shared_ptr<TextureGroup> textureGroup, client::fb::Requests requests,
                                       double width)
    : GridScrollItem(create<UIBox>()),
      _textureGroup(std::move(textureGroup)),
      _requests(std::move(requests)),
      _sender(Core::userManager->getUserData(_requests.front()->senderUid)),
      _width(width),
      _row(std::static_pointer_cast<UIBox>(getUI())),
      _collect(InboxLook::theme().button(_textureGroup, label(), {.id = "RequestsDialogItem_collect"})) {}

void RequestsDialogItem::setUp() {
    constexpr double SLICE = 13;
    const auto ignore = InboxLook::theme().picture("requests.Ignore");
    ignore->id = "InboxIgnore";
    _ignore = create<BaseButton>(ignore->getDisplay());
    _ignore->signalClicked.add(this, [this] {
        if (!isRemoved) signalIgnoreClicked.dispatch(*this);
    });
    _collect->signalClicked.add(this, [this] {
        if (!isRemoved) signalAcceptClicked.dispatch(*this);  // a second tap would pay again
    });

    _rightPart->setGap(InboxLook::GAP);
    _rightPart->attachRight(InboxLook::GAP);
    if (isCoinType()) {
        _giftedBack = InboxLook::theme().text(_textureGroup, Core::localString->load("Gifted back"), "Requests_note");
        _rightPart->addChild(InboxLook::theme().text(_textureGroup, InboxLook::coinsIn(_requests), "Requests_amount"));
        _sender.getPlayerData().getCanGift(RequestType::FREE_CREDITS).signalUpdated.add(this, [this] {
            // Comes first, since it changes the width that updateFbData measures.
            updateGiftBack();
            updateFbData();  // with less room
        });
    }
    with(_rightPart, {_collect->getUI(), ignore});
    const auto picture = create<FriendPicture>(_sender, _textureGroup, PORTRAIT_SIZE);
    picture->attachLeft(InboxLook::GAP);
    _name->attachLeft(PORTRAIT_SIZE + 2 * InboxLook::GAP);
    _row->setFixedSize(_width, HEIGHT);
    with(_row, {IThemeHelper::nineSlice("requests.Row", SLICE), picture, _name, _rightPart});
    updateGiftBack();
    updateFbData();
    _sender.getFbData().signalUpdated.add(this, [this] { updateFbData(); });
}

std::string RequestsDialogItem::label() const {
    XMLLocalString& local = *Core::localString;
    if (isInviteType()) return local.load("Add Friend");
    if (RequestType::isPrizeAsk(getType())) return local.load("Send");
    const bool canGift = isCoinType() && _sender.getPlayerData().canGift(RequestType::FREE_CREDITS);
    return local.load(canGift ? "Collect and Send" : "Collect");
}

void RequestsDialogItem::updateGiftBack() {
    _collect->setDynamicProperty(ButtonDynamicProperties::LABEL_TEXT, label());
    if (!_giftedBack) return;
    // Removed first so that repeated updates don't leave it in twice; index 1 puts it between the
    // amount and the button.
    _giftedBack->remove();
    if (!_sender.getPlayerData().canGift(RequestType::FREE_CREDITS)) _rightPart->addChild(_giftedBack, 1);
}

std::vector<int> RequestsDialogItem::subtype_ids() const {
    std::vector<int> codes;
    for (const auto& request : _requests) {
        const std::vector<int> its = RequestsInItem::prizeCodes(request->subType);
        codes.insert(codes.end(), its.begin(), its.end());
    }
    return codes;
}

std::string RequestsDialogItem::sentence() const {
    const std::string name = base::text::escapeMarkup(_sender.getFbData().getFullName());
    if (!isPrizeType()) return name;
    // Leaves its sentence in localString for replaceString to fill, so no other text may be loaded
    // between the two calls.
    Core::localString->loadPlural(
        RequestType::isPrizeAsk(getType()) ? "{actor} needs a prize:" : "{actor} sent you a prize:",
        static_cast<double>(subtype_ids().size()));
    return Core::localString->replaceString(name, "{actor}");
}

void RequestsDialogItem::updateFbData() {
    // Until the name has arrived the row shows none; the signal from the data calls this again.
    if (!_sender.getFbData().hasData(FbData::FIRST_NAME)) return;
    // The four gaps are those left and right of the portrait, before the right part and behind it.
    const double room = _width - _rightPart->getWidth() - PORTRAIT_SIZE - 4 * InboxLook::GAP;
    const auto text = create<UIText>(_textureGroup);
    text->setFormat(TextStyle(FontCore::razevudEzar, 16, Palette::CREAM).getFormat(), *FontCore::razevudEzar);
    text->setFitMode(UIText::SCALE_FIT, room);
    text->setText(sentence());
    _name->removeChildren();
    _name->addChild(text);
}

void RequestsDialogItem::closeItem() {
    constexpr double SECONDS = 0.3;
    // The height runs from 52 past zero to -6, which takes back the space between rows too; it has
    // to match the dialog's row gap.
    constexpr double GAP_BEHIND = 6;
    isRemoved = true;
    _collapse = GameTween::fromTo(HEIGHT, -GAP_BEHIND, SECONDS, TweenFcn::inOutQuad);
}

void RequestsDialogItem::tick(double dt) {
    if (!_collapse) return;
    _collapse->tick(dt);
    _height = _collapse->getValue();
    // Clamped because the height passes zero: 26 gives 0.5, and -6 gives 0.
    _row->alpha(std::clamp(_height / HEIGHT, 0.0, 1.0));
    if (!_collapse->isComplete()) return;
    // Cleared before the signal, so it is sent once; the dispatch stays last because its handler
    // takes the row out of the list.
    _collapse.reset();
    signalHideComplete.dispatch(*this);
}

}  // namespace client::ui::dialogs::requests
