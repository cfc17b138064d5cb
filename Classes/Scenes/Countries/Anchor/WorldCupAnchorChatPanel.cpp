/*
 * Turns chat records into rows of a list and hands typed text to onSend. The box is not cleared on
 * sending: the owner calls lineArrived once the line is accepted, so a refused line can be sent
 * again.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorChatPanel.h"

#include "Control/GmControl.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Team/UserData.h"

WorldCupAnchorChatPanel::WorldCupAnchorChatPanel() {
  auto* ground = add(make<ImageView>("wc_anchor_chat_bkg.png"), 0, 27);
  list_ = ground->add(make<ListView>(), -214, -67);
  list_->setSize(442, 128);
  add(make<ImageView>("wc_anchor_chat_bkg2.png"), 10, -79);
  add(make<ImageView>("wc_anchor_chat_bkg3.png"), -192, -79);
  box_ = addNode(GmControl::createEditBox({325, 36}, "wc_anchor_textbkg.png", "", EditBox::Hides::Sensitive,
                                          EditBox::Mode::SingleLine),
                 -2, -79);
  box_->setName("chat text");
  box_->setFont(14, colors::white);
  auto* send = add(make<Button>("wc_anchor_send1.png", "wc_anchor_send1.png", "wc_anchor_send1.png"), 200, -79);
  send->setName("send");
  send->onTap(this, &WorldCupAnchorChatPanel::sendBtnCallback);
}

// Rebuilds the list from the records under keys 0 to 3; a missing key is skipped and leaves no
// empty row.
void WorldCupAnchorChatPanel::updateInfo(const Dictionary<WorldCupAnchorChatInfoVo>& lines) {
  constexpr int kShown = 4;
  constexpr float kWidth = 442, kGap = 8;
  list_->removeAll();
  for (int i = 0; i < kShown; ++i) {
    const WorldCupAnchorChatInfoVo* line = lines.at(i);
    if (!line) continue;
    const bool isOwn = line->getType() == WorldCupAnchorChatInfoVo::kOwn;
    const std::string& name = isOwn ? user().teamInfo.getTeamName() : line->getName();
    const auto text = make<TextView>("", 16.0f, isOwn ? colors::white : colors::yellow);
    // The width is fixed and the height left open, so the text wraps and its height can be read
    // afterwards. A text 40 high gets a row of 48 and is centred at 24.
    text->setArea({kWidth, 0});
    text->setAlign(Align::Left);
    text->setText(oneLine(name) + ":" + line->getDesc());
    const float height = text->height() + kGap;
    list_->append(make<Panel>(kWidth, height))->add(text, kWidth / 2, height / 2);
  }
  // Shows the row with the highest key, which was appended last.
  list_->scrollToEnd();
}

void WorldCupAnchorChatPanel::sendBtnCallback() { onSend(box_->text()); }

void WorldCupAnchorChatPanel::lineArrived() { box_->setText(""); }
