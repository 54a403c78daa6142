/*
 * Checks that the XMLHelper getters use the caller's default only when an attribute or child is
 * absent, while present but empty or malformed values get a fixed result per type.
 */
#include "zel/xml/XMLHelper.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {

using zel::xml::XMLHelper;

TEST(XMLHelper, ReadsWhatIsThereAndGivesTheDefaultForTheRest) {
    pugi::xml_document document;
    ASSERT_TRUE(document.load_string(
        R"(<reel speed="1.5" empty="" word="fast" on="True" off="yes"><name>Tom <![CDATA[& Jerry]]></name></reel>)"));
    // A non-owning handle into document, which must stay alive while it is used.
    const pugi::xml_node reel = document.child("reel");

    EXPECT_EQ(XMLHelper::getString(reel.attribute("word"), "slow"), "fast");
    EXPECT_EQ(XMLHelper::getString(reel.attribute("empty"), "slow"), "");
    EXPECT_EQ(XMLHelper::getString(reel.attribute("none"), "slow"), "slow");
    // The text spans a plain node and a CDATA node, so reading just the first would give "Tom ".
    EXPECT_EQ(XMLHelper::getString(reel.child("name"), ""), "Tom & Jerry");
    EXPECT_EQ(XMLHelper::getString(reel.child("none"), "slow"), "slow");

    EXPECT_TRUE(XMLHelper::getBool(reel.attribute("on"), false));
    // "yes" counts as false despite the true default.
    EXPECT_FALSE(XMLHelper::getBool(reel.attribute("off"), true));
    EXPECT_FALSE(XMLHelper::getBool(reel.attribute("empty"), true));
    EXPECT_TRUE(XMLHelper::getBool(reel.attribute("none"), true));

    EXPECT_EQ(XMLHelper::getNumber(reel.attribute("speed"), 2), 1.5);
    EXPECT_EQ(XMLHelper::getNumber(reel.attribute("empty"), 2), 0);
    EXPECT_EQ(XMLHelper::getNumber(reel.attribute("none"), 2), 2);
    // NaN never equals itself, so EXPECT_EQ could not check this.
    EXPECT_TRUE(std::isnan(XMLHelper::getNumber(reel.attribute("word"), 2)));
}

}  // namespace
