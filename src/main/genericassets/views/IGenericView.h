#pragma once
#include "Vocabulary.h"
#include "main/genericassets/events/GenericViewEvent.h"

namespace client::genericassets::views {

// What is built from an asset pack, as a dialog or inside another screen, as the actions of an offer address it.
class IGenericView {
public:
    virtual ~IGenericView() = default;

    Signal<> signalViewDestroy;     // what it showed is gone
    Signal<> signalViewDeActivate;  // for a while
    Signal<> signalViewActivate;
    Signal<IGenericView&> signalClear;

    virtual void replaceText(const std::string& id, const std::string& text) = 0;
    virtual void replaceButtonText(const std::string& styleID, const std::string& text) = 0;
    virtual void onGenericViewClose(const events::GenericViewEvent& event) = 0;
    virtual void close() = 0;
    virtual void clear() = 0;  // takes away what was built from the pack
    virtual void hide() = 0;
    virtual void onGenericViewOpen(const events::GenericViewEvent& event) = 0;
};

}  // namespace client::genericassets::views
