/*
 * Checks the table of translated texts: reading it from XML, looking texts up, choosing variants
 * by number or gender, filling tokens, and writing times and lists. The fixture loads one document
 * whose entries the tests read, and further documents are laid over it through append(). A lookup
 * that finds nothing gives the id back as the text, so the tests also pass plain templates such as
 * {number} where an id is expected.
 */
#include "zel/locale/XMLLocalString.h"

#include <gtest/gtest.h>

#include <pugixml.hpp>

#include "Log.h"

namespace {

using zel::locale::XMLLocalString;

struct LocalStringTest : testing::Test {
    LocalStringTest() {
        // Indentation, comments, CDATA, an entity and the written-out \n inside the first text
        // have to come out as one string with a real line break; the second id holds a \n too and
        // is found under a real line break.
        append(R"(<?xml version="1.0" encoding="UTF-8"?>
            <!-- packaged -->
            <list>
                <text id="hello">
                    Hello\n<![CDATA[<b>you</b>]]> &amp; <!-- no -->{string}
                </text>
                <t id="two\nlines">found</t>
                <text id="empty"></text>
                <text id="coin">{number} coin</text>
                <text id="coin.s">{number} coins</text>
                <text id="jetons">{number} jetons</text>
                <text id="jetons.one">{number} jeton</text>
                <text id="place.3rd">third</text>
                <text id="place.nth">later</text>
                <text id="gift">{string} sent it</text>
                <text id="gift.male">He, {string}, sent it</text>
                <text id="IDS_MISC_LIST_AND">{item1, item2} and {item3}</text>
            </list>)");
    }

    void append(const char* text) {
        pugi::xml_document document;
        document.load_string(text);
        local.appendXml(document);
    }

    XMLLocalString local;
};

TEST_F(LocalStringTest, LooksTextsUpAndFallsBackToTheId) {
    EXPECT_EQ(local.loadString("hello", "Ann"), "Hello\n<b>you</b> & Ann");
    EXPECT_EQ(local.load("two\nlines"), "found");
    EXPECT_EQ(local.load("three\nlong\nlines"), "three\nlong\nlines");
    // An entry with no content counts as missing.
    EXPECT_EQ(local.load("empty"), "empty");
    EXPECT_EQ(local.loadNumber("You won {number}!", 2.5), "You won 2.5!");
    EXPECT_EQ(local.loadExt("coin", "s"), "{number} coins");
    EXPECT_EQ(local.loadExt("coin", "none"), "{number} coin");
}

TEST_F(LocalStringTest, LaterFilesReplaceSingleTexts) {
    append("<list><text id='coin'>{number} jeton</text></list>");
    append("");
    local.addString("ApplicationName", "Queens");
    EXPECT_EQ(local.loadNumber("coin", 1), "1 jeton");
    EXPECT_EQ(local.calculateCurrency(4600), "4,600");
    append("<list><text id='IDS_MISC_THOUSANDS_SEPARATOR'>&#160;</text></list>");
    EXPECT_EQ(local.calculateCurrency(4600), "4\u00A0600");
    EXPECT_EQ(local.load("coin.s"), "{number} coins");
    // The template is no id, so it is used as it stands, and the third argument names the token to
    // fill.
    EXPECT_EQ(local.loadString("{ApplicationName}!", local.load("ApplicationName"), "{ApplicationName}"), "Queens!");
}

TEST_F(LocalStringTest, NoDocumentIsOnlyLogged) {
    // The log entries are shared by the whole process, so older ones have to go before counting.
    Log::cachedEntries.clear();
    local.appendXml({});
    ASSERT_EQ(Log::cachedEntries.size(), 6u);
    EXPECT_EQ(Log::cachedEntries[0].message, "appendXml errorID = ");
}

TEST_F(LocalStringTest, ChoosesVariants) {
    const std::pair<double, const char*> plurals[] = {{0, "0 coin"}, {1, "1 coin"}, {1.5, "1.5 coins"}, {2, "2 coins"}};
    for (const auto& [number, text] : plurals) EXPECT_EQ(local.loadPlural("coin", number), text);
    // The first pass runs without the zero setting and expects the plural of jetons for 0; the
    // text appended at the end of the pass makes 0 singular for the second.
    for (const char* none : {"0 jetons", "0 jeton"}) {
        const std::pair<double, const char*> counted[] = {{0, none}, {1, "1 jeton"}, {2, "2 jetons"}};
        for (const auto& [number, text] : counted) {
            EXPECT_EQ(local.loadNumber("jetons", number), text);
            EXPECT_EQ(local.loadCurrency("jetons", number), text);
        }
        append("<list><text id='IDS_MISC_ZERO_IS_SINGULAR'>oui</text></list>");
    }
    const std::pair<double, const char*> ordinals[] = {{0, "later"}, {3, "third"}, {5, "place.5th"}, {21, "later"}};
    for (const auto& [number, text] : ordinals) EXPECT_EQ(local.loadOrdinal("place", number), text);
    EXPECT_EQ(local.loadGender("gift", XMLLocalString::MALE, "Bob"), "He, Bob, sent it");
    EXPECT_EQ(local.loadGender("gift", XMLLocalString::FEMALE, "Ann"), "Ann sent it");
}

TEST_F(LocalStringTest, FillsTokens) {
    EXPECT_EQ(local.setBase("{a} {b} {a}").replaceString("{a}{b}", "{a}"), "{a}{b} {b} {a}{b}");
    // The base is still the result of the line before, where the inserted {a}{b} was not searched
    // again; its tokens are filled only now.
    EXPECT_EQ(local.replaceStrings({"1", "2"}, {"{a}", "{b}"}), "12 2 12");
    EXPECT_EQ(local.loadCurrency("{number}", 1234567), "1,234,567");
    EXPECT_EQ(local.loadCurrency("{number}", 123456, true), "1,234.56");
    EXPECT_EQ(local.setBase("{number}").replaceCurrency(1234567), "1234567");
    EXPECT_EQ(local.loadHyperlink("{hyperlink_string}!", "Go", "#FFFFFF", true),
              "<u><font color='#FFFFFF'>Go</font></u>!");
}

TEST_F(LocalStringTest, WritesTimes) {
    struct Case {
        int time;
        bool useChar;
        unsigned format;
        const char* text;
    };
    // 3725 seconds are 1 hour, 2 minutes and 5 seconds; 360000 are 100 hours, which are not
    // wrapped into days.
    const Case cases[] = {
        {3725, false, XMLLocalString::DEFAULT_TIME_FORMAT, "01:02:05"},
        {3725, true, XMLLocalString::DEFAULT_TIME_FORMAT, "01h 02m 05s"},
        {360000, false, XMLLocalString::DEFAULT_TIME_FORMAT, "100:00:00"},
        {65, false, XMLLocalString::SECONDS, "01:5"},
        {3725, false, XMLLocalString::HOURS, "1:02"},
        {3725, true, XMLLocalString::HOURS, "1h 02m"},
    };
    for (const Case& test : cases) EXPECT_EQ(local.calculateTime(test.time, test.useChar, test.format), test.text);
}

TEST_F(LocalStringTest, SplitsAndJoins) {
    using Texts = std::vector<std::string>;
    // The text of coin begins with its token, hence the empty piece in front; a token that does
    // not occur gives no pieces at all.
    EXPECT_EQ(local.splitMessage("{number}", "coin"), (Texts{"", "{number}", " coin"}));
    EXPECT_EQ(local.splitMessage("{none}", "coin"), Texts());
    Texts names{"Ann", "Bob", "Cid"};
    EXPECT_EQ(local.makeList(names), "Ann, Bob and Cid");
    // makeList() takes the last name out of the caller's vector to place it after the "and", which
    // leaves two.
    EXPECT_EQ(names, (Texts{"Ann", "Bob"}));
    names = {"Ann"};
    EXPECT_EQ(local.makeList(names), "Ann");
}

}  // namespace
