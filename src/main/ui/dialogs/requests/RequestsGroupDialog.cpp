/*
 * Shows the inbox in tabs, with a count on each, for the case where the gifts of a period are
 * limited. build makes the whole content for the current size, and fill sorts the inbox's requests
 * into the groups; a resize runs both again, a refresh only fill. Changes in a group lead to
 * update, which renews the counts and the limit, and tick checks the limit again as time passes.
 * Groups ask for a refresh through a signal, and the tabs' groups are told when it has ended.
 */
#include "main/ui/dialogs/requests/RequestsGroupDialog.h"

#include "main/Core.h"
#include "main/data/UserManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/net/FbDataRequest.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/requests/InboxLook.h"
#include "zel/convert/TimeConvert.h"
#include "zel/fb/FbNxManager.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::dialogs::requests {

using client::fb::Requests;

namespace {

constexpr double COLUMN_WIDTH = 176;
constexpr double HEADER_HEIGHT = 34;
constexpr const char* TAB_ID = "RequestsTab";
constexpr const char* TAB_ACTIVE_ID = "RequestsTab_active";

// Gives 0 for an id that is not a whole number. Compared as text, 9 would rank above 10; as
// numbers, 10 is the higher.
std::int64_t numberOf(const RequestsInItem& request) {
    return base::number::wholeFromText(request.id).value_or(0);
}

}  // namespace

void RequestsGroupDialog::initialise() {
    enableDefaultClose();
    initTitleDialog(_content, "Collect & Send Gifts", {.size = ChromeOptions::FULL_SCREEN, .hasCloseButton = true});
    RequestInManager& inbox = *Core::requestInManager;
    inbox.userCheckRequests();
    // Comes before the refresh signal is connected, because fill needs the groups that build
    // makes.
    build();
    inbox.requestsRefreshedSignal.add(this, [this] {
        fill();
        endRefresh();
    });
    inbox.signalCheckFailed.add(this, &RequestsGroupDialog::endRefresh);
}

void RequestsGroupDialog::resizeH() {
    TitleDialog::resizeH();
    // Null until the first build, before which there is nothing to lay out again.
    if (_gifts) build();
}

void RequestsGroupDialog::build() {
    const double width = getMaxInnerConentWidth();
    const double height = getMaxInnerConentHeight();
    const double pageWidth = width - COLUMN_WIDTH - InboxLook::GAP;
    const double listWidth = pageWidth - 2 * WELL_MARGIN;
    const double listHeight = height - 2 * WELL_MARGIN;
    // addTab numbers a tab by the size of this list, so a rebuild has to start from an empty one.
    _tabs.clear();
    _shownLimit.reset();
    _gifts = create<ReqGrpUIGeneralGift>(_textureGroup, listWidth, listHeight - HEADER_HEIGHT - InboxLook::GAP);
    addTab("Gifts", SpecialisedButtonTypes::ICON_TEXT_REWARDS, _gifts,
           column(InboxLook::GAP, {createGiftsHeader(pageWidth), inWell({_gifts})}));
    _invitations = create<ReqGrpUI>(_textureGroup, listWidth, listHeight, "No friend requests");
    if (Core::userManager->currentPlayer()->hasLegacyPrizes()) {
        _prizes = create<ReqGrpUIPrize>(_textureGroup, listWidth, listHeight);
        addTab("Prizes", SpecialisedButtonTypes::ICON_TEXT_CHESTS, _prizes, inWell({_prizes}));
    }
    _page->setFixedSize(pageWidth, height);
    _menu = create<SubRequestsMenu>(themeHelper(), _textureGroup);
    _menu->signalAcceptAllCoins.add(this, [this] { _gifts->acceptAllCoins(); });
    _menu->signalSendGifts.add(this, &RequestsGroupDialog::sendGiftsH);
    _menu->setVisible(false);
    // 176 - 10 puts the menu 166 from the left, so it laps over the column by 10.
    _menu->attachLeft(COLUMN_WIDTH - 10);
    _menu->attachBottom();
    _content->removeChildren();
    _content->setFixedSize(width, height);
    with(_content, {row(InboxLook::GAP, {createColumn(height), _page}), _menu});
    // Keeps the chosen tab over a rebuild. If two tabs become one, min(1, 0) falls back to the
    // gifts; their tab is always added, so size() - 1 can't wrap around.
    select(std::min(_selected, _tabs.size() - 1));
    fill();
}

void RequestsGroupDialog::addTab(const char* label, std::string_view icon, std::shared_ptr<ReqGrpUI> group,
                                 std::shared_ptr<UIObject> page) {
    const std::size_t number = _tabs.size();
    group->signalChanged.add(this, &RequestsGroupDialog::update);
    group->signalTouched.add(this, [this] { _menu->setVisible(false); });
    group->signalRefreshRequests.add(this, &RequestsGroupDialog::refreshH);
    _tabs.push_back({.button = button(local(label), [this, number] { select(number); },
                                      {.contexts = {StyleContextTypes::TAB}, .id = TAB_ID, .types = {icon}}),
                     .count = create<PillText>(themeHelper(), _textureGroup, "requests.Pill"),
                     .group = std::move(group),
                     .page = std::move(page)});
}

std::shared_ptr<UIObject> RequestsGroupDialog::createColumn(double height) {
    const auto tabs = column(InboxLook::GAP, {});
    tabs->attachTop();
    for (const Tab& tab : _tabs) {
        tab.count->attachRight(10);
        tabs->addChild(with(create<UIBox>(), {tab.button->getUI(), tab.count}));
    }
    const auto toggle = [this] {
        Core::gpuStage->ignoreSecondClick();  // it would undo the first
        _menu->setVisible(!_menu->getVisible());
    };
    const auto menu = button(local("Menu"), toggle, {.id = "RequestsMenu"});
    menu->getUI()->attachBottom();
    const auto box = with(create<UIBox>(), {tabs, menu->getUI()});
    box->setFixedSize(COLUMN_WIDTH, height);
    return box;
}

std::shared_ptr<UIObject> RequestsGroupDialog::createGiftsHeader(double width) {
    constexpr double PILLS_WIDTH = 150;
    const int limit = Core::requestInManager->giftInboxMaxCollect();
    const std::string label = Core::localString->loadNumber("Collect and send {number} gifts every 4 hours", limit);
    const auto rule = UIHelper::createText(_textureGroup);
    rule->setFitMode(UIText::SCALE_FIT, width - PILLS_WIDTH);
    UIHelper::setup(TextStyle(FontCore::razevudEzar, 16, ACCENT), label);
    rule->attachLeft(4);
    // Both pills get their text from updateLimit, which shows the countdown only when no gift
    // remains.
    _countdown = create<PillText>(themeHelper(), _textureGroup, "requests.PillRuby");
    _remaining = create<PillText>(themeHelper(), _textureGroup, "requests.Pill");
    const auto pills = row(4, {_countdown, _remaining});
    pills->attachRight(4);
    const auto header = with(create<UIBox>(), {rule, pills});
    header->setFixedSize(width, HEADER_HEIGHT);
    return header;
}

// tab must be below _tabs.size(). Only its page is put on the dialog; the others are kept alive by
// _tabs.
void RequestsGroupDialog::select(std::size_t tab) {
    _selected = tab;
    _menu->setVisible(false);
    _page->removeChildren();
    _page->addChild(_tabs[tab].page);
    for (std::size_t i = 0; i < _tabs.size(); ++i) {
        themeHelper().buttonFactory().style(*_tabs[i].button, {.id = i == tab ? TAB_ACTIVE_ID : TAB_ID});
    }
}

void RequestsGroupDialog::fill() {
    Requests requests = Core::requestInManager->getRequestsList();
    // Sorts a copy, highest id first; equal ids, and those that count as 0, keep the inbox's order
    // among themselves.
    std::ranges::stable_sort(requests, std::greater(), [](const auto& request) { return numberOf(*request); });
    Requests gifts;
    Requests prizes;
    Requests invitations;
    const auto profiles = create<FbDataRequest>();
    for (const auto& request : requests) {
        profiles->addUserData(RequestInManager::getSender(*request));
        (RequestType::isInvite(request->type)  ? invitations
         : RequestType::isPrize(request->type) ? prizes
                                               : gifts)
            .push_back(request);
    }
    Core::fb->graph(profiles);
    _gifts->fill(gifts);
    _invitations->fill(invitations);
    // Null for a player who has never had this tab.
    if (_prizes) _prizes->fill(prizes);
    update();
}

// The wait ends in endRefresh either way: through requestsRefreshedSignal when the list has been
// renewed, or signalCheckFailed when the check fails.
void RequestsGroupDialog::refreshH() const {
    Core::requestInManager->sendNextBatch();
    Core::requestInManager->checkForNewRequests(true);
}

void RequestsGroupDialog::endRefresh() const {
    // Nothing records which group asked, so each tab's group is told.
    for (const Tab& tab : _tabs) tab.group->endRefresh();
}

void RequestsGroupDialog::update() {
    for (const Tab& tab : _tabs) tab.count->setText(std::to_string(tab.group->itemCount()));
    // Forces updateLimit to go through: the number of coin gifts may differ while the pair it
    // compares has stayed the same.
    _shownLimit.reset();
    updateLimit();
}

// A period may end while the player looks on.
void RequestsGroupDialog::updateLimit() {
    const RequestInManager& inbox = *Core::requestInManager;
    const int remaining = std::max(inbox.getRemainingGiftsnumber(), 0);
    // Zero while gifts remain, so the pair then changes only with their number and passing time
    // redraws nothing.
    const int seconds = remaining > 0 ? 0 : inbox.getRequestSessionExpiryTimeRemaining();
    // Runs on each tick, so it stops here unless a figure differs. With 5 of 20 left the pair is
    // {5, 0} and the pill says 5/20; with none left and 90 seconds to go it is {0, 90}, the
    // countdown shows and the gifts become inactive.
    if (_shownLimit == std::pair(remaining, seconds)) return;
    _shownLimit = {remaining, seconds};
    _countdown->setVisible(remaining == 0);
    _countdown->setText(zel::convert::TimeConvert::formatTime(seconds));
    _remaining->setText(std::to_string(remaining) + "/" + std::to_string(inbox.giftInboxMaxCollect()));
    _gifts->setActive(remaining > 0);
    _menu->setCountDisplays(_gifts->coinGiftCount());
}

void RequestsGroupDialog::sendGiftsH() {
    Core::requestOutManager->sendGift();
    close();
}

void RequestsGroupDialog::tick(double dt) {
    TitleDialog::tick(dt);
    // Held by its own pointer, so the group outlives its tick even if _tabs is rebuilt meanwhile.
    // Groups out of sight are not ticked here.
    const auto shown = _tabs[_selected].group;
    shown->tick(dt);
    updateLimit();
}

}  // namespace client::ui::dialogs::requests
