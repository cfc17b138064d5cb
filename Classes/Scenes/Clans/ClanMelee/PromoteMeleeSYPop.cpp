/*
 * Describes one point and offers what the player can do there, depending on who holds it. The
 * constructor picks up to three actions, and offer() stores each as the tag of its button.
 * handBtnCallback() reads the tag back and passes it to chosen_. The pop sends no request itself;
 * its caller carries out the choice.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeSYPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/ClanUserData.h"

PromoteMeleeSYPop::PromoteMeleeSYPop(const PromoteMeleeGrapVo& point, bool leader, bool adjacent,
                                     const Call<int>& chosen)
    : MeleePop("PromoteMeleeSYPop.json"), adjacent_(adjacent), chosen_(chosen) {
  describe(point);
  const bool ownClan = point.getOccupyCorpsId() == ClanUserData::getInstance()->getCorpsId();
  auto* middle = root().get<Button>("btn_2");
  // The player's own point can only be given up, and one held by another member of his clan can
  // only be viewed. Any other point, including a vacant one of his clan, can be challenged.
  if (ownClan && point.getIsOwn() == 1) {
    middle->load("pm_fqsy_1t.png", "pm_fqsy_2t.png");
    offer(kNone, kGiveUp, kNone);
  } else if (ownClan && !point.getOccupyUid().empty()) {
    middle->load("pm_dfzr_1t.png", "pm_dfzr_2t.png");
    offer(kNone, kView, kNone);
  } else {
    // A leader at a stronghold gets all three buttons; at other points, or for other members, the
    // middle one is hidden.
    offer(kChallenge, leader && point.isStronghold() ? kLeadersChallenge : kNone, kView);
  }
}

void PromoteMeleeSYPop::describe(const PromoteMeleeGrapVo& point) {
  const auto write = [this](const char* label, const std::string& text) { root().get<TextView>(label)->setText(text); };
  const auto orNobody = [](const std::string& name) { return name.empty() ? texts::clanNew("pm_null") : name; };
  std::string holder = orNobody(point.getOccupyName());
  if (point.getOccupyUid() != "0") holder = Util::getStrBySid(holder, point.getChannel(), point.getSid());

  root().get<ImageView>("img_bg1")->load(formatted("pm_bigIcon_%d.png", point.getIcon()));
  write("lab_name", texts::clanNew("pm_info_name", point.getName()));
  write("lab_type", texts::clanNew(formatted("pm_info_type%d", point.getType())));
  write("lab_clan_name", texts::clanNew("pm_info_clan_name", orNobody(point.getOccupyCorpsName())));
  write("lab_occupy", texts::clanNew("pm_info_user_name", holder));
  write("lab_level", texts::clanNew("pm_info_level", point.getLevel()));
  write("lab_speed", texts::clanNew(point.isStronghold() ? "pm_info_score" : "pm_info_score1", point.getPerScore()));
  write("lab_durable", texts::clanNew("pm_info_durable", point.getRemainDurability(), point.getDurability()));
}

void PromoteMeleeSYPop::offer(Action left, Action middle, Action right) {
  int place = 0;
  for (const Action action : {left, middle, right}) {
    // The places count from 1, so the three actions go to "btn_1", "btn_2" and "btn_3".
    Widget* button = root().get(formatted("btn_%d", ++place));
    button->setVisible(action != kNone);
    button->setTag(action);
    button->onTap(this, &PromoteMeleeSYPop::handBtnCallback);
  }
}

void PromoteMeleeSYPop::handBtnCallback(Widget* button) {
  const int action = button->tag();
  // Viewing needs no adjacent point, only attacks do. After this tip the pop stays open, so the
  // other actions can still be chosen.
  if (!adjacent_ && (action == kChallenge || action == kLeadersChallenge))
    return void(CommonTip::show(texts::clanNew("pm_tip5")));
  // Closes first, because the choice may open another pop or screen.
  close();
  chosen_(action);
}
