#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A facility that makes one item in each run, and keeps the items until they are claimed.
struct InfimaryPkgVo : BaseObject {
  enum Status { kLocked, kIdle, kProducing, kReady };

  FIELD(int, FacId)
  FIELD(Status, FacStatus)
  FIELD(int, OpenLevel)
  FIELD(long long, MakeTime)      // seconds left of the current run
  FIELD(long long, MakePropTime)  // seconds of a whole run
  FIELD(int, CurNum)              // items to be claimed; below 0: no run was ever started
  FIELD(int, MaxNum)              // number of items at which production stops
};

// Reads the responses that medical facilities and assistant coach centres have in common.
class FacilityModel : public BaseModel {
 public:
  enum Operation { kStart = 1, kSpeedUp = 2, kClaim = 3 };

  Dictionary<InfimaryPkgVo> facilities;  // by id

  // ---- after an operation
  FIELD(int, FacilityId)
  FIELD(long long, MakeTime)   // seconds of the new run
  FIELD(int, ReadyCount)       // number of facilities with items to be claimed
  std::optional<int> propNum;  // number of these items that the club has, if the response has it

 protected:
  void onGetListCb(const Json::Value& data);
  void onfacilityOperateCb(const Json::Value& data);
  virtual bool isLocked(const Json::Value& /*facility*/) const { return false; }
};
