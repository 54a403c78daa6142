#pragma once
#include "Vocabulary.h"
#include "platform/drawing/DisplayObject.h"

namespace zel::cache::request {
class VcpCacheRequest;
class VcpCacheRequestItem;
}  // namespace zel::cache::request

namespace client::ui {

// The place of a picture from a downloaded movie. It shows the picture, without taking room for it, as soon as it is in
// the layout and the movie has loaded.
class AssetGeneratorItem : public UIBox {
public:
    using Drawing = std::shared_ptr<platform::drawing::DisplayObject>;
    using Request = std::shared_ptr<zel::cache::request::VcpCacheRequest>;

    struct Effects {
        platform::drawing::FilterList filters;
        Drawing overlay;  // stretched over the picture, and seen only where that is opaque
        Drawing mask;     // in the picture's own pixels
    };

    AssetGeneratorItem(std::string definitionName, Request request, TextureGroup& textureGroup, double scaleFactor,
                       Effects effects);

    // The picture is there, or known to be missing: time to lay the screen out around it. Listen before adding the box.
    Signal<> signalLayoutNeeded;

    void callLayoutFunction();
    void invalidateLayout() { _isLaidOut = false; }
    const std::shared_ptr<Container2d>& subcontainer() const { return _subcontainer; }
    std::shared_ptr<Quad2d> loadedassets() const;  // none before the picture is there

private:
    friend class AssetGenerator;

    void addedH();
    void displayLoadedAsset();
    void addOverlay();
    void destroy();

    const std::string _definitionName;
    const Request _request;
    const std::weak_ptr<TextureGroup> _textureGroup;
    const double _scaleFactor;
    const Effects _effects;
    const std::shared_ptr<Container2d> _subcontainer = create<Container2d>();
    std::shared_ptr<zel::cache::request::VcpCacheRequestItem> _copy;
    std::shared_ptr<Quad2d> _quad;
    bool _isAdded = false;
    bool _isLaidOut = false;
};

}  // namespace client::ui
