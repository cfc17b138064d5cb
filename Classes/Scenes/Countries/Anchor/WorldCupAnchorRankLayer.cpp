/*
 * Lists an anchor's supporters by rank with their prizes, and the player's own rank and score at
 * the foot. Entering the layer schedules a request; its answer fills ranks_, and the list then has
 * fillRow build a row from an index into it. The small entry panel makes no request of its own:
 * its owner passes it a ranking, from which it shows the first four crests.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

bool WorldCupAnchorRankLayer::init() {
  constexpr float kTitle = 65, kFoot = 30;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
  addTitleStrip("phb");
  // The list takes what the title and the foot leave: between 1200 and 100 it is 1100 - 65 - 30 =
  // 1005 high.
  list_ = add(make<MixedRowList>(Size{640, upper - lower - kTitle - kFoot},
                                 MixedRowList::Fill{this, &WorldCupAnchorRankLayer::fillRow}),
              10, lower + kFoot);
  add(make<Sprite>("cx_bottom.png"), 320, lower + 14);
  rank_ = add(make<AddLabel>("", "", colors::white, colors::orange, 18.0f), 20, lower + 14);
  rank_->setAnchor(0, 0.5f);
  rank_->setName("own rank");
  score_ = addAnchored(*this, make<Label>("", 18.0f, colors::orange), {620, lower + 14}, 1);
  score_->setName("own score");
  // Until the answer arrives, the foot shows the player as unranked with a score of 0.
  updateInfoLabel(0, 0);
  addBackBar(*this);
  return true;
}

void WorldCupAnchorRankLayer::onEnter() {
  SubLayer::onEnter();
  // isLoaded_ is set only by an answer, so a layer that got none asks again when it is next
  // entered, while a filled one keeps its rows.
  if (!isLoaded_) scheduleOnce(&WorldCupAnchorRankLayer::requestRankList, 0.1f);
}

void WorldCupAnchorRankLayer::requestRankList() {
  request_.ask(this, &WorldCupAnchorRankLayer::rankListCb, &WorldCupAnchorModel::anchorRankList, anchorId_);
}

void WorldCupAnchorRankLayer::rankListCb(WorldCupAnchorModel& model) {
  isLoaded_ = true;
  ranks_.clear();
  for (auto [place, rank] : model.anchorRankDic) ranks_.push_back(Ref(&rank));
  // ranks_ must be complete before this call, since rows are filled by index into it. 121 is the
  // height of a row.
  list_->setRows(ranks_.size(), 121);
  updateInfoLabel(model.getMyRank(), model.getMyScore());
}

void WorldCupAnchorRankLayer::updateInfoLabel(int rank, int score) {
  // A rank below 1 means that the player is not in the ranking; the score is shown either way.
  if (rank < 1)
    rank_->updateLabelText(texts::worldcup2018("my_rank2"), texts::worldcup2018("no_in_rank"));
  else
    rank_->updateLabelText(texts::worldcup2018("my_rank", rank), "");
  score_->setText(texts::worldcup2018("score1", score));
}

void WorldCupAnchorRankLayer::fillRow(Node& cell, size_t index) {
  constexpr int kMedals = 3;
  constexpr Color kBlue{36, 204, 233};
  const WorldCupAnchorRankVo& club = *ranks_[index];
  const int rank = club.getRank();
  // A place without a uid is vacant. It is ruled out first, so that it can't count as the player's
  // own row.
  const bool isVacant = club.getUid().empty(), isOwn = !isVacant && club.getUid() == user().getUid();
  auto& board = *cell.add(make<Sprite>(isOwn ? "panel121.png" : "panel007.png"));
  board.setAnchor(0, 0);
  // Ranks 1 to 3 get a cup and a picture of the rank, those from 4 on a number.
  if (rank <= kMedals) {
    board.add(make<Sprite>(formatted("ls_cup%d.png", rank)), 40, 60)->setScale(0.5f);
    addFromLeft(board, make<Sprite>(formatted("ls_awad%d.png", rank)), {70, 60});
  } else {
    addAnchored(board, make<Label>(texts::worldcup2018("my_rank3", rank), 30.0f, kBlue), {90, 60}, 0.5f);
  }
  const std::string name = Util::getStrBySid(club.getTeamName(), club.getChannelId(), club.getSid());
  // A vacant row has no score line, so its text sits at mid-height, 60; otherwise the name is at
  // 85 and the score at 35.
  keepClear(addFromLeft(board, make<Label>(isVacant ? texts::worldcup2018("ranknone") : name, 18.0f),
                        {170, isVacant ? 60.0f : 85.0f}));
  if (!isVacant) addFromLeft(board, make<Label>(texts::worldcup2018("score2", club.getScore()), 18.0f), {170, 35});
  // Prizes are shown for vacant places too, so the player sees what can be won.
  showGoods(board, club.propDic, {.first = {400, 60}, .width = 65, .step = 84});
}

WorldCupAnchorRankEnterPanel::WorldCupAnchorRankEnterPanel() : Panel(358, 60) {
  setTouchable(true);
  auto* ground = add(make<ImageView>("wc_anchor_bkg2.png"), size().middle());
  ground->add(make<ImageView>("wc_anchor_rank1.png"), -134, 0);
  icons_ = ground->add(make<Widget>(), -50, 0);
  icons_->setName("icons");
  // Without a ranking, all four places show the empty crest.
  updateInfo({});
}

void WorldCupAnchorRankEnterPanel::updateInfo(const Dictionary<WorldCupAnchorRankVo>& ranks) {
  constexpr int kIcons = 4, kClubs = 12;
  icons_->removeAll();
  for (int place = 0; place < kIcons; ++place) {
    const WorldCupAnchorRankVo* rank = ranks.at(place);
    const int icon = rank ? rank->getTeamIcon() : 0;
    // Icons 1 to 12 already are club numbers and pass unchanged; others are translated first. Icon
    // 7 stays 7, while 13 goes through getIdByClubIcon.
    const int club = icon >= 1 && icon <= kClubs ? icon : AuditUtil::getIdByClubIcon(icon);
    const std::string picture =
        rank ? AuditUtil::getInstance()->getHomemenClubIconByStatus(club, 2) : "wc_anchor_rank_icon0.png";
    icons_->add(make<ImageView>(picture), 63 * static_cast<float>(place), 0)->setScale(1.2f);
  }
}
