#pragma once
#include "Data/Items/SouvenirData.h"
#include "Net/BaseModel.h"

// Requests about the club's souvenirs: loading, drawing and developing them, and placing them on the board. The records
// have only the data that the server sends; souvenir::complete() adds the rest.
class SouvenirModle : public BaseModel {
 public:
  enum Draw { FreeDraw = 1, OneDraw = 2, TenDraws = 3 };

  FIELD(int, PropNum)     // draw tickets; after a decomposition: material
  FIELD(int, freeStatus)  // 1: a draw is free
  FIELD(int, PropNum2)    // material left after a level-up
  FIELD(int, CurLevel)
  Dictionary<SouvenirVo> souvenirDic;  // by id
  Dictionary<SouvenirVo> addList;      // drawn souvenirs, by index
  SouvenirVo souvenirVo;               // gained by a trade

  bool getMainInfo(Call<> done) { return post(2318, &SouvenirModle::mainInfoCb, done); }
  bool getRecruit(int type, Call<> done) { return post(2319, {{"type", type}}, &SouvenirModle::recruitCb, done); }
  bool getLevelUp(int id, int addLevel, Call<> done) {
    return post(2320, {{"id", id}, {"addLevel", addLevel}}, &SouvenirModle::levelUpCb, done);
  }
  bool getTrade(int id, int stuffId, Call<> done) {
    return post(2321, {{"id", id}, {"stuffId", stuffId}}, &SouvenirModle::tradeCb, done);
  }
  bool getDecompose(const std::string& sellId, Call<> done) {  // ids joined by "_"
    return post(2322, {{"sellId", sellId}}, &SouvenirModle::decomposeCb, done);
  }
  bool getLineUp(int id, int position, bool lineUp, Call<> done) {
    return lineUp ? post(2323, {{"id", id}, {"position", position}}, done) : post(2324, {{"id", id}}, done);
  }

 private:
  void readRecruitHome(const Json::Value& data);
  void mainInfoCb(const Json::Value& data);
  void recruitCb(const Json::Value& data);
  void levelUpCb(const Json::Value& data);
  void tradeCb(const Json::Value& data);
  void decomposeCb(const Json::Value& data) { setPropNum(integer(data, "propNum")); }
};
