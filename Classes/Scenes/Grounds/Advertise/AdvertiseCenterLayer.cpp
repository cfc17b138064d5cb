#include "Scenes/Grounds/Advertise/AdvertiseCenterLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/PageArrows.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Grounds/Advertise/AdvertiseMyBusinessLayer.h"
#include "Scenes/Grounds/Advertise/AdvertisePPYXLayer.h"
#include "Scenes/Grounds/Advertise/BrandWidgets.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

const Door advertiseDoor{"AdvertiseCenterLayer", [](int) { return make<AdvertiseCenterLayer>(); }};

constexpr int kMarketingButton = 1, kLeagueButton = 2, kMyBusinessPage = 3;

}  // namespace

bool AdvertiseCenterLayer::init() {
  constexpr int kRule = 69;
  setUp("AdvertiseCenter.json", kRule, 0);
  pages_ = root_->get<PageView>("pageView");
  pages_->onTurn(this, &AdvertiseCenterLayer::pageScrollCallback);
  for (const int tag : {kMarketingButton, kLeagueButton}) {
    Widget* button = root_->get(tag == kMarketingButton ? "btn_ppxy" : "btn_lqzz");
    button->setTag(tag);
    button->onTap(this, &AdvertiseCenterLayer::panelClicked);
    tips_[tag - 1] = button->addNode(make<TipItem>(3), 133, 113, 1);
  }
  dots_ = root_->addNode(make<CommonTabItem>(), 320, pages_->position().y - 4, 5);
  dots_->setVisible(false);
  target_ = root_->addNode(make<LabelCoin>("0", 20.0f, Currency::Fans), 0, 0, 2);
  target_->setColor(kAdvertiseOrange);
  target_->setVisible(false);
  const float arrowY = LayoutHelp::getInstance()->getMidLayoutTop() - 223;
  arrows_ = add(make<PageArrows>(*pages_, Vec{35, arrowY}, Vec{width() - 35, arrowY}));
  return true;
}

void AdvertiseCenterLayer::onEnter() {
  AdvertisePage::onEnter();
  request_.ask(this, &AdvertiseCenterLayer::enterCb, &Model::getAdCenterInfo, int{isFirst_});
}

void AdvertiseCenterLayer::enterCb(Model& model) {
  isFirst_ = false;
  TipUtil::getInstance()->setAdvertiseAwardStatus(model.getAwardStatus());
  updateAdCenterInfo(model);
  const int awards = model.getAwardTip();
  tips_[0]->setShown(awards == 1 || awards == 3);
  tips_[1]->setShown(awards == 2 || awards == 3);
  updateData(model);
  if (model.getAwardAddStatus() == 1) gainAndShow(model.awardDic);
}

void AdvertiseCenterLayer::updateAdCenterInfo(const Model& model) {
  constexpr int kLastWithTarget = 4;
  root_->get<TextView>("lab_guimo1")->setText(model.getSize());
  root_->get<PictureTextView>("img_num")->setText(model.getLevel());
  auto* fans = root_->get<TextView>("lab_fensi1");
  fans->setText(model.getFensi());
  root_->get<TextView>("lab_speed1")->setText(texts::advertise("ad_fensi_speed", model.getSpeed()));

  Widget* aim = root_->get("lab_mubiao");
  aim->setVisible(model.getLevel() <= kLastWithTarget);
  target_->setVisible(aim->isVisible());
  target_->setText(std::to_string(model.getTarget()));
  target_->setPosition(behind(*aim, 2));

  const long long change = model.getAdd();
  auto* added = root_->get<TextView>("lab_add");
  Widget* arrow = root_->get("img_status");
  added->setVisible(change != 0);
  arrow->setVisible(change != 0);
  added->setText(formatted("(%+lld)", change));
  arrow->setScale(1, change > 0 ? -1.0f : 1.0f);
  putBehind(*added, *fans, 2);
  putBehind(*arrow, *added, 2);
}

// ---- the fans' news

void AdvertiseCenterLayer::updateData(const Model& model) {
  const int shown = pages_->current();
  pages_->removeAll();
  pages_->addPage(createFensiPage(model, AdFensiVo()));
  for (auto [place, event] : model.fensiDic) pages_->addPage(createFensiPage(model, event));
  dots_->setVisible(pages_->count() > 1);
  pages_->jumpToPage(std::min(shown, pages_->count() - 1));
  arrows_->refresh();
}

Ref<Widget> AdvertiseCenterLayer::createFensiPage(const Model& model, const AdFensiVo& event) {
  const Ref<Widget> page = loadLayout("AdFensiEvent.json");
  const bool isMyBusiness = event.getType() == AdFensiVo::kMyBusiness;
  if (auto* ground = as<Panel>(page.get()))
    ground->setBackground(isMyBusiness ? "ad_my_business.png" : formatted("ad_fensi_%d.png", event.getType()));
  const std::string text =
      isMyBusiness ? texts::advertise(formatted("ad_fensi_des%d", model.getSignStatus())) : event.getDesc();
  page->get("lab_bg")->addNode(make<Label>(text, 22.0f, Size{500, 0}, Align::Left))->setAnchor(0.5f, 0.5f);
  page->get("img_sign")->setVisible(isMyBusiness);
  page->get("lab_sign")->setVisible(isMyBusiness);
  page->get<TextView>("lab_sign_count")->setText(isMyBusiness ? formatted("%d/2", model.getSignCount()) : "");
  if (isMyBusiness) {
    page->get<ImageView>("img_title")->load("ad_title6.png");
    page->setTag(kMyBusinessPage);
    page->onTap(this, &AdvertiseCenterLayer::panelClicked);
  }
  return page;
}

void AdvertiseCenterLayer::pageScrollCallback() {
  arrows_->refresh();
  if (pages_->count() > 1) dots_->refreshTab(pages_->count(), pages_->current());
}

void AdvertiseCenterLayer::panelClicked(Widget* panel) {
  Ref<Layer> page;
  if (panel->tag() == kMyBusinessPage)
    page = make<AdvertiseMyBusinessLayer>();
  else
    page = make<AdvertisePPYXLayer>(panel->tag() == kMarketingButton ? AdBrandVo::kMarketing : AdBrandVo::kLeague);
  LayerController::getInstance()->pushSubLayer(page);
}
