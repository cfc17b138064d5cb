#pragma once
#include "Model/Grounds/Business/BusinessPetModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Business/BusinessPage.h"

// The areas of the business game, and its mascot.
class BusinessLayer : public BusinessPage {
 public:
  enum Area { kAmerica, kEurope, kPet, kOlympic };
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(BusinessPetModel& model);
  void initListView(const BusinessPageVo& page);
  ImageView* addRow(Area area, const char* picture, bool isOpen = true);
  void addPet(ImageView& row, const BusinessPageVo& page);
  void updateTip(const BusinessPageVo& page);
  void imgCallback(Widget* row);
  void guizeBtnCallback();

  ListView* list_ = nullptr;
  TipItem* adventures_ = nullptr;
  int adventureStatus_ = 0;
  Pending<BusinessPetModel> request_;
};
