/*
 * A text field limited to 8 characters that is its own delegate. It turns changes and the end of
 * input into one callback without arguments, so the owner reads the text from the field itself.
 */
#pragma once
#include "Base/Texts.h"
#include "engine/ui/editbox.h"

// The text field for a clan's name.
class ClanNameBox : public EditBox, private EditBox::Delegate {
 public:
  ClanNameBox(float width, const char* placeholderKey) : EditBox({width, 35}, "EMPTY.png") {
    constexpr int kLongestName = 8;
    setName("clan name");
    setFont(16, colors::white);
    setPlaceholder(texts::clanNew(placeholderKey), 16, colors::grey);
    setMaxLength(kLongestName);
    setDelegate(this);
  }

  Call<> onTyped;

 private:
  void editBoxChanged(EditBox*, const std::string&) override { onTyped(); }
  void editBoxReturned(EditBox*) override { onTyped(); }
};
