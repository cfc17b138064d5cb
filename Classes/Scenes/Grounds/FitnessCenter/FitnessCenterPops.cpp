/*
 * Holds the pops of the fitness centre: a list of bonuses, and a ranking with a tab for awards.
 * The bonus pop is filled at once from the user's data. The ranking pop builds its widgets in
 * init, asks for data in onEnter and keeps the response, so that changing tabs only redraws from
 * ranks_ and awards_ without another request.
 */
#include "Scenes/Grounds/FitnessCenter/FitnessCenterPops.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Boards/RankBand.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Power/Power.h"
#include "Util/Team/UserData.h"

namespace {

void addHeading(Widget& root, const char* key, Vec place) {
  root.add(make<PictureTextView>(texts::title(key), "title_font.fnt"), place);
}

void closesWith(Button& button, Pop& pop) {
  button.load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  button.onTap(&pop, &Pop::close);
}

// Asks for the bonuses with a made-up player whose position is 1, which stands for any starter.
// Kinds without a bonus are left out, so the text may be empty.
std::string additionsText() {
  PlayerInstanceVo starter;
  starter.setPosition(1);
  std::string text;
  for (const int type : power::kShownKinds)
    if (const int added = user().getFitnessCenterAdd(&starter, type); added > 0)
      text += texts::stadium("fc_active_add", PlayerDataItem::getInstance()->nameOf(type), added);
  // The texts may hold a backslash followed by an n as two characters, which become a real line
  // break here.
  return replaceAll(text, "\\n", "\n");
}

}  // namespace

// Fills both columns in any case; without a second text "lab2" is emptied.
void AdditionsPop::setAdditions(const char* titleKey, const std::string& text, const std::string& second) {
  setUp({.board = ""});
  Widget* root = addLayout("FitnessCenterAddPop.json");
  root->get<ImageView>("bg")->load("awaed_pop1.png");
  root->get<ImageView>("title")->load("awaed_popTitle.png");
  closesWith(*root->get<Button>("btn"), *this);
  addHeading(*root, titleKey, {320, 780});
  root->get<TextView>("lab")->setText(text);
  root->get<TextView>("lab2")->setText(second);
}

bool FitnessCenterAddPop::init() {
  setAdditions("xlhdsx", additionsText());
  return true;
}

bool FitnessCenterRankPop::init() {
  setUp({.board = ""});
  root_ = addLayout(kind_.layout);
  // dress writes into mine_, so this has to come before it.
  mine_ = root_->get("myRank");
  dress();
  // Ties each tab to its row layout and its button. showRow relies on this pairing when it looks
  // for widgets in a row.
  const RankKind kind{.tabs = {{kRanks, "fitnessRankRow.json", "btn1"}, {kAwards, "rankBand.json", "btn2"}}};
  list_ =
      root_->add(make<RankBoard>(kind, Size{507, 512}, RankBoard::Fill(this, &FitnessCenterRankPop::showRow)), 72, 232);
  list_->rows(kRanks).setSize(507, 480);
  list_->useWidgets(*root_);
  list_->onTab = {this, &FitnessCenterRankPop::updateUI};
  // Sets the right parts visible for the first tab; both dictionaries are still empty, so the list
  // has no rows yet.
  updateUI();
  return true;
}

void FitnessCenterRankPop::dress() {
  root_->get<ImageView>("bg1")->load("awaed_pop1.png");
  root_->get<ImageView>("bg2")->load("awaed_pop2.png");
  addHeading(*root_, kind_.title, {root_->width() / 2, 833});
  mine_->get<ImageView>("img_line")->load("main_rank_line.png");
  mine_->get<ImageView>("img_rank")->load("main_rank_zi.png");
  mine_->get<ImageView>("img_info")->load("main_rank_zi6.png");
  mine_->get<ImageView>("img_lv")->load("main_rank_zi2.png");
  for (const char* tab : {"btn1", "btn2"})
    root_->get<Button>(tab)->load("fs_btn4_1.png", "fs_btn4_2.png", "fs_btn4_1.png");
  closesWith(*root_->get<Button>("confirm"), *this);
}

void FitnessCenterRankPop::onEnter() {
  Pop::onEnter();
  // The request comes from kind_, so another ranking can use its own, provided it answers with the
  // same fields of the model.
  request_.ask(this, &FitnessCenterRankPop::onRankCb, kind_.request);
}

void FitnessCenterRankPop::onRankCb(FitnessCenterModle& model) {
  ranks_ = model.rankDic;
  awards_ = model.awardDic;
  const int rank = model.getMyRank();
  // Rank 0 means that the club isn't ranked, and a text takes the place of the number.
  mine_->get<TextView>("rank")->setText(rank ? std::to_string(rank) : texts::match("cupranknone"));
  mine_->get<TextView>("level")->setText(model.getMyLevel());
  updateUI();
}

// Runs after a response and after a change of tab. The player's own rank belongs to the ranking,
// the tip to the awards, so exactly one of them is visible.
void FitnessCenterRankPop::updateUI() {
  const bool ranks = list_->tab() == kRanks;
  mine_->setVisible(ranks);
  root_->get("tip")->setVisible(!ranks);
  list_->show(ranks ? ranks_.count() : awards_.count());
}

void FitnessCenterRankPop::showRow(Widget& row, size_t index) {
  // Awards are keyed from 0, ranks from 1: row 0 shows award 0 or rank 1. Both lookups are
  // dereferenced unchecked, so the keys must have no gaps up to the count.
  if (list_->shownTab() == kAwards) return showRankBand(row, *awards_.at(index));
  const PeakRankVo& club = *ranks_.at(index + 1);
  showPlace(row, club.getRank());
  row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(club.getIcon()));
  auto* name = row.get<TextView>("name");
  putName(*name, Util::getStrBySid(club.getTeamName(), club.getChannel(), club.getSid()));
  name->setColor(clubNameColor(club.getUid()));
  row.get<TextView>("score")->setText(texts::match("fc_score", club.getPeakNum()));
}
