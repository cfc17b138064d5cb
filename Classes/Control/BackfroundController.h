#pragma once
#include <string>

#include "engine/draw/sprite.h"

// The one background picture of the home scene; screens ask for theirs by tag or by name when they enter.
class BackfroundController : public Object {
 public:
  static BackfroundController* getInstance();
  void setBackgroundImage(Sprite* sprite);
  void setBackgroundImageWithName(const std::string& picture);  // the next switchByTag loads anew
  void switchByTag(int tag);

 private:
  Weak<Sprite> sprite_;
  int currentTag_ = 0;
};
