#pragma once
#include <string_view>

#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// A layer with a hidden picture that stands for an empty list. Only the lists of friends and of mails show it.
class BaseLayer : public Layer {
 public:
  bool init() override;
  void showEmptyList(bool show);
  void setEmptyImg(std::string_view picture);  // replaces that picture, and hides it

 private:
  Ref<Sprite> emptyImg_;
};
