/*
 * Types into edit boxes through the keyboard and touch interfaces and checks what the delegate
 * hears. Form writes its box's events into one string, so a single comparison checks their
 * content, number and order, and take() empties it for the next step. Opening, typing and closing
 * pass through the one keyboard that the boxes share.
 */
#include "engine/ui/editbox.h"

#include "tests/engine/ui.h"

namespace {

struct Form : Layer, EditBox::Delegate {
  std::string heard;
  EditBox* box = nullptr;
  void editBoxBegan(EditBox* b) override {
    heard += "began;";
    // Moves the box while it is in use, so the tests also cover a box that isn't where it was
    // tapped.
    b->setPosition(2000, 0);  // out of sight while the keyboard is up
  }
  void editBoxChanged(EditBox*, const std::string& text) override { heard += text + ";"; }
  void editBoxEnded(EditBox*) override { heard += "ended;"; }
  void editBoxReturned(EditBox* b) override {
    heard += "returned:" + b->text() + ";";
    // Text set by code isn't reported as a change, otherwise another ";" would appear in `heard`.
    b->setText("");
  }
  Form() {
    box = add(make<EditBox>(Size{200, 40}, ""), 200, 200);
    box->setDelegate(this);
  }
  std::string take() { return std::exchange(heard, ""); }
};

TEST_F(UiKit, AnEditBoxReportsTypedTextToItsDelegate) {
  auto* form = scene_->add(make<Form>());
  EditBox* box = form->box;
  box->setMaxLength(3);
  box->setMode(EditBox::Mode::SingleLine);
  keyboard::type("nobody listens");
  tap({200, 200});
  EXPECT_EQ(keyboard::openFor(), box);
  keyboard::type("足a");
  keyboard::erase();
  keyboard::type("b\ncd");  // one line only, and three characters at most
  keyboard::type("e");
  // The break in "b\ncd" is dropped and "d" exceeds the three characters, so the string arrives as
  // one change to "足bc". "e" finds no room and isn't reported at all.
  EXPECT_EQ(form->take(), "began;足a;足;足bc;");
  keyboard::confirm();
  EXPECT_EQ(form->take(), "ended;returned:足bc;");
  EXPECT_EQ(box->text(), "");
  EXPECT_EQ(keyboard::openFor(), nullptr);
}

TEST_F(UiKit, AnEmojiIsTypedCountedAndDeletedAsOneCharacter) {
  const auto box = scene_->add(make<EditBox>(Size{100, 40}, ""));
  box->setPosition(200, 200);
  box->setMaxLength(4);
  tap({200, 200});
  // The limit of 4 counts visible characters: of five, four are kept and one is erased. Skin
  // tones, variation selectors and joined emoji disappear with their base in one step, while a
  // Thai vowel is erased alone and leaves its consonant.
  const struct {
    const char *typed, *left;
  } cases[] = {
      {"😀足😀😀😀", "😀足😀"}, {"足👍🏽", "足"}, {"❤\uFE0F", ""}, {"👨\u200D👩", ""}, {"足กี", "足ก"}, {"\u200D", ""},
  };
  for (const auto& c : cases) {
    box->setText("");
    keyboard::type(c.typed);
    keyboard::erase();
    EXPECT_EQ(box->text(), c.left) << c.typed;
  }
}

TEST_F(UiKit, ATouchOutsideTheOpenEditBoxFirstEndsTheTyping) {
  struct Button : Control {
    std::string* heard = nullptr;
    // The comma operator appends the word first and then returns true, so the button claims a
    // touch anywhere.
    bool touchBegan(const Touch&) override { return *heard += "pressed;", true; }
  };
  auto* form = scene_->add(make<Form>());
  auto* button = scene_->add(make<Button>());
  button->heard = &form->heard;
  button->setTouchPriority(-200);
  // Opens the box without a tap, which the button would claim.
  form->box->send(ControlEvent::TouchUpInside);
  keyboard::type("5");
  touches::press({2010, 10});  // where the box is now
  // A touch on the box at its new place doesn't end the typing.
  EXPECT_EQ(form->take(), "began;5;pressed;");
  touches::press({100, 100});
  // The typing ends before even a control with priority -200 hears the touch, so the button's
  // action already finds the finished text.
  EXPECT_EQ(form->take(), "ended;returned:5;pressed;");
}

TEST_F(UiKit, AnEditBoxCanBeOpenedByCodeAndClosesWithItsScreen) {
  // Keeps a reference, since `heard` is still read after the form has been removed from the scene.
  auto form = make<Form>();
  scene_->add(form);
  EditBox* box = form->box;
  // A hidden box can be opened by an event from code, but a disabled one can't, as the next steps
  // show.
  box->setVisible(false);
  box->send(ControlEvent::TouchUpInside);
  EXPECT_TRUE(box->isOpen());
  box->send(ControlEvent::TouchUpOutside);
  EXPECT_EQ(form->take(), "began;ended;returned:;");
  box->setEnabled(false);
  box->send(ControlEvent::TouchUpInside);
  EXPECT_EQ(form->take(), "");

  box->setEnabled(true);
  box->send(ControlEvent::TouchUpInside);
  auto* other = scene_->add(make<Form>());
  other->box->send(ControlEvent::TouchUpInside);  // closes the first box, since there is one keyboard
  EXPECT_EQ(form->take(), "began;ended;returned:;");
  other->remove();
  // Removing the form must also release the keyboard, or it would go on typing into a box that is
  // gone.
  EXPECT_EQ(keyboard::openFor(), nullptr);
  form->remove();
  keyboard::type("x");
  EXPECT_EQ(form->take(), "");
}

TEST_F(UiKit, OnlyDigitsCountAsANumberIncludingFullWidthOnes) {
  const auto box = make<EditBox>(Size{100, 40}, "");
  const struct {
    const char* typed;
    std::optional<int> number;
    const char* code;
  } cases[] = {{"12", 12, "12"},
               {"５０", 50, "50"},
               {"  7　", 7, "7"},
               {"99999999999999999999", 2147483647, "99999999999999999999"},
               {"", {}, ""},
               {" 　", {}, ""},
               {"3a", {}, "3a"},
               {"-1", {}, "-1"},
               {"1.5", {}, "1.5"},
               {"五", {}, "五"},
               {" ｗang＠163.com ", {}, "wang@163.com"}};
  // number() has a value only if digits are left after trimming, full-width ones and spaces
  // included, and it stops at the largest int. code() trims and narrows in the same way but keeps
  // the rest as text, so long digit strings lose nothing.
  for (const auto& [typed, number, code] : cases) {
    box->setText(typed);
    EXPECT_EQ(box->number(), number) << typed;
    EXPECT_EQ(box->code(), code) << typed;
  }
}

TEST_F(UiKit, AnEditBoxShowsItsPlaceholderItsTextOrDots) {
  auto* box = scene_->add(make<EditBox>(Size{100, 40}, ""));
  box->setPlaceholder("名字");
  EXPECT_EQ(box->shownText(), "名字");
  box->setText("四个汉字");
  EXPECT_EQ(box->shownText(), "四个汉字");
  box->setHides(EditBox::Hides::Text);
  // One dot stands for one character, not for one byte, and the text itself is unchanged.
  EXPECT_EQ(box->shownText(), "••••");
  EXPECT_EQ(box->text(), "四个汉字");
}

}  // namespace
