#pragma once
#include "Vocabulary.h"

namespace client::ads {

// One who has adverts to show between two games.
class IAdProvider : public Object {
public:
    virtual const char* name() const = 0;  // for the records
    virtual void init() = 0;               // begins to load adverts, once it is known that the player may see some
    virtual void reset() = 0;              // ends that, at a restart
    virtual bool canShow() const = 0;
    virtual Promise<std::string> showAd() = 0;  // how he has left it; rejected if it was not shown
};

}  // namespace client::ads
