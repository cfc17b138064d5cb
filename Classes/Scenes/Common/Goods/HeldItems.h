#pragma once
#include <map>
#include <vector>

#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Util/Team/ServerStamp.h"

// What the club holds of some items, for screens that show the counts in their own way (else see CostStrip).
//   held_.ask({701, 1095}, {this, &AwakenLayer::showCosts});  // from onEnter on
//   if (held_[701] < need) ...
//   held_.set(701, model.getPropNum1());                      // what an answer tells
class HeldItems : public Object, public Requester {
 public:
  Object* page() const override { return then_.target(); }
  // A failure shows its message, changes no count and calls nobody. The same question is out only once at a time.
  void ask(std::vector<int> items, const Call<>& then);
  void askOne(int item, const Call<>& then);  // by the request for a single item, which knows some that ask() doesn't
  int operator[](int item) const { return knows(item) ? counts_.at(item) : 0; }
  bool knows(int item) const { return counts_.contains(item); }
  bool areOld() const { return told_.isOld(); }  // or have never been told
  void set(int item, int count) { counts_[item] = count; }
  void forget() { counts_.clear(), told_.doubt(); }

 private:
  void onAnswer(PropertyModel& model);
  void onOne(PropertyModel& model);

  std::map<int, int> counts_;
  std::vector<int> asked_;
  ServerStamp told_;  // of the last answer
  Pending<PropertyModel> request_;
  Call<> then_;
};
