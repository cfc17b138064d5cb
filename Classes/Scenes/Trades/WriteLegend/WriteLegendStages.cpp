// The legend levels and their awards, four to a page.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Trades/WriteLegend/WriteLegendLayer.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"

namespace {

using Stage = WriteLegendStageVo;
constexpr int kStagesInPage = 4;
constexpr Size kStagePage{544, 250};
constexpr float kIcon = 80;
enum Arrow { Left = -1, Right = 1 };

void showLegendArrow(Widget& arrow, bool shown, bool leads) {
  constexpr Color kOff{158, 158, 158};
  arrow.setVisible(shown);
  arrow.setTouchable(leads);
  arrow.setColor(leads ? colors::white : kOff);
}

}  // namespace

void WriteLegendLayer::addStages() {
  levels_->get("careerBtn")->onTap(this, &WriteLegendLayer::careerBtnCallback);
  Widget* claimAll = levels_->get("getBtn");
  claimAll->onTap(this, &WriteLegendLayer::getBtnCallback);
  dot_ = claimAll->addNode(make<TipItem>(), 55, 20);
  for (const auto& [name, direction] : {std::pair{"leftArrow", Left}, std::pair{"rightArrow", Right}}) {
    Widget* arrow = levels_->get(name);
    arrow->setTag(direction);
    arrow->onTap(this, &WriteLegendLayer::turnPage);
  }
  pages_ = levels_->get<PageView>("PageView");
  pages_->onTurn(this, &WriteLegendLayer::pageViewEvent);
}

// Adds the pages empty. A page is filled when it is about to be seen.
void WriteLegendLayer::initSomePageView(int page) {
  const int count = (stageDic_.count() + kStagesInPage - 1) / kStagesInPage;
  pages_->removeAll();
  for (int i = 0; i < count; ++i) pages_->addPage(make<Panel>(kStagePage.width, kStagePage.height));
  pages_->jumpToPage(page);
  pageViewEvent();
}

void WriteLegendLayer::pageViewEvent() {
  const int page = pages_->current(), last = pages_->count() - 1;
  fillAround(page);
  showLegendArrow(*levels_->get("leftArrow"), last > 0, page > 0);
  showLegendArrow(*levels_->get("rightArrow"), last > 0, page < last);
}

void WriteLegendLayer::fillAround(int page) {
  for (int near = page - 1; near <= page + 1; ++near)
    if (const Widget* sheet = pages_->page(near); sheet && sheet->children().empty()) initPageData(near);
}

void WriteLegendLayer::initPageData(int page) {
  Widget& sheet = *pages_->page(page);
  sheet.removeAll();
  sheet.add(make<ImageView>("WriteLegend_prizeBg2.png"), kStagePage.width / 2, kStagePage.height / 2);
  for (int column = 0; column < kStagesInPage; ++column)
    if (const Stage* stage = stageDic_.at(page * kStagesInPage + column)) addStage(sheet, *stage, column);
}

void WriteLegendLayer::addStage(Widget& page, const Stage& stage, int column) {
  const float icon = 130 * static_cast<float>(column) + 76, middle = icon + 2;
  page.add(make<ImageView>("WriteLegend_taizi.png"), middle, 100);
  std::string name = stage.getName();
  auto* place = page.add(make<Panel>(), icon, 160);
  if (stage.goods.count() < 2) {
    for (const TapItem* shown : showGoods(*place, stage.goods, {.width = kIcon, .origin = "2"})) name = shown->name();
  } else {
    scaleToWidth(*place->add(make<ImageView>("propertybkg000.png")), kIcon);
    auto* gift = place->add(make<Button>("798.png", "798.png", "798.png"));
    scaleToWidth(*gift, kIcon);
    gift->setName(formatted("gift %d", stage.getId()));
    gift->setUserObject(make<Box<GoodsList>>(stage.goods));
    gift->onTap(this, &WriteLegendLayer::showLiBaoCallBack);
  }
  shrinkToWidth(*addText<TextView>(page, name, {middle, 74}, {.size = 14, .anchor = 0.5f}), 124);
  const std::string title = texts::activitytwo("writeLegend_levelTitle", stage.getNeedLevel());
  addText<TextView>(page, title, {middle, 228}, {.size = 22, .color = colors::black, .anchor = 0.5f});
  addText<TextView>(page, title, {middle, 230}, {.size = 22, .anchor = 0.5f});

  switch (stage.getCurState()) {
    case Stage::Ready: {
      constexpr const char* kClaim = "WriteLegend_getBtn01.png";
      auto* claim =
          page.add(make<Button>(kClaim, "WriteLegend_getBtn02.png", kClaim), Vec{middle, 30}, 0, stage.getId());
      claim->setName(formatted("claim %d", stage.getId()));
      claim->onTap(this, &WriteLegendLayer::getAloneBtnCallback);
      break;
    }
    case Stage::Taken:
      page.add(make<ImageView>("WriteLegend_hadGet.png"), middle, 30);
      break;
    case Stage::Locked:
      addText<TextView>(page, texts::activitytwo("writeLegend_levelTitle2", stage.getNeedLevel()), {middle, 30},
                        {.size = 18, .color = colors::yellow, .anchor = 0.5f});
      break;
    default:
      break;
  }
}

void WriteLegendLayer::updatePageView() {
  for (int page = 0; page < pages_->count(); ++page)
    if (!pages_->page(page)->children().empty()) initPageData(page);
  updateDot();
}

void WriteLegendLayer::updateDot() {
  bool isClaimable = false;
  for (auto [place, stage] : stageDic_) isClaimable |= stage.getCurState() == Stage::Ready;
  dot_->setShown(isClaimable);
  TipUtil::getInstance()->setWriteLegendStatus(isClaimable);
}

void WriteLegendLayer::turnPage(Widget* arrow) { heading_.turn(*pages_, arrow->tag()); }

void WriteLegendLayer::careerBtnCallback() { goToTab(tab::kCareer); }

void WriteLegendLayer::showLiBaoCallBack(Widget* gift) {
  if (const auto* goods = as<Box<GoodsList>>(gift->userObject()))
    ItemPopNode::show(texts::activity("prizeContent"), goods->value, LayerController::getInstance()->getCurLayer());
}

// ---- claims

void WriteLegendLayer::getBtnCallback() {
  if (model_.ask(this, &WriteLegendLayer::onGetPrizeCb, &WriteLegendModel::receivePrize, activityId(),
                 WriteLegendModel::All, 0))
    claimingAwardId_ = 0;
}

void WriteLegendLayer::getAloneBtnCallback(Widget* button) {
  const int award = button->tag();
  if (model_.ask(this, &WriteLegendLayer::onGetPrizeCb, &WriteLegendModel::receivePrize, activityId(),
                 WriteLegendModel::One, award))
    claimingAwardId_ = award;
}

void WriteLegendLayer::onGetPrizeCb(WriteLegendModel& model) {
  for (auto [place, stage] : stageDic_)
    if (claimingAwardId_ == 0 ? stage.getCurState() == Stage::Ready : stage.getId() == claimingAwardId_)
      stage.setCurState(Stage::Taken);
  received_ = model.prizeDic;
  gainGoods(received_);
  updateView();
  updatePageView();
  openPopCb();
}

// Shows ten of the claimed goods in a pop. When it closes, a pop with the next ten opens.
void WriteLegendLayer::openPopCb() {
  constexpr size_t kInPop = 10;
  if (received_.empty()) return;
  GoodsList shown;
  const auto end = received_.begin() + static_cast<long>(std::min(kInPop, received_.size()));
  shown.assign(received_.begin(), end);
  received_.erase(received_.begin(), end);
  PropertyPop::show(shown, {this, &WriteLegendLayer::openPopCb});
}
