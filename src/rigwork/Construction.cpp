#include "rigwork/Construction.h"

#include "rigwork/Injector.h"

namespace rigwork {

namespace {
const Construction* innermost = nullptr;
}

Construction::Construction(Injector& injector, const Key& made, std::span<const Given> given)
    : _injector(injector), _made(made), _given(given), _outer(innermost) {
    innermost = this;
}

Construction::~Construction() {
    innermost = _outer;
}

void* Construction::find(const Key& type) const {
    for (const Given& given : _given) {
        if (given.type == &type) return given.object;
    }
    return _injector.find(type);
}

std::shared_ptr<void> Construction::share(const Key& type) const {
    return _injector.share(type);
}

std::string Construction::askers() {
    std::string text;
    for (const Construction* asker = innermost; asker; asker = asker->_outer) {
        text += (text.empty() ? ", which " : ", for ") + asker->_made.name() + (text.empty() ? " asks for" : "");
    }
    return text;
}

bool Construction::isBuilding(const Key& made) {
    for (const Construction* asker = innermost; asker; asker = asker->_outer) {
        if (&asker->_made == &made) return true;
    }
    return false;
}

std::shared_ptr<void> hold(const Made& made) {
    if (made.shared) return {base::adopt(made.shared), made.object};
    return {std::shared_ptr<void>(made.owned, made.end), made.object};
}

}  // namespace rigwork
