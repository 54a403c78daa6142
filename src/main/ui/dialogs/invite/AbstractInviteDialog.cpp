#include "main/ui/dialogs/invite/AbstractInviteDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/fb/FriendPicture.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/Well.h"
#include "main/ui/dialogs/invite/InviteItemViews.h"
#include "main/ui/dialogs/invite/PermissionsOverlay.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "platform/drawing/TextEditor.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::dialogs::invite {

namespace {

constexpr const char* TAB_ID = "InviteDialog_tab";
constexpr const char* TAB_ACTIVE_ID = "InviteDialog_tabActive";
constexpr double SELECTOR_SHARE = 0.55;  // of the width
constexpr double MARGIN_H = 20;
constexpr double MARGIN_V = 4;
constexpr double GAP = 8;
constexpr double TAB_HEIGHT = 32;
constexpr double BAR_HEIGHT = 38;
constexpr double SEND_HEIGHT = 48;
constexpr double ARROW_ROOM = 34;
constexpr double RESET_ROOM = 30;
constexpr double SEARCH_LINE = 24;
constexpr std::size_t MOST_PICTURES = 100;

// Out and back, for ever.
double arrowOffset(double time) {
    constexpr double WAY = 10;
    constexpr double OUT_TIME = 0.5;  // seconds
    constexpr double BACK_TIME = 0.35;
    const double now = std::fmod(time, OUT_TIME + BACK_TIME);
    return WAY *
           (now < OUT_TIME ? TweenFcn::outSine(now / OUT_TIME) : 1 - TweenFcn::inSine((now - OUT_TIME) / BACK_TIME));
}

template <class View>
std::shared_ptr<zel::ui::control::TouchScrollControl> createList(double width, double height, auto make) {
    const double rows = height / View::HEIGHT;
    std::vector<std::shared_ptr<zel::ui::control::ScrollItemView>> views;
    for (int view = 0; view < std::ceil(rows) + 1; ++view) views.push_back(make());
    const auto list = create<zel::ui::control::TouchScrollControl>();
    list->setupGrid({.width = width, .height = View::HEIGHT, .viewCount = rows}, std::move(views));
    return list;
}

}  // namespace

AbstractInviteDialog::AbstractInviteDialog(std::string requestType, int subType)
    : _control(create<InviteDialogControl>(std::move(requestType), subType)) {}

void AbstractInviteDialog::initialise() {
    enableDefaultClose();
    initTitleDialog(_content, labels().header, {.size = ChromeOptions::FULL_SCREEN, .hasCloseButton = true});
    build();
    _control->signalChanged.add(this, &AbstractInviteDialog::refresh);
    _control->signalFinished.add(this, [this] { close(); });
    load();
}

void AbstractInviteDialog::load() {
    _control->load();
    if (!_control->isLoaded()) _wait = Dialog::openLoading();
}

void AbstractInviteDialog::resizeH() {
    TitleDialog::resizeH();
    if (_sendButton) build();
}

void AbstractInviteDialog::build() {
    const double width = getInnerBorderWidth() - 2 * MARGIN_H;
    const double height = getInnerBorderHeight() - _titleUIWrap->getHeight() - 2 * MARGIN_V;
    const double selectorWidth = std::floor(SELECTOR_SHARE * width);
    const auto panes =
        row(GAP, {createSelector(selectorWidth, height), createSender(width - selectorWidth - GAP, height)});
    _content->removeChildren();
    _content->setFixedSize(width, height);
    _content->addChild(panes);
    if (!PermissionsOverlay::hasPermissions()) {
        const auto overlay = create<PermissionsOverlay>(themeHelper(), _textureGroup);
        overlay->signalSuccess.addOnce(this, [this] {
            build();
            load();
        });
        panes->setVisible(false);
        _content->addChild(overlay);
    }
    refresh();
}

std::shared_ptr<UIObject> AbstractInviteDialog::createSelector(double width, double height) {
    _selectAllButton = button(local("Select All"), [this] {
        Core::gpuStage->ignoreSecondClick();  // where all are chosen, it would give them up again
        _control->selectAll();
    });
    _arrow = themeHelper().picture("invite.Arrow");
    const auto arrowBox = with(create<UIBox>(), {_arrow});
    arrowBox->setFixedSize(ARROW_ROOM, BAR_HEIGHT);
    const double searchWidth = width - _selectAllButton->getUI()->getWidth() - ARROW_ROOM - 2 * GAP;
    const auto bar = row(GAP, {_selectAllButton, arrowBox, createSearchField(searchWidth)});
    const auto tabStrip = createTabs();

    const double listWidth = width - 2 * WELL_MARGIN;
    const double listHeight = height - bar->getHeight() - GAP - (tabStrip ? TAB_HEIGHT + GAP : 0) - 2 * WELL_MARGIN;
    _selectorList = createList<InviteSelectItemView>(listWidth, listHeight, [&] {
        const auto view = create<InviteSelectItemView>(_textureGroup, listWidth);
        view->signalWantsPicture.add(this, &AbstractInviteDialog::loadPicture);
        return view;
    });
    return column(GAP, {tabStrip, bar, inWell({_selectorList->getUI()})});
}

std::shared_ptr<UIObject> AbstractInviteDialog::createTabs() {
    _tabButtons.clear();
    const auto strip = row(GAP, {});
    for (const Tab& tab : tabs()) {
        const auto made = button(tab.label, [this, type = tab.type] { _control->setTab(type); }, {.id = TAB_ID});
        _tabButtons.emplace_back(tab.type, made);
        strip->addChild(made->getUI());
    }
    return _tabButtons.empty() ? nullptr : strip;
}

std::shared_ptr<UIObject> AbstractInviteDialog::createSearchField(double width) {
    constexpr double SLICE = 12;
    constexpr double MARGIN = 10;
    constexpr std::uint32_t PROMPT_COLOR = 0x9A8590;
    const auto box = with(create<UIBox>(), {themeHelper().nineSlice("dialogs.InputBg", SLICE)});
    box->setFixedSize(width, BAR_HEIGHT - 4);

    const auto prompt = create<UIText>(_textureGroup);
    prompt->setFitMode(UIText::SCALE_FIT, width - 2 * MARGIN);
    UIHelper::setup(TextStyle(FontCore::razevudEzar, 15, PROMPT_COLOR), local("Start typing a name"), prompt.get());
    prompt->attachLeft(MARGIN);
    box->addChild(prompt);
    _searchPrompt = prompt;

    const auto cross = with(create<UIBox>(nullptr, "InviteSearchReset"), {themeHelper().picture("invite.Reset")});
    cross->setFixedSize(RESET_ROOM, BAR_HEIGHT - 4);
    cross->attachRight();
    _searchResetButton = create<BaseButton>(cross->getDisplay());
    _searchResetButton->signalClicked.add(this, [this] {
        _searchField->setText("");
        searchChangedH();
    });

    _searchField = create<zel::layout::UINativeInputText>();
    UIHelper::setup(Gui::commonStyleHelper->STYLE_NORMAL_INPUT, {}, _searchField.get());
    _searchField->id = "InviteSearch";
    _searchField->setFixedSize(width - RESET_ROOM - MARGIN, SEARCH_LINE);
    _searchField->attachLeft(MARGIN);
    _searchField->setText(_control->searchText());
    auto& editor = *_searchField->getNativeField().editor();
    editor.returnKeyLabel = "done";
    editor.signalChange.add(this, &AbstractInviteDialog::searchChangedH);
    editor.signalFocusOut.add(this, Core::fixMenu);
    // It would lie over the question for his friends.
    if (PermissionsOverlay::hasPermissions()) {
        showWhileOnTop(_searchField);
        box->addChild(_searchField);
    }
    box->addChild(cross);
    return box;
}

std::shared_ptr<UIObject> AbstractInviteDialog::createSender(double width, double height) {
    const auto infoBox = createInfoBox(width);
    const double listWidth = width - 2 * WELL_MARGIN;
    const double listHeight = height - SEND_HEIGHT - GAP - (infoBox ? infoBox->getHeight() + GAP : 0) - 2 * WELL_MARGIN;
    _senderList = createList<InviteSendItemView>(listWidth, listHeight,
                                                 [&] { return create<InviteSendItemView>(_textureGroup, listWidth); });
    _tip = createTip(listWidth - 20);
    _sendButton = mainButton(local(labels().send), [this] { sendH(); });
    const auto sendBar = with(create<UIBox>(), {_sendButton->getUI()});
    sendBar->setFixedSize(width, SEND_HEIGHT);
    return column(GAP, {infoBox, with(create<UIBox>(), {inWell({_senderList->getUI()}), _tip}), sendBar});
}

std::shared_ptr<UIObject> AbstractInviteDialog::createTip(double width) const {
    const Labels its = labels();
    const auto paragraphs = column(14, {});
    for (const std::string& each : its.tip) {
        paragraphs->addChild(
            text(Core::localString->loadNumber(each, static_cast<double>(its.number)), 18, ACCENT, width));
    }
    return paragraphs;
}

void AbstractInviteDialog::loadPicture(InviteFriendData& wanting) {
    wanting.picture = create<FriendPicture>(wanting.userData, _textureGroup, InviteSelectItemView::PICTURE_SIZE);
    _pictured.push_back(std::static_pointer_cast<InviteFriendData>(sharedFrom(&wanting)));
    const auto isOutOfSight = [](const auto& each) { return !each->picture->getParent(); };
    for (auto each = _pictured.begin(); _pictured.size() > MOST_PICTURES && each != _pictured.end();) {
        if (!isOutOfSight(*each) || each->get() == &wanting) {
            ++each;
            continue;
        }
        (*each)->picture.reset();
        each = _pictured.erase(each);
    }
}

void AbstractInviteDialog::searchChangedH() {
    _control->search(_searchField->getText());
}

void AbstractInviteDialog::refresh() {
    if (_control->isLoaded()) endWait();
    const auto listed = _control->selectorList();
    const auto& chosen = _control->senderList();
    _selectorList->setItems({listed.begin(), listed.end()});
    _senderList->setItems({chosen.begin(), chosen.end()});
    _tip->setVisible(chosen.empty());
    _sendButton->setActive(_control->canSend());
    _selectAllButton->setActive(_control->canSelectAll());
    _searchPrompt->setVisible(_control->searchText().empty());
    _searchResetButton->setVisible(!_control->searchText().empty());
    for (const auto& [type, made] : _tabButtons) {
        const bool isSelected = type == _control->selectedTab();
        themeHelper().buttonFactory().style(*made, {.id = isSelected ? TAB_ACTIVE_ID : TAB_ID});
    }
    chosenChangedH();
}

void AbstractInviteDialog::endWait() {
    if (const auto wait = std::exchange(_wait, {}).lock()) wait->closeAndCancelPending();
}

void AbstractInviteDialog::tick(double dt) {
    TitleDialog::tick(dt);
    const auto selector = _selectorList;
    const auto sender = _senderList;
    selector->tick(dt);
    sender->tick(dt);
    _arrowTime += dt;
    _arrow->setOffset(arrowOffset(_arrowTime), 0);
}

void AbstractInviteDialog::close() {
    endWait();
    Core::fixMenu();
    TitleDialog::close();
}

}  // namespace client::ui::dialogs::invite
