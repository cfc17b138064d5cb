#pragma once

#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The menu of the honour players. Its large buttons are locked until the server reports that they are open.
class HorPlayerLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(HonourPlayerModel& model);
  void openRoom(Widget* button);
  void openPalace();
  void openStore();

  bool open_ = false;
  Pending<HonourPlayerModel> request_;
};
