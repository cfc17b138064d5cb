#include "Scenes/Grounds/Business/BusinessLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Grounds/Business/BusinessGameLayer.h"
#include "Scenes/Grounds/Business/BusinessPetLayer.h"
#include "Scenes/Grounds/Business/MascotPicture.h"
#include "Scenes/Grounds/Business/NewBusinessGameLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kMark = 3;
constexpr Size kRow{640, 280};

const Door businessDoor{"BusinessLayer", [](int) { return make<BusinessLayer>(); }};

}  // namespace

bool BusinessLayer::init() {
  setUp("bp_title.png");
  add(GmControl::createImageButton("btn_text_sm.png", {this, &BusinessLayer::guizeBtnCallback}), Vec{560, barButtonY()},
      2);
  adventures_ = addAdventures();
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  list_ = add(make<ListView>(), width() / 2, foot);
  list_->setAnchor(0.5f, 0);
  list_->setSize(width(), middleTop() - 90 - foot - 40);
  list_->setBounces(false);
  list_->setMargin(-50);
  list_->setName("areas");
  return true;
}

void BusinessLayer::onEnter() {
  BusinessPage::onEnter();
  request_.ask(this, &BusinessLayer::enterCb, &BusinessPetModel::pageInfo);
}

void BusinessLayer::enterCb(BusinessPetModel& model) {
  const BusinessPageVo& page = model.page;
  adventureStatus_ = page.getAdventureStatus();
  TipUtil::getInstance()->setBusinessStatus(page.getAmericaStatus() || page.getEuropeStatus());
  initListView(page);
  updateTip(page);
  if (!NewbieHelper::getInstance()->checkCurHelper(lesson::kBusiness)) return;
  list_->inner();  // lays out the rows
  NewbieHelper::getInstance()->checkHelpStep(lesson::kBusiness, 2, NewbieHelper::middleOf(*list_->get(kAmerica)));
}

// ---- the areas

void BusinessLayer::initListView(const BusinessPageVo& page) {
  constexpr int kEuropeLevel = 55;
  list_->removeAll();
  if (page.getActivityStatus() == BusinessPageVo::kOpen) {
    ImageView* olympic = addRow(kOlympic, "bp_aoyun.png");
    if (!page.getTime().empty()) olympic->add(make<TextView>(page.getTime(), 20.0f, Color{255, 127, 0}));
  }
  addRow(kAmerica, "bp_meizhou.png");
  const bool isOpen = user().teamInfo.getLevel() >= kEuropeLevel;
  addRow(kEurope, isOpen ? "bp_ouzhou.png" : "bp_ouzhou_gray.png", isOpen);
  addPet(*addRow(kPet, "bp_chongwu.png"), page);
}

ImageView* BusinessLayer::addRow(Area area, const char* picture, bool isOpen) {
  auto* shown = list_->append(make<Panel>(kRow.width, kRow.height))->add(make<ImageView>(picture), 320, 140);
  shown->setTag(area);
  shown->setName(formatted("area %d", area));
  if (isOpen) shown->onTap(this, &BusinessLayer::imgCallback);
  const bool isLeft = area == kAmerica || area == kPet;
  shown->add(make<ImageView>("gs_tip.png"), Vec{isLeft ? -140.0f : 140.0f, 40}, 1, kMark);
  return shown;
}

void BusinessLayer::addPet(ImageView& row, const BusinessPageVo& page) {
  row.add(make<ImageView>(mascotPicture("new_bp_pet%d.png", std::max(page.getMasCotType(), 1))));
  row.add(make<TextView>(formatted("Lv%d", page.getLevel()), 25.0f), 180, -62)->setAnchor(1, 0.5f);
}

void BusinessLayer::updateTip(const BusinessPageVo& page) {
  const bool waits[] = {page.getAwardStatus1() == 1 || page.getAmericaStatus() == 1,
                        page.getAwardStatus2() == 1 || page.getEuropeStatus() == 1, page.getMasCotLevelStatus() == 1,
                        page.getAwardStatus3() == 1};
  for (int i = 0; i < list_->count(); ++i) {
    Widget* area = list_->row(i)->widgets().front();
    Widget* mark = area->get(kMark);
    mark->setVisible(waits[area->tag()]);
    if (mark->isVisible()) mark->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.8f), act::scaleTo(0.5f, 1)})));
  }
  adventures_->setShown(adventureStatus_ == 1);
}

void BusinessLayer::imgCallback(Widget* row) {
  Ref<Layer> screen;
  switch (row->tag()) {
    case kAmerica:
      screen = make<NewBusinessGameLayer>(NewBusinessGameLayer::Area::kAmerica, adventureStatus_);
      break;
    case kEurope:
      screen = make<NewBusinessGameLayer>(NewBusinessGameLayer::Area::kEurope, adventureStatus_);
      break;
    case kPet:
      screen = make<BusinessPetLayer>();
      break;
    case kOlympic:
      screen = make<BusinessGameLayer>();
      break;
  }
  LayerController::getInstance()->pushSubLayer(screen);
}

void BusinessLayer::guizeBtnCallback() { DescriptionScrollPop::show(1); }
