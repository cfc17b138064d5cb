/*
 * Stores the state of the picture, the club's pieces and the offers to exchange them. The main
 * response fills the cells, the pieces and the gift for the full picture. Offers of friends go to
 * exchangeDic, whereas the club's own offer is kept in single fields of the model.
 */
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"

void WorldPuzzleModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<WorldPuzzleModel> kMain[] = {
      FIELDS(WorldPuzzleModel, DayPackageStatus, ZhuliPackageStatus, CountDown)};
  static constexpr FieldOf<WorldPuzzleInfoVo> kCell[] = {{"debrisId", &WorldPuzzleInfoVo::mId},
                                                         {"position", &WorldPuzzleInfoVo::mposition},
                                                         {"status", &WorldPuzzleInfoVo::misColor}};
  static constexpr FieldOf<WorldPuzzleItemVo> kPiece[] = {{"debrisId", &WorldPuzzleItemVo::mId},
                                                          FIELDS(WorldPuzzleItemVo, Num)};
  read(*this, data, kMain);
  readList(infoDic, member(data, "userWorldJigsawInfoResp"), kCell);
  readList(itemDic, member(data, "userWorldJigsawDebrisInfoResp"), kPiece);
  parseCommonAward(member(data, "zhuliPackage"), zhuliPackageDic);
}

void WorldPuzzleModel::onGetExchangeListInfoCb(const Json::Value& data) {
  using Offer = WorldPuzzleExchangeItemVo;
  // Seen from the friend's side: "debrisId" is the piece that the friend gives, and
  // "friendDebrisId" the one wanted in return.
  static constexpr FieldOf<Offer> kOffer[] = {{"id", &Offer::mMsgId},
                                              {"icon", &Offer::mPlayerImg},
                                              {"teamName", &Offer::mPlayerName},
                                              {"debrisId", &Offer::mUseId},
                                              {"friendDebrisId", &Offer::mWantId}};
  setPublishStatus(integer(data, "publishStatus"));
  readList(exchangeDic, member(data, "userFriendDebrisChangeInfoVoRespList"), kOffer);
}

void WorldPuzzleModel::onGetHuishouInfoCb(const Json::Value& data) {
  setInfoStatus(integer(data, "status"));
  setPublishId(integer(data, "publishId"));
  // Without an offer the fields below keep their earlier values, so InfoStatus has to be checked
  // before they are used.
  if (getInfoStatus() == kNoOffer) return;
  const Json::Value& offer = member(data, "userFriendDebrisChangeInfoRespVo");
  setFriendName(text(offer, "friendName"));
  setChangeStatus(integer(offer, "changeStatus"));
  // Only the ids are taken from the two nested pieces.
  setGiveCardId(integer(member(offer, "giveDebrisInfo"), "id"));
  setGetCardId(integer(member(offer, "getDebrisInfo"), "id"));
}
