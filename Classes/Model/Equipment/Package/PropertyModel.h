#pragma once
#include "Data/Items/Property.h"
#include "Net/BaseModel.h"

// Requests for the number of items that the club has, and the sale of items.
class PropertyModel : public BaseModel {
 public:
  FIELD(int, PropNum)                 // number of the requested item
  FIELD(int, GuideStatus)             // sent together with PropNum
  Dictionary<PropertyVo> propNumDic;  // by item id; only id and number; items that the club lacks may be missing

  bool getPropertyNum(int item, Call<> done) { return askOne(1067, item, done); }
  bool getGemNum(Call<> done) { return post(1650, &PropertyModel::onGetPropertyNumCb, done); }
  bool getTexunPropNum(int item, Call<> done) {
    return post(1674, {{"propId", item}}, &PropertyModel::onGetTexunPropCb, done);
  }
  // "items" is "742-1120".
  bool getSomePropertyNum(const std::string& items, Call<> done) { return askSome(1186, items, done); }
  // This request also grants the gift of the lesson.
  bool getRelationPropertyNum(const std::string& items, Call<> done) { return askSome(1318, items, done, Loading); }
  bool getSublimePropertyNum(const std::string& items, Call<> done) { return askSome(1508, items, done); }
  // "sale" is "742-3#1120-1", pairs of item and number.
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
  bool askSome(int command, const std::string& items, const Call<>& done, RequestMode show = Asking) {
    return post(command, {{"propId", items}}, &PropertyModel::onGetSomePropertyCb, done, show);
  }
  void onGetPropertyNumCb(const Json::Value& data);
  void onGetTexunPropCb(const Json::Value& data);
  void onGetSomePropertyCb(const Json::Value& data);
  void onSalePropertysCb(const Json::Value& data);
};
