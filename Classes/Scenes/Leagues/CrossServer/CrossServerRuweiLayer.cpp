/*
 * Shows the club's qualifying matches, or a message in place of fresh rows, as the status from the
 * server demands. The load on entering and the later polls end in the same callback, which updates
 * the texts and rows and then decides whether another poll is due. The status indexes a table of
 * text keys, and the rows are drawn from the layer's own copy of the matches.
 */
#include "Scenes/Leagues/CrossServer/CrossServerRuweiLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"

namespace {

// Texts by status. A status with a message leaves the list unchanged.
constexpr struct {
  // Null means that the label is blanked. Status 2 has neither text, so it shows the rows alone.
  const char *message = nullptr, *footnote = nullptr;
} kQualifyingStates[] = {{.message = "ruweilabel3"}, {.footnote = "ruweilabel1"}, {},
                         {.message = "ruweilabel5"}, {.message = "ruweilabel4"},  {.footnote = "ruweilabel7"},
                         {.footnote = "ruweilabel6"}};

// The list starts at -233.5 in init(), half of this width, which centres it on the board. A new
// width needs a new offset there.
constexpr Size kQualifierRow{467, 55};

}  // namespace

bool CrossServerRuweiLayer::init() {
  crossServer::addStageFrame(*this);
  add(make<ImageView>("kf_title_bkg.png"), size().middle() + Vec{0, 370});
  auto* board = add(make<ImageView>("kf_rw_bkg1.png"), size().middle() + Vec{0, -28});
  message_ = board->add(make<TextView>("", 24.0f, Color{255, 0, 0}));
  message_->setArea({400, 100});
  message_->setAlign(Align::Center, VAlign::Center);
  message_->setName("message");
  list_ = board->add(
      make<MixedRowList>(Size{kQualifierRow.width, 496}, MixedRowList::Fill(this, &CrossServerRuweiLayer::showRow)),
      -233.5f, -247);
  list_->setName("matches");
  list_->setBounces(false);
  footnote_ = board->add(make<TextView>("", 24.0f, Color{255, 255, 0}), 0, -273);
  footnote_->setName("footnote");
  return true;
}

// The first load and the polls go through separate Pending members and differ only in the flag
// handed to getRuweiInfo.
void CrossServerRuweiLayer::onEnter() {
  SubLayer::onEnter();
  entry_.send(this, &CrossServerRuweiLayer::onGetRuweiInfoCb, &CrossServerModel::getRuweiInfo, true);
}

void CrossServerRuweiLayer::getPollingInfo() {
  poll_.send(this, &CrossServerRuweiLayer::onGetRuweiInfoCb, &CrossServerModel::getRuweiInfo, false);
}

// A failed response leaves status_ as it was, so polling goes on after a failed poll if the
// matches were running before.
void CrossServerRuweiLayer::onGetRuweiInfoCb(CrossServerModel& model) {
  constexpr int kRunning = 1;
  constexpr float kPollAfter = 60;
  if (!CommonTip::showFailure(model)) updateRuweiInfo(model);
  // Both requests end here, so a timer may be set already. Removing it first keeps a single poll
  // due, 60 seconds after the latest response.
  unschedule(&CrossServerRuweiLayer::getPollingInfo);
  if (status_ == kRunning) scheduleOnce(&CrossServerRuweiLayer::getPollingInfo, kPollAfter);
}

void CrossServerRuweiLayer::updateRuweiInfo(const CrossServerModel& model) {
  status_ = model.getMatchRuweiStatus();
  // A status outside 0 to 6 has no entry in the table. The texts and rows then stay as they are,
  // and since only status 1 polls, polling stops too.
  if (status_ < 0 || status_ >= std::ssize(kQualifyingStates)) return;
  const auto [message, footnote] = kQualifyingStates[status_];
  message_->setText(message ? texts::crossserver(message, model.getDayTime()) : "");
  footnote_->setText(footnote ? texts::crossserver(footnote) : "");
  if (message) return;
  // showRow() reads matches_ by index, so the new records must be in place before the list gets
  // their count.
  matches_ = model.ruweiDic;
  list_->setRows(matches_.count(), kQualifierRow.height);
}

void CrossServerRuweiLayer::showRow(Widget& row, size_t index) {
  constexpr float kY = -4;
  const CrossServerRuweiVo& match = *matches_.at(index);
  auto* ground = row.add(make<ImageView>("crse_rw_bkg2.png"), kQualifierRow.middle());
  // A side without a name gets a placeholder text, since clubWithServer() would return an empty
  // string for it.
  const auto addClub = [&](const std::string& name, int sid, const std::string& uid, float x) {
    const std::string shown = name.empty() ? texts::crossserver("kong2") : crossServer::clubWithServer(name, sid);
    keepClear(ground->add(make<TextView>(shown, 16.0f, clubNameColor(uid)), x, kY));
  };
  ground->add(make<TextView>(texts::crossserver("ruweilabel2", match.getLun())), -189, kY);
  addClub(match.getHomeName(), match.getHomeSid(), match.getHomeUid(), -82);
  ground->add(make<TextView>(formatted("%d:%d", match.getHomeScore(), match.getAwayScore()), 20.0f, Color{255, 155, 4}),
              28, kY);
  addClub(match.getAwayName(), match.getAwaySid(), match.getAwayUid(), 138);
}
