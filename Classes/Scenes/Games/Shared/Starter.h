#pragma once
#include "engine/scene/node.h"

struct MovementEvent;
class Armature;

// The start signal of an action game, an animation in front of the game. At its end it calls the game's callback.
//   auto* signal = add(make<Starter>(), size().middle(), 60);
//   signal->onEnd({this, &BallGame::begin});
//   signal->show();
class Starter : public Node {
 public:
  bool init() override;
  void onEnd(const Call<Starter*>& call) { end_ = call; }
  void show();

 private:
  void showEnd(const MovementEvent& event);

  Armature* armature_ = nullptr;
  Call<Starter*> end_;
};
