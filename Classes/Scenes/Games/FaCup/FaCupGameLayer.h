#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Games/FaCup/FaCupRoles.h"
#include "engine/scene/layer.h"

class BitmapLabel;
class ControlButton;
class Sprite;

// A run before the wolf: swipes jump and slide, whatever hits the player lets the wolf come nearer, and a ball that the
// wolf gets ends the game. Each second is a point, and each shot brings 100.
class FaCupGameLayer : public Layer, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

  Call<int> onOver;  // with the score
  PlayerRole& player() const { return *player_; }
  WolfRole& wolf() const { return *wolf_; }
  void addBarrier(int type);

 private:
  void addField();
  void addScore();
  void starterCallback();
  void createItem();
  void tick();
  void raiseScore(int points);
  void showShootBtn(int state);
  void shootBtnCallback();
  void shootBall();
  void showEnd(const MovementEvent& event);
  void stopCreate();
  void loseGame();

  Sprite* ground_ = nullptr;
  Armature *line_ = nullptr, *cloud_ = nullptr, *effect_ = nullptr;
  Ref<PlayerRole> player_;
  Ref<WolfRole> wolf_;
  ControlButton* shoot_ = nullptr;
  BitmapLabel* label_ = nullptr;
  int barriers_ = 0, seconds_ = 0, score_ = 0;  // since the last ball; since the game became faster
  float interval_ = 1.2f;
};
