#pragma once
#include "Net/BaseModel.h"

// Tells the server that the player shared something.
class ShareModel : public BaseModel {
 public:
  bool taskActive(Call<> done) { return post(1505, {}, done, Quiet); }
};
