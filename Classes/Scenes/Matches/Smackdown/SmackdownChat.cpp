/*
 * Lets the legends and the visiting club talk in bubbles that remove themselves. talkLogic() can
 * be called with every new state: flags in the shared ConfigInfo remember which conversations were
 * played, so they are not repeated when this node is made anew. A running stage also starts the
 * timer for the legends' remarks.
 */
#include "Scenes/Matches/Smackdown/SmackdownChat.h"

#include <utility>

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "engine/base/clock.h"
#include "engine/scene/actions.h"
#include "engine/ui/widgets.h"

namespace {

using TalkFlag = bool ConfigInfo::*;
constexpr TalkFlag kTalkFlags[] = {&ConfigInfo::mSmackStage1Talk, &ConfigInfo::mSmackStage2Talk,
                                   &ConfigInfo::mSmackStage3Talk, &ConfigInfo::mSmackStage3SuccessTalk,
                                   &ConfigInfo::mSmackStageFailTalk};
constexpr int kLastClub = 12, kSpeakers = 5, kRemarks = 5;
constexpr float kRemarkSeconds = 15, kTurnSeconds = 3.5f, kBubbleSeconds = 3;

TalkFlag talkFlagOf(SmackdownStage stage) {
  // Running stages have the numbers 1 to 3. NotOpen has no flag and must be handled before this
  // call, since it would get the one for a lost event.
  if (stage.runs()) return kTalkFlags[stage.number - 1];
  return stage.kind == SmackdownStage::Won ? &ConfigInfo::mSmackStage3SuccessTalk : &ConfigInfo::mSmackStageFailTalk;
}

}  // namespace

void SmackdownChat::talkLogic(SmackdownStage stage, int clubId) {
  ConfigInfo& played = *ConfigInfo::getInstance();
  stage_ = stage;
  // Club ids outside 0 to 12 use the texts of club 1.
  club_ = clubId >= 0 && clubId <= kLastClub ? clubId : 1;
  if (stage.kind == SmackdownStage::NotOpen) {
    // Before the event opens, the flags are cleared, so that its conversations can be played
    // again.
    for (const TalkFlag flag : kTalkFlags) played.*flag = false;
    return;
  }
  if (!std::exchange(played.*talkFlagOf(stage), true)) {
    // Removes bubbles of the former stage and stops the remark timer. The timer is started again
    // below, so the first remark comes 15 seconds after the new conversation begins.
    resetTalkPanel();
    converse();
  }
  if (stage.runs() && !std::exchange(isLegendTalk_, true)) schedule(&SmackdownChat::remark, kRemarkSeconds);
}

void SmackdownChat::resetTalkPanel() {
  removeAll();
  unschedule(&SmackdownChat::remark);
  // Has to be cleared together with the timer, or talkLogic() would not start it again.
  isLegendTalk_ = false;
}

void SmackdownChat::converse() {
  if (stage_.kind == SmackdownStage::Won) {
    say(Club, "success", 0);
    say(Legend, "fail", 1);
  } else if (stage_.kind == SmackdownStage::Lost) {
    say(Legend, "success", 0);
    say(Club, "fail", 1);
  } else if (stage_.number == 1) {
    say(Legend, "score1", 0);
  } else {
    const char* topic = stage_.number == 2 ? "score2" : "score3";
    say(Club, topic, 0);
    say(Legend, topic, 1);
  }
}

void SmackdownChat::remark() {
  // The timer may outlive the stage, for example when the end was already talked about, so the
  // stage is checked here.
  if (stage_.runs()) say(Legend, "chat", 0, kRemarks);
}

void SmackdownChat::say(Speaker speaker, const char* topic, int turn, int lines) {
  const bool legend = speaker == Legend;
  const std::string line = texts::smackdown(
      formatted(legend ? "smack_legend_%s_talk%d" : "smack_club_%s_talk%d", topic, randomNumber(lines)));
  const int player = randomNumber(kSpeakers);
  const std::string name = texts::smackdown(legend ? formatted("smack_legend_player%d", player)
                                                   : formatted("smack_club%d_player%d", club_, player));

  auto* bubble = add(make<ImageView>(formatted("smack_talk%d.png", static_cast<int>(speaker))));
  bubble->setName(legend ? "legend says" : "club says");
  bubble->setVisible(false);
  auto* words = bubble->add(make<TextView>(texts::smackdown("smack_talk", name, line), 22.0f));
  words->setArea({276, 60});
  words->setAlign(Align::Left);
  // Turn 0 is shown from 0 to 3 s and turn 1 from 3.5 to 6.5 s, so the answer appears after the
  // first bubble has gone.
  bubble->run(act::sequence({act::delay(kTurnSeconds * static_cast<float>(turn)), act::show(),
                             act::delay(kBubbleSeconds), act::removeSelf()}));
}
