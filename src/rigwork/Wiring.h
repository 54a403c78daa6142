#pragma once
#include "rigwork/EventCommandMap.h"
#include "rigwork/Injector.h"
#include "rigwork/MediatorMap.h"

namespace rigwork {

// The tables of the application, one short line a row and one function a feature:
//
//     void wireShop(Wiring& w) {
//         w.single<IShopDialogFactory, ShopDialogFactory>();
//         w.on<ShopDialogOpenCommand>(ShopDialogEvent::OPEN);
//         w.mediate<ShopDialog, ShopDialogMediator>();
//     }
//
// One file declares these functions and calls them in their order; it includes no feature.
struct Wiring {
    Injector& injector;
    EventCommandMap& commands;
    MediatorMap& mediators;

    template <class K, class T = K>
    void single() {
        injector.mapSingleton<K, T>();
    }
    template <class K, class T = K>
    void each() {
        injector.mapInstance<K, T>();
    }
    template <class K, class F>
    void provide(F provider) {
        injector.mapProvider<K>(std::move(provider));
    }
    template <class C, class E>
    void on(EventType<E> type) {
        commands.map<C>(type);
    }
    template <class V, class M>
    void mediate() {
        mediators.map<V, M>();
    }
};

}  // namespace rigwork
