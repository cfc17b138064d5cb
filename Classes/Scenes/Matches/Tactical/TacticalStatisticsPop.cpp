/*
 * Lists the injured players and then the booked ones as rows of a scrolling list. init() first
 * looks up the ids of both groups in one call to recruitCards(), because addPlayer() takes names,
 * pictures and positions from known_. The rows can therefore be added only after known_ and list_
 * are set.
 */
#include "Scenes/Matches/Tactical/TacticalStatisticsPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Matches/Tactical/TacticalPieces.h"
#include "Util/Helpers/JoinIds.h"
#include "engine/ui/scroll.h"

bool TacticalStatisticsPop::init() {
  setUp({.board = ""});
  Widget* root = addLayout("TAStatisticsPop.json");
  dressBoard(*root);
  addWell(*root);
  root->get("btn")->onTap(this, &TacticalStatisticsPop::close);
  list_ = root->get<ListView>("listView");
  std::vector<long long> ids = injured_.keys();
  for (const long long id : booked_.keys()) ids.push_back(id);
  // With nobody to list, known_ stays empty. A player who is both injured and booked has his id in
  // the text twice and gets two rows.
  if (!ids.empty()) known_ = tactical::recruitCards(joinIds(ids, ","));
  for (auto [id, player] : injured_) addPlayer(player, "statistics1", player.getWound());
  for (auto [id, player] : booked_) addPlayer(player, "statistics2", player.getCardType());
  return true;
}

void TacticalStatisticsPop::addPlayer(const PlayerInstanceVo& player, const char* text, int how) {
  static constexpr FieldOf<PlayerInstanceVo> kLoadedFields[] = {FIELDS(PlayerInstanceVo, Image, SelfPosition, Name)};
  const auto card = make<ConfigCardItem>(player);
  // A player missing from known_ keeps the values he came with.
  if (const PlayerInstanceVo* known = known_.at(player.getPlayerId())) copy(card->playerVo, *known, kLoadedFields);
  Widget* row = list_->append(loadLayout("TAStatisticsCell.json"));
  auto* head = row->addNode(make<CardSmallItem>(), 80, 86);
  head->refuseTouches();
  head->setConfigData(card, false);
  head->setPositionEnabled(true);
  scaleToWidth(*head, 80);
  row->get<TextView>("name")->setText(card->playerVo.getName());
  auto* first = row->get<TextView>("desc1");
  auto* second = row->get<TextView>("desc2");
  first->setText(texts::tacticalAdvance(text));
  // The key joins text and number: "statistics2" with card type 1 gives "statistics2_1".
  second->setText(texts::tacticalAdvance(formatted("%s_%d", text, how)));
  putBehind(*second, *first);
}

void TacticalStatisticsPop::close() { closeThen(closed_); }
