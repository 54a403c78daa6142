/*
 * Gathers the faces to fetch and counts the answers until there is one for each.
 */
#include "zel/font/FontRequest.h"

#include "zel/font/FontItem.h"

namespace zel::font {

void FontRequest::addFont(const FontItem& font) {
    if (font.isDeviceFont()) return;
    _names.push_back(font.getName());
    _urls.push_back(_baseUrl + font.getName() + ".vcp");
}

void FontRequest::addFonts(std::span<const std::shared_ptr<const FontItem>> fonts) {
    for (const auto& font : fonts) addFont(*font);
}

void FontRequest::completeItem() {
    // With three names the third call completes the request, failed faces included. With none, 0
    // equals 0 and the first call does.
    if (!_names.empty()) ++_completed;
    if (_completed != _names.size()) return;
    _loaded = true;
    signalComplete.dispatch(*this);
}

}  // namespace zel::font
