#include "rigwork/Injector.h"

#include <algorithm>

#include "base/Error.h"

namespace rigwork {

Injector::Injector() {
    mapValue(*this);
}

Injector::~Injector() {
    teardown();
}

std::unique_ptr<Injector> Injector::createChild() {
    auto child = std::make_unique<Injector>();
    child->_parent = this;
    return child;
}

void Injector::teardown() {
    _mappings.clear();
    while (!_made.empty()) {
        const std::shared_ptr<void> ended = std::move(_made.back());
        _made.pop_back();
    }
}

void Injector::map(const Key& type, Kind kind, const Key& made, Maker maker) {
    Mapping& mapping = _mappings[&type];
    // The same row twice is still one singleton.
    if (mapping.kind == kind && mapping.maker == maker) return;
    mapping = {kind, &made, maker, nullptr, nullptr};
}

void Injector::mapObject(const Key& type, std::shared_ptr<void> object) {
    _mappings[&type] = {VALUE, nullptr, nullptr, std::move(object), nullptr};
}

void Injector::mapProvided(const Key& type, std::function<std::shared_ptr<void>()> provide) {
    _mappings[&type] = {PROVIDER, nullptr, nullptr, nullptr, std::move(provide)};
}

std::shared_ptr<void> Injector::holdProvided(const Key& type, base::Object* object, void* asKey) {
    if (!object) throw base::Error("The provider of " + type.name() + " points at what nobody can hold");
    const std::shared_ptr<base::Object> held = object->weak_from_this().lock();
    return held ? std::shared_ptr<void>(held, asKey) : nullptr;  // one that is ending is gone
}

std::pair<Injector*, Injector::Mapping*> Injector::lookUp(const Key& type) {
    for (Injector* injector = this; injector; injector = injector->_parent) {
        const auto found = injector->_mappings.find(&type);
        if (found != injector->_mappings.end()) return {injector, &found->second};
    }
    return {};
}

std::pair<Injector*, Injector::Mapping*> Injector::mappingOf(const Key& type) {
    const auto found = lookUp(type);
    if (!found.second) throw base::Error("Nothing is mapped to " + type.name() + Construction::askers());
    return found;
}

std::vector<std::string> Injector::unmetNeeds() {
    std::vector<std::string> unmet;
    for (const auto& [type, mapping] : _mappings) {
        if (mapping.maker) checkNeeds(*mapping.made, mapping.maker, {}, unmet);
    }
    return unmet;
}

void Injector::checkNeeds(const Key& made, Maker maker, std::initializer_list<const Key*> given,
                          std::vector<std::string>& unmet) {
    for (const Construction::Need& need : Construction::needsOf(*this, made, maker)) {
        if (!need.isShared && std::ranges::find(given, need.type) != given.end()) continue;
        const Mapping* const mapping = lookUp(*need.type).second;
        if (!mapping) {
            unmet.push_back(made.name() + " asks for " + need.type->name() + ", to which nothing is mapped");
        } else if (mapping->kind == INSTANCE && !need.isShared) {
            unmet.push_back(made.name() + " must take " + need.type->name() + " as a std::shared_ptr");
        }
    }
}

const std::shared_ptr<void>& Injector::singleton(const Key& type, Mapping& mapping) {
    if (!mapping.object) {
        if (Construction::isBuilding(*mapping.made)) {
            throw base::Error("A circle: " + type.name() + " is still being built" + Construction::askers());
        }
        std::shared_ptr<void> object = build(*mapping.made, mapping.maker);
        _made.push_back(object);
        mapping.object = std::move(object);
    }
    return mapping.object;
}

void* Injector::find(const Key& type) {
    const auto [owner, mapping] = mappingOf(type);
    if (mapping->kind == VALUE) return mapping->object.get();
    if (mapping->kind == SINGLETON) return owner->singleton(type, *mapping).get();
    const std::shared_ptr<void> given = mapping->kind == PROVIDER ? mapping->provide() : nullptr;
    if (mapping->kind == INSTANCE || given.use_count() == 1) {  // nobody else would hold it
        throw base::Error(type.name() + " is made anew at every request: take a std::shared_ptr" +
                          Construction::askers());
    }
    if (!given) throw base::Error("There is no " + type.name() + " now" + Construction::askers());
    return given.get();
}

std::shared_ptr<void> Injector::share(const Key& type) {
    const auto [owner, mapping] = mappingOf(type);
    if (mapping->kind == VALUE) return mapping->object;
    if (mapping->kind == SINGLETON) return owner->singleton(type, *mapping);
    if (mapping->kind == INSTANCE) return build(*mapping->made, mapping->maker);
    return mapping->provide();
}

std::shared_ptr<void> Injector::build(const Key& made, Maker maker, std::span<const Construction::Given> given) {
    const Construction construction(*this, made, given);
    return hold(maker(construction));
}

}  // namespace rigwork
