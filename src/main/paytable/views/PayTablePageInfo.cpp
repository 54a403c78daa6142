/*
 * Shows one sub-page at a time inside a fixed frame, with a navigator and a swipe area to change
 * it. activate() needs the size from setInnerFSSize(); it builds the frame, connects arrows and
 * swipes to turn(), and ends with turn(0) to show the first picture. The sub-pages share one
 * texture group, which turn() empties between them and which this page must destroy.
 */
#include "main/paytable/views/PayTablePageInfo.h"

#include "main/Core.h"
#include "main/paytable/views/info/InfoPageGameOverview.h"
#include "main/paytable/views/info/InfoPagePrizesCards.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::paytable::views {

namespace {

namespace navigation = ui::components::subpages::navigation;

constexpr double PAGE_HOLDER_H_PADDING = 40;
constexpr double PAGE_HOLDER_V_OFFSET = 115;
constexpr double SWIPE_AREA_TOP = 110;

}  // namespace

// Covers a page that is destroyed while active; after deactivate() the pointer is null, so the
// group isn't destroyed twice.
PayTablePageInfo::~PayTablePageInfo() {
    if (_subPageTextureGroup) _subPageTextureGroup->destroy();
}

void PayTablePageInfo::activate(const Group& textureGroup) {
    _subPageTextureGroup = Core::textureManager->createTextureGroup("infopage");
    _subPages = {create<info::InfoPageGameOverview>(), create<info::InfoPagePrizesCards>()};
    _navigator = _theme.styled(create<navigation::SubPageNavigator>(*textureGroup, _theme),
                               UIObjectIDs::PAYTABLE_PAGE_INFO_NAVIGATOR_UIHBOX);
    _holder = _theme.styled(create<UIBox>(), UIObjectIDs::PAYTABLE_PAGE_INFO_PAGEHOLDER_UIBOX);
    _holder->setFixedSize(_size.x - PAGE_HOLDER_H_PADDING, _size.y - PAGE_HOLDER_V_OFFSET);
    _root = with(create<UIBox>(), {_navigator, _holder});
    _root->setFixedSize(_size.x, _size.y);
    addSwipeArea();

    for (Signal<>* back : {&_navigator->leftButtonClickedSignal, &_swipeHelper->signalSwipedLeft}) {
        back->add(this, [this] { turn(-1); });
    }
    for (Signal<>* forward : {&_navigator->rightButtonClickedSignal, &_swipeHelper->signalSwipedRight}) {
        forward->add(this, [this] { turn(1); });
    }
    // Shows the sub-page at _index, which deactivate() leaves alone, so the player returns to the
    // one he left.
    turn(0);
}

void PayTablePageInfo::addSwipeArea() {
    const auto area = create<UIBox>(nullptr, "InfoSwipeArea");
    area->setFixedSize(_size.x, _size.y - SWIPE_AREA_TOP);
    area->getContainer()->setTounchBounds(Rectangle{0, 0, area->getWidth(), area->getHeight()});
    area->attachBottom();
    _root->addChild(area);
    _swipeHelper = create<navigation::SwipeNavigationHelper>(*area->getDisplay());
}

void PayTablePageInfo::turn(int by) {
    // The old sub-page is taken out and deactivated before the group is cleared, as its textures
    // come from there. On turn(0) this also reaches a sub-page not yet activated.
    _holder->removeChildren();
    _subPages[_index]->deactivate();
    _subPageTextureGroup->clear();

    const int count = static_cast<int>(_subPages.size());
    // Adding count keeps the remainder from going negative: from 0 back by one of 2 pages is (0 -
    // 1 + 2) % 2 = 1, where -1 % 2 would be -1.
    _index = (_index + by + count) % count;
    const auto& shown = _subPages[_index];
    shown->activate(_subPageTextureGroup, _theme, _holder->getWidth(), _holder->getHeight());
    _holder->addChild(shown);
    _navigator->showPage(_index + 1, count, Core::localString->load(shown->pageTitle));
}

void PayTablePageInfo::deactivate() {
    PayTablePage::deactivate();
    _swipeHelper.reset();
    _navigator.reset();
    _holder.reset();
    _subPages.clear();
    // The group goes last, after the layout and sub-pages that use its textures have been
    // released.
    if (const auto group = std::exchange(_subPageTextureGroup, nullptr)) group->destroy();
}

}  // namespace client::paytable::views
