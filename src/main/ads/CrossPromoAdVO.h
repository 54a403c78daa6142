#pragma once
#include "Vocabulary.h"

namespace platform::drawing {
class Bitmap;
}

namespace client::ads {

// An advert for another of the maker's apps.
struct CrossPromoAdVO {
    explicit CrossPromoAdVO(const Value& data);

    std::string requestId;  // by which the service knows that it was shown
    std::string adImgUrl;
    std::string targetUrl;
    std::string iconUrl;
    std::shared_ptr<platform::drawing::Bitmap> icon;  // of the app; none if it has none, or a broken one

    bool asksFirst = false;  // before it opens the address
    std::string appText;     // what it says then
    std::string coinsText;
};

}  // namespace client::ads
