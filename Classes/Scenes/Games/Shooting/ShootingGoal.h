#pragma once
#include <vector>

#include "Base/Unfinished.h"
#include "Data/Records/GoodsVo.h"
#include "engine/ui/widgets.h"

class TouchCover;

// The goal with its keeper and the awards that a shot can win. A first tap turns the awards over and mixes them, the
// next one chooses where the ball goes. Add it in the middle of the window.
class ShootingGoal : public ImageView, public Unfinished {
 public:
  ShootingGoal(const Dictionary<GoodsVo>& awards, int keeperId, bool canRefresh, TouchCover& cover);
  bool init() override;
  void showMenshen();         // lets the goalkeeper come in
  void shoot(long long won);  // shoots at the chosen place, where the award "won" appears
  void refresh(const Dictionary<GoodsVo>& awards);
  void endRefresh() { refresh_->setVisible(false); }
  const GoodsVo* award(long long id) const { return awards_.at(id); }

  Call<> onAim;   // the player has chosen a place
  Call<> onShot;  // the awards have been shown
  Call<> onRefresh;

 private:
  enum State { Waiting, Turning, Ready, Shot };
  struct Place {
    ImageView* rect;
    Ref<Node> icon, back;
  };
  void addPlace(const GoodsVo& award);
  void addWords();
  Ref<Node> addIcon(const GoodsVo& award, Vec place);
  Ref<Node> addBack(Vec place);
  void qiumenRectCallback(Widget* rect);
  void showAwordAnimation();
  void showAwordAnimationFinished() { state_ = Ready; }
  void stopSheMen();
  void reveal(Place& place, const GoodsVo& award, float delay);
  void showProp() { onShot(); }
  void refreshAnimationCb1();
  void refreshAnimationCb2();
  void refreshBtnCallback() { onRefresh(); }

  Dictionary<GoodsVo> awards_;
  int keeperId_;
  bool canRefresh_;
  TouchCover& cover_;
  State state_ = Waiting;
  std::vector<Place> places_;
  size_t aim_ = 0;
  long long won_ = 0;
  Button* refresh_ = nullptr;
  Node *words_ = nullptr, *keeper_ = nullptr, *kicker_ = nullptr, *ball_ = nullptr, *ballPicture_ = nullptr;
};

// Blocks all touches for a number of seconds.
void coverFor(TouchCover& cover, float seconds);
