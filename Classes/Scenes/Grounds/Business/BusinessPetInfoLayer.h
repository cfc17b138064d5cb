#pragma once
#include "Model/Grounds/Business/BusinessPetModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// All mascots; those that the club owns can be chosen.
class BusinessPetInfoLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void infoCb(BusinessPetModel& model);
  Widget* createListItem(const BusinessPetInfoVo& mascot);
  static void showItem(Widget& row, const BusinessPetInfoVo& mascot);
  void useBtnCallback(Widget* button);

  ListView* list_ = nullptr;
  Pending<BusinessPetModel> request_;
};
