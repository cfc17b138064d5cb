/*
 * Builds the cards of the week's team from player ids and positions; the other values come from
 * the player tables or are fixed here.
 */
#include "Model/Activities/Activity/ActivityWeekStarModel.h"

#include "Data/Players/PlayerData.h"

void ActivityWeekStarModel::onGetWeekStarInfo(const Json::Value& data) {
  static constexpr FieldOf<ActivityWeekStarModel> kWeek[] = {
      FIELDS(ActivityWeekStarModel, Title, Desc, RemainingTime, StartTime, EndTime),
      {"formatId", &ActivityWeekStarModel::mFormationId}};
  constexpr int kWeekStarCondition = 6;
  read(*this, data, kWeek);
  // A missing list is an error, while an empty one just gives no players.
  if (member(data, "list").isNull()) return void(fail("list error"));
  for (const Json::Value& entry : list(data, "list")) {
    const int playerId = integer(entry, "playerId");
    const auto card = make<PlayerInstanceVo>();
    // Fills the card first, so that the values set below replace those from the tables.
    PlayerData::getInstance()->getPlayerInfoById(playerId, *card);
    card->setPlayerId(playerId);
    card->setPosition(integer(entry, "position"));
    card->setZhuangTai(kWeekStarCondition);
    card->setLevel(1);
    card->setZonghe(card->getCommentBase());
    players.set(card->getPosition(), card);
  }
}
