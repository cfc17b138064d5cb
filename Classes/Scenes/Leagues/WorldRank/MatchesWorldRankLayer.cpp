/*
 * Shows the world ranking, the player's points and energy, and buttons to worship, challenge or
 * spar with the listed clubs. onEnter() requests the ranking when it is old or a challenge was
 * started; onGetRankList() stores the clubs, and the list then fills its rows through showRow().
 * The row buttons pass an index into clubs_, so that vector and the row count have to change
 * together. Sparring goes round in a loop: spar() sends the request, and the result pop gets
 * spar() as its callback.
 */
#include "Scenes/Leagues/WorldRank/MatchesWorldRankLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Leagues/WorldRank/WorldRankMatch.h"
#include "Scenes/Leagues/WorldRank/WorldRankResultPop.h"
#include "Scenes/Leagues/WorldRank/WorldRankReword.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr Color kSeasonBlue{3, 255, 255};

float overBar(float distance) { return LayoutHelp::getInstance()->getOffsetBottom() + distance; }

void showClubsPlace(Widget& row, int rank) {
  // Ranks 1 to 3 show a medal and no text; rank 4, or a rank of 0, shows the text alone. Both
  // parts are set in either case, so a row filled again keeps nothing of the club before.
  const bool medal = rank >= 1 && rank <= 3;
  row.get("medal")->setVisible(medal);
  if (medal) row.get<ImageView>("medal")->load(formatted("world_rank%d.png", rank));
  row.get<PictureTextView>("place")->setText(medal ? "" : texts::reinforce("cellpaiming", rank));
}

void showClubsName(Widget& place, const WorldRankVo& club) {
  constexpr int kName = 1;
  // A row can be filled more than once, for example by refresh(). Without this removal the old
  // name would stay beneath the new one.
  place.removeByTag(kName);
  auto* name = place.add(make<NewPrivilegeLabel>(club.getName(), 20.0f), Vec{}, 0, kName);
  constexpr float kRoom = 215;  // leaves room for the level
  name->setAnchor(0, 0.5f);
  name->setRoom(kRoom);
  // The player's own honours come from the local user data, those of other clubs from the record.
  name->setHonourInfo(club.getType() == WorldRankVo::kOwn ? user().honourDic : club.honours);
  name->setColor(clubNameColor(club.getUidString()));
}

const Door worldRankDoor{"MatchesWorldRankLayer", [](int) { return make<MatchesWorldRankLayer>(); }};

}  // namespace

bool MatchesWorldRankLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop();
  setUp("", "sjpm");
  rows_ = addRows("worldRankRow.json", {this, &MatchesWorldRankLayer::showRow});
  rows_->setName("clubs");
  rows_->setPosition(10, layout.getMidLayoutBottom() + 30);
  // The 95 is made up of the 30 left free below the list and 65 above it.
  rows_->setSize(width(), head - layout.getMidLayoutBottom() - 95);
  rows_->onButton("view", this, &MatchesWorldRankLayer::checkClubBattle);
  rows_->onButton("worship", this, &MatchesWorldRankLayer::worshipCallback);
  rows_->onButton("challenge", this, &MatchesWorldRankLayer::challengeCallback);
  rows_->onButton("spar", this, &MatchesWorldRankLayer::qiecuoCallback);
  add(make<Panel>(220.0f, 56.0f), Vec{404, head - 61}, 1)
      ->setBackground(Color{10, 32, 46, 235});  // covers the ornament of the title
  season_ = add(make<Label>(texts::worldrank("Text02", 1), 20.0f, kSeasonBlue), Vec{514, head - 20}, 2);
  season_->setAnchor(0.5f, 0.5f);
  timer_ = add(make<BashenTimer>(), Vec{514, head - 46}, 2);
  timer_->setColor(kSeasonBlue);
  addFoot();
  return true;
}

void MatchesWorldRankLayer::addFoot() {
  constexpr int kOverBar = 101;
  const auto addText = [this](const char* name, const std::string& text, float x, float anchorX) {
    Label* label = add(make<Label>(text, 20.0f, Color{255, 255, 0}), x, overBar(95));
    label->setAnchor(anchorX, 0.5f);
    label->setName(name);
    return label;
  };
  points_ = addText("own points", "", 630, 1);
  // The inner call adds the caption at x 10, and its width sets the place of the number. A caption
  // 100 wide ends at 110, so the number starts at 112.
  energy_ = addText("energy", "0", addText("", texts::worldrank("leftjingli"), 10, 0)->width() + 12, 0);
  energyIcon_ = add(make<Sprite>("710_p.png"), 0, overBar(95));
  energyIcon_->setAnchor(0, 0.5f);
  energyIcon_->setScale(0.1f);
  add(GmControl::createImageButton("btn_text_jfsc.png", {this, &MatchesWorldRankLayer::rankStoreBtnCallback}),
      Vec{560, overBar(32)}, kOverBar);
  add(GmControl::createTextButton("bzjl", {this, &MatchesWorldRankLayer::rankRewordBtnCallback}), Vec{320, overBar(32)},
      kOverBar);
}

void MatchesWorldRankLayer::onEnter() {
  SubLayer::onEnter();
  observe("worldrankupdatejingli", &MatchesWorldRankLayer::updateFoot);
  observe("MatchesWorldRankLayer", &MatchesWorldRankLayer::rankStoreBtnCallback);  // a lesson points at the shop
  // challengeCallback() sets needUpdateList_, so the ranking is loaded afresh when the player
  // comes back from the match, even if the last one is not old yet.
  if (needUpdateList_ || loadedState_.isOld())
    request_.send(this, &MatchesWorldRankLayer::onGetRankList, &WorldRankModel::getRankList);
  updateFoot();
}

// ---- the ranking

void MatchesWorldRankLayer::onGetRankList(WorldRankModel& model) {
  // Runs before the check for failure, so the lesson is looked at even if the ranking did not
  // arrive.
  NewbieHelper::getInstance()->checkHelpStep(lesson::kWorldRank, 2, {572, overBar(40)});
  if (CommonTip::showFailure(model)) return;
  // Cleared after the check for failure; a failed request leaves the flag set, and the next
  // onEnter() tries again.
  needUpdateList_ = false;
  loadedState_.note();
  hasWorshipped_ = model.standing.getWorshipCount() != 0;
  clubs_.clear();
  for (auto [place, club] : model.clubs) clubs_.emplace_back(&club);
  // The count is set before showOwnRow(), which works with the inner height of the list.
  rows_->setCount(clubs_.size());
  showOwnRow();
  // A season or remaining time of zero or less leaves the label or timer as it is.
  if (model.standing.getSeason() > 0) season_->setText(texts::worldrank("Text02", model.standing.getSeason()));
  if (model.standing.getRemainingTime() > 0) timer_->start(model.standing.getRemainingTime(), BashenTimer::Plain);
  updateFoot();
}

// Scrolls to the player's own row. If it is far down the list, it appears near the middle.
void MatchesWorldRankLayer::showOwnRow() {
  constexpr int kFirstHidden = 6;
  const auto own = std::ranges::find_if(clubs_, [](const auto& club) { return club->getType() == WorldRankVo::kOwn; });
  // If the player's club is not in the list, index 0 leads to the top.
  const auto index = own == clubs_.end() ? 0 : own - clubs_.begin();
  const float hidden = rows_->innerSize().height - rows_->height();
  // Indexes 0 to 5 stay at the top. Index 10 gives (10 - 3.5) * 121 = 786.5; with 1573 hidden,
  // that is a scroll to 50 percent. The minimum keeps the last rows from asking for more than 100.
  const float distance = index < kFirstHidden ? 0 : (static_cast<float>(index) - 3.5f) * 121;
  // When all rows fit, nothing is hidden and there is no scrolling, which also avoids a division
  // by zero.
  if (hidden > 0) rows_->scrollTo(100 * std::min(1.0f, distance / hidden));
}

void MatchesWorldRankLayer::showRow(Widget& row, size_t index) {
  const WorldRankVo& club = *clubs_[index];
  const bool own = club.getType() == WorldRankVo::kOwn;
  row.get<ImageView>("board")->load(own ? "panel015.png" : "panel016.png");
  row.get<ImageView>("title")->load(own ? "world_rank_title1.png" : "world_rank_title2.png");
  row.get<ImageView>("crest")->load(
      GmControl::getImageNameOrDefault(AuditUtil::getInstance()->getClubIcon(club.getIcon()), "sjpmIcon001.png"));
  showClubsPlace(row, club.getRank());
  showClubsName(*row.get("name"), club);
  row.get<TextView>("level")->setText(formatted("Lv%d", club.getLevel()));
  row.get<TextView>("front")->setText(club.getFront());
  row.get<TextView>("middle")->setText(club.getMiddle());
  row.get<TextView>("back")->setText(club.getBack());
  row.get<PictureTextView>("points")->setText(texts::reinforce("jifen", club.getScore()));
  // The club's type decides which of these three buttons is seen. Worship is disabled in the whole
  // list once the player has worshipped, whichever club it was.
  row.get("worship")->setVisible(club.getType() == WorldRankVo::kWorship);
  row.get("worship")->setEnabled(!hasWorshipped_);
  row.get("challenge")->setVisible(club.getType() == WorldRankVo::kChallenge);
  row.get("spar")->setVisible(club.getType() == WorldRankVo::kSpar);
}

void MatchesWorldRankLayer::updateFoot() {
  points_->setText(texts::worldrank("CurJifen", user().teamInfo.getScore()));
  energy_->setText(user().teamInfo.getJingli());
  // The icon follows the number, so it is placed after the text has been set and its width is
  // known.
  energyIcon_->setX(energy_->position().x + energy_->width() + 2);
}

// ---- the buttons of a club

void MatchesWorldRankLayer::checkClubBattle(size_t index) {
  HaomenViewLayer::open({ViewedClub::kRival, clubs_[index]->getUidString()});
}

void MatchesWorldRankLayer::worshipCallback(size_t index) {
  request_.ask(this, &MatchesWorldRankLayer::onWorshipCb, &WorldRankModel::worship, clubs_[index]->getUidString());
}

void MatchesWorldRankLayer::onWorshipCb() {
  // The flag is changed here without loading the ranking again; refresh() then fills the rows anew
  // and disables their worship buttons.
  hasWorshipped_ = true;
  rows_->refresh();
  updateFoot();
  CommonTip::show(texts::worldrank("WorshipSuccess"));
}

void MatchesWorldRankLayer::challengeCallback(size_t index) {
  needUpdateList_ = true;
  startPvpMatch(this, clubs_[index]->getUidString());
}

void MatchesWorldRankLayer::qiecuoCallback(size_t index) {
  // The partner must not change while a request runs, because the result pop repeats the sparring
  // with the club in sparPartner_.
  if (request_.waiting()) return;
  sparPartner_ = clubs_[index]->getUidString();
  spar(1);
}

void MatchesWorldRankLayer::spar(int times) {
  if (sparPartner_.empty()) return;
  // A single bout and a series use different requests but share one callback. A count of 1 sends
  // the first; 10 sends the second together with the count.
  if (times < 2)
    request_.send(this, &MatchesWorldRankLayer::onQiecuoCb, &WorldRankModel::worldRankQieCuo, sparPartner_);
  else
    request_.send(this, &MatchesWorldRankLayer::onQiecuoCb, &WorldRankModel::worldRankQieCuoTen, sparPartner_, times);
}

void MatchesWorldRankLayer::onQiecuoCb(WorldRankModel& model) {
  // Lack of energy has a pop of its own, so it is checked before the general failure tip. The cast
  // to void lets the call stand in a return of this void method.
  if (model.getCode() == code::kNoEnergy) return void(OutOfResPop::show(model));
  if (CommonTip::showFailure(model)) return;
  gainGoods(model.gains.drops);
  updateFoot();
  // The pop calls spar() with the number of bouts, and the partner is still the one stored by
  // qiecuoCallback().
  Pop::show<WorldRankResultPop>(model, Call<int>(this, &MatchesWorldRankLayer::spar));
}

void MatchesWorldRankLayer::rankStoreBtnCallback() { openScreen("WorldRankStore"); }

void MatchesWorldRankLayer::rankRewordBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<WorldRankReword>());
}
