/*
 * Declares a page that keeps a copy of the spirit for display and goes to the squad's dictionary,
 * by id, for changes.
 */
#pragma once
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Pages/SubLayer.h"

// All details of one fight spirit. An owned one can be taken off, replaced and evolved.
class FightSpiritInfoLayer : public SubLayer {
 public:
  FightSpiritInfoLayer(const FightSpiritVo& spirit, int layerType, bool mayEvolve)
      : spirit_(spirit), layerType_(layerType), mayEvolve_(mayEvolve) {}
  bool init() override;
  void onEnter() override;

 private:
  // Looks the entry up anew on each call. The result is null when the squad lacks the spirit, so
  // test it before use.
  FightSpiritVo* owned() const { return spirits::of(layerType_).at(spirit_.getId()); }
  void updateUI();
  void updateProp();
  void requestDown();
  void downCb();
  void replaceBtnCallback();
  void requestReplace(long long id);
  void replaceCb();
  void evolutBtnCallback();

  FightSpiritVo spirit_;
  int layerType_;
  bool mayEvolve_;
  // Set when a replacement is requested and read when its answer arrives.
  long long selectId_ = 0;
  Widget* root_ = nullptr;
  ControlButton *down_ = nullptr, *replace_ = nullptr;
  Pending<FightSpititModel> request_;
};
