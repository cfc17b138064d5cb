#pragma once
#include <vector>

#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The dressing room: a menu of everything that the club collects.
class CardLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addRoom(ListView& list, int index);
  void panelCallback(Widget* button);

  struct Dot {
    TipItem* mark;
    int bits;
  };
  std::vector<Dot> dots_;
};
