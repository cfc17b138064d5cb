#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Lists the places of the bench and what opens each. With kSaveQuestion it asks whether to save the lineup, and posts
// "savelineup" for yes, "jumplineup" for no, or "staylineup" for the back key.
class LineupPop : public Pop {
 public:
  enum Type { kBenchPlaces = 100, kSaveQuestion = 101 };
  static LineupPop* show(int type) { return Pop::show<LineupPop>(type); }
  explicit LineupPop(int type) : type_(type) {}
  bool init() override;
  bool backKey() override;

 private:
  void addPlaces();
  void addWays();
  void saveCallback() { answer("savelineup"); }
  void cancelCallback() { answer("jumplineup"); }
  void answer(const char* name);
  void wayCallback(Control* button);
  int type_;
};
