/*
 * Implements two lists of players on one base: those lent to the team, and those offered for a
 * single event. The base builds the page, loads on entry and fills the rows; the offers replace
 * the request, the empty picture and the row's buttons. Taking an offer marks the player lists as
 * outdated, tells the user and then leaves the page.
 */
#include "Scenes/Squads/EuroRecruit/LentLists.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Squads/EuroRecruit/PrepareFrame.h"
#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Scenes/Squads/Lineup/LineupListCell.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Team/EuroCupData.h"

bool CsPrepareRecruitList::init() {
  addPrepareFrame(*this, this);
  // showRow is virtual, so this pointer calls the derived version in the list of offers.
  list_ = addRows("lentPlayer.json", {this, &CsPrepareRecruitList::showRow});
  list_->setName("lent players");
  list_->onButton("head", this, &CsPrepareRecruitList::openCard);
  empty_ = addEmptyPicture(*this, emptyPicture());
  return true;
}

void CsPrepareRecruitList::onEnter() {
  SubLayer::onEnter();
  // lent_ is set by the reply, so returning from an opened card keeps the loaded list.
  if (!lent_) load();
}

void CsPrepareRecruitList::load() {
  request_.ask(this, &CsPrepareRecruitList::onLoaded, &CseuRecruitModel::getQiyongList,
               EuroCupData::getInstance()->getUid());
}

void CsPrepareRecruitList::onLoaded(CseuRecruitModel& model) {
  // Kept beyond this call because openCard asks it for the player's outfit.
  lent_ = model.lent;
  for (auto [key, player] : lent_->players()) players_.emplace_back(&player);
  list_->setCount(players_.size());
  empty_->setVisible(players_.empty());
}

void CsPrepareRecruitList::showRow(Widget& row, size_t index) {
  const PlayerInstanceVo& player = *players_[index];
  showPlayerHead(row, player);
  showPlayerState(row, player, player.getZonghe());
  showPlayerStars(row, player, nameWithServerMark(player.getTeamName(), player.getChannelId(), player.getSid()));
  for (const char* button : {"use", "provide"}) row.get(button)->setVisible(false);
}

void CsPrepareRecruitList::openCard(size_t index) {
  LayerController::getInstance()->pushSubLayer(
      make<CseuPreCardInfoLayer>(ConfigCardItem(*players_[index]), lent_->outfitOf(*players_[index])));
}

// ---- offers

bool CsPrePareProvideList::init() {
  // The base has to run first: it creates the list that list() dereferences.
  CsPrepareRecruitList::init();
  list().onButton("use", this, &CsPrePareProvideList::use);
  return true;
}

void CsPrePareProvideList::load() {
  request_.ask(this, &CsPrePareProvideList::onLoaded, &CseuRecruitModel::getProvidePlayers, eventId_);
}

void CsPrePareProvideList::showRow(Widget& row, size_t index) {
  CsPrepareRecruitList::showRow(row, index);
  // The base has just hidden both buttons, so this must follow its call. Only the user who leads
  // the team sees "use".
  row.get("use")->setVisible(EuroCupData::getInstance()->isLed());
}

void CsPrePareProvideList::use(size_t index) {
  // used_ has to stay the player of the running request, because onUsed names and shows him; a
  // further tap is therefore ignored until the reply.
  if (request_.waiting()) return;
  used_ = player(index);
  // The offer is identified by its provide id together with the card's id.
  request_.ask(this, &CsPrePareProvideList::onUsed, &CseuRecruitModel::usingProvidePlayer, used_->getProvideId(),
               used_->getId());
}

// The squad has gained a player, so its list and the club's list of players are outdated.
void CsPrePareProvideList::onUsed() {
  user().setPlayerSyncFlag(1);
  EuroCupData::getInstance()->setPlayerSyncFlag(1);
  const auto card = make<ConfigCardItem>(*used_);
  card->playerVo.setRecruit(1);
  CsCommonPop* pop =
      CsCommonPop::tell(texts::cseurocup("prepare6"), used_->getName(), {this, &CsPrePareProvideList::leave});
  // Normally the dialog's callback leaves the page; without a dialog nothing would call it, so the
  // page leaves at once.
  if (!pop) return leave();
  pop->setDescLabelOffset({0, -50});
  addPlayerHead(*pop, card, {0, 30});
}
