#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

class BaseModel;

// What a chest or a box holds, below a text that says whether it can be taken. Its one button takes the goods, or only
// closes the pop.
class AwardPop : public Pop {
 public:
  enum Status { Closed = 0, Ready = 1, Taken = 2 };
  bool init() override;
  bool backKey() override { return close(), true; }  // without taking anything

 protected:
  AwardPop(const GoodsList& goods, const std::string& text, int status) : goods_(goods), text_(text), status_(status) {}
  virtual void take() {}  // of one that is ready
  // The answer to take(): the team has the goods now, "told" tells the screen below, and the pop goes in any case.
  void taken(const BaseModel& model, const GoodsList& goods, const char* told, const Ref<Object>& object = {});
  const GoodsList& goods() const { return goods_; }

  bool tellsGoods_ = false;  // a tap on them says what they are

 private:
  GoodsList goods_;
  std::string text_;
  int status_;
};
