#include "machine/fountain/FountainSettings.h"

#include "zel/xml/XMLHelper.h"

namespace machine::fountain {

FountainSettings FountainSettings::fromXml(const pugi::xml_node& xml) {
    // The physics takes no body that is tiny, huge or nowhere.
    const auto number = [&](const char* name, double fallback, double least, double most) {
        const double value = zel::xml::XMLHelper::getNumber(xml.child(name), fallback);
        return std::isnan(value) ? fallback : std::clamp(value, least, most);
    };
    return {
        .centerOffset = {number("CoinFountainCenterOffsetX", 0, -1000, 1000),
                         number("CoinFountainCenterOffsetY", 0, -1000, 1000)},
        .coinScale = number("CoinScale", COIN_SCALE, 0.1, 10),
        .secondsPerCoin = number("CoinsPerSecond", SECONDS_PER_COIN, 0, 60),  // a time, despite its name
    };
}

}  // namespace machine::fountain
