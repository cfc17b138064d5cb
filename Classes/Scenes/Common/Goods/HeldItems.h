#pragma once
#include <map>
#include <vector>

#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Util/Team/ServerStamp.h"

// Loads how many of some items the club has, for screens that show the numbers in their own way. Usually CostStrip is
// enough.
//   held_.ask({701, 1095}, {this, &AwakenLayer::showCosts});  // in onEnter or later
//   if (held_[701] < need) ...
//   held_.set(701, model.getPropNum1());                      // if a response has the new number
class HeldItems : public Object, public Requester {
 public:
  Object* page() const override { return then_.target(); }
  // Calls "then" when the numbers have arrived. After a failure, only the server's message is shown. If the same
  // request is still open, no second one is sent.
  void ask(std::vector<int> items, const Call<>& then);
  // Uses the request for a single item, which also knows some items that ask() does not.
  void askOne(int item, const Call<>& then);
  int operator[](int item) const { return knows(item) ? counts_.at(item) : 0; }
  bool knows(int item) const { return counts_.contains(item); }
  bool areOld() const { return loadedState_.isOld(); }  // also true if nothing was loaded yet
  void set(int item, int count) { counts_[item] = count; }
  void forget() { counts_.clear(), loadedState_.doubt(); }

 private:
  void onAnswer(PropertyModel& model);
  void onOne(PropertyModel& model);

  std::map<int, int> counts_;
  std::vector<int> requestedItems_;
  ServerStamp loadedState_;  // when the last numbers arrived
  Pending<PropertyModel> request_;
  Call<> then_;
};
