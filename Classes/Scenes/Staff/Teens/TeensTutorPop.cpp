/*
 * Lists possible tutors for one youth player and changes his tutor on request. Entering the pop
 * loads the list, and each successful choice loads it again, so the rows and the current mark come
 * from the server. currentId_ is the tutor in force and chosenId_ the one asked for;
 * onChooseTutorCb moves the second into the first and updates the user's supervisorDic to match.
 */
#include "Scenes/Staff/Teens/TeensTutorPop.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Team/UserData.h"

namespace {

void showTutor(Widget& row, const TeensTutorVo& tutor, const PlayerInstanceVo& player) {
  constexpr float kHeadWidth = 90;
  CardSmallItem& head = headOf<CardSmallItem>(row);
  head.setConfigData(make<ConfigCardItem>(player));
  head.setScale(kHeadWidth / head.width());
  row.get<TextView>("name")->setText(player.getName());

  // Attribute 0 means the tutor adds no growth: a fixed text is shown and the gain is left empty.
  const bool gives = tutor.getAttr() != 0;
  TextView &growth = *row.get<TextView>("growth"), &gain = *row.get<TextView>("gain");
  growth.setText(gives ? PlayerDataItem::getInstance()->nameOf(tutor.getAttr()) + texts::teens("chengzhang")
                       : texts::teens("noAddition"));
  gain.setText(gives ? formatted("+%d", tutor.getGrowValue()) : "");
  putBehind(growth, *row.get("caption"));
  putBehind(gain, growth);
}

}  // namespace

bool TeensTutorPop::init() {
  setUp("teensTutorRow.json", {this, &TeensTutorPop::showRow});
  rows_->onButton("choose", this, &TeensTutorPop::chooseTutorBtnCallback);
  return true;
}

void TeensTutorPop::onEnter() {
  TeensListPop::onEnter();
  getTutorInfo();
}

void TeensTutorPop::getTutorInfo() {
  request_.ask(this, &TeensTutorPop::onGetTutorInfoCb, &TeensModel::getTutorInfo, playerId_);
}

void TeensTutorPop::onGetTutorInfoCb(TeensModel& model) {
  tutors_ = model.tutorDic;
  for (auto [index, tutor] : tutors_)
    if (tutor.getIsFocus() != 0) currentId_ = tutor.getId();
  // Comes after tutors_ is filled, since showRow reads its tutor from there.
  rows_->setCount(static_cast<size_t>(tutors_.count()));
}

int TeensTutorPop::findIndex(long long id) const {
  for (auto [index, tutor] : tutors_)
    if (tutor.getId() == id) return static_cast<int>(index);
  return -1;
}

void TeensTutorPop::showRow(Widget& row, size_t index) {
  constexpr int kFullIntimacy = 100;
  const TeensTutorVo& tutor = *tutors_.at(static_cast<int>(index));
  const PlayerInstanceVo* player = user().playerDic.at(tutor.getId());
  row.get("player")->setVisible(player);
  // A tutor who is not among the user's players keeps his row with intimacy and button, but the
  // player part is hidden.
  if (player) showTutor(row, tutor, *player);
  row.get<LoadingBar>("intimacy")->setPercent(static_cast<float>(tutor.getIntimacy()));
  row.get<TextView>("share")->setText(texts::teens("qinmi", tutor.getIntimacy(), kFullIntimacy));
  row.get("current")->setVisible(tutor.getIsFocus() != 0);
  Button& choose = *row.get<Button>("choose");
  choose.setZooms(false);
  choose.setVisible(tutor.getIsFocus() == 0);
}

void TeensTutorPop::chooseTutorBtnCallback(size_t index) {
  const long long id = tutors_.at(static_cast<int>(index))->getId();
  // chosenId_ is stored only if the request was accepted, so a refused tap does not replace the id
  // that a pending response will use.
  if (request_.ask(this, &TeensTutorPop::onChooseTutorCb, &TeensModel::chooseTutor, playerId_, id)) chosenId_ = id;
}

void TeensTutorPop::onChooseTutorCb(TeensModel& model) {
  // The old entry goes before the new one is set, so choosing the same tutor again still leaves
  // him in the dictionary. A change from 7 to 9 removes "7" and sets "9" to 1.
  user().supervisorDic.remove(std::to_string(currentId_));
  user().supervisorDic.set(std::to_string(chosenId_), make<Box<int>>(1));
  currentId_ = chosenId_;
  // Posted only when the response holds a youth player's record.
  if (model.teensPlayerVo) notifications::post(kChanged, model.teensPlayerVo);
  getTutorInfo();
}
