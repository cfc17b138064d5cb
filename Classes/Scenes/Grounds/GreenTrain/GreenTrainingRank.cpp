/*
 * Lists the clubs ranked against one boss, with their progress and rewards. Each entry requests
 * the ranking for the boss given at construction; onRankCb stores the clubs and sets the number of
 * rows, and showRow draws a row from the club at its index.
 */
#include "Scenes/Grounds/GreenTrain/GreenTrainingRank.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"

bool GreenTrainingRank::init() {
  setUp("greenRankRow.json", {this, &GreenTrainingRank::showRow});
  root_->get<ImageView>("sp")->load("GreenTrain_rankTitle.png");
  // Stays empty until the response brings the player's own progress.
  root_->get<TextView>("tipLa")->setText("");
  root_->get("closeBtn")->setY(125);
  return true;
}

void GreenTrainingRank::onEnter() {
  ListPop::onEnter();
  request_.ask(this, &GreenTrainingRank::onRankCb, &GreenTrainModel::getRankInfo, boss_);
}

void GreenTrainingRank::onRankCb(GreenTrainModel& model) {
  ranks_.clear();
  // The references keep the clubs for rows that are drawn after the callback has ended.
  for (auto [rank, club] : model.rankDic) ranks_.emplace_back(&club);
  rows_->setCount(ranks_.size());
  root_->get<TextView>("tipLa")->setText(texts::match("green_train_myJindu", model.getMyJinDu()));
}

void GreenTrainingRank::showRow(Widget& row, size_t index) {
  constexpr int kMedals = 3;
  const GreenTrainRankVo& club = *ranks_[index];
  const int rank = club.getRank();
  // A rank without a user id is held by nobody: the club's parts are hidden, but the rewards are
  // still shown.
  const bool hasMedal = rank <= kMedals, taken = !club.getUid().empty();
  auto* medal = row.get<ImageView>("medal");
  medal->setVisible(hasMedal);
  if (hasMedal) medal->load(formatted("Integral_rank%d.png", rank));
  auto* place = row.get<PictureTextView>("place");
  place->setVisible(!hasMedal);
  place->setText(rank);
  for (const char* part : {"icon", "name", "caption", "value"}) row.get(part)->setVisible(taken);
  row.get("nobody")->setVisible(!taken);
  auto* icon = row.get<ImageView>("icon");
  icon->load(AuditUtil::getInstance()->getClubIcon(club.getClubId()));
  scaleToWidth(*icon, 60);
  putName(*row.get<TextView>("name"), club.getUserName());
  auto* value = row.get<TextView>("value");
  value->setText(club.getJinDu());
  putBehind(*value, *row.get("caption"));
  // Aligns the goods to the right: three goods start at 540 - 180 = 360 and stand at 360, 420 and
  // 480. The last one is at 480 for any number of goods.
  const float last = 480, step = 60, goods = static_cast<float>(club.awardDic.count());
  showGoods(row, club.awardDic, {.first = {last + step - step * goods, 60}, .width = 54, .step = step});
}
