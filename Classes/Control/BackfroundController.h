#pragma once
#include <string>

#include "engine/draw/sprite.h"

// The background picture that all screens of the home scene share. A screen chooses its picture when it enters, by tag
// or by name.
class BackfroundController : public Object {
 public:
  static BackfroundController* getInstance();
  void setBackgroundImage(Sprite* sprite);
  // Shows this picture until the next switchByTag(), which replaces it even if the tag is the same as before.
  void setBackgroundImageWithName(const std::string& picture);
  void switchByTag(int tag);

 private:
  Weak<Sprite> sprite_;
  int currentTag_ = 0;
};
