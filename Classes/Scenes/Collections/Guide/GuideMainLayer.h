#pragma once
#include "Control/GmControl.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The handbook's hub: the catalogue, the remoulded players and the glory palace.
class GuideMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  ControlButton* addEntry(const char* name, const std::string& normal, const std::string& pressed, Vec place, Tap tap);
  void openCatalogue();
  void openRemoulded();
  void openPalace();

  TipItem *equipTip_ = nullptr, *palaceTip_ = nullptr;
};
