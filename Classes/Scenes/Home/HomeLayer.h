#pragma once
#include <vector>

#include "Control/BaseLayer.h"
#include "Scenes/Common/TipItem.h"

class Control;
class ControlButton;
class ControlHexagon;
class CommonZonghe;

// The home tab: background, money, the next match, ratings, the feature ring and two columns of entries.
class HomeLayer : public BaseLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  struct Entry;
  void addEntries();
  void entryCallback(Control* sender);
  void setTip();
  void updateSkin();
  void updateTeamZhanli();
  void updateChatStatus();
  float top() const;

  struct Shown {
    ControlButton* button;
    TipItem* tip;
    const Entry* entry;
  };
  std::vector<Shown> entries_;
  Sprite* background_ = nullptr;
  ControlHexagon* hexagon_ = nullptr;
  CommonZonghe* ratings_ = nullptr;
  int skinSeen_ = 0;
};
