/*
 * Shows one welfare project with its partners, and lets the club join it, leave it or claim the
 * award. The page works from project_, which show() replaces on each response before it redraws
 * the time bar, the partners, the labels and the two buttons. Status and time left together decide
 * which button is offered, and signOrClaim() reads the status again to choose the action.
 */
#include "Scenes/Grounds/Advertise/AdvertisePublicWelfareLayer.h"

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/PageArrows.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr DealKind kWelfareDeal{.layout = "AdPublicWelfareLayer.json",
                                .rule = 74,
                                .info = &AdvertiseCenterModel::getGYXMInfo,
                                .closesWhenGone = false,
                                .alsoChanged = AdvertiseCenterModel::kNotInTime};

// The panel and the picture for a vacant place exclude each other; a null partner means the place
// is vacant.
void showPartner(Widget& place, const AdPartnerVo* partner) {
  Widget* panel = place.get("panel");
  panel->setVisible(partner);
  place.get("img_zanwu")->setVisible(!partner);
  if (!partner) return;
  panel->get<ImageView>("img_club")->load(AuditUtil::getInstance()->getClubIcon(partner->getClub()));
  auto* name = panel->get<TextView>("lab_name");
  putName(*name, partner->getTeamName());
  name->setColor(partner->getUid() == user().getUid() ? kAdvertiseOrange : colors::white);
  panel->get<TextView>("lab_per")->setText(formatted("%d%%", partner->getFansAdd()));
}

}  // namespace

AdvertisePublicWelfareLayer::AdvertisePublicWelfareLayer(int brandId) : TimedDealPage(kWelfareDeal, brandId) {}

bool AdvertisePublicWelfareLayer::init() {
  setUp();
  // labels_ is indexed by the number in the widget's name, so slot 0 stays null.
  for (int i = 1; i <= 4; ++i) {
    labels_[i] = root_->get<TextView>(formatted("lab%d", i));
    labels_[i]->setVisible(false);
  }
  sign_ = root_->get<Button>("btn_qy");
  giveUp_ = root_->get<Button>("btn_fq");
  sign_->onTap(this, &AdvertisePublicWelfareLayer::signOrClaim);
  giveUp_->onTap(this, &AdvertisePublicWelfareLayer::giveUp);
  // Both buttons stay hidden and disabled until show() has a project, as their handlers rely on
  // project_.
  for (Widget* button : {sign_, giveUp_}) offer(*button, false);
  pages_ = root_->get("img_top")->get<PageView>("pageView");
  pages_->removeAll();
  pages_->onTurn(this, &AdvertisePublicWelfareLayer::pageScrollCallback);
  arrows_ = root_->addNode(make<PageArrows>(*pages_, Vec{32, 642}, Vec{608, 642}), 0, 0, 1);
  return true;
}

void AdvertisePublicWelfareLayer::show(Model& model) {
  project_ = model.welfareInfo;
  const bool isSigned = project_->getStatus() != AdPublicWelfareVo::kOpen, isOver = project_->getEndTime() <= 0;
  // Only a signed project is displayed as ended; an open one keeps its timer even with no time
  // left.
  showTime(project_->getEndTime(), isSigned && isOver, isSigned);
  showPartners();
  showBrand(*card_, *project_);
  root_->get<TextView>("lab_sign_people")
      ->setText(texts::advertise("ad_sign_peopel", project_->getCount(), project_->getMaxCount()));
  for (int i = 1; i <= 3; ++i) labels_[i]->setVisible(isSigned);
  labels_[3]->setText(formatted("%d%%", project_->getFensiAdd()));
  labels_[4]->setVisible(!isSigned);
  labels_[4]->setText(
      texts::advertise(project_->getFullStatus() == 1 ? "ad_public_sing_full" : "ad_wait_for_you_sign"));
  // The amount is a separate widget beside the caption, so hiding labels_[1] doesn't hide it;
  // passing null does.
  reward_.showReward(*labels_[1], isSigned ? project_->award.get() : nullptr);
  // An open project offers signing, a signed one with time left offers giving up, and a signed one
  // whose time is over offers the claim on the first button.
  offer(*sign_, !isSigned || isOver, isSigned ? "ad_btn_lq" : "ad_btn_qy");
  offer(*giveUp_, isSigned && !isOver, "ad_btn_fq");
}

void AdvertisePublicWelfareLayer::showPartners() {
  constexpr int kOnPage = 3;
  // Up to 3 partners fill one page. With 4 there are two pages of 3 panels each, the last two of
  // them vacant.
  const int count = project_->partnerDic.count() > kOnPage ? 2 : 1, shown = pages_->current();
  pages_->removeAll();
  for (int place = 0; place < count * kOnPage; ++place) {
    if (place % kOnPage == 0) pages_->addPage(loadLayout("AdPublicWelfarePage.json"));
    showPartner(*pages_->page(place / kOnPage)->get(formatted("panel_%d", place % kOnPage + 1)),
                project_->partnerDic.at(place));
  }
  // The pages were rebuilt, so the player's page is restored. If the second page (index 1) was
  // open and one page is left, min(1, 0) leads back to the first.
  pages_->jumpToPage(std::min(shown, count - 1));
  arrows_->refresh();
}

void AdvertisePublicWelfareLayer::pageScrollCallback() { arrows_->refresh(); }

void AdvertisePublicWelfareLayer::signOrClaim() {
  if (project_->getStatus() == AdPublicWelfareVo::kOpen) sign();
  // The time is over, but the server has not settled the project yet.
  if (project_->getStatus() == AdPublicWelfareVo::kSigned) load();
  if (project_->getStatus() == AdPublicWelfareVo::kEnded) claim(brandId_);
}
