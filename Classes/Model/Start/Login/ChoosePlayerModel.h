#pragma once
#include "Net/BaseModel.h"

// The choice of the club that a new user manages.
class ChoosePlayerModel : public BaseModel {
 public:
  bool choosePlayer(int clubId, Call<> done) { return post(1003, {{"clubId", clubId}}, done); }
};
