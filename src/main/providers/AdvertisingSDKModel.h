#pragma once
#include "main/common/bootvars/BootvarsEvent.h"

namespace client::providers {

// What the start-up configuration says of the advertising kit.
struct AdvertisingSDKModel {
    void parseBootVars(const Value& vars);

    // The staff's configuration file may ask for adverts of the kit alone, and for videos without end.
    static bool isOnTrial();

    bool valid = false;  // a kit is configured, and stays so

    // Where videos are offered. After a free box one takes the place of an advert.
    bool enableInHud = false;
    bool enableInShop = false;
    bool enableFreeCoinsCollectVideos = true;

    bool enableRewardBeforeVideoStart = false;  // he then keeps it if he closes the video early

    // By these the kit knows the game, and its places for adverts and videos.
    std::string applicationKey;
    std::string advertPlacement;
    std::string videoPlacement;
    std::string prizeVideoPlacement;
    std::string tapMeVideoPlacement;
};

class AdvertisingSDKProcessBootvarsCommand : public Command {
public:
    AdvertisingSDKProcessBootvarsCommand(const common::bootvars::BootvarsEvent& event, AdvertisingSDKModel& model)
        : _event(event), _model(model) {}

    void execute() override { _model.parseBootVars(_event.vars); }

private:
    const common::bootvars::BootvarsEvent& _event;
    AdvertisingSDKModel& _model;
};

}  // namespace client::providers
