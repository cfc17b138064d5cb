/*
 * Runs the preliminary, from its bracket to the start of the player's own matches. Each entry
 * requests the data, and the first answer builds the controls, so until then the page has just its
 * background and back bar. enterCb() stores the answer before anything else reads it, since
 * isOver() depends on it. Once the preliminary is over, the start button is disabled, taps in the
 * bracket are ignored and the details can show the player's result.
 */
#include "Scenes/Countries/TopMatch/TopMatchYuSaiLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"
#include "Scenes/Countries/TopMatch/TopMatchDetails.h"
#include "Scenes/Countries/TopMatch/TopMatchMainLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchPvp.h"
#include "Scenes/Countries/TopMatch/TopMatchRulerPop.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Team/UserData.h"

namespace {

// The preliminary has the rounds 1 to 3.
constexpr int kLastRound = 3;

// The door passes no parent, so a page opened by it goes back to the main page of the top match.
const Door preliminaryDoor{"TopMatchYuSaiLayer", [](int) { return make<TopMatchYuSaiLayer>(); }};

}  // namespace

TopMatchYuSaiLayer::TopMatchYuSaiLayer(bool hasParent) : hasParent_(hasParent) {}
TopMatchYuSaiLayer::~TopMatchYuSaiLayer() = default;

bool TopMatchYuSaiLayer::init() {
  add(make<Sprite>("worldCup_bg.jpg"), size().middle(), -1);
  addBackBar(*this, 1);
  return true;
}

void TopMatchYuSaiLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &TopMatchYuSaiLayer::enterCb, &WorldCupTopMatchModel::getYuSaiInfo);
}

void TopMatchYuSaiLayer::leftItemCb(Object* sender) {
  // With a parent the usual way back works. Otherwise there is no page below, and the main page is
  // put in this one's place.
  if (hasParent_)
    SubLayer::leftItemCb(sender);
  else
    LayerController::getInstance()->replaceSubLayer(make<TopMatchMainLayer>());
}

// Needs the bar and the layout just once, so enterCb() calls it for the first answer alone.
void TopMatchYuSaiLayer::initMainLayer() {
  constexpr int kOverBar = 5;
  Widget* form =
      addLayout("TopMatchYuSaiLayer.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  form->get("btn_xiaozusai")->setVisible(false);
  bracket_ = make<TopMatchBracket>(*form);
  bracket_->onMatch = {this, &TopMatchYuSaiLayer::matchTapped};
  details_ = make<TopMatchDetails>(*form->get("img_mid_bg"), *this, 0);
  match_ = add(GmControl::createTextButton("cansai", {this, &TopMatchYuSaiLayer::matchBtnCb}), Vec{320, barButtonY()},
               kOverBar);
  add(GmControl::createImageButton("btn_text_jl.png", {this, &TopMatchYuSaiLayer::awardBtnback}),
      Vec{560, barButtonY()}, kOverBar);
}

void TopMatchYuSaiLayer::enterCb(WorldCupTopMatchModel& model) {
  // The bracket doubles as the sign that the controls exist. Later answers reuse them.
  if (!bracket_) initMainLayer();
  yuSaiVo_ = model.yuSaiVo;
  bracket_->show(yuSaiVo_.matchDic);
  const int first = TopMatchBracket::firstMatch(yuSaiVo_.getMatchStatus(), yuSaiVo_.matchDic);
  if (TopMatchMatchVo* match = details_->chosenOf(yuSaiVo_.matchDic, first)) showMatch(Ref<TopMatchMatchVo>(match));
  match_->setEnabled(!isOver());
}

void TopMatchYuSaiLayer::matchTapped(const Ref<TopMatchMatchVo>& match) {
  // After the end the details stay on the match that enterCb() chose.
  if (isOver()) return;
  if (match->getHomeSid() == 0)
    CommonTip::show(texts::worldcup2018("wp_tm_match_no_open"));
  else
    showMatch(match);
}

void TopMatchYuSaiLayer::showMatch(const Ref<TopMatchMatchVo>& match) {
  // The titles begin one round later than those of the knock-out page: round 1 here has the
  // picture of round 2 there.
  constexpr const char* kTitles[] = {"", "tm_lab2.png", "tm_lab6.png", "tm_lab7.png"};
  constexpr const char *kWon = "tm_lab9.png", *kLost = "tm_lab8.png";
  const int round = match->getMatchType();
  const std::string& own = user().getUid();
  std::string title = round >= 1 && round <= kLastRound ? kTitles[round] : "";
  // The player has won if "home has won" and "the player is home" agree. For an away player whose
  // host lost, both are false, so the title is kWon.
  if (round == kLastRound && isOver() && playsIn(own, *match))
    title = homeHasWon(*match) == (own == match->getHomeUid()) ? kWon : kLost;
  details_->show(match, title);
  // A result needs a known home side and a match that was really played.
  if (isOver() && match->getHomeSid() > 0 && match->getMatchId() > 0)
    details_->showResult(title, yuSaiVo_.getScore(), yuSaiVo_.getMatchWin());
}

void TopMatchYuSaiLayer::matchBtnCb() {
  // The button is disabled by then, but the check holds for any other way into this method.
  if (isOver())
    CommonTip::show(texts::worldcup2018("wp_tm_end_match"));
  else
    startWorldCupTopPvpMatch(this, {});
}

void TopMatchYuSaiLayer::awardBtnback() { TopMatchRulerPop::show(1); }
