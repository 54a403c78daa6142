#pragma once
#include "Vocabulary.h"
#include "zel/font/BasicFontItem.h"

namespace client::ui {

// Every font of the game, by the name under which code asks for it. The fields are empty before the first init().
struct FontCore {
    using Font = std::shared_ptr<const zel::font::BasicFontItem>;
    using Mappings = std::map<std::string, Font, std::less<>>;

    // Makes all items anew. The faces behind them are loaded once; they are the same in every locale.
    static void init(std::string_view locale = {});

    // The bitmap fonts in the atlas of the interface.
    static std::vector<std::string> getBitmapFontsToRegister() { return {"MentoneMonospace", "TrebuchetMSBoldFont"}; }
    static std::string mainAppBitmapFontName();

    static inline Mappings fontMappings;  // by the keys that style sheets use

    // The product's choice
    static inline Font mainAppFont;
    static inline Font razevudEzar;  // the main font again
    static inline Font balanceAmountFont;
    static inline Font betSelectorBetFont;
    static inline Font doubleYourWinButtonFontItem;

    static inline Font deviceFont;
    static inline Font airstrikeFont;
    static inline Font aPresentumFont;
    static inline Font arialBlackFont;
    static inline Font arialBoldFont;
    static inline Font arialFont;
    static inline Font arnoldFont;
    static inline Font birchFont;
    static inline Font bubbleGumFont;
    static inline Font calibriBoldFont;
    static inline Font cambriaBoldFont;
    static inline Font cambriaFont;
    static inline Font champagneLimousinesFont;
    static inline Font chinaCatFont;
    static inline Font contraFont;
    static inline Font digitalNumberFont;
    static inline Font insaneRodeoFont;
    static inline Font jungleFeverFont;
    static inline Font kabelFont;
    static inline Font komikaFont;
    static inline Font lithosProBlackFont;
    static inline Font mentoneMonoSpacedNumbersFont;
    static inline Font myriadProFont;
    static inline Font oldLondonFont;
    static inline Font olijoBoldFont;
    static inline Font ravieFont;
    static inline Font retroFont;
    static inline Font rioFont;
    static inline Font rustlerFont;
    static inline Font segoeScriptBoldFont;
    static inline Font timesBoldFont;
    static inline Font timesFont;
    static inline Font toonishFont;
    static inline Font trebuchetMSBoldFont;
    static inline Font vargroundedFont;
    static inline Font youngFont;
};

}  // namespace client::ui

using client::ui::FontCore;
