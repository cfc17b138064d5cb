#pragma once
#include "Scenes/Cards/Fetter/BondProgress.h"
#include "engine/draw/sprite.h"
#include "engine/ui/widgets.h"

// Shows a bond in the widgets of the bond screen: stage, level bar, attribute bonuses and the stages' extra bonuses.
class BondBoard : public Object {
 public:
  explicit BondBoard(Widget& root);

  void show(const BondProgress& bond);
  void preview(const BondProgress& bond, long long pendingExp);
  // Animates the bar and the gained bonuses. The other widgets keep their old values until show() is called.
  void playRise(const BondProgress& from, const BondProgress& to);
  bool isPlaying() const { return playing_ > 0; }
  void stopPlaying();

 private:
  void showStage(const BondProgress& bond);
  void showStageBonuses(int stage);
  void sweepBar(float start, float end, int levels);
  void finished() { --playing_; }
  void infoBtnEvent();

  Widget &root_, &middle_;
  ProgressBar* bar_;
  AttributeGains* gains_;
  int stage_ = 1, playing_ = 0;
};
