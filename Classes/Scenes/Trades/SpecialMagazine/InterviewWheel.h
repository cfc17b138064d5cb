#pragma once
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"
#include "engine/scene/node.h"

class Sprite;

// The twelve awards of an interview in a ring, and a mark that runs to the drawn one. Cells are numbered clockwise from
// 0 at the upper left.
class InterviewWheel : public Node {
 public:
  static constexpr int kCells = 12;
  static int cellOf(const SpecialMaganizeVo& info, int awardId);
  // Returns the cells that the mark passes: at least one whole round.
  static std::vector<int> wayOf(int from, int to);

  void show(const SpecialMaganizeVo& info);
  void runTo(int cell, const Call<>& arrived);
  void skip();  // jumps to the end of the run
  void pulseMark(float seconds = 0.5f);

 private:
  void showAward(int cell, const SMProVo* award);
  void step();
  void swell(int cell);
  void arrive();

  Node* cells_[kCells] = {};
  Sprite* mark_ = nullptr;
  int at_ = 0;  // the mark's cell, or the target of its run
  std::vector<int> route_;
  size_t next_ = 0;
  Call<> arrived_;
};
