#pragma once
#include <vector>

#include "Scenes/Games/LegendGame/MiniGame.h"
#include "engine/draw/sprite.h"

// A tile. In each row the player has to tap one; the other three are wrong.
class SuyaBlock : public Sprite {
 public:
  enum Kind { Target = 0, OtherTarget = 1, Wrong = 2, OtherWrong = 3 };
  SuyaBlock(Kind kind, int row);
  bool isTarget() const { return kind_ <= OtherTarget; }
  int row() const { return row_; }  // 0: the lowest row
  void setStartBlock(bool isStart);
  void playAnim();
  void playError();
  void moveDown();
  static Vec placeOf(float x, int row, float height);

 private:
  Kind kind_;
  int row_;
  Sprite* mark_ = nullptr;
};

// Four columns of tiles. Each tap on the target of the next row moves all tiles down; a wrong one ends the game.
class SuyaLayer : public MiniGame {
 public:
  SuyaLayer() : MiniGame(40) {}
  ~SuyaLayer() override;
  bool init() override;
  bool touchBegan(const Touch& touch) override;

 private:
  void addRow(int row, bool isStart);
  void tapNext(SuyaBlock& block);
  void tapFirst(SuyaBlock& block);
  void moveDown();

  std::vector<Ref<SuyaBlock>> blocks_;
  int rowCount_ = 0;  // number of rows above the lowest
  bool isStarted_ = false;
};
