#pragma once
#include <memory>

#include "base/Object.h"
#include "zel/layout/core/UIObject.h"

namespace zel::ui::control {

class ScrollItemData;

// Shows one entry of a scroll list after the other, as they come into sight.
class ScrollItemView : public base::Object {
public:
    explicit ScrollItemView(std::shared_ptr<layout::core::UIObject> ui) : _ui(std::move(ui)) { _ui->setVisible(false); }

    const std::shared_ptr<layout::core::UIObject>& getUI() const { return _ui; }

    virtual void show(std::shared_ptr<ScrollItemData> data) {
        _data = std::move(data);
        _ui->setVisible(true);
    }
    virtual void hide() {
        _data.reset();
        _ui->setVisible(false);
    }
    virtual void redraw() {}
    const std::shared_ptr<ScrollItemData>& getDataProvider() const { return _data; }

private:
    std::shared_ptr<layout::core::UIObject> _ui;
    std::shared_ptr<ScrollItemData> _data;
};

}  // namespace zel::ui::control
