#pragma once
#include "Vocabulary.h"

namespace client::genericassets::events {

// Asks for an asset pack to be loaded or unloaded, or tells what has become of it.
class GenericAssetsEvent : public Event {
public:
    using Type = EventType<GenericAssetsEvent>;

    static constexpr Type LOAD_ASSETS{"GenericAssetsEvent_LOAD_ASSETS"};  // of one that is known, nothing is told
    static constexpr Type UNLOAD_ASSETS{"GenericAssetsEvent_UNLOAD_ASSETS"};
    static constexpr Type UNLOAD_LINGERING_ASSETS{"GenericAssetsEvent_UNLOAD_LINGERING_ASSETS"};  // its files only
    static constexpr Type ASSETS_LOADED{"GenericAssetsEvent_ASSETS_LOADED"};
    static constexpr Type ASSETS_UNLOADED{"GenericAssetsEvent_ASSETS_UNLOADED"};  // while it is still whole
    static constexpr Type ASSETS_LOAD_FAILED{"GenericAssetsEvent_ASSETS_LOAD_FAILED"};

    GenericAssetsEvent(Type type, std::string assetID, bool loadOnStartup = false)
        : Event(type), assetID(std::move(assetID)), loadOnStartup(loadOnStartup) {}

    Value fields() const override { return Value::object({{"assetID", assetID}, {"loadOnStartup", loadOnStartup}}); }

    const std::string assetID;
    const bool loadOnStartup;  // the game does not start without it
};

}  // namespace client::genericassets::events
