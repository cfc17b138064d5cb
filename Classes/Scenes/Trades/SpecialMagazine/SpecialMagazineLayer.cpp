/*
 * Runs the magazine's panel, with one page for the interviews and one for the published magazine.
 * Each info answer arrives in enterCb(), which stores it in infoVo_, removes the other phase's
 * page and refreshes the current one. An interview goes from its button to the request, then
 * through onInterViewCb() and the wheel's run to showWon(), which shows the goods and has fresh
 * info asked for. Between these steps the goods wait in won_, so they can still be shown if the
 * panel is left in mid-run. Answers can come after the panel or its page has gone, so the
 * callbacks check for that before they touch widgets.
 */
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerData.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/SpecialMagazine/InterviewWheel.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineEditPop.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazinePlayerLayer.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineRankPop.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kMagazineRule = 118, kGifts = 4;

const Door magazineDoor{"SpecialMagazineLayer", [](int id) { return make<SpecialMagazineLayer>(id); }};

// A gift that can be claimed swings and swells.
void swing(Node& gift, bool swings) {
  // updateGiftInfo() calls this again on the same icon, so the old swing is stopped first and the
  // gift set upright at its normal size. Otherwise it would keep the pose in which it was stopped.
  gift.stopActions();
  gift.setRotation(0);
  gift.setScale(1);
  if (!swings) return;
  const auto to = [](float seconds, float degrees) {
    // The gift is largest when it leans and back to normal when upright. One cycle lasts 1.2
    // seconds, including the pause of 0.4.
    return act::together({act::rotateTo(seconds, degrees), act::scaleTo(seconds, degrees == 0 ? 1 : 1.2f)});
  };
  gift.run(act::forEver(act::sequence(
      {to(0.2f, 10), to(0.1f, 0), to(0.1f, -10), to(0.1f, 0), to(0.1f, 10), to(0.2f, 0), act::delay(0.4f)})));
}

}  // namespace

bool SpecialMagazineLayer::init() {
  addStandingGround("t_sign_bg1.jpg");
  edit_ = addBarButton("edit", {this, &SpecialMagazineLayer::editBtnCallback});
  edit_->setVisible(false);
  add(CommonRulePop::button(kMagazineRule), inBar(560), 2);
  cover_ = add(make<TouchCover>());
  return true;
}

// If the panel is left while the mark runs, the run ends. Its goods are shown when the panel opens again.
void SpecialMagazineLayer::onExit() {
  // The cover is up from the start of a run until showWon(). show() builds the wheel anew with its
  // mark at the target, and won_ stays filled for requestInfo() to find.
  if (wheel_ && cover_->isUp()) {
    cover_->hide();
    wheel_->show(*infoVo_);
  }
  closeEditPop();
  ActivityPanel::onExit();
}

void SpecialMagazineLayer::resumed() {
  // There is no interview page before the first answer or once the magazine is published, so there
  // is nothing to refresh.
  if (!interviews_) return;
  updateGiftInfo();
  updateDiamond();
  wheel_->pulseMark();
  if (infoVo_->getCurPlayerId() < 1) chooseAnimation();
}

// Goods left from an interrupted run come first. showWon() passes requestEnter() on to its pop, so
// the info is still asked for afterwards.
void SpecialMagazineLayer::requestInfo() { won_.empty() ? requestEnter() : showWon(); }

void SpecialMagazineLayer::requestEnter() {
  pendingModel_.ask(this, &SpecialMagazineLayer::enterCb, &SpecialMagazineModle::getActivityInfo, activityId());
}

void SpecialMagazineLayer::enterCb(SpecialMagazineModle& model) {
  // An answer without info changes nothing: the old infoVo_ and the current page stay.
  if (!model.infoVo) return;
  noteLoaded();
  infoVo_ = model.infoVo;
  if (infoVo_->getStatus() == SpecialMaganizeVo::Interviews) {
    if (show_) std::exchange(show_, nullptr)->remove();
    showInterviews();
    edit_->setVisible(false);
  } else if (infoVo_->getStatus() == SpecialMaganizeVo::Published) {
    if (interviews_) std::exchange(interviews_, nullptr)->remove();
    // The wheel belonged to the removed page. onExit() and onInterViewCb() test this pointer, so
    // it must be cleared together with the page.
    wheel_ = nullptr;
    initShowPanel();
    updateTimeLab(*show_, *showCountdown_);
    edit_->setVisible(infoVo_->getEditStatus() > 0);
  }
  updateTipStatus();
}

CommonTimer* SpecialMagazineLayer::addTimer(Widget& ground) {
  auto* timer = ground.addNode(make<CommonTimer>(), -30, 335, 3);
  timer->setName("countdown");
  timer->setColor({255, 245, 55});
  timer->setTimeFontSize(24);
  timer->setLabAnchorPoint({0, 0.5f});
  return timer;
}

// Makes a page smaller in a short window. "foot" is the distance from the middle of the page's background to the page's
// lower end.
void SpecialMagazineLayer::fitAboveBar(Widget& page, float foot) {
  // The height minus the background's y is the distance from the page's top to the background's
  // middle; "foot" adds the rest. A depth of 1000 in an area of 800 gives a scale of 0.8, while a
  // page that fits keeps 1.
  const float depth = page.height() - page.get("img_bg")->position().y + foot;
  page.setScale(std::min(1.0f, areaHeight() / depth));
}

void SpecialMagazineLayer::updateTimeLab(Widget& root, CommonTimer& timer) {
  showCountdown(*root.get("lab_time_desc"), timer, infoVo_->getCountDown(), {.middle = 0});
}

void SpecialMagazineLayer::updateTipStatus() {
  bool isClaimable = false;
  // A gift that is still ready when the magazine is published no longer raises the tip.
  if (infoVo_->getStatus() != SpecialMaganizeVo::Published)
    for (auto [id, gift] : infoVo_->giftDic) isClaimable |= gift.getStatus() == SMGiftVo::Ready;
  TipUtil::getInstance()->setSpecialMaganizeStatus(isClaimable);
}

// ---- the interviews

void SpecialMagazineLayer::initInterViewPanel() {
  interviews_ = addLayout("SpecialMaganizeLayer.json", {width() / 2, top() + 2}, {0.5f, 1});
  Widget &ground = *interviews_->get("img_bg"), &awards = *interviews_->get("img_award_bg1");
  countdown_ = addTimer(ground);
  const auto addCoins = [](Widget& on, Vec place, const char* name) {
    auto* label = on.addNode(make<LabelCoin>("0", 18.0f, Currency::Diamond), place.x, place.y, 1);
    label->setColor(colors::green);
    label->setName(name);
    return label;
  };
  oneCost_ = addCoins(awards, {0, 15}, "cost of one");
  tenCost_ = addCoins(awards, {0, -54}, "cost of many");
  followBalance(*addCoins(ground, {-191, -411}, "diamonds"), Currency::Diamond);
  // The panel's content from the layout makes way for the wheel, which stays empty until
  // showInterviews() calls its show().
  awards.get("panel")->removeAll();
  wheel_ = awards.get("panel")->addNode(make<InterviewWheel>());
  for (const auto& [name, interview] :
       {std::pair{"btn1", SpecialMagazineModle::Single}, std::pair{"btn2", SpecialMagazineModle::Many}}) {
    // The tag carries the kind of interview to interViewBtnCallback(), which serves both buttons.
    awards.get(name)->setTag(interview);
    awards.get(name)->onTap(this, &SpecialMagazineLayer::interViewBtnCallback);
  }
  interviews_->get<ImageView>("img_choose")->load("choose.png");
  interviews_->get("btn_rank")->onTap(this, &SpecialMagazineLayer::rankBtnCallback);
  interviews_->get("img_card_bg")->onTap(this, &SpecialMagazineLayer::cardBgCallback);
  fitAboveBar(*interviews_, 423);
}

void SpecialMagazineLayer::showInterviews() {
  // The page is built once and then refreshed with each answer, so the steps below must also work
  // on a page that already shows older info.
  if (!interviews_) initInterViewPanel();
  const int cover = infoVo_->getCurPlayerId();
  if (cover < 1) {
    chooseAnimation();
  } else {
    PlayerInstanceVo player;
    PlayerData::getInstance()->getPlayerInfoById(cover, player);
    updateCard(player.getImage());
  }
  updateTimeLab(*interviews_, *countdown_);
  updateDiamond();
  wheel_->show(*infoVo_);
  updateGiftInfo();
  updateMsgListView();
}

void SpecialMagazineLayer::updateDiamond() {
  interviews_->get<TextView>("lab_int_count")->setText(texts::activity("sm_int_count", infoVo_->getProfileCount()));
  for (const auto& [label, price] :
       {std::pair{oneCost_, infoVo_->getOneDiamond()}, std::pair{tenCost_, infoVo_->getTenDiamond()}}) {
    label->setText(std::to_string(price));
    // The width depends on the new text, so the place is set after it. A label 60 wide goes to x =
    // -30.
    label->setX(-label->width() / 2);
  }
}

void SpecialMagazineLayer::updateCard(int image) {
  constexpr float kHeight = 280;
  constexpr int kFirstPopularity = 10;
  // Without an image, the old card and the sign for choosing stay as they are, and only the
  // popularity is updated.
  if (image > 0) {
    auto* card = interviews_->get<ImageView>("player");
    card->load(AuditUtil::getInstance()->getBigCard(image));
    // Brings cards of different sizes to the same height: one of 560 gets a scale of 0.5. The
    // check avoids a division by zero.
    if (card->height() > 0) card->setScale(kHeight / card->height());
    pulse(*interviews_->get("img_choose"), false);
    interviews_->get("img_choose")->setVisible(false);
  }
  // The popularity is looked up by the current cover player, so infoVo_ must hold the new id
  // before this is called.
  const int popularity = numberIn(infoVo_->popularityDic.at(infoVo_->getCurPlayerId()), kFirstPopularity);
  for (const char* name : {"lab_zmd1", "lab_zmd2"}) interviews_->get<TextView>(name)->setText(popularity);
}

void SpecialMagazineLayer::chooseAnimation() {
  interviews_->get("img_choose")->setVisible(true);
  pulse(*interviews_->get("img_choose"), true, 0.9f);
}

void SpecialMagazineLayer::cardBgCallback() {
  // The first choice goes straight to the list; replacing a cover player has to be confirmed.
  if (infoVo_->getCurPlayerId() < 1) return changeCardCallback();
  CsCommonPop::show("", texts::activity("sm_change_card_tip"), {this, &SpecialMagazineLayer::changeCardCallback});
}

void SpecialMagazineLayer::changeCardCallback() {
  keepOnReturn();
  LayerController::getInstance()->pushSubLayer(
      make<SpecialMagazinePlayerLayer>(infoVo_->popularityDic, infoVo_->getCurPlayerId(),
                                       SpecialMagazinePlayerLayer::Chosen(this, &SpecialMagazineLayer::cardSelectCb)));
}

void SpecialMagazineLayer::cardSelectCb(const PlayerInstanceVo& player) {
  // Choosing the current cover player again sends no request.
  if (player.getPlayerId() == infoVo_->getCurPlayerId()) return;
  if (!pendingModel_.ask(this, &SpecialMagazineLayer::onSelectPlayerCb, &SpecialMagazineModle::selectPlayer,
                         activityId(), player.getPlayerId()))
    return;
  // These two describe the player in the open request, so they are set only after ask() has
  // accepted it. onSelectPlayerCb() reads them when the answer comes.
  chosenPlayerId_ = player.getPlayerId();
  chosenImage_ = player.getImage();
}

void SpecialMagazineLayer::onSelectPlayerCb() {
  // The id is stored even if the page has gone, so infoVo_ agrees with the accepted choice.
  infoVo_->setCurPlayerId(chosenPlayerId_);
  if (!interviews_) return;
  updateCard(chosenImage_);
  // One of the special awards depends on the cover player's skill, so the wheel has to be filled
  // again.
  wheel_->show(*infoVo_);
}

void SpecialMagazineLayer::interViewBtnCallback(Widget* button) {
  // Without a cover player the wheel shows no special awards, so the interview is refused before
  // the price is even looked at.
  if (infoVo_->getCurPlayerId() < 1) return void(CommonTip::show(texts::activity("sm_tip")));
  const int interview = button->tag();
  const int price = interview == SpecialMagazineModle::Single ? infoVo_->getOneDiamond() : infoVo_->getTenDiamond();
  if (!affords(price)) return;
  pendingModel_.ask(this, &SpecialMagazineLayer::onInterViewCb, &SpecialMagazineModle::interView, activityId(),
                    interview);
}

void SpecialMagazineLayer::onInterViewCb(SpecialMagazineModle& model) {
  // The goods and the diamonds are booked before the check for the stage, so they count even if
  // the panel has been left meanwhile.
  won_ = model.awardDic;
  gainGoods(won_);
  storeDiamonds(model.diamondsLeft);
  if (!isOnStage() || !wheel_) return;  // the goods are shown when the panel opens again
  updateDiamond();
  cover_->show({wheel_, &InterviewWheel::skip});
  // infoVo_ is still the info that the wheel was filled from, so the cell found here is the one
  // where the award is seen. Fresh info is asked for only after the run.
  wheel_->runTo(InterviewWheel::cellOf(*infoVo_, model.getLastAwardId()), {this, &SpecialMagazineLayer::showWon});
}

// Reached when the mark arrives, when a tap on the cover skips the run, or from requestInfo() when
// the panel opens again.
void SpecialMagazineLayer::showWon() {
  cover_->hide();
  // won_ is emptied before the pop opens, so the same goods aren't shown twice and the next
  // requestInfo() asks for the info.
  const GoodsList won = std::exchange(won_, {});
  if (won.empty()) return requestEnter();
  PropertyPop::show(won, {this, &SpecialMagazineLayer::requestEnter});
}

void SpecialMagazineLayer::rankBtnCallback() {
  pendingModel_.ask(this, &SpecialMagazineLayer::onRankCb, &SpecialMagazineModle::getRank, activityId());
}

void SpecialMagazineLayer::onRankCb(SpecialMagazineModle& model) {
  // An answer that comes after the panel was left opens nothing. While the pop exists, rankPop_
  // makes wantsInfo() return false.
  if (isOnStage()) rankPop_ = SpecialMagazineRankPop::show(model.rankAwardDic, model.getBaseScore(), parent());
}

void SpecialMagazineLayer::updateMsgListView() {
  interviews_->get("lab_tip")->setVisible(infoVo_->descRankArr.empty());
  auto* list = interviews_->get<ListView>("listView");
  // This runs for each info answer, so the old rows have to go before the new ones are added.
  list->removeAll();
  for (const Ref<SMRankVo>& club : infoVo_->descRankArr) {
    auto* row = list->append(make<Panel>(524.0f, 40.0f));
    row->add(make<ImageView>("sm_rank_bg.png"), 48, 20);
    const auto write = [row](const std::string& text, Vec place, float size) {
      keepClear(addText<TextView>(*row, text, place, {.size = size, .anchor = 0.5f}));
    };
    write(std::to_string(club->getRank()), {48, 22}, 22);
    write(Util::getStrBySid(club->getTeamName(), club->getChannel(), club->getSid()), {185, 20}, 20);
    write(club->getPlayerName(), {360, 20}, 20);
    write(std::to_string(club->getPropfile()), {482, 20}, 20);
  }
}

// ---- the gifts

void SpecialMagazineLayer::updateGiftInfo() {
  constexpr Color kTaken{138, 138, 138};
  int place = 0;
  for (auto [id, gift] : infoVo_->giftDic) {
    // The page has places 1 to 4; further gifts in the info are left out.
    if (++place > kGifts) break;
    interviews_->get<TextView>(formatted("lab_score%d", place))
        ->setText(texts::activity("sm_gift_score", gift.getScore()));
    Widget* icon = interviews_->get(formatted("gift%d", place));
    // The tag holds the gift's id, not its place, because giftIconCallback() looks the gift up in
    // giftDic.
    icon->setTag(gift.getId());
    icon->onTap(this, &SpecialMagazineLayer::giftIconCallback);
    const bool isTaken = gift.getStatus() == SMGiftVo::Taken;
    icon->setTouchable(!isTaken);
    // The icons are used again at each refresh, so white has to be set as well as grey.
    icon->setColor(isTaken ? kTaken : colors::white);
    swing(*icon, gift.getStatus() == SMGiftVo::Ready);
  }
}

void SpecialMagazineLayer::giftIconCallback(Widget* icon) {
  const SMGiftVo* gift = infoVo_->giftDic.at(icon->tag());
  if (!gift) return;
  // A locked gift only shows what it contains, and a ready one is claimed. A taken gift does
  // nothing.
  if (gift->getStatus() == SMGiftVo::Locked) {
    PropertyPop::showProperty(texts::popup("libao"), gift->awardDic);
  } else if (gift->getStatus() == SMGiftVo::Ready &&
             pendingModel_.ask(this, &SpecialMagazineLayer::onLingquGifyCb, &SpecialMagazineModle::lingquGift,
                               activityId(), gift->getId())) {
    // Noted only if the request was accepted, since onLingquGifyCb() marks this gift as taken.
    claimedGift_ = gift->getId();
  }
}

void SpecialMagazineLayer::onLingquGifyCb(SpecialMagazineModle& model) {
  gain(model.awardDic);
  // The gift is looked up again by its id, as infoVo_ may have been replaced since the request.
  // The new status is set here without asking for the info again.
  if (SMGiftVo* gift = infoVo_->giftDic.at(claimedGift_)) gift->setStatus(SMGiftVo::Taken);
  updateTipStatus();
  if (!interviews_) return;
  updateGiftInfo();
  updateDiamond();
}
