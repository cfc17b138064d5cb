#pragma once
#include "engine/draw/label.h"

// A bar with a player's stamina, from green to red.
class TiliBar : public Node {
 public:
  enum Look { Big = 0, Small = 1, Cute = 2, New = 3 };
  explicit TiliBar(int look = Small);
  void updateBar(int value);  // 0 to 100
  void resetBar();            // empties the bar; the text stays
  void setLabelStr(const std::string& text);

 private:
  void updateProgressImg();
  int look_, value_ = 100, shown_ = 100;
  ProgressBar* bar_ = nullptr;
  Label* label_ = nullptr;
};
