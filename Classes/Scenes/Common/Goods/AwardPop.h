#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

class BaseModel;

// Base of pops that show what a chest or a box contains, below a text. If it is ready, the only button takes the goods;
// otherwise the button closes the pop.
class AwardPop : public Pop {
 public:
  enum Status { Closed = 0, Ready = 1, Taken = 2 };
  bool init() override;
  bool backKey() override { return close(), true; }  // closes without taking anything

 protected:
  AwardPop(const GoodsList& goods, const std::string& text, int status) : goods_(goods), text_(text), status_(status) {}
  virtual void take() {}  // called by the button if the goods are ready
  // Call when the response to take() has arrived. After a success the club gets "goods", and "notification" is posted
  // with "object". After a failure the server's message is shown. The pop closes in both cases.
  void taken(const BaseModel& model, const GoodsList& goods, const char* notification, const Ref<Object>& object = {});
  const GoodsList& goods() const { return goods_; }

  bool describesGoods_ = false;  // a tap on the goods shows their description

 private:
  GoodsList goods_;
  std::string text_;
  int status_;
};
