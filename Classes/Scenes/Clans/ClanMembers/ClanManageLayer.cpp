/*
 * Edits a clan's message and join condition as one unit. The answer to the request made on
 * entering becomes saved_, and the save button is enabled while the editors differ from it. Saving
 * copies the edited values to sent_, which become the new saved_ once the server agrees. Leaving
 * with the button enabled first asks the player, who can save and close or just close.
 */
#include "Scenes/Clans/ClanMembers/ClanManageLayer.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/JoinConditionEditor.h"
#include "Scenes/Clans/Clan/NoticeEditor.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

bool ClanManageLayer::init() {
  setUp("zdgl");
  Widget* panel = addLayout("ClanManagePop.json", {0, top() - 12}, {0, 1});
  for (const char* unused : {"input1", "btn"}) panel->get(unused)->setVisible(false);
  message_ = panel->add(make<NoticeEditor>(NoticeEditor::Places{
      .area = {576, 120}, .middle = {330, 200}, .button = {571, 167}, .placeholder = "inputDes2"}));
  condition_ = add(make<JoinConditionEditor>(*panel));
  // Both editors report to one method, because the button depends on the two values together.
  message_->onTyped = condition_->onChanged = {this, &ClanManageLayer::updateSaveButton};
  save_ = addMiddleButton("baocun", {this, &ClanManageLayer::requestNoticeModify});
  updateSaveButton();
  return true;
}

void ClanManageLayer::onEnter() {
  ClanPage::onEnter();
  request_.ask(this, &ClanManageLayer::onClanManageCb, &ClanModel::clanManage);
}

void ClanManageLayer::leftItemCb(Object*) {
  // The enabled save button doubles as the sign of unsaved changes; without any, the page closes
  // at once.
  if (!save_->isEnabled()) return close();
  if (auto* pop = CsCommonPop::show("", texts::clanNew("change_tip"), {this, &ClanManageLayer::saveAndClose},
                                    {this, &ClanManageLayer::close}))
    pop->onBackKey({});
}

// Keeps the text that the player wrote before the settings were loaded.
void ClanManageLayer::onClanManageCb(ClanModel& model) {
  // The exchange marks the settings as loaded and yields the old state, so only the first answer
  // keeps typed text. If the player wrote "Hi" before "Welcome" arrived, saved_ holds "Welcome",
  // the field shows "Hi" and the button becomes enabled. Later answers overwrite the field.
  const std::string written = std::exchange(isLoaded_, true) ? "" : message_->text();
  showSaved({model.getCorpsMessage(), {model.getJoinType(), model.getJoinLevel()}});
  if (written.empty()) return;
  message_->setText(written);
  updateSaveButton();
}

void ClanManageLayer::showSaved(const Settings& settings) {
  saved_ = settings;
  message_->setText(settings.message);
  condition_->load(settings.join);
}

// An empty message alone doesn't count as a change. Message and condition are saved together, so both have to be loaded
// first.
void ClanManageLayer::updateSaveButton() {
  const std::string& message = message_->text();
  // With an emptied message the first half is false, so the condition alone decides. If that has
  // changed, the empty message is sent along with it.
  save_->setEnabled(isLoaded_ &&
                    ((!message.empty() && message != saved_.message) || condition_->value() != saved_.join));
}

void ClanManageLayer::requestNoticeModify() {
  // A snapshot is taken because the editors may change while the request is under way; on success
  // exactly these values count as saved.
  const Settings edited{message_->text(), condition_->value()};
  if (request_.send(this, &ClanManageLayer::onNoticeModifyCb, &ClanModel::clanNoticeModify, edited.message,
                    edited.join))
    sent_ = edited;
}

void ClanManageLayer::saveAndClose() {
  closeAfterSave_ = true;
  requestNoticeModify();
}

void ClanManageLayer::onNoticeModifyCb(ClanModel& model) {
  // The flag is taken and reset before the failure check. A failed save thus leaves the page open,
  // and a later plain save doesn't close it.
  const bool leaving = std::exchange(closeAfterSave_, false);
  if (CommonTip::showFailure(model)) return;
  message_->endEditing();
  showSaved(sent_);
  if (leaving) close();
}
