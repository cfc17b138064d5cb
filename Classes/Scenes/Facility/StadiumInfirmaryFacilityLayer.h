#pragma once
#include "Model/Facility/InfirmaryFacilityModel.h"
#include "Scenes/Facility/FacilityLayer.h"

// The medical facilities; they open with the infirmary's level.
class StadiumInfirmaryFacilityLayer : public FacilityLayer {
 public:
  StadiumInfirmaryFacilityLayer();

 private:
  void requestList() override;
  bool operate(FacilityModel::Operation operation, int id) override;
  void takeList(const Dictionary<InfimaryPkgVo>& facilities) override;

  Pending<InfirmaryFacilityModel> request_;
};
