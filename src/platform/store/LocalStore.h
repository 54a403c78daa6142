#pragma once
#include <functional>
#include <memory>
#include <optional>

#include "base/Value.h"
#include "platform/store/Billing.h"

namespace platform::window {
class NativeStage;
}

namespace platform::store {

// Stands in for the store where there is none: the local server keeps its products and orders, and no money is taken.
// Its sheet says so. It can play the App Store, whose products have longer names.
class LocalStore : public Billing {
public:
    explicit LocalStore(window::NativeStage& stage) : _stage(stage) {}
    ~LocalStore() override;

    void playAppStore(std::string prefix) { _appStorePrefix = std::move(prefix); }

    bool isSupported() const override { return true; }
    bool isAppStore() const override { return !_appStorePrefix.empty(); }
    bool canMakePayments() const override { return true; }
    Availability availability() const override;

    void setUpStore(const std::string& address) override;
    void findProducts(const std::vector<std::string>& ids) override;
    void findOwned() override;
    bool buy(const std::string& productId, const std::string& developerPayload) override;
    void finish(const Purchase& purchase) override;
    void consume(const Purchase& purchase) override;

private:
    struct Call;
    using Answered = std::function<void(const base::Value& reply)>;  // nothing: the store can't be reached

    void askProducts(const std::string& ids, Answered answered);
    void ask(const std::string& page, base::Value form, Answered answered);
    void send(const std::shared_ptr<Call>& call);
    void end(const std::shared_ptr<Call>& call, const base::Value& reply);
    void showSheet(const Product& product, const std::string& developerPayload);
    void order(const std::string& productId, const std::string& developerPayload);
    void failPurchase(const std::string& code);
    std::string serverName(const std::string& productId) const { return productId.substr(_appStorePrefix.size()); }
    std::vector<Product> readProducts(const base::Value& reply) const;
    Purchase readOrder(const base::Value& order) const;

    window::NativeStage& _stage;
    std::string _address;
    std::string _account;
    std::string _appStorePrefix;
    std::vector<std::shared_ptr<Call>> _calls;
    bool _isBuying = false;
};

}  // namespace platform::store
