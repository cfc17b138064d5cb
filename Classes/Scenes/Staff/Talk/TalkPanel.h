#pragma once
#include "engine/ui/widgets.h"

class StadiumNewManagerOffice;

// One of the panels of the manager's room, which shows one at a time. Its coordinates are those of the window.
class TalkPanel : public Widget {
 public:
  virtual bool isBusy() const { return false; }  // true during a talk, when the panel must stay

 protected:
  TalkPanel(StadiumNewManagerOffice& office, const char* layout);
  // Adds the assistant with her opening words, and returns their label.
  TextView* addAssistant();
  static TextView* addWords(Widget& to, Vec left, float width, const std::string& words);
  Button* button(int number);         // button 1 to 3 in "img_bg"
  static bool affords(int diamonds);  // if not, the player can buy more diamonds

  StadiumNewManagerOffice& office_;
};
