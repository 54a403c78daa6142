#pragma once
#include "Vocabulary.h"
#include "main/vip/VIPTierFactory.h"
#include "zel/data/IPersistanceManager.h"

namespace client::vip {

// The table of tiers, and whether the player has ever tapped his badge.
class VIPModel : public Object {
public:
    static constexpr std::string_view BADGETAPPED_PERSISTANCEID = "vipmodel_lobbyVIPTierBadgeTapped";

    VIPModel(const VIPTierFactory& factory, zel::data::IPersistanceManager& store) : _factory(factory), _store(store) {}

    void init();                               // once the settings store is open
    void updateFromServer(const Value& data);  // the whole start-up configuration

    const std::optional<Tiers>& tiers() const { return _tiers; }  // the lowest first; none before the log-in
    bool lobbyVIPTierBadgeTapped() const { return _lobbyVIPTierBadgeTapped; }
    void setLobbyVIPTierBadgeTapped(bool value);

    Tiers unannounced;  // which the player has reached in the turn under way

private:
    const VIPTierFactory& _factory;
    zel::data::IPersistanceManager& _store;
    std::optional<Tiers> _tiers;
    bool _lobbyVIPTierBadgeTapped = false;
};

}  // namespace client::vip
