#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Goods below a text, with two buttons. Each button closes the pop.
//   Pop::show<NewPropertyPop>(text, goods, NewPropertyPop::RechargeAndOk, PopCallback(this, &Panel::goToRecharge));
class NewPropertyPop : public Pop {
 public:
  enum NewPopType { RechargeAndOk = 0, OkAndCancel = 1 };
  NewPropertyPop(const std::string& text, const GoodsList& goods, NewPopType type, const PopCallback& left = {},
                 const PopCallback& right = {})
      : text_(text), goods_(goods), type_(type), left_(left), right_(right) {}
  bool init() override;

 private:
  void leftCallback() { answer(left_); }
  void rightCallback() { answer(right_); }
  void answer(const PopCallback& answer);

  std::string text_;
  GoodsList goods_;
  NewPopType type_;
  PopCallback left_, right_;
};
