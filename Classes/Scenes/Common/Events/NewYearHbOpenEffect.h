#pragma once
#include "Scenes/Common/Events/PacketOpening.h"
#include "Scenes/Common/Goods/GoodsList.h"

// A packet that was tapped is opened, and its goods are shown. The panel hears "ShowRedPage" and "RefreshCurHb" when
// the player has seen them. The goods are booked by the panel.
//   NewYearHbOpenEffect::showOpenEffect(model.awards, packet->toWorld(packet->size().middle()));
class NewYearHbOpenEffect : public PacketOpening {
 public:
  static void showOpenEffect(const GoodsList& goods, Vec from) { Pop::show<NewYearHbOpenEffect>(goods, from); }
  NewYearHbOpenEffect(const GoodsList& goods, Vec from) : goods_(goods), from_(from) {}
  bool init() override;

 private:
  void opened() override;
  void okBtnCallback();

  GoodsList goods_;
  Vec from_;
};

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
