#pragma once
#include <string_view>

#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// Base of list screens. It has a picture that showEmptyList(true) shows when the list is empty.
class BaseLayer : public Layer {
 public:
  bool init() override;
  void showEmptyList(bool show);
  void setEmptyImg(std::string_view picture);  // replaces that picture, and hides it

 private:
  Ref<Sprite> emptyImg_;
};
