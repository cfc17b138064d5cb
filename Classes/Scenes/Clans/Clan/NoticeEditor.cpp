/*
 * Shows the text in a visible field while a hidden edit box takes the typing, and copies each
 * change from the box to the field. The button switches editing_ through setEditing, which also
 * changes the button's picture and sends the box a touch event.
 */
#include "Scenes/Clans/Clan/NoticeEditor.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"

NoticeEditor::NoticeEditor(const Places& places)
    : field_(add(make<TextArea>(places.area, texts::clanNew(places.placeholder), 20.0f), places.middle)),
      box_(addNode(make<EditBox>(places.area, "EMPTY.png"), 0, -2000)),
      button_(addNode(GmControl::createButton("clan_modify.png", "clan_modify.png", {this, &NoticeEditor::toggle}),
                      places.button.x, places.button.y, 2)) {
  field_->setName("notice text");
  field_->onTap(this, &NoticeEditor::openKeyboard);
  box_->setVisible(false);
  box_->setDelegate(this);
  button_->setName("modify");
}

void NoticeEditor::onExit() {
  endEditing();
  Widget::onExit();
}

void NoticeEditor::setText(const std::string& text) {
  field_->setText(text);
  // The box needs the text too, or the next typing would start from an old one.
  box_->setText(text);
}

void NoticeEditor::setEditable(bool editable) {
  button_->setVisible(editable);
  button_->setEnabled(editable);
  if (!editable) endEditing();
}

void NoticeEditor::setEditing(bool editing) {
  // Returns if nothing changes, so endEditing may be called at any time, as onExit and setEditable
  // do.
  if (std::exchange(editing_, editing) == editing) return;
  for (const ControlState state : {ControlState::Normal, ControlState::Highlighted})
    button_->setPicture(editing ? "clan_sure.png" : "clan_modify.png", state);
  box_->send(editing ? ControlEvent::TouchUpInside : ControlEvent::TouchUpOutside);
}

void NoticeEditor::openKeyboard() {
  if (editing_) box_->send(ControlEvent::TouchUpInside);
}

void NoticeEditor::toggle() {
  setEditing(!editing_);
  // Only the button leads here, so an editing ended by endEditing does not call onDone.
  if (!editing_) onDone();
}

void NoticeEditor::editBoxChanged(EditBox*, const std::string& typed) {
  field_->showTyped(typed);
  onTyped();
}
