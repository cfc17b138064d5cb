#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "Net/BaseModel.h"

// All requests of the room in which players praise anchors and send them gifts.
class WorldCupAnchorModel : public BaseModel {
  using Self = WorldCupAnchorModel;

 public:
  enum Activity { kRunning = 1, kSettled = 2 };
  // The code of a response if the room has changed and its data has to be loaded again.
  static constexpr int kRoomChanged = 9404;

  FIELD(int, ActivityStatus)
  FIELD(int, AnchorStatus)  // 1: all anchors have the same picture, whatever the player's setting is
  FIELD(int, DownCount)     // seconds left
  FIELD(int, AnchorPraiseNum)
  FIELD(int, RemainPraiseNum)
  // The next three fields are the numbers of bags to be opened.
  FIELD(int, HighPkgNum)
  FIELD(int, MiddlePkgNum)
  FIELD(int, NormalPkgNum)
  FIELD(int, ChatTouchStatus)  // 1: the anchor says ChatDesc
  FIELD(std::string, ChatDesc)
  FIELD(int, AnchorShape)  // number of the anchor's pose after a gift
  FIELD(int, AddScore)
  FIELD(int, MyRank)
  FIELD(int, MyScore)

  Dictionary<WorldCupAnchorInfoVo> anchorInfoDic;  // by index, like the dictionaries below
  Dictionary<WorldCupAnchorRankVo> anchorRankDic;
  Dictionary<WorldCupAnchorGiftInfoVo> giftInfoDic;
  Dictionary<WorldCupAnchorChatInfoVo> chatInfoDic;
  Dictionary<WorldCupAnchorSettleInfoVo> settleInfoDic;
  Dictionary<GoodsExVo> giftBagDic;

  // With id 0 the server chooses the first anchor.
  bool getAnchorInfo(int anchorId, bool showLoading, Call<> done) {
    return post(1832, {{"id", anchorId}}, &Self::onGetAnchorInfoCb, done, showLoading ? Asking : Quiet);
  }
  bool praiseAnchor(int anchorId, Call<> done) { return post(1833, {{"id", anchorId}}, &Self::onPraiseAnchorCb, done); }
  bool sendChatToAnchor(int anchorId, const std::string& text, Call<> done) {
    return post(1834, {{"id", anchorId}, {"chatDesc", text}}, &Self::onSendChatToAnchorCb, done);
  }
  bool anchorRankList(int anchorId, Call<> done) {
    return post(1835, {{"id", anchorId}}, &Self::onAnchorRankListCb, done);
  }
  bool givePresent(int anchorId, int giftId, int giftNum, Call<> done) {
    return post(1836, {{"id", anchorId}, {"giftId", giftId}, {"giftNum", giftNum}}, &Self::onGivePresentCb, done);
  }
  bool getGiftBag(int anchorId, Call<> done) { return post(1837, {{"id", anchorId}}, &Self::onGetGiftBagCb, done); }

 private:
  void readBags(const Json::Value& data);
  void readAnchors(const Json::Value& data);
  void readGifts(const Json::Value& data);
  void readChat(const Json::Value& data);
  void onGetAnchorInfoCb(const Json::Value& data);
  void onPraiseAnchorCb(const Json::Value& data);
  void onSendChatToAnchorCb(const Json::Value& data) { readChat(data); }
  void onAnchorRankListCb(const Json::Value& data);
  void onGivePresentCb(const Json::Value& data);
  void onGetGiftBagCb(const Json::Value& data);
};
