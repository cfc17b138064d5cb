#pragma once
#include "engine/draw/sprite.h"

// The cup of one level. It is called "cup 1", "cup 2" ...
class SummitMatchItem : public Node {
 public:
  explicit SummitMatchItem(int level);
  void setMyView(bool own);  // the marks of the level that the club plays in
  void setDark(bool dark);

 private:
  Sprite *cup_, *title_, *star_;
};
