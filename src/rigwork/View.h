#pragma once
#include "base/Object.h"

namespace rigwork {

class MediatorMap;

// What may have mediators: layout objects, dialogs and panels. A view knows nothing of them. One that ends while it is
// still mediated is unmediated first, before its destructor starts.
class View : private base::EndWatcher {
public:
    View() = default;
    View(const View&) = delete;
    View& operator=(const View&) = delete;
    virtual ~View();

private:
    friend class MediatorMap;
    void objectEnding() final;

    MediatorMap* _mediatedBy = nullptr;
};

}  // namespace rigwork
