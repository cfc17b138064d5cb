#pragma once
#include "Net/BaseModel.h"

// Small questions of the home screen to other features.

class StadiumModel : public BaseModel {
 public:
  // A good answer means that the building may be entered: 3 infirmary, 4 fan shop, 5 advertising.
  bool getBuildingTimeLimited(int kind, Call<> done) { return post(1301, {{"type", kind}}, done); }
};
