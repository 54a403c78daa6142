#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"

namespace client::textures {
class GuiTextureLoader;
}

namespace client::app {

// All that the app controller holds for one log-in. It is also the owner of what listens for that log-in, so a restart,
// which begins a new one, leaves no wait, no timer and no flag behind.
struct Login : Object {
    std::shared_ptr<ServerRequest> request;  // for the start-up configuration
    std::shared_ptr<zel::cache::request::TranslationCacheRequest> translations;
    std::shared_ptr<zel::cache::request::BinaryCacheRequest> machineTiles;
    std::shared_ptr<textures::GuiTextureLoader> guiTextures;
    std::shared_ptr<GameRequest> usersInfo;
    std::shared_ptr<GameRequest> initData;
    std::shared_ptr<GameRequest> compensation;  // only after a bonus game that was left unfinished

    platform::Timer postPreloadTimer;
    platform::Timer startupDialogTimer;
    platform::Timer logoutTimer;
    platform::Timer prerenderTimer;

    bool hasMainUI = false;
    bool isPreloaded = false;
    bool willRestart = false;  // the dialog that says so is up
};

}  // namespace client::app
