#pragma once
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"
#include "engine/scene/node.h"

class Sprite;

// The twelve awards of an interview in a ring, and the mark that runs to the one that was drawn. Cells count from 0, at
// the upper left, clockwise.
class InterviewWheel : public Node {
 public:
  static constexpr int kCells = 12;
  static int cellOf(const SpecialMaganizeVo& info, int awardId);
  // The cells that the mark passes: a round at least.
  static std::vector<int> wayOf(int from, int to);

  void show(const SpecialMaganizeVo& info);
  void runTo(int cell, const Call<>& arrived);
  void skip();  // to the end of the run
  void pulseMark(float seconds = 0.5f);

 private:
  void showAward(int cell, const SMProVo* award);
  void step();
  void swell(int cell);
  void arrive();

  Node* cells_[kCells] = {};
  Sprite* mark_ = nullptr;
  int at_ = 0;  // the mark's cell, or where it runs to
  std::vector<int> way_;
  size_t next_ = 0;
  Call<> arrived_;
};
