#pragma once
#include <functional>
#include <memory>
#include <string>
#include <type_traits>
#include <unordered_map>
#include <utility>
#include <vector>

#include "rigwork/Construction.h"

namespace rigwork {

// Gives every object what its constructor declares:
//
//     injector.mapSingleton<IShopDialogFactory, ShopDialogFactory>();
//     ShopDialogFactory::ShopDialogFactory(ShopModel& shop, std::shared_ptr<IMachine> machine)
//
// It owns the singletons, made at their first request and ended, the youngest first, with the injector or its
// teardown(); who takes a reference merely uses them. A later mapping replaces an earlier one, but what that has made
// lives on, since others hold it. What a child does not map it asks its parent for.
class Injector {
public:
    Injector();
    Injector(const Injector&) = delete;
    Injector& operator=(const Injector&) = delete;
    ~Injector();

    template <class K, class T = K>
    void mapSingleton() {
        map(keyOf<K>(), SINGLETON, keyOf<T>(), &make<K, T>);
    }
    // A new object at every request, which must ask for a std::shared_ptr<K>.
    template <class K, class T = K>
    void mapInstance() {
        map(keyOf<K>(), INSTANCE, keyOf<T>(), &make<K, T>);
    }
    // A value given by reference outlives the injector; one given by shared pointer is held.
    template <class K>
    requires(!isShared<K>) void mapValue(K& value) {
        mapObject(keyOf<K>(), std::shared_ptr<void>(std::shared_ptr<void>(), &value));
    }
    template <class K>
    void mapValue(std::shared_ptr<K> value) {
        mapObject(keyOf<K>(), std::move(value));
    }
    // `provide` is called at every request. It answers with a K&, a K* or a std::shared_ptr<K>; the pointers may be
    // empty, and then only who takes a std::shared_ptr<K> may ask. What a K& names outlives all who ask. What a K*
    // names may go at any time, so it is a base::Object, and who takes a shared pointer holds it.
    template <class K, class F>
    void mapProvider(F provide) {
        mapProvided(keyOf<K>(), [provide = std::move(provide)]() -> std::shared_ptr<void> {
            using Given = decltype(provide());
            if constexpr (std::is_convertible_v<Given, std::shared_ptr<K>>) {
                return std::shared_ptr<K>(provide());
            } else if constexpr (std::is_pointer_v<Given>) {
                K* const given = provide();
                return given ? holdProvided(keyOf<K>(), dynamic_cast<base::Object*>(given), given) : nullptr;
            } else {
                K& given = provide();
                return std::shared_ptr<K>(std::shared_ptr<void>(), &given);
            }
        });
    }

    template <class K>
    K& getInstance() {
        return *static_cast<K*>(find(keyOf<K>()));
    }
    template <class K>
    std::shared_ptr<K> shareInstance() {
        return std::static_pointer_cast<K>(share(keyOf<K>()));
    }
    // A new object of a class that nothing maps, with its constructor's arguments.
    template <class T>
    std::shared_ptr<T> instantiateUnmapped() {
        return std::static_pointer_cast<T>(build(keyOf<T>(), &make<T, T>));
    }

    // Whether this injector itself maps it.
    template <class K>
    bool hasMapping() const {
        return _mappings.contains(&keyOf<K>());
    }

    // The child must end before its parent.
    std::unique_ptr<Injector> createChild();
    // Ends every singleton and forgets every mapping.
    void teardown();

    // A line for each parameter of a mapped class that could not be given. Nothing is built to find that out.
    std::vector<std::string> unmetNeeds();
    void checkNeeds(const Key& made, Maker maker, std::initializer_list<const Key*> given,
                    std::vector<std::string>& unmet);

    void* find(const Key& type);
    std::shared_ptr<void> share(const Key& type);
    std::shared_ptr<void> build(const Key& made, Maker maker, std::span<const Construction::Given> given = {});

private:
    enum Kind { SINGLETON, INSTANCE, VALUE, PROVIDER };
    struct Mapping {
        Kind kind = VALUE;
        const Key* made = nullptr;
        Maker maker = nullptr;
        std::shared_ptr<void> object;
        std::function<std::shared_ptr<void>()> provide;
    };

    void map(const Key& type, Kind kind, const Key& made, Maker maker);
    void mapObject(const Key& type, std::shared_ptr<void> object);
    void mapProvided(const Key& type, std::function<std::shared_ptr<void>()> provide);
    static std::shared_ptr<void> holdProvided(const Key& type, base::Object* object, void* asKey);
    std::pair<Injector*, Mapping*> lookUp(const Key& type);  // both null if nothing is mapped
    std::pair<Injector*, Mapping*> mappingOf(const Key& type);
    const std::shared_ptr<void>& singleton(const Key& type, Mapping& mapping);

    Injector* _parent = nullptr;
    std::unordered_map<const Key*, Mapping> _mappings;
    std::vector<std::shared_ptr<void>> _made;  // in order, so that what was needed first ends last
};

}  // namespace rigwork
