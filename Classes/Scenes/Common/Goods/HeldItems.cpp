#include "Scenes/Common/Goods/HeldItems.h"

#include "engine/base/text.h"

void HeldItems::ask(std::vector<int> items, const Call<>& then) {
  if (items != asked_) request_.drop();
  asked_ = std::move(items);
  then_ = then;
  std::string text;
  for (const int item : asked_) text += formatted(text.empty() ? "%d" : "-%d", item);
  if (!text.empty()) request_.ask(this, &HeldItems::onAnswer, &PropertyModel::getSomePropertyNum, text);
}

void HeldItems::askOne(int item, const Call<>& then) {
  if (asked_ != std::vector{item}) request_.drop();
  asked_ = {item};
  then_ = then;
  request_.ask(this, &HeldItems::onOne, &PropertyModel::getPropertyNum, item);
}

void HeldItems::onOne(PropertyModel& model) {
  told_.note();
  counts_[asked_.front()] = model.getPropNum();
  then_();
}

void HeldItems::onAnswer(PropertyModel& model) {
  told_.note();
  for (const int item : asked_) {
    const PropertyVo* counted = model.propNumDic.at(item);
    counts_[item] = counted ? counted->getPropNum() : 0;
  }
  then_();
}
