/*
 * Keeps a queue of spoken lines and moves one into the list at each call of showNextLine().
 * queue() adds a pair, the manager's words before the player's answer, and remembers the id of the
 * latest pair. begin() drops everything when the player changes.
 */
#include "Scenes/Cards/Fetter/BondTalk.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

void BondTalk::begin(int playerId) {
  playerId_ = playerId;
  lastPlayerTalkId_ = 0;
  waiting_.clear();
  list_.removeAll();
  list_.setVisible(false);
}

void BondTalk::queue(const PlayerFetterTalkVo& talk) {
  lastPlayerTalkId_ = talk.getPlayerTalkId();
  waiting_.push_back({TalkDescVo::Speaker::Manager, talk.getManagerTalk()});
  waiting_.push_back({TalkDescVo::Speaker::Player, talk.getPlayerTalk()});
}

void BondTalk::showNextLine() {
  if (waiting_.empty()) return;
  const bool manager = waiting_.front().type == TalkDescVo::Speaker::Manager;
  Widget& row = *list_.append(make<Panel>(400, 120));
  row.add(make<ImageView>("fl_line.png"), 200, 0);
  manager ? addManager(row) : addPlayer(row);
  // The text area is 240 wide. The manager's words end at 270, left of his picture, and the
  // player's begin at 130, right of his.
  auto* words = row.add(make<TextView>(waiting_.front().desc, 18), manager ? 270 : 130, 60);
  words->setArea({240, 0});
  words->setAlign(Align::Left);
  words->setAnchor(manager ? 1 : 0, 0.5f);
  // Removed only now, because the speaker and the words above are read from the front entry.
  waiting_.pop_front();
  list_.run(act::sequence({act::delay(0.5f), act::call(this, &BondTalk::scrollToLast)}));
}

void BondTalk::scrollToLast() {
  if (list_.isVisible() && list_.count() > 2) list_.scrollToEnd(0.1f);
}

void BondTalk::addManager(Widget& row) const {
  // Clubs count from 1 and the pictures from 0.
  row.add(make<ImageView>(AuditUtil::getInstance()->getTalkHeadCoach(user().teamInfo.getClub() - 1)), 335, 60);
}

void BondTalk::addPlayer(Widget& row) const {
  Widget& head = *row.add(loadLayout("FetterHeadItem.json"), 65, 60);
  head.setAnchor(0.5f, 0.5f);
  head.setScale(0.9f);
  // A youth player has an image of his own. Without such a record the player id selects the card.
  const PlayerInstanceVo* youth = user().teensPlayerDic.at(playerId_);
  head.get<ImageView>("img_head")->load(AuditUtil::getInstance()->getSmallCard(youth ? youth->getImage() : playerId_));
}
