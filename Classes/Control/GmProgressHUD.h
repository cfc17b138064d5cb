#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// Covers everything while an answer is awaited: a turning spinner with a text on a dark panel. It takes all touches.
class GmProgressHUD : public ColorLayer {
 public:
  // Laid over the running scene; whoever keeps it can hide it later. Without a scene it is not shown.
  static Ref<GmProgressHUD> show(const std::string& message = "");
  void hide() { remove(); }

  explicit GmProgressHUD(const std::string& message);
  bool init() override;
  void onExit() override;
  void setMessage(const std::string& message);
  void setIcon(const Ref<Sprite>& icon);  // in place of the spinner; none: the spinner again

  bool touchBegan(const Touch&) override { return true; }
  bool backKey() override { return true; }
  void draw(Canvas& canvas) override;

 private:
  void relayout();
  void turn(float seconds);
  Ref<Node> spinner_;
  Ref<Sprite> icon_;
  Label* label_;
  Size panel_;
  float elapsed_ = 0;
};
