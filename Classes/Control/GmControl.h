#pragma once
#include <string>
#include <string_view>

#include "engine/ui/controls.h"
#include "engine/ui/editbox.h"
#include "engine/ui/widgets.h"

using Tap = Control::Handler;  // {this, &Screen::onStart}; the method may take fewer arguments

// Creates the standard buttons, titles and boxes of all screens. The keys of captions belong to "button.xml", those of
// titles to "title.xml". A button or check box that is created with a key has it as its name, too, so that a screen can
// find it.
class GmControl {
 public:
  // ---- control buttons. Without a picture for a state the normal one is shown.
  static Ref<ControlButton> createButton(std::string_view normal, std::string_view pressed, Tap tap = {});
  static Ref<ControlButton> createButton(std::string_view normal, std::string_view pressed, std::string_view disabled,
                                         Tap tap = {}, int priority = 0);
  static Ref<ControlButton> createCaptionButton(std::string_view key, std::string_view normal, std::string_view pressed,
                                                std::string_view disabled, Tap tap = {},
                                                std::string_view font = "btn_title.fnt", float share = 0.7f);
  static Ref<ControlButton> createTextButton(std::string_view key, Tap tap = {}, int grey = 0);
  static Ref<ControlButton> createTextButton(std::string_view key, std::string_view disabledKey, Tap tap, int grey);
  static Ref<ControlButton> createImageButton(std::string_view picture, Tap tap = {});
  static Ref<ControlButton> createImageScanle9Button(std::string_view picture, Size size, int priority = 0);
  static Ref<ControlButton> createTitleButton(std::string_view key, int style,
                                              Tap tap = {});  // style: 1 to 4; for others it returns null
  static Ref<ControlButton> createTitleButton(std::string_view normal, std::string_view pressed,
                                              std::string_view disabled, std::string_view key, Tap tap = {});
  static void grayButton(ControlButton* button, int grey, std::string_view key = "");

  // ---- widgets, for screens with a layout file (engine/ui/layout.h)
  static Ref<Button> createUIButton(std::string_view key, int grey = 0);
  static void grayUIButton(Button* button, int grey, std::string_view key = "");
  static Ref<Button> createImageUIButton(std::string_view picture);
  static void grayImageUIButton(Button* button, int grey, std::string_view picture = "");
  static Ref<ImageView> createUITitle(std::string_view key);
  static Ref<CheckBox> createUICheckBox(std::string_view key, int style);

  // ---- others
  static Ref<Sprite> createTitle(std::string_view key);  // a bar of 640 x 68 points
  static Ref<EditBox> createEditBox(Size size, std::string_view background, const std::string& placeholder,
                                    EditBox::Hides hides = EditBox::Hides::Nothing,
                                    EditBox::Mode mode = EditBox::Mode::SingleLine,
                                    EditBox::Delegate* delegate = nullptr);
  static std::string getImageNameOrDefault(const std::string& name, const std::string& otherwise);
  static std::string getPositionString(int line);
};
