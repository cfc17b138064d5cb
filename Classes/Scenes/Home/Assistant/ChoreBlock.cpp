/*
 * Runs the controls of one team chore and writes what the player sets into the shared choices
 * record. wire finds the widgets, and reset then puts them in their starting state, so wire has to
 * come first. Picking a player goes from selectPlayerCb through the subclass's pickPlayer to
 * upateHeadItem, which stores the id, redraws the rows and reports the change.
 */
#include "Scenes/Home/Assistant/ChoreBlock.h"

#include "Scenes/Home/Assistant/TeamChores.h"
#include "Scenes/Home/Help/HelpCounter.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/UserData.h"

void ChoreBlock::wire() {
  ImageView& head = *setting_.block.get<ImageView>("con1");
  head.load("headbkg.png");
  head.get<ImageView>("add")->load("add.png");
  head.onTap(this, &ChoreBlock::selectPlayerCb);
  row(parts_.ownedRow).get<ImageView>("img_icon")->load(parts_.itemPicture);
  row(parts_.countRow).get<ImageView>("icon")->load(parts_.itemPicture);
  for (size_t option = 0; option < options_.size(); ++option) {
    options_[option] = row(parts_.optionRows[option]).get<CheckBox>("box");
    options_[option]->onChange(this, &ChoreBlock::minTypeCheckBoxCb);
  }
  // No limit is given while the chore is not ticked; otherwise it is the number of items owned.
  count_ = HelpCounter::on(
      row(parts_.countRow), setting_.pop.buttonPriority(),
      [this] { return isTicked() ? std::optional(HelpCounter::Limit{setting_.team.*parts_.owned}) : std::nullopt; },
      [this](int count) { choices().*parts_.spent = count; });
}

void ChoreBlock::reset() {
  const int owned = setting_.team.*parts_.owned;
  Widget& stock = row(parts_.ownedRow);
  teamChores::showCountBefore(*stock.get<TextView>("lab_num"), *stock.get("img_icon"), owned, 2);
  // The count starts at all the items owned.
  choices().*parts_.spent = owned;
  choices().*parts_.player = 0;
  count_->show(owned);
  show(nullptr);
}

void ChoreBlock::showTicked() {
  for (CheckBox* box : options_) box->setTouchable(isTicked());
  count_->setTypable(isTicked());
  // Both chores keep their options in one number, so the other chore may have cleared those of this one.
  if (isTicked() && player()) takeOptions();
}

void ChoreBlock::describe(const char* button, const std::string& text) const {
  row(button).get<TextView>("lab_des")->setText(text);
}

const PlayerInstanceVo* ChoreBlock::player() const { return user().playerDic.at(choices().*parts_.player); }

// ---- the player

void ChoreBlock::selectPlayerCb() {
  if (!isTicked()) return;
  setting_.pop.setEnterPlayerList(true);
  pickPlayer(choices().*parts_.player, {this, &ChoreBlock::upateHeadItem});
}

void ChoreBlock::upateHeadItem(long long id) {
  const PlayerInstanceVo* picked = user().playerDic.at(id);
  // An unknown id or the player already chosen changes nothing, so the settings made for that
  // player stay.
  if (!picked || id == choices().*parts_.player) return;
  choices().*parts_.player = id;
  show(picked);
  changed();
}

void ChoreBlock::show(const PlayerInstanceVo* player) {
  teamChores::showHead(row("con1"), player);
  row("con1").get("lab_tip")->setVisible(!player);
  for (const char* name : {"con3", parts_.ownedRow, parts_.countRow, parts_.optionRows[0], parts_.optionRows[1]})
    row(name).setVisible(player);
  showPlayer(player);
}

// ---- the options

void ChoreBlock::tickOnly(size_t option) {
  // Sets both boxes, so the other one is cleared before takeOptions copies them.
  for (CheckBox* box : options_) box->setSelected(box == options_[option]);
  takeOptions();
}

void ChoreBlock::takeOptions() {
  for (const CheckBox* box : options_) choices().setOption(box->tag(), box->isSelected());
}

void ChoreBlock::minTypeCheckBoxCb(Widget* box, CheckBox::Event event) {
  // The comparison gives the index: false is 0 and true is 1.
  const size_t option = box == options_[1];
  if (event == CheckBox::Event::Selected && !mayTick(option)) options_[option]->setSelected(false);
  // Tapping off the only ticked box leaves none, so it is ticked again; the option number restarts
  // from 0 and takeOptions writes both boxes back.
  if (!options_[0]->isSelected() && !options_[1]->isSelected()) {
    options_[option]->setSelected(true);
    choices().setMinType(0);
  }
  takeOptions();
}
