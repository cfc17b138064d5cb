#include "Scenes/Grounds/Advertise/AdvertiseHandLQZZLayer.h"

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Advertise/AdvertiseMatch.h"
#include "Scenes/Grounds/Advertise/AdvertiseNegotiationsPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr DealKind kLeagueDeal{
    .layout = "AdHandLQZZ.json", .rule = 73, .info = &AdvertiseCenterModel::getLQZZInfo, .refreshSeconds = 180};
constexpr int kRanks = 3;

int rankBonus(int rank) {  // percent
  constexpr int kBonus[kRanks] = {30, 20, 15};
  return rank >= 1 && rank <= kRanks ? kBonus[rank - 1] : 0;
}

}  // namespace

AdvertiseHandLQZZLayer::AdvertiseHandLQZZLayer(int brandId) : TimedDealPage(kLeagueDeal, brandId) {}

bool AdvertiseHandLQZZLayer::init() {
  setUp();
  ranks_ = root_->get("img_top");
  for (int i = 1; i <= kRanks; ++i) {
    auto* challenge = ranks_->get(formatted("panel_%d", i))->get<Button>("btn_tiaozhan");
    challenge->load("tiaozhan001_1t.png", "tiaozhan001_2t.png", "tiaozhan001_3t.png");
    challenge->setTag(i);
    challenge->onTap(this, &AdvertiseHandLQZZLayer::tiaoZhanBtnClicked);
  }
  for (int i = 1; i <= 8; ++i) {
    labels_[i] = root_->get<TextView>(formatted("lab%d", i));
    labels_[i]->setVisible(false);
  }
  negotiate_ = root_->get<Button>("btn_tp");
  giveUp_ = root_->get<Button>("btn_fq");
  sign_ = root_->get<Button>("btn_qy");
  negotiate_->onTap(this, &AdvertiseHandLQZZLayer::negotiate);
  giveUp_->onTap(this, &AdvertiseHandLQZZLayer::giveUp);
  sign_->onTap(this, &AdvertiseHandLQZZLayer::signOrClaim);
  for (Widget* button : {negotiate_, giveUp_, sign_}) offer(*button, false);
  updateRankInfo();
  return true;
}

void AdvertiseHandLQZZLayer::onEnter() {
  TimedDealPage::onEnter();
  observe("refeshLQZZ", &AdvertiseHandLQZZLayer::load);
}

void AdvertiseHandLQZZLayer::show(Model& model) {
  deal_ = model.lqzzInfo;
  const int status = deal_->getSignStatus();
  showTime(deal_->getEndTime(), status == AdLQZZVo::kEnded, status == AdLQZZVo::kSigned);
  updateRankInfo();
  updateBottomInfo();
}

void AdvertiseHandLQZZLayer::updateRankInfo() {
  for (int i = 0; i < kRanks; ++i) {
    Widget* panel = ranks_->get(formatted("panel_%d", i + 1));
    AdRankVo* holder = deal_->rankDic.at(i);
    panel->setVisible(holder);
    ranks_->get(formatted("img_zanwu_%d", i + 1))->setVisible(!holder);
    if (holder) showHolder(*panel, *holder);
  }
}

void AdvertiseHandLQZZLayer::showHolder(Widget& panel, AdRankVo& holder) {
  const bool isSelf = holder.getUid() == user().getUid();
  auto* crest = panel.get<ImageView>("img_club");
  crest->load(AuditUtil::getInstance()->getClubIcon(holder.getClub()));
  crest->setUserObject(Ref<Object>(&holder));
  crest->onTap(this, &AdvertiseHandLQZZLayer::clubBtnClicked);
  crest->setTouchable(!isSelf);
  putName(*panel.get<TextView>("lab_name"), holder.getTeamName());
  panel.get<TextView>("lab_per")->setText(formatted("%d%%(+%d%%)", holder.getSchedule(), rankBonus(holder.getRank())));
  panel.get("btn_tiaozhan")->setEnabled(!isSelf && deal_->getSignStatus() == AdLQZZVo::kSigned);
}

void AdvertiseHandLQZZLayer::updateBottomInfo() {
  constexpr int kDiscountStillOpen = 14;
  const int status = deal_->getSignStatus();
  const bool isSigned = status != AdLQZZVo::kOpen, isRunning = status == AdLQZZVo::kSigned;
  showBrand(*card_, *deal_);
  for (int i = 1; i <= 7; ++i) labels_[i]->setVisible(isSigned);
  labels_[8]->setVisible(!isSigned);
  labels_[2]->setText(deal_->getRank());
  labels_[4]->setText(formatted("%d%%", deal_->getSchedule()));
  labels_[5]->setText(texts::advertise("ad_curr_gain"));
  labels_[7]->setText(formatted("%d/%d", deal_->getTotleCount() - deal_->getMatchCount(), deal_->getTotleCount()));
  reward_.showReward(*labels_[5], isSigned ? deal_->award.get() : nullptr);

  offer(*negotiate_, isRunning);
  if (isRunning) negotiate_->setEnabled(deal_->getSponorSchedule() <= kDiscountStillOpen);
  offer(*giveUp_, isRunning);
  offer(*sign_, !isRunning, isSigned ? "ad_btn_lq" : "ad_btn_qy");
}

void AdvertiseHandLQZZLayer::tiaoZhanBtnClicked(Widget* button) {
  constexpr int kMostMatches = 4;
  if (deal_->getMatchCount() > kMostMatches)
    CommonTip::show(texts::advertise("ad_no_match_count"));
  else
    startAdLQZZPvpMatch(this, brandId_, button->tag(), {this, &AdvertiseHandLQZZLayer::challenged});
}

void AdvertiseHandLQZZLayer::clubBtnClicked(Widget* crest) {
  if (const auto* holder = as<AdRankVo>(crest->userObject())) viewClub(holder->getUid());
}

void AdvertiseHandLQZZLayer::negotiate() { AdvertiseNegotiationsPop::show(brandId_, deal_->getSponorSchedule()); }

void AdvertiseHandLQZZLayer::signOrClaim() {
  if (deal_->getSignStatus() == AdLQZZVo::kOpen) sign();
  if (deal_->getSignStatus() == AdLQZZVo::kEnded) claim(brandId_);
}
