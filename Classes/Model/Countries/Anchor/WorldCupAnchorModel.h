#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "Net/BaseModel.h"

// All requests of the anchor room.
class WorldCupAnchorModel : public BaseModel {
  using Self = WorldCupAnchorModel;

 public:
  enum Activity { kRunning = 1, kSettled = 2 };
  static constexpr int kRoomChanged = 9404;  // a code: everything has to be asked anew

  FIELD(int, ActivityStatus)
  FIELD(int, AnchorStatus)  // 1: all anchors have the same picture, whatever the player wants
  FIELD(int, DownCount)     // seconds
  FIELD(int, AnchorPraiseNum)
  FIELD(int, RemainPraiseNum)
  FIELD(int, HighPkgNum)  // these three: bags to be opened
  FIELD(int, MiddlePkgNum)
  FIELD(int, NormalPkgNum)
  FIELD(int, ChatTouchStatus)  // 1: she says something
  FIELD(std::string, ChatDesc)
  FIELD(int, AnchorShape)  // her pose after a gift
  FIELD(int, AddScore)
  FIELD(int, MyRank)
  FIELD(int, MyScore)

  Dictionary<WorldCupAnchorInfoVo> anchorInfoDic;  // all by place in their lists
  Dictionary<WorldCupAnchorRankVo> anchorRankDic;
  Dictionary<WorldCupAnchorGiftInfoVo> giftInfoDic;
  Dictionary<WorldCupAnchorChatInfoVo> chatInfoDic;
  Dictionary<WorldCupAnchorSettleInfoVo> settleInfoDic;
  Dictionary<GoodsExVo> giftBagDic;

  // 0 is the first anchor.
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
