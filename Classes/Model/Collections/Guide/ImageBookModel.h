#pragma once
#include "Net/BaseModel.h"

// Which entries of the handbook the club has collected.
class ImageBookModel : public BaseModel {
 public:
  enum Category { kPlayers = 1, kEquipment, kRemoulded };

  bool getImageBookListByCategory(int category, Call<> done) {
    return post(1050, {{"type", category}}, &ImageBookModel::onGetImageBookListByCategoryCb, done);
  }

  // The collected ids; each is both key and value. For kRemoulded: the development that a player has reached, by player
  // id (1 remould, 2 senior remould, 3 reform, 4 breakthrough).
  IntDictionary idDic;
  IntDictionary honorStarDic;  // by player id

 private:
  void onGetImageBookListByCategoryCb(const Json::Value& data);
};
