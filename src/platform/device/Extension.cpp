/*
 * Makes extensions with the maker given to setMaker(), or, while there is none, with the desktop's
 * own, which isn't told the context type.
 */
#include "platform/device/Extension.h"

#include "platform/device/DesktopExtension.h"

namespace platform::device {

namespace {

Extension::Maker chosen;

}  // namespace

std::shared_ptr<Extension> Extension::create(std::string_view id, std::string_view contextType) {
    return chosen ? chosen(id, contextType) : DesktopExtension::create(id);
}

void Extension::setMaker(Maker maker) {
    chosen = std::move(maker);
}

}  // namespace platform::device
