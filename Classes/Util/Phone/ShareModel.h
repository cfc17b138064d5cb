#pragma once
#include "Net/BaseModel.h"

// Reports to the server that the player has shared something.
class ShareModel : public BaseModel {
 public:
  bool taskActive(Call<> done) { return post(1505, {}, done, Quiet); }
};
