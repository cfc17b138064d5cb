/*
 * Leads one player through a talk in steps that each start from a tap or a response. A picked
 * player triggers a status request, whose response fills the buttons with lines; a tapped line
 * sends the talk, and its response starts the chat, the reply and the flight of the arrow.
 * statusAnimationEnd closes each talk by storing the new condition and offering another. request_
 * and playing_ together make the panel busy, which holds back further talks. The counts and prices
 * live in the office's terms and are updated here after each talk.
 */
#include "Scenes/Staff/Talk/TalkAlonePanel.h"

#include <utility>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Effects/PulsingSign.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Staff/Talk/ConditionFlight.h"
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"
#include "Scenes/Staff/Talk/StadiumPlayerListLayer.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kLineLabel = 100, kMarkBefore = 1, kMarkAfter = 2;
constexpr float kLineWidth = 500, kLineFont = 24;

}  // namespace

TalkAlonePanel::TalkAlonePanel(StadiumNewManagerOffice& office)
    : TalkPanel(office, "TalkAlone.json"), chat_(*get<ListView>("listView")) {}

bool TalkAlonePanel::init() {
  get("listView")->setVisible(false);
  head_ = get("img_player")->addNode(make<CardSmallItem>(), -244, 0);
  head_->setName("player");
  head_->onTap(this, &TalkAlonePanel::playerSelectCallback);
  pulseSign(*get("img_add"));

  auto* again = get<Button>("btn_talk_contiuns");
  again->load("ad_btn_1t.png", "ad_btn_2t.png", "ad_btn_3t.png");
  again->onTap(this, &TalkAlonePanel::continueBtnClicked);
  updateContinueBtn(false);
  for (size_t index = 0; index < offered_.size(); ++index) {
    Button* line = lineButton(index);
    line->setTag(static_cast<int>(index));
    line->onTap(this, &TalkAlonePanel::aloneBtnClicked);
    line->add(make<TextView>("", kLineFont), Vec{}, 0, kLineLabel)->setArea({kLineWidth, 0});
  }
  // Needs the labels added in the loop above, since it also writes their texts.
  updateAloneBtn(false);
  return true;
}

void TalkAlonePanel::onEnter() {
  TalkPanel::onEnter();
  updateCountLab();
}

void TalkAlonePanel::onExit() {
  statusAnimationEnd();  // the talk counts even if its animation is cut short
  TalkPanel::onExit();
}

// The result may be null; callers test it or pass it to TalkChat, which accepts null.
PlayerInstanceVo* TalkAlonePanel::player() const { return user().playerDic.at(playerId_); }

// Indexes start at 0 but the buttons' numbers at 1, so offered_[0] belongs to button 1.
Button* TalkAlonePanel::lineButton(size_t index) { return button(static_cast<int>(index) + 1); }

void TalkAlonePanel::updateCountLab() {
  const TalkTerms& terms = office_.terms;
  office_.showCount(terms.freeLeft > 0 ? texts::manageOffice("talk_free_count", terms.freeLeft)
                                       : texts::manageOffice("talk_cost_count", terms.paidLeft));
}

void TalkAlonePanel::askToPay(const PopCallback& yes) const {
  CsCommonPop::show("", texts::manageOffice("cost_diamond_talk", office_.terms.singlePrice), yes);
}

void TalkAlonePanel::playerSelectCallback() {
  const TalkTerms& terms = office_.terms;
  // Terms of another day are loaded again, and their arrival replaces this panel with the main
  // panel.
  if (!terms.areOfToday())
    office_.askTerms();
  else if (!terms.anyLeft())
    CommonTip::show(texts::manageOffice("no_count"));
  else if (terms.freeLeft > 0 || noTalkYet_)
    enterPlayerSelsetLayer();
  else
    askToPay({this, &TalkAlonePanel::enterPlayerSelsetLayer});
}

void TalkAlonePanel::enterPlayerSelsetLayer() {
  if (isBusy()) return;
  office_.openList(make<StadiumPlayerListLayer>(playerId_, Call<long long>(this, &TalkAlonePanel::updateCardItem)));
}

void TalkAlonePanel::updateCardItem(long long id) {
  // For the same player the request is only repeated if it has failed.
  if (id == playerId_ && (get("node_btn")->isVisible() || get("btn_talk_contiuns")->isVisible())) return;
  // Done for a new pick but not in talkAgain, so repeated talks with one player go on to lines not
  // yet used.
  lines_.refill();
  playerId_ = id;
  const PlayerInstanceVo* picked = player();
  if (!picked) return;
  head_->setConfigData(make<ConfigCardItem>(*picked));
  condition_ = picked->getZhuangTai();
  disposition_ = picked->getDisposition();
  get("img_add")->stopActions();
  for (const char* invitation : {"img_add", "lab_des"}) get(invitation)->setVisible(false);
  get<TextView>("lab_name")->setText(picked->getName());
  get<TextView>("lab_pos")->setText(texts::manageOffice(isStarter(*picked) ? "pos_shoufa" : "pos_tibu"));
  for (const char* label : {"lab_name", "lab_pos"}) get(label)->setVisible(true);
  showCondition(kMarkBefore, condition_);
  // Condition 0 is no valid one, so this hides the mark until the talk has a result.
  showCondition(kMarkAfter, 0);
  updateContinueBtn(false);
  updateAloneBtn(false);
  chat_.begin(picked);
  getPlayerTalkStatus();
}

void TalkAlonePanel::showCondition(int mark, int condition) {
  const bool shown = isPlayerCondition(condition);
  auto* picture = get<ImageView>(formatted("img_status%d", mark));
  if (shown) picture->load(formatted("ztl_%d.png", condition));
  picture->setVisible(shown);
  get(formatted("lab_status%d", mark))->setVisible(shown);
}

void TalkAlonePanel::getPlayerTalkStatus() {
  request_.ask(this, &TalkAlonePanel::onGetPlayerTalkStatusCb, &StadiumManagerOfficeModel::playerTalkStatus, playerId_);
}

void TalkAlonePanel::onGetPlayerTalkStatusCb(StadiumManagerOfficeModel& model) {
  const auto draw = [this](int type) { return Line{type, texts::manageOffice(lines_.draw(type, disposition_))}; };
  const bool special = isSpecialTalk(model.getTalkType());
  // An ordinary talk leaves the first line empty with type 0, and updateAloneBtn then hides its
  // button.
  offered_ = {special ? draw(model.getTalkType()) : Line{}, draw(kSecondTalkLine), draw(kThirdTalkLine)};
  updateAloneBtn(true);
  chat_.makeRoom(special);
  updateContinueBtn(false);
  // In a repeated talk condition_ already holds the last result, which thus moves to the mark
  // "before".
  showCondition(kMarkBefore, condition_);
  showCondition(kMarkAfter, 0);
}

void TalkAlonePanel::updateAloneBtn(bool shown) {
  get("node_btn")->setVisible(shown);
  for (size_t index = 0; index < offered_.size(); ++index) {
    const Line& line = offered_[index];
    lineButton(index)->setVisible(shown && line.type != 0);
    auto* label = lineButton(index)->get<TextView>(kLineLabel);
    label->setText(line.words);
    // Words wider than the label's 500 are aligned left, shorter ones centred.
    label->setAlign(measureText(line.words, kLineFont).width > kLineWidth ? Align::Left : Align::Center,
                    VAlign::Center);
  }
}

void TalkAlonePanel::aloneBtnClicked(Widget* button) {
  const TalkTerms& terms = office_.terms;
  // The price matters only when the free talks are used up and a paid one is left.
  if (isBusy() || (terms.freeLeft <= 0 && terms.paidLeft > 0 && !affords(terms.singlePrice))) return;
  chosen_ = offered_[static_cast<size_t>(button->tag())];
  // A special line is sent by its type, the others by their index in offered_, 1 or 2.
  const int wordsId = isSpecialTalk(chosen_.type) ? chosen_.type : button->tag();
  request_.ask(this, &TalkAlonePanel::onTalkOneCb, &StadiumManagerOfficeModel::talkOne, playerId_, wordsId);
}

void TalkAlonePanel::onTalkOneCb(StadiumManagerOfficeModel& model) {
  constexpr float kSecondsToReply = 1;
  noTalkYet_ = false;
  TalkTerms& terms = office_.terms;
  // Free talks are used up first: from 1 free and 3 paid, two talks lead to 0 and 3, then to 0 and
  // 2.
  --(terms.freeLeft > 0 ? terms.freeLeft : terms.paidLeft);
  // The response to a free talk may lack the price.
  if (model.getBuyDiamond() > 0) terms.singlePrice = model.getBuyDiamond();
  // A response without a valid condition counts as no change.
  newCondition_ = isPlayerCondition(model.getPlayerStatus()) ? model.getPlayerStatus() : condition_;

  // Keeps the panel busy after the response, until the animation ends. It must be set before
  // statusAnimationEnd can be called, which otherwise returns at once.
  playing_ = true;
  chat_.makeRoom(false);
  // A continued talk adds to the chat, a new one clears it. Reading the flag also resets it for
  // the next talk.
  if (!std::exchange(continueTalk_, false)) chat_.begin(player());
  chat_.addManager(chosen_.words);
  updateAloneBtn(false);
  updateCountLab();
  // If the panel is off the stage when the response arrives, the result is applied without reply
  // or flight.
  if (!isOnStage()) return statusAnimationEnd();
  TouchDisabled::show();
  scheduleOnce(&TalkAlonePanel::laterUpdateList, kSecondsToReply);
}

void TalkAlonePanel::laterUpdateList() {
  // onExit may have finished the talk during the delay.
  if (!playing_) return;
  // The reply depends on the old and the new condition, so it is chosen before statusAnimationEnd
  // overwrites condition_.
  chat_.addPlayer(player(), texts::manageOffice(talkReplyKey(chosen_.type, disposition_, condition_, newCondition_)));
  // Converts the middle of a mark to this panel's coordinates, which the flight needs because the
  // arrow is added to the panel.
  const auto placeOf = [this](const char* name) {
    const Widget* mark = get(name);
    return toOwn(mark->toWorld(mark->size().middle()));
  };
  const ConditionFlight flight{condition_, newCondition_, placeOf("img_status1"), office_.size().middle(),
                               placeOf("img_status2")};
  // A flight that can't start never calls back, so the talk is finished here.
  if (!flight.play(*this, {this, &TalkAlonePanel::statusAnimationEnd})) statusAnimationEnd();
}

void TalkAlonePanel::statusAnimationEnd() {
  // The end of the flight, onExit and the shortcuts all lead here; the exchange lets only the
  // first call for a talk take effect.
  if (!std::exchange(playing_, false)) return;
  condition_ = newCondition_;
  if (PlayerInstanceVo* talked = player()) {
    // Writes the result into the squad's own data, so that lists opened later see the new
    // condition.
    talked->setZhuangTai(condition_);
    head_->setConfigData(make<ConfigCardItem>(*talked));
    showCondition(kMarkAfter, condition_);
  }
  updateContinueBtn(true);
  TouchDisabled::hide();
}

void TalkAlonePanel::updateContinueBtn(bool shown) {
  Widget* again = get("btn_talk_contiuns");
  again->setVisible(shown);
  // With no talks left the button stays visible but can't be pressed.
  again->setEnabled(shown && office_.terms.anyLeft());
}

void TalkAlonePanel::continueBtnClicked() {
  if (!office_.terms.areOfToday())
    office_.askTerms();
  else if (office_.terms.freeLeft > 0)
    talkAgain();
  else
    askToPay({this, &TalkAlonePanel::talkAgain});
}

void TalkAlonePanel::talkAgain() {
  // Tells onTalkOneCb to keep the chat. The player stays the same, so only his status is asked for
  // again.
  continueTalk_ = true;
  getPlayerTalkStatus();
}
