#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// Base of the messages in the middle of the window, where the loading sign is drawn as well.
class Toast : public Node {};

// The loading sign: a spinner with a text on a dark panel. It covers the scene and takes all touches. While a toast is
// shown that disappears by itself, the sign is not drawn.
class GmProgressHUD : public ColorLayer {
 public:
  // Shows the sign over the running scene, if there is one. Keep the returned object to hide it later.
  static Ref<GmProgressHUD> show(const std::string& message = "");
  void hide() { remove(); }

  explicit GmProgressHUD(const std::string& message);
  bool init() override;
  void onExit() override;
  void setMessage(const std::string& message);
  void setIcon(const Ref<Sprite>& icon);  // replaces the spinner; null: shows the spinner again
  // Of these functions, only setCancellable() is used:
  void setForceSquare(bool square);
  void setDimColor(Color color);
  void setPanelColor(Color color) { panelColor_ = color; }
  void setCancellable(bool cancellable) { cancellable_ = cancellable; }

  bool touchBegan(const Touch& touch) override;
  bool backKey() override;
  void visit(Canvas& canvas) override;
  void draw(Canvas& canvas) override;

 private:
  void relayout();
  void turn(float seconds);
  Ref<Node> spinner_;
  Ref<Sprite> icon_;
  Label* label_;
  Size panel_;
  Color panelColor_{0, 0, 0, 200};
  float elapsed_ = 0;
  bool cancellable_ = false, square_ = false;
};
