/*
 * Lists the brands of one kind and leads each tap to signing, to the running deal or to the claim,
 * depending on the brand's status. A response is copied into info_, from which showBrands()
 * refills the rows and collects the clocks that updateTime() then moves each second. The search
 * popup hands its choice to requestSearch(), and the answer to that loads the list again.
 */
#include "Scenes/Grounds/Advertise/AdvertisePPYXLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Advertise/AdvertiseRefeshPop.h"
#include "Scenes/Grounds/Advertise/AdvertiseSignLayer.h"
#include "Scenes/Grounds/Advertise/DealPage.h"
#include "Util/Team/UserData.h"

bool AdvertisePPYXLayer::init() {
  constexpr int kRule = 71;
  setUp("AdPPYX.json", kRule);
  if (kind_ == AdBrandVo::kMarketing) root_->get<ImageView>("img_bigTitle")->load("ad_title3.png");
  if (kind_ == AdBrandVo::kLeague) root_->get<ImageView>("img_bigTitle")->load("ad_title5.png");
  Widget* board = root_->get("img_bg");
  list_ = board->get<ListView>("listView");
  list_->setMargin(-6);
  board->get("btn_refesh")->onTap(this, &AdvertisePPYXLayer::openSearch);
  return true;
}

void AdvertisePPYXLayer::ask(Request& request) {
  // The last argument is true when the caller passes the page's own request_, and false for any
  // other Request object.
  request.ask(this, &AdvertisePPYXLayer::onList, &Model::getAdList, kind_, &request == &request_);
}

void AdvertisePPYXLayer::onList(Model& model) {
  info_ = model.businessInfo;
  fans_ = model.getFensi();
  showBrands();
  schedule(&AdvertisePPYXLayer::updateTime, 1);
}

void AdvertisePPYXLayer::showBrands() {
  while (list_->count() < info_.brandDic.count()) list_->append(loadLayout("AdIttemCell.json"));
  while (list_->count() > info_.brandDic.count()) list_->removeLast();
  // The entries point into the old rows and brands, so they go before the new ones are collected.
  countdowns_.clear();
  int place = 0;
  for (auto [id, brand] : info_.brandDic) {
    Widget& cell = *list_->row(place);
    // Rows count from 0 but names from 1: row 0 is called "brand 1".
    cell.setName(formatted("brand %d", ++place));
    fillCell(cell, brand);
  }
}

// Rows are reused from one list to the next, so each picture, text and visibility has to be set
// for both outcomes, or a row would keep traces of its former brand.
void AdvertisePPYXLayer::fillCell(Widget& cell, AdDetailVo& brand) {
  const int status = brand.getStatus();
  auto* picture = cell.get<ImageView>("img_bg");
  showBrand(*picture, brand, cell);
  picture->setTag(brand.getId());
  picture->onTap(this, &AdvertisePPYXLayer::chooseBrand);
  cell.get<ImageView>("img_flag")->load(formatted("ad_flag%d.png", brand.getType()));
  auto* state = cell.get<ImageView>("img_status");
  state->setVisible(status == AdDetailVo::kSigned || status == AdDetailVo::kEnded);
  if (state->isVisible()) state->load(formatted("ad_status_%d.png", status));
  Widget* bar = cell.get("img_time_bg");
  bar->setVisible(status != AdDetailVo::kEnded);
  Widget* badge = cell.get("img_ad_status");
  badge->setVisible(brand.getAdStatus() >= 1 && status == AdDetailVo::kOpen);
  if (badge->isVisible()) badge->get<ImageView>("img_icon")->load(formatted("ad_icon_%d.png", brand.getAdStatus()));

  auto* time = bar->get<TextView>("lab_time");
  // An ended brand, or one without time left, gets an empty text and no entry in countdowns_, so
  // it can't set off a reload.
  const bool counts = status != AdDetailVo::kEnded && brand.getEndTime() > 0;
  time->setText(counts ? dayClock(brand.getEndTime()) : "");
  if (counts) countdowns_.push_back({time, &brand, brand.getEndTime()});
}

void AdvertisePPYXLayer::updateTime() {
  for (const auto& [label, brand, left] : countdowns_) {
    // One clock below zero reloads the whole list; zero itself is still displayed. The ticking
    // stops first, so that later ticks don't ask again, and onList() starts it anew.
    if (left < 0) {
      unschedule(&AdvertisePPYXLayer::updateTime);
      return load();
    }
    // The time is written back because AdvertiseSignLayer receives this same brand and starts its
    // own timer from getEndTime().
    brand->setEndTime(left);
    label->setText(dayClock(left));
  }
}

void AdvertisePPYXLayer::chooseBrand(Widget* picture) {
  const Ref<AdDetailVo> brand(info_.brandDic.at(picture->tag()));
  if (!brand) return;
  if (brand->getStatus() == AdDetailVo::kSigned) {
    DealPage::open(brand->getType(), brand->getId());
  } else if (brand->getStatus() == AdDetailVo::kEnded) {
    claim(brand->getId());
  } else if (brand->getStatus() == AdDetailVo::kOpen) {
    if (info_.maySign())
      LayerController::getInstance()->pushSubLayer(make<AdvertiseSignLayer>(brand, fans_));
    else
      CommonTip::show(texts::advertise("ad_no_sign_count"));
  }
}

// ---- other brands

void AdvertisePPYXLayer::openSearch() {
  if (info_.maySign())
    AdvertiseRefeshPop::show(kind_, info_, {this, &AdvertisePPYXLayer::requestSearch});
  else
    CommonTip::show(texts::advertise("ad_no_sign_count"));
}

void AdvertisePPYXLayer::requestSearch(int operation, const std::string& awards) {
  request_.ask(this, &AdvertisePPYXLayer::onSearchCb, &Model::getSearchBusinsee, kind_, operation, awards);
}

void AdvertisePPYXLayer::onSearchCb() { load(); }
