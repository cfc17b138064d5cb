#pragma once
#include "Net/BaseModel.h"

// The fitness centre.
class FitnessCenterModle : public BaseModel {
 public:
  // Has the server add up the team's power anew, after fitness or cultural tourism changed it.
  bool updateZhanli(Call<> done) { return post(2288, {}, done); }
};
