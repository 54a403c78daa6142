/*
 * Passes each step on to the pages in the order of their making. Pages are deleted in cleanup(),
 * which goes by the mark that clear() or the page itself has set.
 */
#include "zel/gpustage/texture/allocator/PageList.h"

#include <algorithm>

namespace zel::gpustage::texture::allocator {

bool PageList::preRender(platform::Milliseconds stopTime) {
    // Stops at the first page with work left, so earlier pages are finished first.
    return std::all_of(_pages.begin(), _pages.end(), [&](const auto& page) { return page->preRender(stopTime); });
}

void PageList::cleanup() {
    for (const auto& page : _pages) page->cleanup();
    std::erase_if(_pages, [](const auto& page) { return page->isDestroyMarked(); });
}

void PageList::resetContext() {
    for (const auto& page : _pages) page->resetContext();
}

void PageList::clear() {
    // The pages stay in the list until the next cleanup(), which has them release their textures
    // before they are deleted.
    for (const auto& page : _pages) page->destroyMark();
}

void PageList::appendUsedBaseTextures(std::vector<const IBaseTexture*>& pages) const {
    for (const auto& page : _pages) pages.push_back(page.get());
}

base::Value PageList::getDebugInfo() const {
    base::Value pages = base::Value::list();
    for (const auto& page : _pages) pages.push(page->getDebugInfo());
    return base::Value::object({{"pageInfoList", pages}});
}

}  // namespace zel::gpustage::texture::allocator
