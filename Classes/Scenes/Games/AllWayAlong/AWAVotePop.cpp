/*
 * Shows a contest's candidates four to a line and sends votes for the selected one. enterCb stores
 * the candidates, the seals left and the price of a vote; the list then calls showLine, which has
 * updateItem fill the slots. A tap on a head changes selected_ and redraws, while a vote button
 * checks the seals, then the selection, and sends. onVoteCb adds the tickets to the candidate in
 * place, without requesting the list again.
 */
#include "Scenes/Games/AllWayAlong/AWAVotePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Games/AllWayAlong/AllWayAlongLayer.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr int kAcross = 4;
constexpr float kLineHeight = 150;

}  // namespace

bool AWAVotePop::init() {
  if (!setUpForm("AWAVotePop.json", "btn3")) return false;
  form().get<Button>("btn3")->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_3t.png");
  // The tag holds the number of votes that the button gives, and voteBtnCallback reads it.
  for (const auto& [name, tickets] : {std::pair("btn1", 1), std::pair("btn2", 5)}) {
    form().get(name)->setTag(tickets);
    form().get(name)->onTap(this, &AWAVotePop::voteBtnCallback);
  }
  list_ = putList(make<MixedRowList>(Size{}, MixedRowList::Fill(this, &AWAVotePop::showLine)));
  list_->setName("candidates");
  return true;
}

void AWAVotePop::onEnter() {
  AWAPop::onEnter();
  // Taken once on entering and sent along with each vote.
  reqTime_ = std::to_string(SchedulerUtil::getInstance()->serverTime);
  request_.ask(this, &AWAVotePop::enterCb, &AllWayAlongModel::getVoteList, brandId_);
}

void AWAVotePop::enterCb(AllWayAlongModel& model) {
  constexpr int kMost = 32, kTeams = 1;
  perSealNum_ = model.getPerSealNum();
  showSeals(model.getSealNum());
  candidates_ = model.voteDic;
  // Rounds up to whole lines: 5 candidates need 2, and the cap of 32 gives 8. As 32 fills its last
  // line, showLine never reaches a candidate beyond the cap.
  list_->setRows(static_cast<size_t>((std::min(candidates_.count(), kMost) + kAcross - 1) / kAcross), kLineHeight);
  const char* tip = brandId_ == kTeams ? "vote_tip_type2" : "vote_tip_type1";
  form().get<TextView>("lab_tip")->setText(texts::allWayAlong(tip, perSealNum_));
}

void AWAVotePop::showSeals(int seals) {
  sealNum_ = seals;
  form().get<TextView>("lab_seal")->setText(texts::allWayAlong("yingzhan", seals));
}

void AWAVotePop::showLine(Widget& line, size_t index) {
  for (int i = 0; i < kAcross; ++i) {
    const int place = static_cast<int>(index) * kAcross + i;
    // The last line may be partly empty.
    if (!candidates_.at(place)) continue;
    const Ref<Widget> slot = loadLayout("AWAVoteItem.json");
    slot->setAnchor(0.5f, 0.5f);
    slot->setName(formatted("AWAVoteItem %d", place + 1));
    slot->setTag(place);
    slot->onTap(this, &AWAVotePop::headBtnCallback);
    // The centres are 58.5, 175.5, 292.5 and 409.5, evenly around the middle at 234.
    line.add(slot, 58.5f + 117 * static_cast<float>(i), kLineHeight / 2);
    updateItem(*slot, place);
  }
  line.add(make<ImageView>("awa_line2.png"), 234, 1);
}

void AWAVotePop::updateItem(Widget& slot, int place) {
  const VoteVo* candidate = candidates_.at(place);
  showCandidate(*slot.get<ImageView>("img_head"), candidate->getFlagIcon(), 0.8f, 0.7f);
  auto *name = slot.get<TextView>("lab_name"), *votes = slot.get<TextView>("lab_seal");
  name->setText(candidate->getFlagName());
  votes->setText(texts::allWayAlong("ticket", candidate->getVote()));
  for (TextView* text : {name, votes}) text->setColor(candidate->getIsVote() == 1 ? Color{255, 215, 0} : colors::white);
  auto* mark = slot.get<ImageView>("img_vote");
  mark->load("signinok.png");
  mark->setVisible(place == selected_);
}

void AWAVotePop::headBtnCallback(Widget* slot) {
  const int place = slot->tag();
  // A second tap on the selected head clears the selection.
  selected_ = place == selected_ ? -1 : place;
  list_->refresh();
}

void AWAVotePop::voteBtnCallback(Widget* button) {
  const int tickets = button->tag();
  // Five votes at 3 seals each need 15. The product is taken in long long, so that a high price
  // can't overflow it.
  if (sealNum_ < static_cast<long long>(tickets) * perSealNum_)
    return void(CommonTip::show(texts::allWayAlong("not_enought_yinzhang")));
  VoteVo* chosen = candidates_.at(selected_);
  if (!chosen) return void(CommonTip::show(texts::allWayAlong("select_vote")));
  if (!request_.ask(this, &AWAVotePop::onVoteCb, &AllWayAlongModel::getVote, chosen->getId(), tickets, reqTime_))
    return;
  // Kept apart from selected_, which may change before the response comes.
  sent_ = Ref(chosen);
  tickets_ = tickets;
}

void AWAVotePop::onVoteCb(AllWayAlongModel& model) {
  showSeals(model.getSealNum());
  sent_->setVote(sent_->getVote() + tickets_);
  sent_->setIsVote(1);
  list_->refresh();
  CommonTip::show(texts::allWayAlong("vote_succeed"));
  notifications::post(AllWayAlongLayer::kUpdate);
}
