/*
 * Shows the club's votes for one contest at a time. Entering requests the votes once, without
 * naming a contest, so a change of tab only redraws from myVotes_ and sends nothing. The contest's
 * id in selectIdx_ ties the parts together: it is the tag of the button, the key in myVotes_ and
 * what decides between the pictures for teams and players.
 */
#include "Scenes/Games/AllWayAlong/AWAMyVotePop.h"

#include "Base/Texts.h"

namespace {

// The ids of the contests behind "btn1", "btn2" ...; kOfTeams is the contest between teams.
constexpr int kContests[] = {1, 3, 4, 5}, kOfTeams = 1;

}  // namespace

bool AWAMyVotePop::init() {
  if (!setUpForm("AWAMyVotePop.json")) return false;
  list_ = putList(make<RowList>("AWAMyVoteItem.json", RowList::Fill(this, &AWAMyVotePop::showVote)));
  for (size_t i = 0; i < std::size(kContests); ++i) {
    Widget* button = form().get(formatted("btn%d", i + 1));
    // The tag is the contest's id, not the button's place: "btn2" carries 3.
    button->setTag(kContests[i]);
    button->onTap(this, &AWAMyVotePop::selectBtnCallback);
  }
  updateListView();
  return true;
}

void AWAMyVotePop::onEnter() {
  AWAPop::onEnter();
  request_.ask(this, &AWAMyVotePop::enterCb, &AllWayAlongModel::getMyVoteList);
}

void AWAMyVotePop::enterCb(AllWayAlongModel& model) {
  myVotes_ = model.myVoteDic;
  updateListView();
}

void AWAMyVotePop::updateListView() {
  for (size_t i = 0; i < std::size(kContests); ++i)
    form().get(formatted("btn%d", i + 1))->setEnabled(kContests[i] != selectIdx_);
  form().get<ImageView>("img_team")->load(selectIdx_ == kOfTeams ? "awa_team.png" : "awa_player.png");
  const auto* votes = myVotes_.at(selectIdx_);
  // A contest without an entry gives no rows, and "lab_empty" is shown.
  list_->setCount(votes ? static_cast<size_t>(votes->count()) : 0);
  form().get("lab_empty")->setVisible(list_->count() == 0);
}

void AWAMyVotePop::showVote(Widget& row, size_t index) {
  constexpr int kLastStatus = 5;
  const auto* votes = myVotes_.at(selectIdx_);
  const MyVoteVo* vote = votes ? votes->at(static_cast<int>(index)) : nullptr;
  if (!vote) return;
  const int status = vote->getStatus();
  row.get<TextView>("lab_team")->setText(vote->getVoteName());
  row.get<TextView>("lab_count")->setText(texts::allWayAlong("ticket", vote->getVote()));
  // A status outside 1 to 5 has no text and leaves the label blank.
  row.get<TextView>("lab_status")
      ->setText(status >= 1 && status <= kLastStatus ? texts::allWayAlong(formatted("vote_Status_%d", status)) : "");
}

void AWAMyVotePop::selectBtnCallback(Widget* button) {
  selectIdx_ = button->tag();
  updateListView();
  list_->scrollToTop();
}
