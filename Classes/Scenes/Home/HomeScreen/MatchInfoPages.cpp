// Part of MatchInfoLayer: the contents of the pages, and the screens that they open.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Names/Features.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"
#include "Scenes/Matches/Career/PlayerCareerMatchLayer.h"
#include "Scenes/Matches/MatchHub/MatchModes.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"

namespace {

// The name stands for the folder, the file and the armature at once, and the armature must contain
// an animation called "anim".
void addEffect(Widget& to, const char* name, Vec place = {}) {
  Armature::addFile(formatted("%s/%s.ExportJson", name, name));
  to.addNode(make<Armature>(name), place.x, place.y)->play("anim", 1);
}

void showSide(ImageView& icon, int club, const std::string& name, const std::string& results) {
  icon.load(AuditUtil::getInstance()->getClubIcon(club, "icondefault.png"));
  auto* title = icon.get<TextView>("name");
  constexpr float kNameRoom = 196;  // width up to the card's edge
  putName(*title, name, kNameRoom);
  title->setOutline({10, 27, 40}, 2);
  // The results are separated by "-", and the n-th one goes to the child with tag n: "1-0-1" loads
  // state_1.png, state_0.png and state_1.png into tags 1 to 3. Results without a matching picture
  // are skipped.
  int tag = 0;
  for (const std::string& result : Util::split(results, "-"))
    if (auto* mark = as<ImageView>(icon.widgetByTag(++tag))) mark->load(formatted("state_%s.png", result));
}

void tellServer(int event) { make<LogToServerModel>()->mainLogToServer(event, 0); }

void toast(TextTable table, const char* key) { CommonTip::show(table(key)); }

// Tells the player the required level before it returns true, so a caller only has to stop. The
// mode must have an entry in matchModes, as the result is used without a check.
bool isTooYoungFor(matchModes::Mode mode) {
  const int level = matchModes::entryOf(mode)->level;
  if (user().teamInfo.getLevel() >= level) return false;
  CommonTip::show(texts::home("oplevel", level));
  return true;
}

}  // namespace

// ---- matches

void MatchInfoLayer::fillMatch(Widget& page, const MatchInfoVo& match) {
  // Sets what the pages of the next and the last match have in common. The callers add the rest
  // afterwards: the score or the state of preparation, and what the buttons do.
  page.get<TextView>("name1")->setText(matchStage::season(match) + matchStage::text(match, matchStage::For::Page));
  page.get<TextView>("date")->setText(match.getMatchDate());
  page.get<TextView>("time")->setText(match.getMatchTime());
  showSide(*page.get<ImageView>("icon1"), match.getHomeIcon(), match.getHomeName(), match.getHomeWin());
  showSide(*page.get<ImageView>("icon2"), match.getVisitingIcon(), match.getVisitingName(), match.getvisitingWin());
  // Type 2 is the next match. It shows "vs" and the preparation where the last match shows its
  // score, so both can share one layout.
  const bool next = match.getType() == 2;
  page.get("vs")->setVisible(next);
  page.get("score")->setVisible(!next);
  page.get("zbtitle")->setVisible(next);
  page.get<ImageView>("title")->load(next ? "new_main_next1.png" : "new_main_next3.png");
  const char* button = next ? "new_main_yulan.png" : "new_main_baogao.png";
  page.get<Button>("btn")->load(button, button, button);
  addEffect(*page.get("board"), "newmaincloud");
  page.get("bg")->addNode(make<Particles>("newmaincloud/light.plist"), 0, -30);
}

void MatchInfoLayer::fillNextMatch(Widget& page) {
  fillMatch(page, *hub_->matchInfoDic.at(2));
  on(page.get("btn"), &MatchInfoLayer::requestPreviewInfo);
  // getPlanRate() also fills issues_, from which the list behind zbBtn is built. If the page
  // exists twice because of the copies, it runs twice with the same result, since it starts by
  // clearing issues_.
  showPreRate(page, getPlanRate());
  on(page.get("zbBtn"), &MatchInfoLayer::createPlanPop);
}

void MatchInfoLayer::fillLastMatch(Widget& page) {
  const MatchInfoVo& match = *hub_->matchInfoDic.at(1);
  fillMatch(page, match);
  page.get<PictureTextView>("score")->setText(formatted("%d/%d", match.getHomeScore(), match.getVisitingScore()));
  on(page.get("btn"), &MatchInfoLayer::watchReport);
}

void MatchInfoLayer::watchReport() {
  const MatchInfoVo& match = *hub_->matchInfoDic.at(1);
  // Without a positive log id there is no recorded match to play, so the tap has no effect.
  if (match.getMatchLogId() <= 0) return;
  // The replay is started with the log id alone, so the competition, group, level and week are
  // handed to MatchUtil beforehand.
  MatchUtil::getInstance()->setMatchInfo(match.getMatchType(), match.getMatchGroup(), match.getMatchLevel(),
                                         match.getMatchWeek(), match.getFall(), 0);
  startLeaguePvpMatch(nullptr, match.getMatchLogId(), {}, true);
}

void MatchInfoLayer::requestPreviewInfo() {
  const MatchInfoVo& match = *hub_->matchInfoDic.at(2);
  preview_.ask(this, &MatchInfoLayer::previewCb, &MatchShowModel::getMatchYuLanInfo, 1, match.getMatchType(),
               match.getMatchId());
}

void MatchInfoLayer::previewCb(MatchShowModel& model) {
  // setConfigData() may have replaced hub_ between the request and the answer, so the match is
  // looked up again and may be gone.
  if (const MatchInfoVo* match = hub_->matchInfoDic.at(2))
    MatchPreviewPop::show(*model.previewVo, *match, MatchPreviewPop::FromHomeScreen);
}

void MatchInfoLayer::openMatches(Widget* page) {
  TipUtil::getInstance()->setSaishiCount(0);
  openScreen("MatchCupLayer");
  // The page of the last match, tag 3, is reported as event 1, that of the next match as event 2.
  // openCareer() continues with 3 and 4.
  tellServer(page->tag() == 3 ? 1 : 2);
}

// ---- the career

void MatchInfoLayer::fillCareer(Widget& page) {
  const int club = user().teamInfo.getClub();
  // Index 0 is the plain career and index 1 the elite one; the widgets' names count from 1. An id
  // of 0 means that there is no stage to show. For the plain career this cannot happen here,
  // because the page is made only if its id is set.
  const int stages[] = {hub_->careerShowVo.getPveMatchPlainId(), hub_->careerShowVo.getPveMatchEliteId()};
  const AuditUtil& pictures = *AuditUtil::getInstance();
  for (int i = 0; i < 2; ++i) {
    auto* icon = page.get<ImageView>(formatted("icon%d", i + 1));
    auto* name = page.get<TextView>(formatted("name%d", i + 1));
    auto* logo = page.get<ImageView>(formatted("logo%d", i + 1));
    for (Widget* part : std::initializer_list<Widget*>{icon, name, logo}) part->setVisible(stages[i] != 0);
    // Leaves the hidden widgets without contents and avoids a lookup with id 0.
    if (!stages[i]) continue;
    CareerMatchVo stage;
    // The order matters: the first lookup writes the category id into stage, and the second one
    // needs it to add the category's data.
    PlayerCareerMatch::getInstance()->getCareerMatchInfoById(club, stages[i], stage);
    PlayerCareerCategory::getInstance()->getCategoryMatchInfo(club, stage.getCategoryId(), stage);
    icon->load(pictures.getCarrerBigImage(stage.getIcon()));
    // openCareer() reads the category back from this tag when the card is tapped.
    icon->setTag(stage.getCategoryId());
    name->setText(stage.getMatchName());
    logo->load(pictures.getTeamLogo(stage.getClubIcon()));
    on(icon, &MatchInfoLayer::openCareer);
  }
  // Without an elite stage, this notice takes the place of the second card, and a tap on it
  // explains why.
  page.get("notopen")->setVisible(!stages[1]);
  page.get("name3")->setVisible(!stages[1]);
  on(page.get("notopen"), &MatchInfoLayer::eliteClosed);
  addEffect(page, "mainCareerLine", {335, 200});
}

void MatchInfoLayer::eliteClosed() { toast(texts::main, "notopen_tip"); }

void MatchInfoLayer::openCareer(Widget* card) {
  // The cards share one handler, so the widget's name tells them apart: icon2 is the elite card in
  // fillCareer().
  const bool elite = card->name() == "icon2";
  PlayerCareerMatchLayer::openFromHome(card->tag(), elite);
  tellServer(elite ? 4 : 3);
}

// ---- competitions

void MatchInfoLayer::fillResult(Widget& page) {
  const ResultShowVo& result = hub_->resultShowVo;
  page.get<ImageView>("rank")->load(formatted("match_rank_%d_%d.png", result.getMatchType(), result.getMatchRank()));
  // Only the first three ranks have a picture of their own for the description. Rank 4, for
  // example, keeps the one from the layout.
  if (const int rank = result.getMatchRank(); rank >= 1 && rank <= 3)
    page.get<ImageView>("desc")->load(formatted("new_main_result%d.png", rank));
  addEffect(page, "matchResult", {320, 230});
}

void MatchInfoLayer::fillLadder(Widget& page) {
  const LadderInfoVo& ladder = hub_->ladderInfoVo;
  Widget* board = page.get("bd");
  // 0 hides the board, 1 and 2 choose its heading and fill in rank and score. With another value
  // the board is visible with the contents of its layout.
  const int tier = ladder.getLadderMatchStatus();
  board->setVisible(tier != 0);
  if (tier == 1 || tier == 2) {
    board->get<ImageView>("rankType")->load(tier == 1 ? "ladder_rank_dingji.png" : "ladder_rank_zhengsai.png");
    board->get<ImageView>("rankName")->load(formatted("ladder_rank_%d.png", ladder.getLadderRank()));
    board->get<TextView>("score")->setText(texts::ladder("ladder_score", ladder.getLadderScore()));
  }
  auto* time = page.get<TextView>("time");
  time->setText(ladder.getLadderTime());
  // The countdown replaces the fixed text. It takes its place from the hidden label, so moving the
  // label in the layout moves the countdown too.
  if (ladder.getLadderEndStatus()) {
    time->setVisible(false);
    CommonTimer* timer = page.addNode(make<CommonTimer>(), time->position().x + 140, time->position().y);
    timer->setColor({255, 200, 0});
    timer->setCustomFormat(texts::ladder("active_time"), CommonTimer::Days);
    timer->setTimeFontSize(20);
    timer->setLeftTime(ladder.getLadderRemaining());
  }
  addEffect(*page.get("bg"), "ladderEffect");
  // The background and the board get the same handler as the page has through openPage(), so it
  // makes no difference where the player taps.
  on(page.get("bg"), &MatchInfoLayer::askLadder);
  on(board, &MatchInfoLayer::askLadder);
}

// Asks for the current status instead of using hub_, because the ladder can end while the page is
// still on display. The level is checked first, which saves a request whose answer could not be
// used.
void MatchInfoLayer::askLadder() {
  if (!isTooYoungFor(matchModes::Ladder))
    ladder_.ask(this, &MatchInfoLayer::ladderCb, &MatchCoverModel::getMatchStatus);
}

void MatchInfoLayer::ladderCb(MatchCoverModel& model) {
  if (model.status.getLadderStatus() == 1)
    openScreen("MatchesLadderLayer");
  else
    toast(texts::ladder, "ladder_end");
}

void MatchInfoLayer::fillNation(Widget& page) {
  page.get<TextView>("time")->setText(hub_->nationInfoVo.getCountryLeagueTime());
}

void MatchInfoLayer::openNation() {
  if (isTooYoungFor(matchModes::Nation)) return;
  // The stage of the competition decides which screen opens: 1 and 2 the main screen, 3 the next
  // one, and 4 to 6 the last one, which gets 1 for stage 4 and 2 for stages 5 and 6.
  const int stage = hub_->nationInfoVo.getCountryLeagueStatus();
  if (stage == 1 || stage == 2) openScreen("NationMainLayer");
  if (stage == 3) openScreen("NationXiaoZuLayer");
  if (stage >= 4 && stage <= 6) openScreen("NationJueSaiLayer", stage == 4 ? 1 : 2);
  TipUtil::getInstance()->setNationTip(1);
}

void MatchInfoLayer::fillPromotion(Widget& page) {
  page.get<TextView>("time")->setText(hub_->promoteMeleeInfoVo.getPmTime());
}

void MatchInfoLayer::openPromotion() {
  // A join status other than 0 keeps the player out, and the message appears instead of the
  // screen.
  if (hub_->promoteMeleeInfoVo.getJoinStatus())
    toast(texts::clanNew, "pm_limit_tip");
  else
    openScreen("PromoteMeleeLayer");
}

void MatchInfoLayer::fillPoints(Widget& page) {
  page.get<TextView>("time")->setText(hub_->integralMatchVo.getOpenTime());
}

void MatchInfoLayer::fillSummit(Widget& page) {
  const SummitMatchVo& summit = hub_->summitMatchVo;
  page.get<ImageView>("icon")->load(formatted("summit_matchT%d.png", summit.getCurLevel()));
  // Level 3, for example, takes its title from summit_prizeTitle3, followed by the season and the
  // round.
  page.get<TextView>("tipLa")->setText(texts::match(formatted("summit_prizeTitle%d", summit.getCurLevel())) +
                                       texts::match("leaguefall", summit.getSeaSon()) +
                                       texts::match("lun", summit.getRound()));
}

void MatchInfoLayer::openSummit() {
  // The page is shown for any status above 0, but the screen opens only for 1. With status 2, for
  // example, the player sees the message.
  if (hub_->summitMatchVo.getStatus() == 1)
    openScreen("SummitMatchLayer");
  else
    toast(texts::match, "summit_ready");
}

void MatchInfoLayer::fillWorldCup(Widget& page) {
  const BestWorldCupVo& cup = hub_->bestWorldCupVo;
  const int stage = cup.getBwcMatch();
  page.get<TextView>("time")->setText(cup.getBwcTime());
  page.get<TextView>("score")->setText(texts::bestWorldCup("main_score", cup.getBwcScore()));
  // The pictures are not numbered in the order of the stages: up to 1 gives picture 1, 2 and 3
  // give 2, 4 gives 4, and from 5 on it is 3.
  page.get<ImageView>("match")->load(formatted("bwc_title%d.png", stage <= 1   ? 1
                                                                  : stage <= 3 ? 2
                                                                  : stage == 4 ? 4
                                                                               : 3));
  page.get<ImageView>("level")->load(formatted("ladder_rank_%d.png", cup.getBwcLevel()));
}

void MatchInfoLayer::openWorldCup() {
  if (!isOpen(Feature::BestWorldCup)) return toast(texts::bestWorldCup, "open_tip");
  openScreen("BestWorldCupLayer");
  TipUtil::getInstance()->setBwcTip(1);
}

// ---- events and buildings

void MatchInfoLayer::fillAnniversary(Widget& page) {
  page.get<ImageView>("timeBg")->load("cr_time_bg.png");
  page.get<TextView>("time")->setText(hub_->annisaryInfoVo.getActivityAnniTime());
  page.get<TextView>("desc")->setText(texts::activity("anni_desc"));
}

void MatchInfoLayer::fillFourYear(Widget& page) {
  page.get<TextView>("time")->setText(hub_->fourYearInfoVo.getAnniversaryTime4());
}

void MatchInfoLayer::fillTreasure(Widget& page) {
  const TreasureInfoVo& hunt = hub_->treasureInfoVo;
  page.get<TextView>("score")->setText(texts::treasure("curscore", hunt.getHuntScore()));
  page.get<TextView>("time")->setText(hunt.getActivityHuntTime());
  // The button leads to the store, while a tap elsewhere on the page opens the treasure hunt
  // through openPage().
  on(page.get("btn"), &MatchInfoLayer::openStore);
}

void MatchInfoLayer::openStore() { openScreen("TreasureStoreLayer"); }

void MatchInfoLayer::fillAdvertisement(Widget& page) {
  if (auto* panel = as<Panel>(&page))
    panel->setBackground(formatted("new_main_adfens%d.png", page.tag() == 11 ? 1 : 2));
}

void MatchInfoLayer::askBuilding(Widget* page) {
  // Page 11 stands for building 5 and page 12 for building 4. The number is stored only if ask()
  // accepts the request, so a refused tap cannot change which screen an earlier request will open.
  const int kind = page->tag() == 11 ? 5 : 4;
  if (stadium_.ask(this, &MatchInfoLayer::buildingCb, &StadiumModel::getBuildingTimeLimited, kind)) building_ = kind;
}

// The answer is not passed to this method, so building_ has to remember which building was asked
// for.
void MatchInfoLayer::buildingCb() { openScreen(building_ == 4 ? "BallfanShop" : "AdvertiseCenterLayer"); }

// Chooses by the number that makePage() has set as the tag, so a new kind in kKinds needs a case
// here if a tap on it is to open something. Result and career, 1 and 9, have none; the career's
// cards have their own handlers.
void MatchInfoLayer::openPage(Widget* page) {
  switch (page->tag()) {
    case 2:
    case 3:
      return openMatches(page);
    case 4:
      return askLadder();
    case 5:
      return void(openScreen("AnniversaryLayer"));
    case 6:
      return void(openScreen("WorldPuzzleLayer"));
    case 7:
      return void(openScreen("TreasureLayer"));
    case 8:
      return openNation();
    case 10:
      return openPromotion();
    case 11:
    case 12:
      return askBuilding(page);
    case 13:
      return openWorldCup();
    case 14:
      // The screen gets an object of its own, built from the values in hub_, and so does not
      // depend on hub_ staying the same.
      return void(openScreen("IntegralMatchMainLayer", make<IntegralMatchVo>(hub_->integralMatchVo)));
    case 15:
      return openSummit();
    default:
      break;
  }
}
