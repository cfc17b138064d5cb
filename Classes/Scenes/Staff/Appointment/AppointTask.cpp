/*
 * Runs the page of one task through its states: open, under way and completed. A detail request on
 * entry brings the awards, the players and the status, and updateUIByTaskStatus() then decides
 * which controls show. The chosen players live in chosen_, which updateSmallCard() replaces as a
 * whole, whether the choice comes from the list, the automatic selection or the server. Sending,
 * recalling and the end of the countdown each lead back to updateUIByTaskStatus().
 */
#include "Scenes/Staff/Appointment/AppointTask.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Effects/PulsingSign.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Staff/Appointment/PlayerAppointAwardPop.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kSafeRate = 60;  // percent; below this rate the player is warned
constexpr int kSignTag = 100;

}  // namespace

bool AppointTask::init() {
  // The bonuses must be there before the first updateSmallCard(), which works out the rate from
  // them.
  PlayerAppointData::getInstance()->getTaskaAditionVoById(task_.getTaskId(), bonus_);
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float foot = layout.getOffsetBottom();
  add(make<Sprite>("bkg003.jpg"), size().middle(), -1);
  add(CommonRulePop::button(appoint::kRule), 560, foot + 32);
  Widget* root = addLayout("appintTask.json", {width() / 2, layout.getMidLayoutTop()}, {0.5f, 1});
  root->setZ(-1);  // in a low window the back bar covers the layout's lower part
  addBackBar(*this);
  top_ = root->get("topPanel");
  bottom_ = root->get("bottomPanel");
  add(make<Sprite>("pc_mask.png"), width() / 2, bottom() + 17);
  auto* stamina = add(make<BalanceLabel>(texts::stadium("huoli"), 20.0f, Currency::Stamina), 2, foot + 95);
  stamina->setName("stamina");
  stamina->setColor(colors::yellow);
  showTask();
  addControls();
  addSlots();
  // These two calls need the slots, the cost label and the timer made above. With the unknown
  // status, the buttons, the rate and the countdown stay hidden until the server has answered.
  updateSmallCard({});
  updateUIByTaskStatus(kUnknown);
  return true;
}

void AppointTask::showTask() {
  top_->get<ImageView>("title")->load(task_.getTitle() + "_2t.png");
  top_->get<TextView>("time")->setText(task_.getCostTime() / 60);
  top_->get<TextView>("taskdes")->setText(task_.getDesc());
  appoint::showStars(*top_, task_.getStar());
  // Both nodes stay empty until the detail response fills them.
  basicAwards_ = top_->addNode(make<Node>());
  moreAwards_ = top_->addNode(make<Node>());
  auto* advice = bottom_->get<TextView>("recommen");
  advice->setText(task_.getTip());
  advice->setColor(appoint::kOrange);
}

void AppointTask::addControls() {
  Widget* start = bottom_->get("Btn_Appoint");
  start->onTap(this, &AppointTask::appointCallback);
  bottom_->get("Btn_finsh")->onTap(this, &AppointTask::requestFinish);
  bottom_->get("Btn_cancel")->onTap(this, &AppointTask::cancelCallback);
  bottom_->get("btn_select")->onTap(this, &AppointTask::selectCallback);
  cost_ = bottom_->addNode(make<LabelCoin>(std::to_string(task_.getCostEnergy()), 20.0f, Currency::Stamina),
                           start->position().x - 15, start->position().y - 46);
  cost_->setName("cost");
  cost_->setColor(appoint::kOrange);
  timer_ = bottom_->addNode(make<CommonTimer>());
  timer_->setName("countdown");
  timer_->setColor(appoint::kOrange);
  timer_->setTimeFontSize(24);
  timer_->setEndText(texts::stadium("cc_show_time_0"));
  timer_->setLabAnchorPoint({0, 0.5f});
  // At the end of the countdown the server is asked for the status; the page doesn't declare the
  // task completed by itself.
  timer_->thenAsk({this, &AppointTask::requestTimer});
}

void AppointTask::addSlots() {
  // The slots are 129 apart, so the first three are centred at 88, 217 and 346.
  for (int i = 0; i < task_.getPlayerNum(); ++i) {
    CardSmallItem* slot = bottom_->addNode(make<CardSmallItem>(), 88 + 129 * static_cast<float>(i), 152);
    slot->setName(formatted("slot %d", i + 1));
    slot->setAnchor(0.5f, 0.5f);
    slot->onTap(this, &AppointTask::smallCardCallback);
    slot->add(make<PulsingSign>("add.png"), slot->size().middle(), 1, kSignTag);
    slots_.push_back(slot);
  }
}

void AppointTask::onEnter() {
  SubLayer::onEnter();
  observe("CommonRefreshHuoLi", &AppointTask::requestStamina);
  // Reading the flag also clears it, so just one entry goes without a request: the return from the
  // list of players. Later entries load the task again.
  if (!std::exchange(picking_, false))
    request_.ask(this, &AppointTask::TaskDetailCallBack, &PlayerAppointModel::getTaskDetail, task_.getPosition());
}

void AppointTask::onExit() {
  request_.drop();
  timeUp_.drop();
  staminaCount_.drop();
  squad_.drop();
  SubLayer::onExit();
}

// ---- the state of the task

void AppointTask::TaskDetailCallBack(PlayerAppointModel& model) {
  const TaskVo& detail = model.taskVo;
  // The awards were collected although the response was lost, and the slot has another task now.
  if (status_ == appoint::kCompleted && detail.getTaskStatus() == appoint::kOpen)
    return LayerController::getInstance()->popSubLayer();
  showGoods(*basicAwards_, detail.basicPropDic, {.first = {-232, -102}, .width = 70, .step = 90});
  showGoods(*moreAwards_, detail.morePropDic, {.first = {49, -102}, .width = 70, .step = 90});
  // The server's players replace the present choice; an empty list clears the slots.
  updateSmallCard(appoint::playersOf(detail.getPlayerId()));
  TimerCB(model);
}

// Unlike the request on entry, this one ends in TimerCB(), which updates the status and the time
// but leaves the awards and the cards alone.
void AppointTask::requestTimer() {
  timeUp_.ask(this, &AppointTask::TimerCB, &PlayerAppointModel::getTaskDetail, task_.getPosition());
}

void AppointTask::TimerCB(PlayerAppointModel& model) {
  updateUIByTaskStatus(model.taskVo.getTaskStatus(), model.taskVo.getCountDown());
}

// A status other than the three known ones hides all these controls. The time left matters only
// for a task under way; other callers leave it at 0.
void AppointTask::updateUIByTaskStatus(int status, int countDown) {
  status_ = status;
  left_ = countDown;
  const bool open = status == appoint::kOpen, running = status == appoint::kUnderWay;
  const bool completed = status == appoint::kCompleted;
  for (const char* name : {"Btn_Appoint", "btn_select", "rate"}) bottom_->get(name)->setVisible(open);
  bottom_->get("Btn_cancel")->setVisible(running || completed);
  bottom_->get("Btn_finsh")->setVisible(completed);
  // A task that costs no stamina shows no cost.
  cost_->setVisible(open && task_.getCostEnergy() > 0);

  auto* caption = bottom_->get<TextView>("ratebg");
  caption->setVisible(open || running);
  caption->setText(texts::stadium(open ? "dcl" : "sysj"));
  // The right edge of the caption, where the rate or the countdown follows. At x 100 with width 80
  // and anchor 0.25 it is 100 + 80 * 0.75 = 160. The text is set first because the width depends
  // on it.
  const Vec behind{caption->position().x + caption->width() * (1 - caption->anchor().x), caption->position().y};
  bottom_->get("rate")->setPosition(behind);
  timer_->setPosition(behind);
  timer_->setVisible(running);
  if (running)
    timer_->setLeftTime(countDown);
  else
    timer_->reset();
}

void AppointTask::requestStamina() {
  staminaCount_.ask(this, &AppointTask::staminaCB, &PropertyModel::getPropertyNum, item::kStamina);
}

void AppointTask::staminaCB(PropertyModel& model) {
  // The new count is stored before the notification, so that listeners read the present value.
  user().teamInfo.setTili(model.getPropNum());
  notifications::post("teaminfo");
}

// ---- the players for the task

void AppointTask::smallCardCallback() {
  // Once the task isn't open any more, the cards can't be changed.
  if (status_ != appoint::kOpen) return;
  const auto picker = make<ReinforceListLayer>();
  picker->setOutSideCardList(chosen_, task_.getPlayerNum(), bonus_.getPosition());
  // Must be set before the page is entered again, or the detail response would overwrite the
  // choice.
  picking_ = true;
  picker->chooseSeveral({this, &AppointTask::updateSmallCard});
}

void AppointTask::handAutoSelectPlayer() {
  appoint::Ids best = appoint::candidates(bonus_.getPosition());
  // With too few candidates the present choice stays as it was.
  if (best.size() < slots_.size()) return void(CommonTip::show(texts::stadium("pa_not_enought_player")));
  // The candidates are sorted, so cutting the list keeps the best ones.
  best.resize(slots_.size());
  updateSmallCard(best);
}

// Replaces the whole choice, then redraws the cards and the rate to match it.
void AppointTask::updateSmallCard(const appoint::Ids& chosen) {
  chosen_ = chosen;
  std::vector<Ref<ConfigCardItem>> cards;
  // An id the club doesn't have makes no card, so the cards after it move up one slot.
  for (const long long id : chosen_)
    if (const PlayerInstanceVo* player = user().playerDic.at(id)) cards.push_back(make<ConfigCardItem>(*player));
  // Brings the list to one entry per slot. The added entries are null, which empties those slots
  // and shows their plus sign; cards beyond the last slot are left out.
  cards.resize(slots_.size());
  for (size_t i = 0; i < slots_.size(); ++i) {
    slots_[i]->setConfigData(cards[i]);
    slots_[i]->child(kSignTag)->setVisible(!cards[i]);
  }
  const int rate = appoint::rateOf(chosen_, bonus_);
  auto* label = bottom_->get<TextView>("rate");
  label->setText(formatted("%d%%", rate));
  label->setColor(rate >= kSafeRate ? appoint::kOrange : colors::red);
}

// ---- sending and recalling players, collecting awards

void AppointTask::appointCallback() {
  // Every slot must be filled before anything is sent. A rate of 59 percent asks for confirmation
  // first, while 60 is sent at once.
  if (chosen_.size() < slots_.size())
    CommonTip::show(texts::stadium("qybz"));
  else if (appoint::rateOf(chosen_, bonus_) < kSafeRate)
    CsCommonPop::show({}, texts::stadium("dcld"), {this, &AppointTask::requestAppoint});
  else
    requestAppoint();
}

void AppointTask::requestAppoint() {
  // The players go out as one text such as "12#15", the form that playersOf() reads.
  request_.send(this, &AppointTask::appointCB, &PlayerAppointModel::getTaskAppoint, task_.getPosition(),
                joinIds(chosen_, "#"));
}

void AppointTask::appointCB(PlayerAppointModel& model) {
  // Missing stamina has a pop of its own, so it is handled before the general failure message.
  // After either, the task stays open with its choice intact.
  if (model.getCode() == code::kNoStamina) return void(OutOfResPop::show(model));
  if (CommonTip::showFailure(model)) return;
  updateUIByTaskStatus(appoint::kUnderWay, model.getCountDown());
}

void AppointTask::cancelCallback() {
  // The present status travels with the question, so that requestCancel() can tell whether it
  // changed before the answer.
  CsCommonPop::show({}, texts::stadium(status_ == appoint::kCompleted ? "cancel_task_tip" : "qxwp"),
                    {this, &AppointTask::requestCancel, status_});
}

// If the task has ended while the question was open, nothing is sent: its awards can be collected now.
void AppointTask::requestCancel(int status) {
  // The time is checked as well, because the countdown may be over before the new status has
  // arrived. A completed task has no time left and can still be cancelled.
  if (status == status_ && (status != appoint::kUnderWay || left_ > 0))
    request_.ask(this, &AppointTask::cancelCB, &PlayerAppointModel::getTaskCancel, task_.getPosition());
}

void AppointTask::cancelCB() {
  // The players are released before the choice is cleared, as their ids are known only from
  // chosen_.
  appoint::markAway(chosen_, false);
  updateSmallCard({});
  updateUIByTaskStatus(appoint::kOpen);
}

void AppointTask::requestFinish() {
  request_.ask(this, &AppointTask::finishCB, &PlayerAppointModel::getTaskFinish, task_.getPosition());
}

// Adds both groups of awards to the player's goods and then shows them. The status stays completed
// here; if a later detail response reports the slot as open, TaskDetailCallBack() leaves the page.
void AppointTask::finishCB(PlayerAppointModel& model) {
  gainGoods(model.taskFinishVo.basicAwardDic);
  gainGoods(model.taskFinishVo.extraAwardDic);
  Pop::show<PlayerAppointAwardPop>(model.taskFinishVo);
}
