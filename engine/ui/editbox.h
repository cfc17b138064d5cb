#pragma once
#include <optional>

#include "engine/ui/controls.h"

// A line of text that the player types. The host shows the phone's keyboard, and calls the functions in "keyboard".
class EditBox : public Control {
 public:
  // Chooses the keyboard of the phone. Any text can still be typed: with Number, too.
  enum class Mode { Any = 0, Email = 1, Number = 2, SingleLine = 6 };
  enum class Hides { Text = 0, Sensitive = 1, Nothing = 4 };
  class Delegate {
   public:
    virtual ~Delegate() = default;
    virtual void editBoxBegan(EditBox*) {}
    virtual void editBoxChanged(EditBox*, const std::string&) {}
    virtual void editBoxEnded(EditBox*) {}
    virtual void editBoxReturned(EditBox*) {}
  };

  EditBox(Size size, std::string_view background);
  void setText(const std::string& text);
  const std::string& text() const { return text_; }
  // Returns the text as a code, an id or an address: full-width characters (５, ＠) become plain ones, and surrounding
  // blanks are removed.
  std::string code() const;
  std::optional<int> number() const;  // empty unless the text consists of digits only; at most the largest int
  void setPlaceholder(const std::string& text, float fontSize = 14, Color color = colors::grey);
  void setFont(float fontSize, Color color);
  void setMaxLength(int signs) { maxLength_ = signs; }  // in characters; 0: no limit
  void setMode(Mode mode) { mode_ = mode; }
  Mode mode() const { return mode_; }
  void setHides(Hides hides);
  // Must live longer than the box, as the box's screen does.
  void setDelegate(Delegate* delegate) { delegate_ = delegate; }
  bool isOpen() const;
  // TouchUpInside opens the keyboard, even for a hidden box; TouchUpOutside closes it.
  void send(ControlEvent event) override;
  void draw(Canvas& canvas) override;
  void onExit() override;
  std::string shownText() const override;

 private:
  friend class Keyboard;
  std::string text_, placeholder_;
  Ref<NineSlice> background_;
  Ref<Label> label_, hint_;
  int maxLength_ = 0;
  Mode mode_ = Mode::Any;
  Hides hides_ = Hides::Nothing;
  Delegate* delegate_ = nullptr;
};

namespace keyboard {
EditBox* openFor();  // the box that the player types into, or null
void type(std::string_view text);
void erase();    // removes the last character
void confirm();  // the return key: calls editBoxEnded(), then editBoxReturned()
void dismiss();  // the same, if the keyboard is closed in another way
}  // namespace keyboard
