#pragma once
#include "Data/Record.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "engine/ui/controls.h"

// A button of the ring on one of its pages.
struct HexagonObject : BaseObject {
  FIELD(int, IconType)  // the page
  FIELD(int, ButtonTag)
};

// Six features round a centre button. A tap on the centre folds them away and brings the other six; a drag turns the
// ring, which comes to rest in steps of 60 degrees.
class ControlHexagon : public Control {
 public:
  ControlHexagon();
  bool init() override;
  void onEnter() override;
  void onExit() override;
  int getPage() const { return page_; }
  void setValue(float turns);
  void runExpendAction();
  Vec getSocietyPosition() const;  // of the sixth button, in the window

  // ---- A button's dot for a feature that has none in the ring, until the dots are next told.
  void setMailTip(int button);
  void setCrossServerBtTip(int button);
  void setWorldCupTip(int button);

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override { touchEnded(touch); }

 private:
  static constexpr int kButtons = 6;
  struct Petal {
    ControlButton* button;
    Sprite *icon, *lock;
    TipItem* tip;
    Vec place;
  };
  void addPetal(int index);
  void hexgonBtnClicked(Control* sender);
  void moveFinishCallback(Node* button);
  void showPage();
  void updateSkin();
  void setTips();
  void settle(float degrees, float seconds);
  std::string iconPicture(int index) const;

  Node* ring_ = nullptr;
  ControlButton* center_ = nullptr;
  Sprite* centerIcon_ = nullptr;
  TipItem* centerTip_ = nullptr;
  Petal petals_[kButtons] = {};
  int page_ = 0, skin_ = 0, levelSeen_;
  float value_ = 0, lastValue_ = 0, snapped_ = 0;
  bool expanded_ = true, moved_ = false;
};
