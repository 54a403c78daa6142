#pragma once
#include "Vocabulary.h"

namespace client::fb {

// One post on the player's wall: by itself where he has allowed that, else through the social network's own dialog. The
// game server hears of it once it stands.
class WallPostCall : public Object {
public:
    static constexpr const char* TYPE_CHARITY_826 = "charity826National";
    static constexpr const char* TYPE_SHARE_PROGRESS = "shareProgressCoins";

    WallPostCall(Value post, std::string type, bool tryAutoPublish = true)
        : _post(std::move(post)), _type(std::move(type)), _tryAutoPublish(tryAutoPublish) {}

    void publish();
    bool wasPublished() const { return _wasPublished; }

    Signal<WallPostCall&> signalComplete;  // once, however it ended

private:
    void postToWall();
    void openDialog();
    void end(bool wasPublished);

    const Value _post;
    const std::string _type;
    const bool _tryAutoPublish;
    bool _wasPublished = false;
};

}  // namespace client::fb
