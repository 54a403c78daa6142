#pragma once
#include <memory>

#include "base/Object.h"
#include "zel/layout/core/UIObject.h"

namespace zel::ui::control {

// An entry of a grid list. One that is taken away lets its height run down to below 0; the entries after it follow.
class GridScrollItem : public base::Object {
public:
    explicit GridScrollItem(std::shared_ptr<layout::core::UIObject> ui) : _ui(std::move(ui)) { _ui->setVisible(false); }

    bool isRemoved = false;

    const std::shared_ptr<layout::core::UIObject>& getUI() const { return _ui; }
    void setVisible(bool visible) {
        _ui->setVisible(visible);
        if (visible) onShow();
    }
    virtual double getHeight() const { return _ui->getHeight(); }
    virtual void reset() {}  // before it is shown: the moment to build what it shows
    virtual void destroy() {}

protected:
    virtual void onShow() {}

private:
    std::shared_ptr<layout::core::UIObject> _ui;
};

}  // namespace zel::ui::control
