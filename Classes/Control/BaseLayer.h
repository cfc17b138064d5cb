#pragma once
#include <string_view>

#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// Base of list screens: has a picture for the time when there is nothing to list.
class BaseLayer : public Layer {
 public:
  bool init() override;
  void showEmptyList(bool show);
  void setEmptyImg(std::string_view picture);  // another one, hidden

 private:
  Ref<Sprite> emptyImg_;
};
