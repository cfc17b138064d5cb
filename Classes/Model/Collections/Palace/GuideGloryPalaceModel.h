#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// A club of the palace.
struct GuideGloryItemVo : BaseObject {
  FIELD(int, Id)  // id of the club's goal
  FIELD(int, ClubId)
  FIELD(int, HomeTeam)
  FIELD(int, BackTips)  // not 0: a red dot
};

// A card that the user has lent.
struct GuideGloryRentVo : BaseObject {
  FIELD(std::string, RendPlayId)  // id of the card
  FIELD(int, PlayerId)
  // The next three fields are about the borrower.
  FIELD(std::string, UserName)
  FIELD(int, UserChannel)
  FIELD(int, UserSid)
  FIELD(int, RentStatus)  // not 0: the card is in use
  FIELD(bool, HonStatus)  // whether RendPlayId is the id of an honour card
  FIELD(int, Score)
};

// A card that can be put into a slot, with its owner.
struct GuideGloryFormVo : BaseObject {
  FIELD(int, UserChannel)
  FIELD(std::string, UserUid)
  FIELD(std::string, UserName)
  FIELD(int, UserSid)
  PlayerInstanceVo player;
};

class GuideGloryPalaceModel : public BaseModel {
  using Model = GuideGloryPalaceModel;

 public:
  enum Move { kTakeOut, kPutIn };

  bool getGloryPalaceMainInfo(Call<> done) { return post(2185, &Model::onClubs, done); }
  bool getGloryActionMainInfo(int club, Call<> done) { return post(2186, {{"club", club}}, &Model::onClub, done); }
  bool chooseHomeTeam(int club, Call<> done) { return post(2187, {{"club", club}}, &Model::onClubs, done); }
  bool getAidMainInfo(Call<> done) { return post(2188, &Model::onLoans, done); }
  // "cards" is "cardId-playerId#cardId-playerId".
  bool rentPlayer(const std::string& cards, Call<> done) { return post(2189, {{"id", cards}}, &Model::onLoans, done); }
  bool comeBackPlayer(long long card, Call<> done) { return post(2190, {{"id", card}}, &Model::onLoans, done); }
  bool getFormPlayerList(int club, int slot, Call<> done) {
    return post(2191, {{"club", club}, {"num", slot}}, &Model::onOffers, done);
  }
  bool chooseFormPlayer(const GuideGloryFormVo& offer, Move move, int club, int slot, Call<> done);

  FIELD(int, MainClubId)
  FIELD(int, MaxRentNum)
  FIELD(int, CurRentNum)
  FIELD(std::string, FormPlayers)  // a player id for each slot, joined by "#"
  FIELD(std::string, ClubDesc)
  FIELD(int, ActiveStatus)  // 1: the club's goals give bonuses

  Dictionary<GuideGloryItemVo> clubDic;         // by index
  TextDictionary<GuideGloryRentVo> lendDic;     // by card id
  Dictionary<PlayerInstanceVo> playerIndexDic;  // by slot
  Dictionary<GuideGloryFormVo> formPlayerDic;   // by index

 private:
  void onClubs(const Json::Value& data);
  void onClub(const Json::Value& data);
  void onSlots(const Json::Value& data);
  void onLoans(const Json::Value& data);
  void onOffers(const Json::Value& data);
};
