/*
 * Keeps a list of pages and shows one of them together with a navigator. Arrows and swipes both
 * end in step(), which picks an index for showPageByIndex(). That takes the old page down and
 * dispatches subpageActivateSignal; the new page is built and added only when activateSubpage() is
 * called with its textures. In between there is no current page.
 */
#include "main/ui/components/subpages/SubpageHolder.h"

#include "main/Core.h"
#include "main/theming/IThemeHelper.h"

namespace client::ui::components::subpages {

SubpageHolder::SubpageHolder(TextureGroup& textureGroup, const IThemeHelper& themeHelper,
                             std::string_view navigatorStyle, double contentWidth, double contentHeight,
                             bool showPageIndex)
    : _contentWidth(contentWidth),
      _contentHeight(contentHeight),
      _navigator(create<navigation::SubPageNavigator>(textureGroup, themeHelper, showPageIndex)) {
    addChild(themeHelper.styled(_navigator, navigatorStyle));

    const auto swipeArea = create<UIBox>();
    // Leaves out the height of the navigator, so that the swipe area does not cover the arrows.
    swipeArea->setFixedSize(Core::screenWidth, Core::screenHeight - _navigator->getHeight());
    swipeArea->getContainer()->setTounchBounds(Rectangle{0, 0, swipeArea->getWidth(), swipeArea->getHeight()});
    swipeArea->attachBottom();
    addChild(swipeArea);
    _swipeHelper = create<navigation::SwipeNavigationHelper>(*swipeArea->getDisplay());

    for (Signal<>* back : {&_navigator->leftButtonClickedSignal, &_swipeHelper->signalSwipedLeft}) {
        back->add(this, [this] { step(-1); });
    }
    for (Signal<>* forward : {&_navigator->rightButtonClickedSignal, &_swipeHelper->signalSwipedRight}) {
        forward->add(this, [this] { step(1); });
    }
}

std::shared_ptr<ISubpage> SubpageHolder::pageAt(int index) const {
    return index >= 0 && index < pageCount() ? _pages[static_cast<std::size_t>(index)] : nullptr;
}

void SubpageHolder::step(int by) {
    // Adding the count keeps the sum from going negative: of 5 pages, a step back from 0 gives (0
    // - 1 + 5) % 5 = 4.
    if (!_pages.empty()) showPageByIndex((_currentIndex + by + pageCount()) % pageCount());
}

void SubpageHolder::showPageByIndex(int index) {
    const auto page = pageAt(index);
    if (!page) return;
    // The member is emptied first, so a call that comes back here meanwhile does not take the same
    // page down twice.
    if (const auto shown = std::exchange(_currentPage, nullptr)) {
        shown->getUI()->remove();
        shown->deactivate();
    }
    // Moves on before the textures arrive, so that another step counts from the new page.
    _currentIndex = index;
    subpageActivateSignal.dispatch(index, page->getTitle());
}

void SubpageHolder::showPageByTitle(const std::string& title) {
    const Hold hold(*this);
    // Does not stop at a match: of two pages with one title, the later is shown last. An unknown
    // title changes nothing.
    for (int i = 0; i < pageCount(); ++i) {
        if (pageAt(i)->getTitle() == title) showPageByIndex(i);
    }
}

void SubpageHolder::activateSubpage(int index, std::shared_ptr<TextureGroup> subpageTextureGroup) {
    const auto page = pageAt(index);
    if (!page) return;
    page->activate(std::move(subpageTextureGroup), _contentWidth, _contentHeight);
    _currentPage = page;
    _navigator->showPage(index + 1, pageCount(), Core::localString->load(page->getTitle()));
    addChild(page->getUI());
}

void SubpageHolder::destroy() {
    // The list is emptied before its pages are destroyed, so from then on pageAt() finds none and
    // step() does nothing.
    _currentPage.reset();
    for (const auto& page : std::exchange(_pages, {})) page->destroy();
}

}  // namespace client::ui::components::subpages
