#pragma once
#include <vector>

#include "Scenes/Games/LegendGame/MiniGame.h"

class Armature;
class Label;
class Sprite;

// Voles that come up together: their holes, and the seconds for which they can be seen.
struct VoleWave {
  std::vector<int> holes;  // a hole can be listed twice
  float stay;
  // Picks the holes at random. "number" counts from 1; later waves are larger and faster.
  static VoleWave draw(int number);
};

// A vole in its hole, one of six kinds.
class Voles : public Node {
 public:
  enum State { Down, Up, Hit };
  bool init() override;
  void show(float stay);  // picks a new kind of vole; does nothing unless the old one is down
  void hit();
  int type() const { return type_; }  // 1 to 6
  State state() const { return state_; }

 private:
  void randomVole();
  void move(float seconds);
  void sink();

  Sprite* picture_ = nullptr;
  int type_ = 1;
  State state_ = Down;
  float stay_ = 0, elapsed_ = 0;
};

// Voles come up in nine holes, and each one that is hit brings points, or costs them.
class HitVolesLayer : public MiniGame {
 public:
  HitVolesLayer() : MiniGame(39) {}
  bool init() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 private:
  void addRow(int row);
  void starterCallback();
  void gameLogic();
  void timeUp() override;
  bool isInField(Vec place) const;
  void clearHint();

  std::vector<Sprite*> holes_;
  std::vector<Voles*> voles_;
  Node* hammer_ = nullptr;
  Armature* swing_ = nullptr;
  Label* hint_ = nullptr;
  int waveCount_ = 0;
};
