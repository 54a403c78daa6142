#pragma once
#include "main/genericassets/models/GenericAssetsModelVO.h"

namespace client::genericassets::models {

// The asset packs that are loaded or loading. Loaded ones outlive a restart.
class GenericAssetsModel : public Object {
public:
    using Pack = std::shared_ptr<GenericAssetsModelVO>;

    explicit GenericAssetsModel(EventDispatcher& eventBus) : _eventBus(eventBus) {}

    void add(Pack pack) { _packs.push_back(std::move(pack)); }
    Pack getGenericAssetVOByAssetID(const std::string& assetID) const;  // null if there is none
    void remove(const std::string& assetID);                            // tells of it, and destroys it

protected:
    void setUp() override;

private:
    void softResetH();

    EventDispatcher& _eventBus;
    std::vector<Pack> _packs;
    std::vector<Pack> _leaving;
};

}  // namespace client::genericassets::models
