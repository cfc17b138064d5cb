/*
 * Shows one season's clan ranking in a pop and steps through the seasons with two arrows. Entering
 * the pop asks for the season last requested, at first the latest one. The answer replaces clans_,
 * from which the rows are filled by index, and then sets the title and the arrows. Tapping a
 * clan's emblem or either of its names opens a second pop with that clan's members, which needs no
 * request because the ranking entry already carries them.
 */
#include "Scenes/Clans/ClanCompetition/ClanHonourRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/BatterRow.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "engine/draw/label.h"

ClanHonourRankPop::ClanHonourRankPop() {
  constexpr float kRowHeight = 80;
  setUp({.board = "", .closesOutside = true});
  Widget* root = addLayout("ClanHonourRankPop.json");
  root->get<ImageView>("bg")->load("kf_wzb_bkg.png");
  title_ = root->get<TextView>("title");
  left_ = root->get<Button>("left_arrow");
  right_ = root->get<Button>("right_arrow");
  for (Button* arrow : {left_, right_}) arrow->load("kf_arrow.png", "kf_arrow.png", "kf_arrow.png");
  left_->onTap(this, &ClanHonourRankPop::earlier);
  right_->onTap(this, &ClanHonourRankPop::later);
  updateArrow();

  constexpr const char* kRow = "ClanHonourRankCell.json";
  rows_ = root->add(make<RowList>(kRow, RowList::Fill(this, &ClanHonourRankPop::fillRow)), 120, 103);
  rows_->setSize(400, 450);
  // A row and its margin together take kRowHeight: a layout 72 high would get a margin of 8.
  rows_->setMargin(kRowHeight - loadLayout(kRow)->height());
  for (const char* part : {"img_icon", "lab_name1", "lab_name2"})
    rows_->onButton(part, this, &ClanHonourRankPop::memberCallback);
}

void ClanHonourRankPop::onEnter() {
  Pop::onEnter();
  requestRankList(requestedSeason_);
}

void ClanHonourRankPop::requestRankList(int season) {
  // The season is recorded only if the request was accepted. onRankListCb takes requestedSeason_
  // as the season of its answer, so a refused tap must not change it.
  if (request_.ask(this, &ClanHonourRankPop::onRankListCb, &ClanModel::clanHonourRankInfo, season))
    requestedSeason_ = season;
}

void ClanHonourRankPop::onRankListCb(ClanModel& model) {
  clans_ = model.honourRankDic;
  const int before = std::exchange(season_, requestedSeason_);
  // kLatest is no real season number, so the first clan tells which season it stands for. If the
  // list is empty, season_ stays at -1 and the title below is left as it was.
  if (requestedSeason_ == kLatest && !clans_.empty()) latest_ = season_ = clans_.first()->getSeason();
  rows_->setCount(clans_.count());
  // Loading the same season again, as on re-entering the pop, keeps the scroll position.
  if (season_ != before) rows_->scrollToTop();
  updateArrow();
  if (season_ > 0) title_->setText(texts::clanNew("clan_season_num", season_));
}

void ClanHonourRankPop::updateArrow() {
  // With latest_ 5, season 5 shows only the left arrow, season 3 both and season 1 only the right
  // one. Before the first answer latest_ is 0, which hides both.
  left_->setVisible(latest_ >= 2 && season_ > 1);
  right_->setVisible(latest_ >= 2 && season_ < latest_);
}

void ClanHonourRankPop::fillRow(Widget& row, size_t index) {
  const ClanHonourRankVo& clan = *clans_.at(index);
  row.get<ImageView>("line")->load("fc_line.png");
  showPlace(row, clan.getRank(), {.medal = "img_rank", .number = "lab_rank", .picture = "fa_rank_%d.png"});
  row.get<ImageView>("img_icon")->load(clanEmblem(clan.getIcon()));
  putName(*row.get<TextView>("lab_name1"), clan.getCorpsName());
  putName(*row.get<TextView>("lab_name2"),
          Util::getStrBySid(clan.getTeamName(), clan.getTeamChannel(), clan.getTeamSid()));
  row.get<TextView>("lab_score")->setText(clan.getScore());
}

void ClanHonourRankPop::memberCallback(size_t index) { ClanHonourMemberPop::show(clans_.at(index)->memberDic); }

ClanHonourMemberPop::ClanHonourMemberPop(const Dictionary<ClanMatchOrderVo>& members) : members_(members) {
  setUp({.board = ""});
  Widget* root = addLayout("ClanMemberPop.json");
  root->get<ImageView>("bg1")->load("awaed_pop1.png");
  root->get<ImageView>("bg2")->load("awaed_pop2.png");
  root->get<ImageView>("bg3")->load("awaed_popTitle.png");
  auto* leave = root->get<Button>("btn_close");
  leave->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  leave->onTap(this, &Pop::close);
  root->add(make<PictureTextView>(texts::title("zdcy"), "title_font.fnt"), 320, 780);
  addRowsInPlaceOf(*root->get("listView"), "ClanMenberCell.json", {this, &ClanHonourMemberPop::fillRow})
      ->setCount(members_.count());
}

void ClanHonourMemberPop::fillRow(Widget& row, size_t index) {
  const ClanMatchOrderVo& club = *members_.at(index);
  const int rank = club.getCorpsType();  // in this response, 0 and 3 have each other's meaning
  // A 0 is passed on as 3 and a 3 as 0, while a 2 stays 2.
  showClanClub(row, club, rank == 0 ? 3 : rank == 3 ? 0 : rank, 103);
  row.get<TextView>("scoreLabel")->setText(texts::clanNew("selfScoreStr", club.getScore()));
  row.get<ImageView>("line")->load("fc_line.png");
}
