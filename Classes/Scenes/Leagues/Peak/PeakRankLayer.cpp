/*
 * Shows the rankings of the two sides in one list, with arrows and tabs to switch between them.
 * init() builds the list and marks the side given to the constructor. onEnter() then asks for both
 * rankings at once, so a later switch needs no request. attack_ decides which dictionary ranks()
 * returns, and with it the number and content of the rows.
 */
#include "Scenes/Leagues/Peak/PeakRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Leagues/Peak/PeakCrest.h"

bool PeakRankLayer::init() {
  setUp({.board = ""});
  root_ = addLayout("PeakRankPop.json");
  root_->get<ImageView>("title_bg")->load("awaed_popTitle.png");
  root_->add(make<PictureTextView>(texts::title("phb"), "title_font.fnt"),
             Vec{root_->width() / 2, root_->height() - 40}, 1);
  root_->get<ImageView>("pageView_Bg")->load("worthy_pur_bkg2.png");
  root_->get<ImageView>("img_wu")->load("ph_wu.png");
  auto* closer = root_->get<Button>("closeBtn");
  closer->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  closer->onTap(this, &PeakRankLayer::close);
  for (const char* name : {"btn_left", "btn_right"}) {
    auto* arrow = root_->get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    // With two sides, either arrow leads to the other one, so both share a handler.
    arrow->onTap(this, &PeakRankLayer::switchSide);
  }
  for (const char* name : {"img_cq", "img_df"}) root_->get(name)->onTap(this, &PeakRankLayer::tabTapped);

  // The list is only as wide as its rows. Otherwise it would take the touches of the arrow beside it.
  const RankKind kind{.tabs = {{false, "peakRankRow.json"}, {true, "peakRankRow.json"}}, .emptyWidget = "img_wu"};
  list_ = root_->add(make<RankBoard>(kind, Size{470, 470}, RankBoard::Fill(this, &PeakRankLayer::showClub)),
                     Vec{86, 137}, 1);
  list_->useWidgets(*root_);
  showTabs();
  return true;
}

void PeakRankLayer::onEnter() {
  Pop::onEnter();
  request_.ask(this, &PeakRankLayer::onRanks, &PeakModel::getRankList);
}

void PeakRankLayer::onRanks(PeakModel& model) {
  // ranks() reads these two members, so they have to be filled before the list is shown.
  attackRanks_ = model.rankListDic;
  defendRanks_ = model.peakListDic;
  list_->show(ranks().count());
  showOwnRank(model.getMyRank());
}

void PeakRankLayer::showOwnRank(int rank) {
  constexpr int kLastRanked = 50;
  Widget *caption = root_->get("myRank"), *number = caption->get("num");
  // Rank 0 and ranks beyond 50 count as unranked: 50 is shown as a number, 51 as the text.
  const bool ranked = rank != 0 && rank <= kLastRanked;
  if (auto* label = dynamic_cast<TextTarget*>(number))
    label->setText(ranked ? std::to_string(rank) : texts::ladder("no_rank"));
  // Has to follow setText(), as the number's width depends on its text. A caption of 100 and a
  // number of 35 give 320 - 140 / 2 = 250.
  caption->setX(ranked ? 320 - (caption->width() + number->width() + 5) / 2 : 245);
}

void PeakRankLayer::switchSide() {
  attack_ = !attack_;
  showTabs();
  list_->show(ranks().count());
}

void PeakRankLayer::tabTapped(Widget* tab) {
  // A tap on the tab that is already shown changes nothing. The two flags differ just when the
  // other tab was tapped.
  if ((tab->name() == "img_cq") != attack_) switchSide();
}

void PeakRankLayer::showTabs() {
  root_->get("img_cq")->setOpacity(attack_ ? 255 : 127);
  root_->get("img_df")->setOpacity(attack_ ? 127 : 255);
  list_->choose(attack_);
}

void PeakRankLayer::showClub(Widget& row, size_t index) {
  // Rows count from 0 and the dictionary's keys from 1, so row 0 shows entry 1. A missing entry
  // hides the club and leaves the row empty.
  const PeakRankVo* club = ranks().at(index + 1);
  row.get("club")->setVisible(club != nullptr);
  if (!club) return;
  showPlace(row, club->getRank());
  row.get<ImageView>("crest")->load(peakCrest(club->getIcon()));
  putName(*row.get<TextView>("name"), club->getTeamName());
  row.get("name")->setColor(clubNameColor(club->getUid()));
  row.get<TextView>("fw")->setText(club->getFw());
  row.get<TextView>("mf")->setText(club->getMf());
  row.get<TextView>("df")->setText(club->getDf());
  row.get<TextView>("points")->setText(texts::match("peakstr19", club->getPeakNum()));
}
