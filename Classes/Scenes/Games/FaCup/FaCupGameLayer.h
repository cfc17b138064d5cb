#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Games/FaCup/FaCupRoles.h"
#include "engine/scene/layer.h"

class BitmapLabel;
class ControlButton;
class Sprite;

// A run from the wolf: the player swipes to jump and slide, each obstacle that he hits brings the wolf nearer, and a
// ball that the wolf gets ends the game. Each second brings 1 point, and each shot 100.
class FaCupGameLayer : public Layer, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

  Call<int> onOver;  // gets the score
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
  // The obstacles and gaps since the last ball, and the seconds since the game last became faster.
  int barriers_ = 0, seconds_ = 0, score_ = 0;
  float interval_ = 1.2f;
};
