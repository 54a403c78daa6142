#include "rigwork/MediatorMap.h"

#include <algorithm>
#include <utility>

#include "base/Gate.h"
#include "rigwork/Injector.h"

namespace rigwork {

View::~View() {
    if (_mediatedBy) _mediatedBy->viewEnded(*this);
}

void View::objectEnding() {
    if (_mediatedBy) _mediatedBy->unmediate(*this);
}

MediatorMap::MediatorMap(Injector& injector) : _injector(injector) {}

MediatorMap::~MediatorMap() {
    unmediateAll();
}

void MediatorMap::map(const Row& row) {
    const auto isSame = [&](const Row& other) { return other.view == row.view && other.mediator == row.mediator; };
    if (std::any_of(_rows.begin(), _rows.end(), isSame)) return;
    _rows.push_back(row);
    _matches.clear();
}

const std::vector<MediatorMap::Match>& MediatorMap::matchesOf(View& view) {
    const auto [found, isNew] = _matches.try_emplace(typeid(view));
    if (isNew) {
        for (std::size_t i = 0; i < _rows.size(); ++i) {
            if (const void* as = _rows[i].as(view)) {
                found->second.push_back({i, static_cast<const char*>(as) - reinterpret_cast<const char*>(&view)});
            }
        }
    }
    return found->second;
}

void MediatorMap::mediate(View& view) {
    if (matchesOf(view).empty()) return;
    std::shared_ptr<Mediated>& entry = _mediated[&view];
    if (!entry) entry = std::make_shared<Mediated>();
    view._mediatedBy = this;
    if (auto* const object = dynamic_cast<base::Object*>(&view)) object->setEndWatcher(&view);
    // A mediator may take its view away while it starts, and may bring rows and other views.
    const std::shared_ptr<Mediated> mediated = entry;
    const std::vector<Match> matches = matchesOf(view);
    for (const Match& match : matches) {
        const auto isSame = [&](const Held& held) { return held.row == match.row; };
        if (std::any_of(mediated->mediators.begin(), mediated->mediators.end(), isSame)) continue;
        const Row row = _rows[match.row];
        const Construction::Given given[] = {{row.view, reinterpret_cast<char*>(&view) + match.offset}};
        const auto mediator = std::static_pointer_cast<Mediator>(_injector.build(*row.mediator, row.make, given));
        if (mediated->hasEnded) return;
        mediated->mediators.push_back({match.row, mediator});
        mediator->initialize();
        if (mediated->hasEnded) return;
    }
}

void MediatorMap::unmediate(View& view) {
    const auto found = _mediated.find(&view);
    if (found == _mediated.end()) return;
    const std::shared_ptr<Mediated> mediated = std::move(found->second);
    _mediated.erase(found);
    view._mediatedBy = nullptr;
    end(*mediated, true);
}

void MediatorMap::unmediateAll() {
    while (!_mediated.empty()) unmediate(*_mediated.begin()->first);
}

std::vector<std::string> MediatorMap::unmetNeeds() const {
    std::vector<std::string> unmet;
    for (const Row& row : _rows) _injector.checkNeeds(*row.mediator, row.make, {row.view}, unmet);
    return unmet;
}

// Only for a view that is no base::Object: too little is left of it for its mediators to say goodbye.
void MediatorMap::viewEnded(View& view) {
    const auto found = _mediated.find(&view);
    const std::shared_ptr<Mediated> mediated = std::move(found->second);
    _mediated.erase(found);
    end(*mediated, false);
}

void MediatorMap::end(Mediated& mediated, bool isViewAlive) {
    mediated.hasEnded = true;
    for (Held& held : std::exchange(mediated.mediators, {})) {
        if (isViewAlive) held.mediator->destroy();
        held.mediator->endConnections();
        base::Gate::keep(std::move(held.mediator));  // it may be in a call of its own
    }
}

}  // namespace rigwork
