#pragma once
#include "Scenes/Staff/Talk/TalkPanel.h"

// The three kinds of talk with their prices.
class TalkMainPanel : public TalkPanel {
 public:
  explicit TalkMainPanel(StadiumNewManagerOffice& office) : TalkPanel(office, "ManagerOffice.json") {}
  bool init() override;

 private:
  static void addPrice(Widget& button, int diamonds);
  void talkToOne();
  void talkToGroup();
  void talkToSquad();
};
