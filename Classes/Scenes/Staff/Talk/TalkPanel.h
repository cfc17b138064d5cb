#pragma once
#include "engine/ui/widgets.h"

class StadiumNewManagerOffice;

// One of the panels of the manager's room, of which one is shown at a time. It has the places of the window.
class TalkPanel : public Widget {
 public:
  virtual bool isBusy() const { return false; }  // a talk is under way: the panel must stay

 protected:
  TalkPanel(StadiumNewManagerOffice& office, const char* layout);
  // The assistant with her opening words; answers their label.
  TextView* addAssistant();
  static TextView* addWords(Widget& to, Vec left, float width, const std::string& words);
  Button* button(int number);         // 1 to 3, of "img_bg"
  static bool affords(int diamonds);  // else more are offered

  StadiumNewManagerOffice& office_;
};
