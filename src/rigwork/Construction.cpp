#include "rigwork/Construction.h"

#include "rigwork/Injector.h"

namespace rigwork {

namespace {
const Construction* innermost = nullptr;
}

struct Construction::Rehearsal {
    struct Over {};

    void note(const Need& need) {
        needs.push_back(need);
        stopIfComplete();
    }
    void stopIfComplete() const {
        if (needs.size() == expected) throw Over{};
    }

    std::size_t expected = 0;
    std::vector<Need> needs;
    alignas(std::max_align_t) std::byte standIn[1024]{};  // what the references point at meanwhile
};

std::vector<Construction::Need> Construction::needsOf(Injector& injector, const Key& made, Maker maker) {
    Rehearsal rehearsal;
    Construction construction(injector, made);
    construction._rehearsal = &rehearsal;
    try {
        maker(construction);
    } catch (const Rehearsal::Over&) {
    }
    return std::move(rehearsal.needs);
}

Construction::Construction(Injector& injector, const Key& made, std::span<const Given> given)
    : _injector(injector), _made(made), _given(given), _outer(innermost) {
    innermost = this;
}

Construction::~Construction() {
    innermost = _outer;
}

void Construction::expect(std::size_t arguments) const {
    if (!_rehearsal) return;
    _rehearsal->expected = arguments;
    _rehearsal->stopIfComplete();
}

void* Construction::find(const Key& type) const {
    if (_rehearsal) {
        _rehearsal->note({&type, false});
        return _rehearsal->standIn;
    }
    for (const Given& given : _given) {
        if (given.type == &type) return given.object;
    }
    return _injector.find(type);
}

std::shared_ptr<void> Construction::share(const Key& type) const {
    if (!_rehearsal) return _injector.share(type);
    _rehearsal->note({&type, true});
    return nullptr;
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
