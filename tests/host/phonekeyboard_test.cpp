#include "host/common/phonekeyboard.h"

#include "engine/ui/editbox.h"
#include "tests/driver/game_test.h"

namespace {

using Mode = EditBox::Mode;
using Hides = EditBox::Hides;

TEST_F(GameTest, APhoneShowsTheKeyboardThatFitsTheBox) {
  constexpr int kPlain = 1, kNumbers = 2, kAddresses = 0x21, kPasswords = 0x81;  // Android's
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
    EXPECT_EQ(phoneKeyboard::inputType(), 0);
    press(box);
    EXPECT_EQ(phoneKeyboard::inputType(), type);
    keyboard::confirm();
  }
}

}  // namespace
