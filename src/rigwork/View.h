#pragma once

namespace rigwork {

class MediatorMap;

// What may have mediators: layout objects, dialogs and panels. A view knows nothing of them. One that ends while it is
// still mediated lets go of its mediators.
class View {
public:
    View() = default;
    View(const View&) = delete;
    View& operator=(const View&) = delete;
    virtual ~View();

private:
    friend class MediatorMap;
    MediatorMap* _mediatedBy = nullptr;
};

}  // namespace rigwork
