#pragma once
#include "engine/scene/node.h"

class Reel;

// The counter of the lucky cat: five digits that turn, and stop one after the other from the right.
class PlutusCat : public Node {
 public:
  PlutusCat();
  void startPlutus(int prize);  // the reels stop at the last five digits of the prize
  void resetPlutus();           // shows 0
  bool isTurning() const { return turning_; }
  Call<> onEnd;

 private:
  void stopNext();
  void plutusNodeStop();

  static constexpr int kDigits = 5;
  Reel* reels_[kDigits] = {};  // from right to left
  int prize_ = 0, next_ = 0;
  bool turning_ = false;
};
