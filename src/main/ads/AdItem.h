#pragma once
#include "Vocabulary.h"

namespace client::ads {

// How an advert between two games was left.
struct AdShowResults {
    static constexpr const char* CLICKED = "AD_SHOWN_USER_ACTION_CLICKED";
    static constexpr const char* CLOSED = "AD_SHOWN_USER_ACTION_CLOSED";
    static constexpr const char* UNKNOWN = "AD_SHOWN_USER_ACTION_UNKNOWN";
};

// The adverts that a partner of the registry brings along. Those between two games come from an IAdProvider.
class AdItem : public Object {
public:
    explicit AdItem(std::string name) : _name(std::move(name)) {}

    const std::string& getName() const { return _name; }

    virtual Promise<bool> hasAd(const std::string& placement) const;
    virtual bool canShowAd(const std::string& placement) const;  // he has never paid
    virtual void cache(const std::string& /*placement*/) {}
    virtual void showAd(const std::string& /*placement*/) {}
    virtual void logAdShown(const std::string& /*action*/ = {}) {}

protected:
    // Around an advert that has a sound of its own.
    void disableSnd();
    void renableSnd();

private:
    const std::string _name;
    bool _isSndDisabled = false;
};

}  // namespace client::ads
