/*
 * Spreads the server's responses over the state of the room. onGetAnchorInfoCb loads all of the
 * room, and the later responses bring parts of it again, so the handlers share the readers for
 * bags, anchors, gifts and chat. Single values are read into the model itself, lists into its
 * dictionaries. What a handler doesn't read keeps its earlier value.
 */
#include "Model/Countries/Anchor/WorldCupAnchorModel.h"

#include "Model/Readers/Balances.h"

namespace {

using M = WorldCupAnchorModel;

// These two tables are shared by several handlers; the ones used in a single place are inside
// their functions.
constexpr FieldOf<M> kPraises[] = {{"bestNum", &M::mAnchorPraiseNum}, {"remainNum", &M::mRemainPraiseNum}};
constexpr FieldOf<M> kWords[] = {{"touchStatus", &M::mChatTouchStatus}, FIELDS(M, ChatDesc)};

}  // namespace

void WorldCupAnchorModel::readBags(const Json::Value& data) {
  // "hignPackageNum" is the key looked up in the response, so correcting its spelling here alone
  // would leave the number unread.
  static constexpr FieldOf<M> kBags[] = {{"hignPackageNum", &M::mHighPkgNum},
                                         {"middlePackageNum", &M::mMiddlePkgNum},
                                         {"normalPackageNum", &M::mNormalPkgNum}};
  read(*this, data, kBags);
}

void WorldCupAnchorModel::readAnchors(const Json::Value& data) {
  // The server's "type" becomes the level of the pictures. LockStatus is not in the table, so
  // reading the list doesn't bring it.
  static constexpr FieldOf<WorldCupAnchorInfoVo> kAnchor[] = {FIELDS(WorldCupAnchorInfoVo, AnchorId),
                                                              {"type", &WorldCupAnchorInfoVo::mLevel}};
  readList(anchorInfoDic, member(data, "anchorList"), kAnchor);
}

void WorldCupAnchorModel::readGifts(const Json::Value& data) {
  static constexpr FieldOf<WorldCupAnchorGiftInfoVo> kGift[] = {
      {"id", &WorldCupAnchorGiftInfoVo::mGiftId}, FIELDS(WorldCupAnchorGiftInfoVo, PropId, Price, GiftNum)};
  readList(giftInfoDic, member(data, "giftList"), kGift);
}

void WorldCupAnchorModel::readChat(const Json::Value& data) {
  static constexpr FieldOf<WorldCupAnchorChatInfoVo> kLine[] = {{"fromType", &WorldCupAnchorChatInfoVo::mType},
                                                                {"fromName", &WorldCupAnchorChatInfoVo::mName},
                                                                {"talkDesc", &WorldCupAnchorChatInfoVo::mDesc}};
  readList(chatInfoDic, member(data, "chatList"), kLine);
}

void WorldCupAnchorModel::onGetAnchorInfoCb(const Json::Value& data) {
  using Settled = WorldCupAnchorSettleInfoVo;
  static constexpr FieldOf<M> kRoom[] = {FIELDS(M, ActivityStatus, AnchorStatus), {"countDown", &M::mDownCount}};
  static constexpr FieldOf<Settled> kSettled[] = {FIELDS(Settled, AnchorId, ChannelId, TeamName),
                                                  {"serverId", &Settled::mSid}};
  read(*this, data, kRoom);
  read(*this, data, kPraises);
  readBags(data);
  readAnchors(data);
  readGifts(data);
  readChat(data);
  readList(settleInfoDic, member(data, "anchorSettleList"), kSettled);
}

void WorldCupAnchorModel::onPraiseAnchorCb(const Json::Value& data) {
  // A praise changes the numbers of praises and can make the anchor speak, but this handler leaves
  // bags and gifts alone.
  read(*this, data, kPraises);
  read(*this, data, kWords);
  readChat(data);
  readAnchors(data);
}

void WorldCupAnchorModel::onAnchorRankListCb(const Json::Value& data) {
  using Rank = WorldCupAnchorRankVo;
  static constexpr FieldOf<M> kOwn[] = {{"userRank", &M::mMyRank}, {"userScore", &M::mMyScore}};
  static constexpr FieldOf<Rank> kRank[] = {FIELDS(Rank, AnchorId, ChannelId, Rank, Uid, TeamIcon, TeamName, Score),
                                            {"serverId", &Rank::mSid}};
  read(*this, data, kOwn);
  int place = 0;
  for (const Json::Value& entry : list(data, "rankList")) {
    // Written in place instead of through readList(), because each entry also has its own rewards
    // to parse into the same record. The key is the place in the list, from 0, and not the Rank
    // that the entry carries.
    WorldCupAnchorRankVo& rank = anchorRankDic.need(place++);
    read(rank, entry, kRank);
    parseCommonAward(member(entry, "propList"), rank.propDic);
  }
}

void WorldCupAnchorModel::onGivePresentCb(const Json::Value& data) {
  static constexpr FieldOf<M> kThanks[] = {FIELDS(M, AnchorShape, AddScore)};
  readBags(data);
  read(*this, data, kWords);
  read(*this, data, kThanks);
  // A gift is paid for in diamonds or taken from the club's own items, so both the balance and the
  // list of gifts with their numbers are read again.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readGifts(data);
  readChat(data);
  readAnchors(data);
}

void WorldCupAnchorModel::onGetGiftBagCb(const Json::Value& data) {
  // Opening bags uses them up, so the numbers come with the rewards.
  readBags(data);
  parseCommonAward(member(data, "propList"), giftBagDic);
}
