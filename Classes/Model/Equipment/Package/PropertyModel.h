#pragma once
#include "Data/Items/Property.h"
#include "Net/BaseModel.h"

// How many of which items the club has, and selling them.
class PropertyModel : public BaseModel {
 public:
  FIELD(int, PropNum)                 // of the item asked for
  FIELD(int, GuideStatus)             // comes with it
  Dictionary<PropertyVo> propNumDic;  // by item: only its id and count; items that the club has none of may be missing

  bool getPropertyNum(int item, Call<> done) { return askOne(1067, item, done); }
  bool getGemNum(Call<> done) { return post(1650, &PropertyModel::onGetPropertyNumCb, done); }
  bool getTexunPropNum(int item, Call<> done) {
    return post(1674, {{"propId", item}}, &PropertyModel::onGetTexunPropCb, done);
  }
  // "742-1120": several at once.
  bool getSomePropertyNum(const std::string& items, Call<> done) { return askSome(1186, items, done); }
  // Brings the gift of the lesson.
  bool getRelationPropertyNum(const std::string& items, Call<> done) { return askSome(1318, items, done, Loading); }
  bool getSublimePropertyNum(const std::string& items, Call<> done) { return askSome(1508, items, done); }
  // "742-3#1120-1": items and counts.
  bool saleSomePropertys(const std::string& sale, Call<> done) {
    return post(2253, {{"propId", sale}}, &PropertyModel::onSalePropertysCb, done);
  }
  bool salePropertys(const std::string& sale, Call<> done) {
    return post(2062, {{"propId", sale}}, &PropertyModel::onSalePropertysCb, done);
  }

 private:
  bool askOne(int command, int item, const Call<>& done) {
    return post(command, {{"propId", item}}, &PropertyModel::onGetPropertyNumCb, done, Asking);
  }
  bool askSome(int command, const std::string& items, const Call<>& done, Indicator show = Asking) {
    return post(command, {{"propId", items}}, &PropertyModel::onGetSomePropertyCb, done, show);
  }
  void onGetPropertyNumCb(const Json::Value& data);
  void onGetTexunPropCb(const Json::Value& data);
  void onGetSomePropertyCb(const Json::Value& data);
  void onSalePropertysCb(const Json::Value& data);
};
