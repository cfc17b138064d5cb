#pragma once
#include "Model/Grounds/Facility/TaFacilityModel.h"
#include "Scenes/Grounds/Facility/FacilityLayer.h"

// The assistant coach centres, which open with the VIP level.
class TaFacilityLayer : public FacilityLayer {
 public:
  TaFacilityLayer();

 private:
  void requestList() override;
  bool operate(FacilityModel::Operation operation, int id) override;
  void takeList(const Dictionary<InfimaryPkgVo>& facilities) override;

  Pending<TaFacilityModel> request_;
};
