#pragma once
#include "Vocabulary.h"

namespace client::genericassets::events {

// Asks for a sound of an asset pack to be played or stopped, or tells that one has ended or is missing.
class GenericAssetsSoundItemEvent : public Event {
public:
    using Type = EventType<GenericAssetsSoundItemEvent>;

    static constexpr Type PLAY{"GenericAssetsSoundItemEvent_PLAY"};
    static constexpr Type STOP{"GenericAssetsSoundItemEvent_STOP"};
    static constexpr Type COMPLETE{"GenericAssetsSoundItemEvent_COMPLETE"};
    static constexpr Type UNFOUND{"GenericAssetsSoundItemEvent_UNFOUND"};

    GenericAssetsSoundItemEvent(Type type, std::string assetID, std::string relativeSoundURL = {},
                                std::shared_ptr<SoundItem> soundItem = nullptr)
        : Event(type),
          assetID(std::move(assetID)),
          relativeSoundURL(std::move(relativeSoundURL)),
          soundItem(std::move(soundItem)) {}

    Value fields() const override {
        return Value::object({{"assetID", assetID}, {"relativeSoundURL", relativeSoundURL}});
    }

    const std::string assetID;
    const std::string relativeSoundURL;  // "chime.somesfx", or "sfxEngine/chime.somesfx"
    const std::shared_ptr<SoundItem> soundItem;
};

}  // namespace client::genericassets::events
