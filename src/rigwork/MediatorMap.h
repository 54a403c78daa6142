#pragma once
#include <concepts>
#include <cstddef>
#include <memory>
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "rigwork/Construction.h"
#include "rigwork/Mediator.h"
#include "rigwork/View.h"

namespace rigwork {

// Which mediators serve which views: those of every row whose type the view is, be it its class, a base class or an
// interface. Which rows that are is found out once for each class of view.
class MediatorMap {
public:
    explicit MediatorMap(Injector& injector);
    MediatorMap(const MediatorMap&) = delete;
    MediatorMap& operator=(const MediatorMap&) = delete;
    ~MediatorMap();

    template <class V, std::derived_from<Mediator> M>
    void map() {
        map({&keyOf<V>(), [](View& view) -> void* { return dynamic_cast<V*>(&view); }, &keyOf<M>(),
             &make<Mediator, M>});
    }

    // Gives the view those of its mediators that it does not have yet.
    void mediate(View& view);
    void unmediate(View& view);
    void unmediateAll();

    std::vector<std::string> unmetNeeds() const;  // as Injector::unmetNeeds(), of every row

private:
    friend class View;
    struct Row {
        const Key* view;
        void* (*as)(View&);
        const Key* mediator;
        Maker make;
    };
    struct Match {
        std::size_t row;
        std::ptrdiff_t offset;  // of the row's type in the view's class
    };
    struct Held {
        std::size_t row;
        std::shared_ptr<Mediator> mediator;
    };
    struct Mediated {
        std::vector<Held> mediators;
        bool hasEnded = false;
    };

    void map(const Row& row);
    const std::vector<Match>& matchesOf(View& view);
    static void end(Mediated& mediated, bool isViewAlive);
    void viewEnded(View& view);

    Injector& _injector;
    std::vector<Row> _rows;
    std::unordered_map<std::type_index, std::vector<Match>> _matches;
    std::unordered_map<View*, std::shared_ptr<Mediated>> _mediated;
};

}  // namespace rigwork
