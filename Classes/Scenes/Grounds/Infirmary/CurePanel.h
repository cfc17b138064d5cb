#pragma once
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/Infirmary/CurePlan.h"
#include "engine/ui/widgets.h"

// The panel below the beds: the patient, and the packs to be spent on him. Controls widgets of the page's layout.
class CurePanel : public Object {
 public:
  CurePanel(Widget& root, const Call<>& cure);

  void choose(const PlayerInstanceVo* patient);  // null: empties the panel
  void setHeld(const MedicalPacks& held);
  long long patient() const { return patient_; }  // 0: no patient
  int hours() const { return plan_.hours(); }

 private:
  void redraw();
  void selectHourBtnCallback(Widget* button);
  void zhilioaBtCallback();

  Widget& root_;
  Call<> cure_;
  CardSmallItem* card_;
  LabelCoin *heldOrdinary_, *heldSenior_, *chosenOrdinary_, *chosenSenior_;
  long long patient_ = 0;
  CurePlan plan_;
  MedicalPacks held_;
};
