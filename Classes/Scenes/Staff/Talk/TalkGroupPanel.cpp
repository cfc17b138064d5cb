/*
 * Carries out a talk with many players through three buttons that can change their meaning. For a
 * line of the team the first tap picks the line and the second the manner; for the squad the first
 * tap already picks the manner. The response updates the players' conditions, then a text and a
 * cover appear, and a tap on the cover opens the list of results.
 */
#include "Scenes/Staff/Talk/TalkGroupPanel.h"

#include "Base/Texts.h"
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"
#include "Scenes/Staff/Talk/StadiumPlayerListLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

namespace {

// In the order of the buttons: tag 1 is the first entry, so the tag minus 1 is the index.
constexpr TalkGroup kGroupChoices[] = {TalkGroup::Forwards, TalkGroup::Midfield, TalkGroup::Defence};
constexpr int kTalkChoices = std::size(kGroupChoices);

}  // namespace

bool TalkGroupPanel::init() {
  words_ = addAssistant();
  question_ = addWords(*get("img_bg"), {-269, 160}, 530,
                       texts::manageOffice(formatted("coachDes%d_1", static_cast<int>(kind_))));
  for (int choice = 1; choice <= kTalkChoices; ++choice) {
    button(choice)->setTag(choice);
    button(choice)->onTap(this, &TalkGroupPanel::posOrAllBtnClicked);
  }
  showChoices(kind_);
  return true;
}

// In a talk with the squad these buttons choose the manner, and each of them pays for the talk at once.
void TalkGroupPanel::showChoices(Kind kind) {
  for (int choice = 1; choice <= kTalkChoices; ++choice) {
    button(choice)->get<ImageView>("img_title")->load(formatted("mo_talk_%d_%dt.png", static_cast<int>(kind), choice));
    taps::markPrice(*button(choice), kind == Squad);
  }
}

void TalkGroupPanel::posOrAllBtnClicked(Widget* choice) {
  if (talk_.waiting()) return;
  // An unset group marks the first step. Setting it here makes the next tap go on to the request.
  if (kind_ == Group && group_ == TalkGroup::None) {
    group_ = kGroupChoices[choice->tag() - 1];
    question_->setText(texts::manageOffice("coachDes2_2"));
    return showChoices(Squad);
  }
  // Kept for the text of the result; neither request sends it.
  manner_ = choice->tag();
  if (kind_ == Group)
    talk_.ask(this, &TalkGroupPanel::onTalkCb, &StadiumManagerOfficeModel::talkPos, static_cast<int>(group_));
  else
    talk_.ask(this, &TalkGroupPanel::onTalkCb, &StadiumManagerOfficeModel::talkAll);
}

void TalkGroupPanel::onTalkCb(StadiumManagerOfficeModel& model) {
  takeConditions(model.playerStatusDic);
  // One successful talk per panel: the buttons stay disabled, so no second one can be paid for.
  for (int choice = 1; choice <= kTalkChoices; ++choice) button(choice)->setEnabled(false);
  updateCoachDes();
}

void TalkGroupPanel::takeConditions(const Dictionary<PlayerStatusVo>& conditions) const {
  for (auto [id, player] : user().playerDic) {
    const PlayerStatusVo* after = conditions.at(id);
    // A talk with one line skips substitutes and players missing from the response. A talk with
    // the squad goes on for everyone, so unchanged players get an old condition equal to the
    // present one.
    if (kind_ == Group && (!after || !isStarter(player))) continue;
    // Must come before the new condition is set, as the list of results shows both.
    player.setOldZhuangTai(player.getZhuangTai());
    if (after && isPlayerCondition(after->getStatus())) player.setZhuangTai(after->getStatus());
  }
}

void TalkGroupPanel::updateCoachDes() {
  words_->setText(texts::stadium(kind_ == Group ? groupTalkKey(group_, manner_) : squadTalkKey(manner_)));
  get("img_title_bg")
      ->add(make<ImageView>("sd_next.png"), 220, -30)
      ->run(act::forEver(act::sequence({act::moveTo(0.2f, {220, -40}), act::moveTo(0.2f, {220, -30})})));

  const float low = LayoutHelp::getInstance()->getMidLayoutBottom();
  auto* cover = add(make<Panel>(office_.width(), office_.height() - low), 0, low);
  cover->setName("go on");
  cover->onTap(this, &TalkGroupPanel::coachBgClick);
}

void TalkGroupPanel::coachBgClick() {
  // showMainPanel removes this panel while its method still runs; the reference keeps it alive
  // until the end.
  const Ref<Node> held(this);
  const auto results = make<StadiumPlayerListLayer>(group_);
  // Comes before openList, so that the main panel is waiting when the player returns from the
  // list.
  office_.showMainPanel();
  office_.openList(results);
}
