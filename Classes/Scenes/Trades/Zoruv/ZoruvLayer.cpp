#include "Scenes/Trades/Zoruv/ZoruvLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/Jumps.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kZoruvRule = 108;
constexpr Size kMission{550, 96};

const Door zoruvDoor{"ZoruvLayer", [](int id) { return make<ZoruvLayer>(id); }};

}  // namespace

bool ZoruvLayer::init() {
  addBackground("rfg_bg.jpg");
  addBox();
  addList();
  addFoot();
  return true;
}

// Places on the board count from the middle of its upper edge.
void ZoruvLayer::addBox() {
  const auto text = [this](const char* key, Vec place, const TextLook& look) {
    return addText<TextView>(*board_, *key ? texts::activitytwo(key) : "", place, look);
  };
  board_ = add(make<ImageView>("jy_bkg.png"), width() / 2, top() - 25);
  board_->setAnchor(0.5f, 1);
  title_ = board_->add(make<ImageView>(), 0, -30);
  hint_ = text("jy_tishi", {0, -95}, {.size = 18, .anchor = 0.5f});
  hint_->setVisible(false);
  caption_ = text("", {-150, -70}, {});
  countdown_ = addLeftTimer(*board_, {0, -70}, {.color = colors::yellow});
  countdown_->thenAsk({this, &ZoruvLayer::askAgain});
  box_ = board_->add(make<ImageView>("jy_case1.png"), -7, -256);
  const Node* saved = text("cszs", {180, -375}, {.size = 22, .anchor = 0.5f});
  saved_ = text("", {180 + saved->width() / 2, -375}, {.size = 22, .color = colors::yellow});
  saved_->setName("saved");
  extract_ = board_->add(make<Button>("jy_tiqu1.png", "jy_tiqu2.png"), 0, 35 - board_->height());
  extract_->setName("extract");
  extract_->setZooms(false);
  extract_->onTap(this, &ZoruvLayer::tiquBtnCallback);
  extract_->setVisible(false);
}

void ZoruvLayer::addList() {
  const float middleTop = top() + 122;
  const auto high =
      static_cast<float>(static_cast<int>(middleTop - 669 - LayoutHelp::getInstance()->getOffsetBottom()));
  const Vec corner{45, middleTop - 517 - high};
  auto* panel = add(make<ImageView>("zh_panel.png"), Vec{width() / 2, middleTop - 549 - high}, -1);
  panel->setNineSlice({20, 80, panel->width() - 40, panel->height() - 110});
  panel->setKeepsSize(true);
  panel->setSize(615, high);
  panel->setAnchor(0.5f, 0);
  listTitle_ = add(make<TextView>("", 22.0f), width() / 2, middleTop - 549 - 50);
  list_ = add(make<ListView>(), corner.x, corner.y);
  list_->setSize(kMission.width, std::max(high - 117, 0.0f));
  list_->setName("missions");
}

void ZoruvLayer::addFoot() {
  refresh_ = addBarButton("suaxinrenwu", {this, &ZoruvLayer::refreshCallback});
  add(CommonRulePop::button(kZoruvRule), inBar(560), 2);
  addBarStrip(*this);
  const auto balance = [this](const char* key, Currency coin, float x) {
    const Node* caption = addText<TextView>(*this, texts::activitytwo(key), {x, barLineY()}, {.size = 18});
    auto* amount = add(make<LabelCoin>("0", 18.0f, coin), behind(*caption));
    amount->setColor(colors::white);
    amount->setName(key);
    return amount;
  };
  followBalance(*balance("zs", Currency::Diamond, width() / 2 - 305), Currency::Diamond);
  tickets_ = balance("jy_juan", Currency::EliteTicket, width() / 2 + 130);
}

void ZoruvLayer::requestInfo() { model_.ask(this, &ZoruvLayer::onMainInfoCb, &ZoruvModel::getZoruvInfo, activityId()); }

void ZoruvLayer::onMainInfoCb(ZoruvModel& model) {
  takeInfo(model);
  if (model.getCountDownTime() <= 0) askAgain();
}

// Called when the time of a stage is over. The response is not followed by another request, since it may have no time
// left either.
void ZoruvLayer::askAgain() {
  if (stage_ != Third) again_.ask(this, &ZoruvLayer::onMainInfoCb2, &ZoruvModel::getZoruvInfo, activityId());
}

void ZoruvLayer::takeInfo(ZoruvModel& model) {
  stage_ = std::min<int>(model.getStage(), Third);  // the fourth stage looks like the third
  freshDiamond_ = model.getFreshDiamond();
  missionDic_ = model.missionDic;
  takeSavings(model);
  showCountdown(*caption_, *countdown_, model.getCountDownTime(),
                {.format = {texts::activitytwo, "jy_time"}, .middle = 0, .gap = 0});
}

void ZoruvLayer::takeSavings(const ZoruvModel& model) {
  savingDiamond_ = model.savingDiamond.value_or(savingDiamond_);
  extractTicket_ = model.extractTicket.value_or(extractTicket_);
  updateViewByData();
  refreshListView();
}

void ZoruvLayer::updateViewByData() {
  constexpr int kSmallBox = 100, kMiddleBox = 1000;
  title_->load(formatted("jy_title%d.png", stage_));
  caption_->setText(texts::activitytwo(formatted("surplus_time%d", stage_).c_str()));
  listTitle_->setText(texts::activitytwo(formatted("jy_titleList%d", stage_).c_str()));
  saved_->setText(savingDiamond_);
  tickets_->setText(std::to_string(extractTicket_));
  box_->load(savingDiamond_ <= kSmallBox    ? "jy_case1.png"
             : savingDiamond_ <= kMiddleBox ? "jy_case2.png"
                                            : "jy_case3.png");
  if (stage_ < First) return;
  hint_->setVisible(stage_ == First);
  extract_->setVisible(stage_ == Third);
  refresh_->setVisible(stage_ != Second);
}

// ---- the missions

bool ZoruvLayer::isDone(const ZoruvVo& mission) const {
  return mission.getBtnStatus() == ZoruvVo::Taken || (stage_ == Third && mission.getTaskType() == 0);
}

void ZoruvLayer::refreshListView() {
  list_->removeAll();
  bool waits = stage_ == Third && savingDiamond_ > 0 && extractTicket_ > 0;
  for (auto [place, mission] : missionDic_) {
    addMission(mission);
    waits |= mission.getBtnStatus() == ZoruvVo::Ready;
  }
  TipUtil::getInstance()->setZorUvStatus(waits);
}

void ZoruvLayer::addMission(ZoruvVo& mission) {
  Widget& row = *list_->append(make<Panel>(kMission.width, kMission.height));
  const float middle = kMission.height / 2;
  const int status = mission.getBtnStatus();
  row.add(make<ImageView>("acf_line.png"), kMission.width / 2, 0);
  const bool counts = mission.getTaskType() != 0 || stage_ == Third;
  const Node* text = addText<TextView>(row, mission.getTaskDes() + (counts ? texts::activitytwo("jy_startSr") : ""),
                                       {25, middle}, {.size = 22});
  if (counts) {
    text = addText<TextView>(row, formatted("%d/%d", mission.getCurTimes(), mission.getAllTimes()), behind(*text),
                             {.size = 22, .color = status == ZoruvVo::Running ? colors::red : colors::green});
    addText<TextView>(row, texts::activitytwo(mission.getTaskType() != 0 ? "jy_endSr1" : "jy_endSr2"), behind(*text),
                      {.size = 22});
  }
  showGoods(row, mission.propDic, {.first = {kMission.width - 140, middle}, .step = -80, .origin = "2"});
  auto* button =
      row.add(make<Button>("lingqu001_1t.png", "lingqu001_2t.png", "lingqu001_3t.png"), kMission.width - 55, middle);
  button->setZooms(false);
  button->setScale(0.6f);
  button->setUserObject(Ref<Object>(&mission));
  if (status == ZoruvVo::Running) {
    button->load("qianwang000_1t.png", "qianwang000_2t.png");
    button->setName(formatted("go %d", mission.getTaskId()));
    button->onTap(this, &ZoruvLayer::touchEventQinwang);
  } else {
    button->setName(formatted("claim %d", mission.getTaskId()));
    button->onTap(this, &ZoruvLayer::touchEventLinqu);
    button->setTouchable(status == ZoruvVo::Ready);
    button->setBright(status != ZoruvVo::Taken);
  }
}

void ZoruvLayer::touchEventLinqu(Widget* button) {
  const auto& mission = *as<ZoruvVo>(button->userObject());
  if (countdown_->leftTime() <= 0) return void(CommonTip::show(texts::activitytwo("phaseOver")));
  const int type = mission.getTaskType();
  if (model_.ask(this, &ZoruvLayer::onFinishTaskCB, &ZoruvModel::finishTask, activityId(), mission.getTaskId()))
    claimedType_ = type;
}

void ZoruvLayer::onFinishTaskCB(ZoruvModel& model) {
  if (stage_ != Third || claimedType_ != 0) return gain(model.awardDic, {this, &ZoruvLayer::requestInfo});
  gainGoods(model.awardDic);
  PropertyPop::showProperty(
      texts::activitytwo("jy_finishTaskTitle", model.getCurgetTimes(), model.getSurplusgetTimes()), model.awardDic);
  requestInfo();
}

void ZoruvLayer::touchEventQinwang(Widget* button) {
  constexpr Jump kOwnJumps[] = {Jump::over(21, "DailyTaskLayer"), Jump::tab(22, tab::kRecharge)};
  const int jump = as<ZoruvVo>(button->userObject())->getJump();
  if (hasLevelForTask(jump)) jumpByTask(jump, kOwnJumps);
}

// ---- new missions

void ZoruvLayer::refreshCallback() {
  bool areDone = true, waits = false;
  for (auto [place, mission] : missionDic_) {
    areDone &= isDone(mission);
    waits |= mission.getBtnStatus() == ZoruvVo::Ready;
  }
  if (areDone) return void(CommonTip::show(texts::activitytwo("jy_finishAllTaskContent")));
  if (waits)
    askToRefresh(texts::activitytwo("jy_haveGiftContent"), {this, &ZoruvLayer::showRefreshNode});
  else
    showRefreshNode();
}

void ZoruvLayer::showRefreshNode() {
  askToRefresh(
      freshDiamond_ ? texts::activitytwo("jy_refreshContent", freshDiamond_) : texts::activitytwo("jy_mrefreshContent"),
      {this, &ZoruvLayer::refreshSureCallback});
}

void ZoruvLayer::askToRefresh(const std::string& question, const PopCallback& yes) {
  auto* pop = CsCommonPop::show("", question, yes, Align::Left);
  if (pop) pop->setDescLabelOffset({0, 30});
  keepPop(pop);
}

void ZoruvLayer::refreshSureCallback() {
  if (affords(freshDiamond_)) model_.ask(this, &ZoruvLayer::onMainInfoCb, &ZoruvModel::requestTask, activityId());
}

// ---- the savings

void ZoruvLayer::tiquBtnCallback() {
  if (savingDiamond_ < 1) return void(CommonTip::show(texts::activitytwo("jy_diamondShortage")));
  if (extractTicket_ < 1) return void(CommonTip::show(texts::activitytwo("jy_juanShortage")));
  model_.ask(this, &ZoruvLayer::onGetPrizeCB, &ZoruvModel::getPrize, activityId());
}

// The balance in the response already includes the diamonds.
void ZoruvLayer::onGetPrizeCB(ZoruvModel& model) {
  PropertyPop::show(make<GoodsVo>(goods::kItem, item::kDiamond, model.getGainDiamond()));
  takeSavings(model);
}
