/*
 * Keeps item counts loaded from the server. ask() and askOne() share one request, item list and
 * callback, so asking for other items drops the open request; its answer would otherwise be read
 * with the new list.
 */
#include "Scenes/Common/Goods/HeldItems.h"

#include "engine/base/text.h"

void HeldItems::ask(std::vector<int> items, const Call<>& then) {
  if (items != requestedItems_) request_.drop();
  requestedItems_ = std::move(items);
  then_ = then;
  std::string text;
  for (const int item : requestedItems_) text += formatted(text.empty() ? "%d" : "-%d", item);
  if (!text.empty()) request_.ask(this, &HeldItems::onAnswer, &PropertyModel::getSomePropertyNum, text);
}

void HeldItems::askOne(int item, const Call<>& then) {
  if (requestedItems_ != std::vector{item}) request_.drop();
  requestedItems_ = {item};
  then_ = then;
  request_.ask(this, &HeldItems::onOne, &PropertyModel::getPropertyNum, item);
}

void HeldItems::onOne(PropertyModel& model) {
  loadedState_.note();
  counts_[requestedItems_.front()] = model.getPropNum();
  then_();
}

void HeldItems::onAnswer(PropertyModel& model) {
  loadedState_.note();
  for (const int item : requestedItems_) {
    // An item missing from the answer is stored as 0, so knows() is true for it afterwards.
    const PropertyVo* counted = model.propNumDic.at(item);
    counts_[item] = counted ? counted->getPropNum() : 0;
  }
  then_();
}
