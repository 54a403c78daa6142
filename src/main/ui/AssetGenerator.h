#pragma once
#include "main/ui/AssetGeneratorItem.h"

namespace client::ui {

// Downloads one movie file, such as the hostess's, and hands out placeholders that show its pictures once it is there.
class AssetGenerator : public Object {
public:
    explicit AssetGenerator(const std::string& url, double scaleFactor = 1);

    // With `removeRef` the placeholder is destroyed when it leaves the stage.
    std::shared_ptr<AssetGeneratorItem> getAsset(const std::string& definitionName, TextureGroup& textureGroup,
                                                 AssetGeneratorItem::Effects effects = {}, bool removeRef = true);
    void displayInternal();  // offers every placeholder its picture
    void removeAsset(AssetGeneratorItem& item);

    bool isLoaded() const;
    double scaleFactor() const { return _scaleFactor; }

protected:
    void setUp() override;

private:
    void loadedH();

    const std::shared_ptr<zel::cache::request::VcpCacheRequest> _request;
    const double _scaleFactor;
    std::vector<std::weak_ptr<AssetGeneratorItem>> _items;  // in the order in which they were handed out
};

}  // namespace client::ui
