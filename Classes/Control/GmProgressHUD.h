#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// A child of the scene that is to be read in the middle of the window, where the sign below lies, too.
class Toast : public Node {};

// Covers everything while an answer is awaited: a turning spinner with a text on a dark panel. It takes all touches,
// and isn't drawn as long as a toast stands that goes by itself.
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
  // Nothing calls these:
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
