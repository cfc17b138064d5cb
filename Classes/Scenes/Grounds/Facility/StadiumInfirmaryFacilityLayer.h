/*
 * Supplies the requests and the price rate that the shared facility list leaves open; the list's
 * counting, painting and button handling are inherited unchanged.
 */
#pragma once
#include "Model/Grounds/Facility/InfirmaryFacilityModel.h"
#include "Scenes/Grounds/Facility/FacilityLayer.h"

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
