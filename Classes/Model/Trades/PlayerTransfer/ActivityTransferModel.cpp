/*
 * Stores what the transfer requests return: the possible pairs, the new card, or the relations
 * after a handover. The card's fields are read straight into the model itself, while pairs and
 * relations go into dictionaries keyed by their own ids.
 */
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"

#include "Model/Cards/Relation/RelationReader.h"

void ActivityTransferModel::onTransferListCb(const Json::Value& data) {
  static constexpr FieldOf<ActivityTransferVo> kPair[] = {FIELDS(ActivityTransferVo, FromId, ToId, ToClubId)};
  // Cleared first, so that pairs missing from the new list do not linger.
  transferDic.clear();
  readList(transferDic, list(data, "transferList"), kPair, &ActivityTransferVo::mFromId);
}

void ActivityTransferModel::onSigntureCb(const Json::Value& data) {
  static constexpr FieldOf<ActivityTransferModel> kCard[] = {FIELDS(ActivityTransferModel, Pid, PlayerId, Power,
                                                                    PlayerStatus, Wound, Day, InjuryTime, Star, Qianli,
                                                                    Zhanli, ReformLevel10)};
  read(*this, data, kCard);
}

void ActivityTransferModel::onTransferPlayreRelaCb(const Json::Value& data) {
  // This check precedes the clearing, so a response without the list is reported through fail and
  // leaves the former relations in place.
  if (!member(data, "relationList").isArray()) return void(fail("relationList is null, data error"));
  relationDic.clear();
  readList(relationDic, list(data, "relationList"), kSelfRelationList, &SelfRelationListVo::mRelationId);
  if (!member(data, "playerRelation").isArray()) return void(fail("playerRelationList is null, data error"));
  readMemberships(list(data, "playerRelation"), playerRelationDic);
}
