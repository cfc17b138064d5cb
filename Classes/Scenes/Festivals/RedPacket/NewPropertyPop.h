#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// Goods below a text, with two answers. Each posts its notification, if it has one, with the object, and closes the
// pop.
//   Pop::show<NewPropertyPop>(text, goods, NewPropertyPop::RechargeAndOk, nullptr, "GotoRechargeLayer");
class NewPropertyPop : public Pop {
 public:
  enum NewPopType { RechargeAndOk = 0, OkAndCancel = 1 };
  NewPropertyPop(const std::string& text, const GoodsList& goods, NewPopType type, const Ref<Object>& object = {},
                 const std::string& left = "", const std::string& right = "")
      : text_(text), goods_(goods), type_(type), object_(object), left_(left), right_(right) {}
  bool init() override;

 private:
  void leftCallback() { answer(left_); }
  void rightCallback() { answer(right_); }
  void answer(const std::string& notification);

  std::string text_;
  GoodsList goods_;
  NewPopType type_;
  Ref<Object> object_;
  std::string left_, right_;
};
