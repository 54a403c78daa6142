/*
 * Plays a user at a text field: keys, typed text and touches go to the editor, and the text, caret
 * and selection that result are compared. Each test begins with an empty field of 120 by 24. Its
 * steps build on one another, so one that moves changes the numbers after it.
 */
#include "platform/drawing/TextEditor.h"

#include <gtest/gtest.h>

#include "platform/drawing/Faces.h"
#include "platform/drawing/TextField.h"

namespace platform::drawing {
namespace {

using Key = TextEditor::Key;

class TextEditorTest : public testing::Test {
protected:
    void SetUp() override {
        addFaces();
        field->setWidth(120);
        field->setHeight(24);
    }

    std::shared_ptr<TextField> field = base::create<TextField>();
    TextEditor& editor = field->enableInput();
};

TEST_F(TextEditorTest, TypesMovesSelectsAndDeletes) {
    int changes = 0;
    editor.signalChange.add(field.get(), [&] { ++changes; });
    editor.type("Anna Été");
    editor.press(Key::LEFT, false, true);
    editor.type("de l'");
    EXPECT_EQ(field->text(), "Anna de l'Été");
    editor.press(Key::HOME);
    editor.press(Key::RIGHT, true, true);
    EXPECT_EQ(editor.selectedText(), "Anna");
    editor.type("Zoé");
    editor.press(Key::END);
    editor.press(Key::BACKSPACE);
    EXPECT_EQ(field->text(), "Zoé de l'Ét");
    editor.press(Key::DELETE);
    editor.selectAll();
    editor.press(Key::DELETE);
    editor.press(Key::BACKSPACE);
    EXPECT_EQ(field->text(), "");
    // Three typings, the BACKSPACE after END and the DELETE of the whole selection make five; a
    // DELETE at the end of the text and a BACKSPACE in an empty one change nothing and are not
    // told.
    EXPECT_EQ(changes, 5);
}

TEST_F(TextEditorTest, LetsInOnlyWhatItMay) {
    editor.maxChars = 6;
    editor.allowed = "0-9A-Fx";
    editor.type("x12\nzg-FF00");
    // The line break, z, g and the hyphen, which only marks ranges, are dropped; the last 0 would
    // be a seventh character.
    EXPECT_EQ(field->text(), "x12FF0");
    editor.select(1, 3);
    editor.type("ABCD");
    // The two selected characters make room for two, so AB goes in and CD is dropped.
    EXPECT_EQ(field->text(), "xABFF0");
    field->setText("set by the program");
    EXPECT_EQ(field->length(), 18u);
    editor.isEditable = false;
    editor.press(Key::BACKSPACE);
    EXPECT_EQ(field->length(), 18u);
}

TEST_F(TextEditorTest, MovesBetweenLines) {
    int entered = 0;
    editor.signalEnter.add(field.get(), [&] { ++entered; });
    editor.press(Key::ENTER);
    EXPECT_EQ(entered, 1);
    field->setMultiline(true);
    editor.type("iiii");
    editor.press(Key::ENTER);
    editor.type("ii");
    editor.press(Key::UP);
    EXPECT_EQ(editor.caret(), 2u);
    editor.press(Key::DOWN);
    // The break counts as a character: 4 + 1 + 2 = 7, and the second line starts at 5.
    EXPECT_EQ(editor.caret(), 7u);
    editor.press(Key::HOME);
    EXPECT_EQ(editor.caret(), 5u);
    EXPECT_EQ(field->text(), "iiii\nii");
}

// The field is shorter than its text: the caret stays in sight, and a touch finds the letter that is seen.
TEST_F(TextEditorTest, FollowsTheCaret) {
    editor.type("a text that is much longer than its field");
    editor.pressAt({118, 10}, false);
    EXPECT_GE(editor.caret(), field->length() - 1);
    editor.pressAt({2, 10}, false);
    // The text has scrolled to its end, so the left edge shows a letter far from the start; HOME
    // scrolls back, and the same touch gives 0.
    EXPECT_GT(editor.caret(), 10u);
    editor.press(Key::HOME);
    editor.pressAt({2, 10}, false);
    EXPECT_EQ(editor.caret(), 0u);
}

TEST_F(TextEditorTest, PasswordsCantBeCopied) {
    editor.setPassword(true);
    editor.type("iWi");
    editor.selectAll();
    EXPECT_EQ(editor.selectedText(), "");
    EXPECT_EQ(field->text(), "iWi");
    EXPECT_NEAR(field->characterBounds(0)->width, field->characterBounds(1)->width, 0.01);
}

}  // namespace
}  // namespace platform::drawing
