#pragma once
#include <string>

namespace client::data::user {

// The currency in which the social network bills the player. These names are given; nobody reads them.
struct FbUserCurrencyData {
    std::string userCurrency = "USD";
    double currencyExchange = 10;
    double currencyExchangeInverse = 0.1;
    int currencyOffset = 100;
    double usdExchange = 1;
    double usdExchangeInverse = 1;
};

}  // namespace client::data::user
