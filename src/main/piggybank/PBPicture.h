#pragma once
#include "Vocabulary.h"

namespace zel::cache::request {
class BitmapCacheRequest;
}

namespace client::piggybank {

// The picture that the server names for a piggy bank. Until that has come, or if it never does, the game's own.
class PBPicture : public UIBox {
public:
    static void preload(const std::string& url);

    PBPicture(std::shared_ptr<TextureGroup> textureGroup, const std::string& url, const std::string& ownPicture,
              double height);

protected:
    void setUp() override;

private:
    void loadedH();
    void showPicture(const std::shared_ptr<Quad2d>& quad);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<zel::cache::request::BitmapCacheRequest> _request;
    const std::string _ownPicture;
    const double _height;
};

}  // namespace client::piggybank
