/*
 * Shows one patient, or an empty bed with a pulsing sign, and reports taps on the card and the
 * button to the owner, with the bed itself as the argument. The bed keeps the player's id and
 * looks him up again for each use, so showTime() has nothing to show until lay() has set an id
 * that is found.
 */
#include "Scenes/Grounds/Infirmary/InfirmaryBed.h"

#include "Base/Texts.h"
#include "Scenes/Common/Effects/PulsingSign.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Util/Team/UserData.h"

void showPatient(CardSmallItem& card, const PlayerInstanceVo* player) {
  if (!player) return card.clearData();
  card.setSkinType(0);
  card.setConfigData(make<ConfigCardItem>(*player));
  card.setZhuangTaiEnabled(true);
}

InfirmaryBed::InfirmaryBed(Widget& root, const Handler& onCard, const Handler& onButton)
    : root_(root),
      onCard_(onCard),
      onButton_(onButton),
      card_(root.addNode(make<CardSmallItem>(), -214, 2)),
      button_(root.get<Button>("btn_jiuzhen")) {
  card_->setName(root.name() + " card");
  card_->onTap(this, &InfirmaryBed::smallCardCallback);
  button_->onTap(this, &InfirmaryBed::jiuzhengBtCallback);
  root.get<ImageView>("img_add")->load("add.png");
  root.get("img_add")->setZ(1);
}

PlayerInstanceVo* InfirmaryBed::player() const { return user().playerDic.at(playerId_); }

void InfirmaryBed::lay(long long id) {
  const PlayerInstanceVo* patient = user().playerDic.at(id);
  // An id that playerDic doesn't know empties the bed, just as 0 does.
  playerId_ = patient ? id : 0;
  showPatient(*card_, patient);
  root_.get("playerItem")->setVisible(patient != nullptr);
  root_.get("lab_tip")->setVisible(!patient);
  Widget* sign = root_.get("img_add");
  sign->setVisible(!patient);
  // Ends the pulse of an earlier call before a new one may start.
  sign->stopActions();
  if (!patient) return pulseSign(*sign);

  auto *name = root_.get<TextView>("lab_name"), *wound = root_.get<TextView>("lab_wound");
  name->setText(texts::infirmary("infi_name", patient->getName()));
  wound->setText(texts::infirmary(formatted("infi_wound_%d", patient->getWound())));
  // Depends on the width of the new name, so the name has to be set first.
  wound->setX(name->position().x + name->width() + 10);
  showTime();
}

void InfirmaryBed::showTime() {
  const PlayerInstanceVo* patient = player();
  if (!patient) return;
  const long long left = healingLeft(*patient);
  root_.get<TextView>("lab_time")->setText(recoveryText(left));
  // The button serves both cure and discharge. The pictures change at the same limit by which
  // InfirmaryLayer decides what a tap does.
  if (left < 1)
    button_->load("infi_chuyuan_1t.png", "infi_chuyuan_2t.png", "infi_chuyuan_3t.png");
  else
    button_->load("infi_jiuzhen_1t.png", "infi_jiuzhen_2t.png", "infi_jiuzhen_3t.png");
}

void InfirmaryBed::setChosen(bool chosen) { button_->setEnabled(!chosen); }
