/*
 * Lists the buffs a club holds and replaces one of them after a confirmation. Entering loads the
 * club's state, and the answer fills the rows. A tap on a row checks for obstacles, remembers the
 * buff's type and opens the pop with the price; its confirmation sends the request. The answer is
 * then written into the local copies, the rows are built anew and the caller hears of the new
 * performance.
 */
#include "Scenes/Leagues/Summit/SummitAdjustPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Summit/SummitAdjustSurePop.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"
#include "engine/ui/scroll.h"

namespace {

constexpr std::pair<const char*, const char*> kAdjustPictures[] = {
    {"bg", "guide_pop.png"},       {"content1", "guide_bg1.png"}, {"titleSp1", "guide_bg2.png"},
    {"content2", "guide_bg1.png"}, {"titleSp2", "guide_bg2.png"}, {"arrow", "hp_arrow.png"}};

}  // namespace

bool SummitAdjustPop::init() {
  setUp("adjustMatchPop.json", "lookBtn");
  for (const auto& [name, picture] : kAdjustPictures) root().get<ImageView>(name)->load(picture);
  auto* done = root().get<Button>("sureBtn");
  done->load("cp_ok_1t.png", "cp_ok_2t.png", "cp_ok_1t.png");
  done->onTap(this, &Pop::close);
  CommonGlobalLeagueBuff::getInstance()->getAllBuffInfo(allBuffs_);
  return true;
}

void SummitAdjustPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &SummitAdjustPop::onGetAdjustMainInfoCb, &SummitMatchModel::getAdjustMainInfo);
}

void SummitAdjustPop::onGetAdjustMainInfoCb(SummitMatchModel& model) {
  adjustInfo_ = model.adjustVo;
  held_ = model.buffDic;
  takeMatch(model);
  showSummitClubs(*root().get("content1"), fixture());
  // Comes last, as the rows and both performance texts are read from adjustInfo_ and held_.
  initListView();
}

void SummitAdjustPop::initListView() {
  root().get<TextView>("oldState")->setText(adjustInfo_.getCurPerform());
  root().get<TextView>("newState")->setText(adjustInfo_.getNextPerform());
  auto* rows = root().get<ListView>("ListView");
  // The list is filled again after each replacement, so the old rows must go first.
  rows->removeAll();
  // A held buff that the table doesn't know gets no row.
  for (auto [type, held] : held_)
    if (const SummitBuffVo* buff = buffOf(held.getType())) rows->append(makeRow(held.getType(), *buff));
}

Ref<Widget> SummitAdjustPop::makeRow(int type, const SummitBuffVo& buff) {
  constexpr float kFrameWidth = 66;
  const Ref<Widget> row = loadLayout("summitBuffRow.json");
  row->setName(formatted("buff %d", type));
  row->get<ImageView>("icon")->load(formatted("summit_buff%d.png", buff.getBuffType()));
  // Brings the frame to a width of 66 and gives the icon the same factor: a frame of 132 yields
  // 0.5. The lower limit of 1 avoids a division by zero.
  const float scale = kFrameWidth / std::max(1.0f, row->get("frame")->width());
  for (const char* name : {"frame", "icon"}) row->get(name)->setScale(scale);
  row->get<TextView>("name")->setText(buff.getName());
  row->get<TextView>("about")->setText(buff.getBuffDesc());
  // The tag carries the type to adjustBtnCallBack(), which finds the buff by it.
  row->get("change")->setTag(type);
  row->get("change")->onTap(this, &SummitAdjustPop::adjustBtnCallBack);
  return row;
}

// Goes from the type to the held buff, and from its id to the entry in the table. The result is
// also null if the club holds no buff of this type.
const SummitBuffVo* SummitAdjustPop::buffOf(int type) const {
  const SummitHeldBuffVo* held = held_.at(type);
  return held ? allBuffs_.at(held->getBuffId()) : nullptr;
}

// The first reason that applies is the one shown, so a played fixture hides the other two.
const char* SummitAdjustPop::obstacle() const {
  if (fixture().played) return "summit_end";
  if (adjustInfo_.getAdjustNum() < 1) return "summit_adjustTip";
  return adjustInfo_.getAdjustStatus() == 0 ? "summit_adjustTip2" : nullptr;
}

void SummitAdjustPop::adjustBtnCallBack(Widget* button) {
  if (const char* key = obstacle()) return void(CommonTip::show(texts::match(key)));
  const SummitBuffVo* buff = buffOf(button->tag());
  if (!buff || model_.waiting()) return;
  // Kept in a member because the confirmation passes no argument, and both the request and its
  // answer need the type.
  selectedBuffType_ = button->tag();
  overScreen(this, make<SummitAdjustSurePop>(*buff, adjustInfo_.getAdjustNum(),
                                             Call<>(this, &SummitAdjustPop::replaceStateCallback)));
}

void SummitAdjustPop::replaceStateCallback() {
  model_.ask(this, &SummitAdjustPop::onAdjustBuffCb, &SummitMatchModel::adjustBuff, selectedBuffType_);
}

void SummitAdjustPop::onAdjustBuffCb(SummitMatchModel& model) {
  // The price must be worked out before the number of adjustments changes. With 98 left it is 50;
  // if the answer lowers that to 97, the same call would give 100.
  spendDiamonds(SummitAdjustSurePop::costOf(adjustInfo_.getAdjustNum()));
  adjustInfo_.setAdjustNum(model.getAdjustNum());
  adjustInfo_.setNextPerform(model.getAfterPerformance());
  if (SummitHeldBuffVo* held = held_.at(selectedBuffType_)) held->setBuffId(model.getNewBuffId());
  initListView();
  adjusted_(model.getAfterPerformance());
}
