/*
 * Runs the screen of a level in progress, where the user fills two friend positions by invitation,
 * search or superstar and then starts the match. home_ holds the state, and updateInfo() redraws
 * the screen from it. Most changes are not applied locally: their response leads to
 * requestEnter(), which loads the state anew. countDown() runs each second, keeps the times and
 * buttons current, and asks for the state when the wait for the next match is over. A search
 * covers the screen until endMatching().
 */
#include "Scenes/Matches/Fierce/FierceMatchLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Fierce/FierceAddPlayerLayer.h"
#include "Scenes/Matches/Fierce/FierceMatches.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"

namespace {

void updatePlayerInfo(Widget& info, const FiercePlayerVo& side) {
  info.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(side.getIcon()));
  const auto write = [&info](const char* name, const std::string& text) { info.get<TextView>(name)->setText(text); };
  write("fw_num", std::to_string(side.getFw()));
  write("mf_num", std::to_string(side.getMf()));
  write("df_num", std::to_string(side.getDf()));
  write("name", side.getName());
}

}  // namespace

bool FierceMatchLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float bar = area.getOffsetBottom(), top = height() - area.getOffsetTop();
  awards_.addTo(*this, 90);
  add(make<ImageView>("fierce_title.png"), width() / 2, top - 165);
  challenge_ = add(GmControl::createTextButton("tiaozhan", {this, &FierceMatchLayer::tiaozhanBtnCallback}),
                   Vec{320, bar + 32}, 10);
  add(GmControl::createImageButton("btn_text_tzzr.png", {this, &FierceMatchLayer::lineUpBtnCallback}),
      Vec{560, bar + 32}, 10)
      ->setName("lineup");
  // dressLayout() and the price label below need root_, so the layout is loaded first.
  root_ = addLayout("FierceMatchLayer.json", {width() / 2, top - 218}, {0.5f, 1});
  dressLayout();
  price_ = root_->addNode(make<LabelCoin>("1000", 20.0f, Currency::Diamond), 500, 90);
  price_->setName("star price");
  addBackBar(*this, 0);
  searching_ = addText<TextView>(*this, texts::match("fierce_tip"), size().middle(), {.size = 24, .anchor = 0.5f});
  searching_->setZ(10);
  searching_->setVisible(false);
  cover_ = add(make<TouchCover>());
  return true;
}

void FierceMatchLayer::dressLayout() {
  // Only panels 2 and 3 get these buttons wired, as position 1 is the player's own. The tag tells
  // the shared callbacks which position was tapped.
  for (const int position : {FirstFriend, SecondFriend}) {
    Widget& panel = *root_->get(formatted("Panel_%d", position));
    panel.get("inviteBtn")->onTap(this, &FierceMatchLayer::inviteBtnCallback);
    panel.get("inviteBtn")->setTag(position);
    panel.get("btn_close")->onTap(this, &FierceMatchLayer::closeBtnCallback);
    panel.get("btn_close")->setTag(position);
  }
  for (const char* name : {"btn_match", "btn_encourage", "btn_superstar"})
    root_->get<Button>(name)->load("rl_btn_1t.png", "rl_btn_2t.png", "rl_btn_3t.png");
  root_->get("btn_match")->onTap(this, &FierceMatchLayer::matchBtnCallback);
  root_->get("btn_encourage")->onTap(this, &FierceMatchLayer::encourageBtnCallback);
  root_->get("btn_superstar")->onTap(this, &FierceMatchLayer::superStarBtnCallback);
}

void FierceMatchLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("fierce_bg.jpg");
  // Clears a search that was still shown when the screen was left, so that the cover and the flags
  // don't outlast it.
  endMatching();
  scheduleUntilExit(1, &FierceMatchLayer::countDown);
  // The state given to the constructor serves one entry only. exchange() empties known_, so a
  // later entry loads the state instead of showing the old one.
  if (!known_) return requestEnter();
  home_ = *std::exchange(known_, {});
  updateInfo();
}

void FierceMatchLayer::requestEnter() { model_.ask(this, &FierceMatchLayer::enterCb, &FierceModel::homeInfo); }

void FierceMatchLayer::enterCb(FierceModel& model) {
  home_ = model.home;
  updateInfo();
  // The exchange stands last, so the flag is used up only when a search can really begin. If the
  // match is not open or the search time is still running, the flag stays set for a later
  // response.
  if (isOpen() && home_.getMatchingTime() == 0 && std::exchange(matchesByItself_, false)) handleMatchFriends();
}

// ---- the state

void FierceMatchLayer::updateInfo() {
  root_->get<TextView>("label1")->setText(texts::match("fierce_tiaozhan_result", home_.getWin(), home_.getFail()));
  root_->get<TextView>("label2")->setText(
      texts::match("fierce_tiaozhan_count", home_.getMatchCount(), home_.getMaxMatchCount()));
  for (auto [place, pairing] : home_.userMatchDic) updatePosition(pairing);
  updateEncourageInfo();
  const int status = home_.getLastMatchStatus();
  // Relies on the order of the status values: within the range, those up to Open enable the button
  // and those after it disable it. A status outside the range leaves the button as it was.
  if (status >= FierceHomeVo::Waiting && status <= FierceHomeVo::NoneLeft)
    challenge_->setEnabled(status <= FierceHomeVo::Open);
  price_->setText(std::to_string(home_.getHelpDiamond()));
  awards_.setReady(home_.getAwardStatus() != 0);
  // A Waiting status without time left starts no wait, so countDown() doesn't request the state
  // again and again.
  waits_ = status == FierceHomeVo::Waiting && home_.getMatchTime() > 0;
  nextIn_ = home_.getMatchTime();
  matchingIn_ = home_.getMatchingTime();
  updateTimes();
  // updateEncourageInfo() has already called this, but matchingIn_ still had its former value
  // then.
  updateBtn();
}

void FierceMatchLayer::updatePosition(const FierceUserMatchVo& pairing) {
  const int position = pairing.getType();
  // Only positions 1 to 3 have a panel, so other types are skipped.
  if (position < Player || position > SecondFriend) return;
  Widget& panel = *root_->get(formatted("Panel_%d", position));
  // A friend's position is free when its club has no uid. The player's position never counts as
  // free.
  const bool isFriend = position != Player, free = isFriend && pairing.home->getUid().empty();
  panel.get("atk_info")->setVisible(!free);
  if (!free) updatePlayerInfo(*panel.get("atk_info"), *pairing.home);
  updatePlayerInfo(*panel.get("def_info"), *pairing.away);
  // A button is shown by whether the position is filled, but reacts only while the match is open.
  const auto offer = [&](const char* name, bool offered) {
    panel.get(name)->setVisible(offered);
    panel.get(name)->setEnabled(offered && isOpen());
  };
  // A friend's panel shows exactly one of the two buttons, and the player's shows neither.
  offer("inviteBtn", free);
  offer("btn_close", isFriend && !free);

  const bool played = pairing.getMatchStatus() != 0;
  panel.get<ImageView>("img_vs")->load("clan_vs.png");
  panel.get("img_vs")->setVisible(!played);
  panel.get("img_score")->setVisible(played);
  // The score is written only if the widget is one that takes text.
  if (auto* score = dynamic_cast<TextTarget*>(panel.get("img_score")))
    score->setText(texts::match("fierce_count", pairing.home->getScore(), pairing.away->getScore()));
}

void FierceMatchLayer::updateEncourageInfo() {
  const int most = home_.getMaxInspireCount(), left = most - home_.getInspireCount();
  root_->get("img_status")->setVisible(home_.getInspireSatus() == 1);
  // Shows what is left: with a maximum of 5 and 2 used, the text is "3/5".
  root_->get<TextView>("label_encourgae")->setText(formatted("%d/%d", left, most));
  updateBtn();
}

void FierceMatchLayer::updateBtn() {
  // All three buttons need an open match. Each adds its own condition: the search time is over,
  // the encouragement is not active and not used up, or no help has been taken yet.
  root_->get("btn_match")->setEnabled(isOpen() && matchingIn_ <= 0);
  root_->get("btn_encourage")
      ->setEnabled(isOpen() && home_.getInspireSatus() == 0 && home_.getInspireCount() < home_.getMaxInspireCount());
  root_->get("btn_superstar")->setEnabled(isOpen() && home_.getHelpStatus() == 0);
}

void FierceMatchLayer::updateTimes() {
  // The clocks are read once, so that the test and the number shown agree.
  const int matching = matchingIn_, next = nextIn_;
  root_->get<TextView>("label_match")->setText(matching > 0 ? texts::match("fierce_next_match_time", matching) : "");
  const auto textOf = [this, next](int status) -> std::string {
    // A running wait goes before the status. A Waiting status whose wait is over falls through to
    // the last text.
    if (waits_) return texts::match("fierce_tiaozhan_tip1", next);
    if (status == FierceHomeVo::Done) return texts::match("fierce_tiaozhan_tip4");
    if (status == FierceHomeVo::NoneLeft) return texts::match("fierce_tiaozhan_tip5");
    return texts::match("fierce_tiaozhan_tip3");
  };
  root_->get<TextView>("label_nextTime")->setText(textOf(home_.getLastMatchStatus()));
}

void FierceMatchLayer::countDown() {
  // Called each second because btn_match becomes available when matchingIn_ runs out, without any
  // response.
  updateBtn();
  // The wait ends only below zero, so 0 can still be shown. waits_ is cleared at once, which
  // limits each wait to one request.
  const bool over = waits_ && nextIn_ < 0;
  if (over) waits_ = false;
  updateTimes();
  if (!over) return;
  root_->get<TextView>("label_nextTime")->setText("");  // until the response shows whether the next match can begin
  matchesByItself_ = true;
  requestEnter();
}

// ---- friends

bool FierceMatchLayer::hasSuperStar() const {
  for (auto [place, pairing] : home_.userMatchDic)
    if (pairing.home->getSuperStar() == 1) return true;
  return false;
}

void FierceMatchLayer::matchBtnCallback() {
  // A tap asks for consent first if a superstar is in one of the pairings. The automatic search in
  // enterCb() skips this question.
  if (hasSuperStar())
    CsCommonPop::show({}, texts::match("fierce_match_tip"), {this, &FierceMatchLayer::handleMatchFriends}, Align::Left);
  else
    handleMatchFriends();
}

void FierceMatchLayer::handleMatchFriends() {
  // The cover is shown only after the request was sent, or no response would come to remove it.
  if (!model_.send(this, &FierceMatchLayer::matchFriendsCb, &FierceModel::matchFriends)) return;
  cover_->show();
  searching_->setVisible(true);
  scheduleOnce(&FierceMatchLayer::onUpdate, 1);
}

void FierceMatchLayer::matchFriendsCb(FierceModel& model) {
  // A failure ends the search at once, without waiting for the second to pass.
  if (CommonTip::showFailure(model)) return endMatching();
  hasAnswer_ = true;
  // Whichever comes later, timer or response, finishes the search. A response after 0.3 seconds
  // waits for the timer, while one after 2.5 seconds finds hasWaited_ set and finishes here.
  if (hasWaited_) onUpdate();
}

// The search for friends is shown until the response has come, but at least for a second.
void FierceMatchLayer::onUpdate() {
  hasWaited_ = true;
  if (!hasAnswer_) return;
  endMatching();
  requestEnter();
}

void FierceMatchLayer::endMatching() {
  // A timer left running would set hasWaited_ during the next search and cut its second short.
  unschedule(&FierceMatchLayer::onUpdate);
  hasWaited_ = hasAnswer_ = false;
  searching_->setVisible(false);
  cover_->hide();
}

void FierceMatchLayer::encourageBtnCallback() {
  model_.ask(this, &FierceMatchLayer::encourageFriendsCb, &FierceModel::encourageFriend);
}

void FierceMatchLayer::encourageFriendsCb() {
  // The result is entered in home_ without a reload. The status of 1 also makes updateBtn()
  // disable the button.
  home_.setInspireSatus(1);
  home_.setInspireCount(home_.getInspireCount() + 1);
  CsCommonPop::tell({}, texts::match("fierce_friend_encourage"));
  updateEncourageInfo();
}

void FierceMatchLayer::superStarBtnCallback() {
  if (affordsDiamonds(home_.getHelpDiamond(), OutOfMoneyPop::Matches))
    model_.ask(this, &FierceMatchLayer::superStarCb, &FierceModel::starLiz);
}

void FierceMatchLayer::superStarCb() {
  // The price must be read before the reload, as enterCb() replaces home_ and with it the price
  // just paid.
  spendDiamonds(home_.getHelpDiamond());
  requestEnter();
}

void FierceMatchLayer::inviteBtnCallback(Widget* button) {
  LayerController::getInstance()->pushSubLayer(make<FierceAddPlayerLayer>(button->tag()));
}

void FierceMatchLayer::closeBtnCallback(Widget* button) {
  const int position = button->tag();
  // Removing a superstar needs a confirmation, while another friend is removed at once.
  for (auto [place, pairing] : home_.userMatchDic)
    if (pairing.getType() == position && pairing.home->getSuperStar() == 1)
      return void(CsCommonPop::show({}, texts::match("fierce_delete_superStar"),
                                    {this, &FierceMatchLayer::delSuperStar, position}));
  delSuperStar(position);
}

void FierceMatchLayer::delSuperStar(int position) {
  model_.ask(this, &FierceMatchLayer::requestEnter, &FierceModel::deleteFried, position);
}

// ---- the match

void FierceMatchLayer::tiaozhanBtnCallback() {
  const auto tell = [](const char* key) { CommonTip::show(texts::match(key)); };
  if (home_.getLastMatchStatus() == FierceHomeVo::Waiting) {
    // When the time has run out but the new state has not come yet, the tap does nothing.
    if (nextIn_ > 0) tell("fierce_tiaozhan_tip2");
    return;
  }
  if (!isOpen()) return tell("fierce_tiaozhan_tip6");
  int filled = 0;
  for (auto [place, pairing] : home_.userMatchDic) filled += !pairing.home->getUid().empty();
  // SecondFriend is 3 and serves as the number of positions. The player counts too, so with one
  // friend missing filled is 2 and the match doesn't start.
  if (filled != SecondFriend) return tell("fierce_choose_friend");
  startFirecePvpMatch(this, {});
}

void FierceMatchLayer::lineUpBtnCallback() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }
