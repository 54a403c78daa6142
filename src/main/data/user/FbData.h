#pragma once
#include "Vocabulary.h"
#include "main/data/user/FbUserCurrencyData.h"

namespace zel::cache::request {
class BitmapCacheRequest;
}

namespace client::data::user {

// A user's profile in the social network, as far as it has been loaded. It only grows.
class FbData {
public:
    enum Gender : unsigned { UNKNOWN = 0, MALE = 1, FEMALE = 2 };  // as the translations count them

    // The groups of fields, as bits of a mask.
    enum Group : unsigned {
        FIRST_NAME = 1,
        LAST_NAME = 2,
        SQUARE_IMAGE = 4,
        GENDER = 8,
        HAS_APP = 16,
        CURRENCY = 32,
        PERMISSIONS = 64,
        EMAIL = 128,
        ALL = 255,
    };

    // What the network is asked for: of others, and of the player himself.
    static std::string getFieldList() { return "id,name,first_name,gender,picture"; }
    static std::string getMeFieldList() { return getFieldList() + ",currency,permissions,email"; }

    explicit FbData(std::string id) : _id(std::move(id)) {}

    // Does nothing where all groups of the mask are there already, unless `overwriting`.
    void parseGraph(unsigned mask, const Value& object, bool hasApp, bool overwriting = false);
    bool hasData(unsigned mask) const { return (_dataMask & mask) == mask; }
    unsigned getDataMask() const { return _dataMask; }

    const std::string& getFirst() const { return _first; }
    const std::string& getLast() const { return _last; }
    const std::string& getFullName() const { return _full; }
    const std::string& getEmail() const { return _email; }
    std::string getSquareImage() const;  // its address; empty if there is none
    Gender getGender() const { return _gender; }
    std::string getGenderString() const;  // empty if unknown
    bool hasApp() const { return _hasApp; }
    bool isAnon() const { return _isAnon; }
    bool currencyLoaded() const { return _currencyLoaded; }
    const FbUserCurrencyData& getCurrencyData() const { return _currency; }

    void setPermissions(std::vector<std::string> names) { _permissions = std::move(names); }
    const std::vector<std::string>& getAllPermissions() const { return _permissions; }
    bool hasPermission(std::string_view name) const;
    bool hasPublishActionsPermission() const { return hasPermission("publish_actions"); }

    bool hasAuthedSinceAppStart() const { return _hasAuthedSinceAppStart; }
    void setAuthedSinceAppStart(bool value) { _hasAuthedSinceAppStart = value; }

    // For the file manager; the size in layout units, or without `applyDpiScale` in pixels.
    std::shared_ptr<zel::cache::request::BitmapCacheRequest> createProfileImageRequest(int size,
                                                                                       bool applyDpiScale = true) const;

    Signal<FbData&> signalUpdated;

private:
    void parseNames(unsigned mask, const Value& object);
    void parseCurrency(const Value& object);
    void parsePermissions(const Value& entries);

    const std::string _id;
    std::string _first;
    std::string _last;
    std::string _full;
    std::string _squareImage;
    std::string _email;
    std::vector<std::string> _permissions;
    FbUserCurrencyData _currency;
    Gender _gender = UNKNOWN;
    unsigned _dataMask = 0;
    bool _hasApp = false;
    bool _isAnon = false;
    bool _currencyLoaded = false;
    bool _hasAuthedSinceAppStart = false;
};

}  // namespace client::data::user
