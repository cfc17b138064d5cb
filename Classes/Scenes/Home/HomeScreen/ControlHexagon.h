#pragma once
#include "Data/Record.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "engine/ui/controls.h"

// Identifies a button of the ring by its page and tag.
struct HexagonObject : BaseObject {
  FIELD(int, IconType)  // the page
  FIELD(int, ButtonTag)
};

// The ring of the home screen: buttons of six features around a centre button. A tap on the centre replaces them by six
// others. A drag turns the ring, which comes to rest in steps of 60 degrees.
class ControlHexagon : public Control {
 public:
  ControlHexagon();
  bool init() override;
  void onEnter() override;
  void onExit() override;
  int getPage() const { return page_; }
  void setValue(float turns);
  void runExpendAction();
  Vec getSocietyPosition() const;  // position of the sixth button in the window

  // ---- These show a red dot on the given button, for a feature that has no button in the ring. The next setTips()
  // overwrites it.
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
