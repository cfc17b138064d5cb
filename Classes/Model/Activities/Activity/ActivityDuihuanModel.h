#pragma once
#include "Model/Activities/Activity/ActivityLevelBagVo.h"
#include "Net/BaseModel.h"

// Redeems a gift code.
class ActivityDuihuanModel : public BaseModel {
 public:
  Ref<ActivityLevelBagVo> bagVo;  // null if the response has no goods

  bool getDuihuanBag(const std::string& code, Call<> done) {
    return post(1060, {{"giftCode", code}}, &ActivityDuihuanModel::onGetDuihuanBag, done);
  }

 private:
  void onGetDuihuanBag(const Json::Value& data) {
    if (member(data, "list").isNull()) return;
    bagVo = make<ActivityLevelBagVo>();
    parseCommonAward(list(data, "list"), bagVo->goodsArray);
  }
};
