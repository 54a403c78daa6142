#pragma once
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/geom/Matrix4.h"
#include "zel/gpustage/ColorData.h"
#include "zel/gpustage/ContainerI.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage {

namespace touch {
class SwipeEvent;
}
namespace texture {
class CoreTexture;
}
class HitTestProcess;
class RenderProcess;
class RootChange;

// Everything that the engine draws or that can be touched: a node of the one display tree. Its container holds it, and
// so may whoever made it; the node's own links, which lead up the tree, hold nothing.
class CoreDisplay : public base::Object {
public:
    using Ids = std::vector<std::string>;

    signals::Signal<CoreDisplay&> signalAdded;    // enters the stage's tree
    signals::Signal<CoreDisplay&> signalRemoved;  // leaves it
    signals::Signal<const touch::SwipeEvent&> signalTouch;

    // For tools that look at the screen from outside: whose node this is.
    std::weak_ptr<base::Object> layoutObject;
    std::weak_ptr<base::Object> button;

    bool getVisible() const { return _visible; }
    virtual void setVisible(bool visible);
    void preventRender(bool prevented) { _preventRender = prevented; }

    virtual void setTouch(bool touchEnabled, bool blockTouch = true);
    void setTouchBorder(double x, double y) { _touchBorderX = x, _touchBorderY = y; }
    bool canTouch() const { return _touchEnabled; }
    bool canBlockTouch() const { return _blockTouch; }
    virtual void tempDisableTouch(const Ids& exclusions);
    virtual void setTempBlockTouch();
    virtual void restoreTempBlockTouch();

    void setId(std::string id) { _id = std::move(id); }
    const std::string& getId() const { return _id; }
    virtual void findById(const std::string& id, std::vector<std::shared_ptr<CoreDisplay>>& found);

    virtual void darkenChildren(const Ids& exclusions, double amount = 0.6);
    virtual void removeDarkening();
    bool darkened() const { return _darkened; }

    virtual const base::geom::Matrix4& getTransform() { return _transform; }
    virtual base::geom::Matrix4 getInvTransform() { return {}; }
    base::geom::Matrix4 getGlobalTransform(const base::geom::Matrix4* childTransform = nullptr);

    ContainerI* getParent() const { return _parent; }
    ContainerI* getRoot() const { return _root; }
    void removeSelf();
    // The engine's own: containers call these.
    void setParent(ContainerI* parent) { _parent = parent; }
    virtual void setRoot(ContainerI* root, RootChange& change);
    void announceRoot();
    virtual void forgetRoot() { _root = nullptr, _isAnnounced = false; }  // silently: the stage itself has gone
    virtual void setFlattenParent(ContainerI* flattenParent) { _flattenParent = flattenParent; }
    virtual void invalidateFlattenParents();
    virtual void invalidateFlattenChildren() {}

    virtual void render(RenderProcess&) {}
    void renderHidden(RenderProcess& process);  // also while it is not visible: for proxies
    virtual bool hitTest(HitTestProcess&, bool /*singleHit*/) { return false; }

    void setAlpha(double alpha);
    void setRgb(std::uint32_t rgb);
    void setColor(double r, double g, double b, double a = 1);
    void resetColor() { _color.reset(); }
    const std::optional<ColorData>& getColor() const { return _color; }
    void setBlending(bool enabled) { _blending = enabled; }
    bool getBlending() const { return _blending; }

    virtual std::shared_ptr<texture::CoreTexture> getPrimaryTexture() const { return nullptr; }

protected:
    base::geom::Matrix4 _transform;
    ContainerI* _parent = nullptr;
    ContainerI* _root = nullptr;
    ContainerI* _flattenParent = nullptr;
    std::optional<ColorData> _color;  // none: white and opaque
    double _touchBorderX = 0;
    double _touchBorderY = 0;
    bool _touchEnabled = false;
    bool _blockTouch = true;
    bool _visible = true;
    bool _blending = true;
    bool _preventRender = false;

private:
    struct TouchFlags {
        bool enabled;
        bool block;
    };

    std::string _id;
    std::optional<ColorData> _origColor;    // while darkened
    std::optional<TouchFlags> _savedTouch;  // while locked
    bool _darkened = false;
    bool _isAnnounced = false;  // its listeners last heard that it is on the stage
};

}  // namespace zel::gpustage
