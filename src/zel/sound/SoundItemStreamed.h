#pragma once
#include "zel/sound/SoundItem.h"

namespace zel::sound {

// A sound that is heard while it is still being fetched. Loading starts with the item.
class SoundItemStreamed : public SoundItem {
public:
    SoundItemStreamed(SoundEngine& engine, std::string url, double volume = 1, int playCount = 1, double pan = 0);

    signals::Signal<SoundItemStreamed&> signalError;

protected:
    void setUp() override;
    void destroy() override;

private:
    void loadCompleteH();
    void loadErrorH(const std::string& reason);

    const std::string _url;
    bool _loadingStarted = false;
};

}  // namespace zel::sound
