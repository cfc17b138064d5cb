#pragma once
#include "engine/draw/sprite.h"

// The cup of one level, named "cup 1", "cup 2" ...
class SummitMatchItem : public Node {
 public:
  explicit SummitMatchItem(int level);
  void setMyView(bool own);  // marks the level in which the club plays
  void setDark(bool dark);

 private:
  Sprite *cup_, *title_, *star_;
};
