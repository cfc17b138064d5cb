/*
 * Checks how the game and a phone's own keyboard share the screen: which input type an edit box
 * asks for, and how far phoneKeyboard::clear() raises the picture so that the box stays visible.
 * The tests call clear() with the keyboard's height in pixels, as a host would in each frame, and
 * read the result from Display. A display of 640x1386 shows one point as one pixel, so points and
 * pixels can be compared directly.
 */
#include "host/common/phonekeyboard.h"

#include "engine/ui/editbox.h"
#include "host/common/display.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

using Mode = EditBox::Mode;
using Hides = EditBox::Hides;

TEST_F(GameTest, APhoneShowsTheKeyboardThatFitsTheBox) {
  constexpr int kPlain = 1, kNumbers = 2, kAddresses = 0x21, kPasswords = 0x81;  // Android's constants
  const struct {
    Mode mode;
    Hides hides;
    int type;
  } cases[] = {{Mode::SingleLine, Hides::Nothing, kPlain},
               {Mode::Any, Hides::Sensitive, kPlain},
               {Mode::Number, Hides::Nothing, kNumbers},
               {Mode::Email, Hides::Nothing, kAddresses},
               {Mode::SingleLine, Hides::Text, kPasswords}};
  for (const auto& [mode, hides, type] : cases) {
    auto layer = make<Layer>();
    auto* box = layer->add(make<EditBox>(Size{200, 40}, ""), 320, 500);
    box->setMode(mode);
    box->setHides(hides);
    show(layer);
    // Zero means that no box is open. From the second case on, this also shows that confirm() has
    // closed the box before.
    EXPECT_EQ(phoneKeyboard::inputType(), 0);
    press(box);
    EXPECT_EQ(phoneKeyboard::inputType(), type);
    keyboard::confirm();
  }
}

// Its box leaves the screen sideways as soon as it opens. Only x changes, so its height on the
// stage still tells how far the picture has to rise.
struct Aside : Layer, EditBox::Delegate {
  EditBox* box = add(make<EditBox>(Size{200, 40}, ""), 320, 60);
  Aside() { box->setDelegate(this); }
  void editBoxBegan(EditBox* open) override { open->setX(-2000); }  // its text shows elsewhere
};

TEST_F(GameTest, AnOpenEditBoxIsMovedAboveThePhonesKeyboard) {
  constexpr int kKeyboard = 600;
  Display display{.width = 640, .height = 1386};
  const auto topOf = [&](float y) { return display.toPixels({0, y, 0, 0}).y; };
  const auto type = [&](EditBox* box) {
    press(box);
    ASSERT_TRUE(box->isOpen());
    phoneKeyboard::clear(display, kKeyboard);
  };
  auto* screen = show(make<Aside>());
  type(screen->box);
  // The box is 40 high around y 60, so its lower edge is at 40. Raising by 600 - 40 + 12 = 572
  // puts that edge 12 pixels above the keyboard: at 774 from the top, where the keyboard begins at
  // 786.
  EXPECT_EQ(display.raised, kKeyboard - 40 + 12);
  EXPECT_LT(topOf(40), 1386 - kKeyboard);
  phoneKeyboard::clear(display, kKeyboard);
  EXPECT_EQ(display.raised, kKeyboard - 40 + 12) << "the screen stays raised";
  auto* other = screen->add(make<EditBox>(Size{200, 40}, ""), 320, 1000);
  // topOf() counts the present raise in, so the press goes to the shifted place of the box.
  display.press({320, topOf(1000)});  // where the raised picture shows the box
  touches::lift(touches::place());
  EXPECT_TRUE(other->isOpen());
  phoneKeyboard::clear(display, kKeyboard);
  EXPECT_EQ(display.raised, 0) << "nothing hides it";
  keyboard::confirm();

  // Opening has moved the box to -2000, so it must come back before it can be pressed again.
  screen->box->setX(320);
  type(screen->box);
  keyboard::confirm();
  // The keyboard still has its height, but no box is open any more, so the picture goes down.
  phoneKeyboard::clear(display, kKeyboard);
  EXPECT_EQ(display.raised, 0);
}

TEST_F(GameTest, ATapOutsideAnOpenKeyboardReachesItsButton) {
  stage::run((*std::ranges::find(Screen::all(), "chat of the world", &Screen::name))->open());
  step(2);
  constexpr int kKeyboard = 900;
  Display display{.width = 640, .height = 1386};
  press("input");
  keyboard::type("加油");
  phoneKeyboard::clear(display, kKeyboard);
  const Rect button = display.toPixels(seen::area(*node("send line")));
  const Vec finger{button.x + button.width / 2, button.y + button.height / 2};
  display.press(finger);
  for (int frame = 0; frame < 10; ++frame) {  // the box has closed, and the keyboard goes down
    step();
    phoneKeyboard::clear(display, frame < 5 ? kKeyboard : 0);
  }
  // The finger has been down for all ten frames. toStage() uses the raise of this moment, so the
  // lift meets the button only if the picture has not moved under the finger.
  touches::lift(display.toStage(finger));
  step();
  EXPECT_EQ(net().count("1144"), 1) << "the line is sent";
  phoneKeyboard::clear(display, 0);
  EXPECT_EQ(display.raised, 0);
}

TEST_F(GameTest, ThePhonesKeyboardCoversNoTextThatIsBeingTyped) {
  const std::pair<const char*, const char*> cases[] = {
      {"chat of the world", "input"}, {"friend message", "message area"}, {"number of purchases", "typed count"}};
  for (const auto& [screen, box] : cases) {
    stage::run((*std::ranges::find(Screen::all(), screen, &Screen::name))->open());
    step(2);
    // Taken before the press, so this is the place of the box on the stage before anything reacts
    // to the keyboard.
    const Rect area = seen::area(*node(box));
    press(box);
    EXPECT_NE(phoneKeyboard::inputType(), 0) << screen;
    constexpr int kKeyboard = 900;
    Display display{.width = 640, .height = 1386};
    phoneKeyboard::clear(display, kKeyboard);
    // The lower edge must lie above 1386 - 900 = 486, and the next check keeps the upper edge on
    // the screen.
    EXPECT_LT(display.toPixels(area).y + area.height, 1386 - kKeyboard) << screen;
    EXPECT_GE(display.toPixels(area).y, 0) << screen;
    display.raiseStage(0);
    keyboard::confirm();
  }
}

}  // namespace
