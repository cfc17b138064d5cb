// The tabs for matches and the lineup.
#include "Control/Doors.h"
#include "Scenes/Common/NewZongHeItem.h"
#include "Scenes/Common/PitchView.h"
#include "Scenes/Home/BackfroundController.h"
#include "Scenes/Home/FeatureList.h"
#include "Util/UserData.h"

namespace {

// The tab that lists the match modes. init() sets up the page and its list before it adds the
// entries.
class MatchesLayer : public FeatureList {
 public:
  bool init() override {
    setUp("bkg003.jpg", "bisai");
    rows_ = addList();
    // Each entry names a picture, two texts and a screen, followed by numbers. An entry that sets
    // the last number has to fill the one before it with 0.
    static constexpr Entry entries[] = {{"mode_career.png", "mode1", "mode1_desc", "PlayerCareerMatchLayer", 501},
                                        {"mode_rank.png", "mode2", "mode2_desc", "MatchesWorldRankLayer", 0, 10},
                                        {"mode_legend.png", "mode3", "mode3_desc", "MatchesLegendLayer", 0, 17},
                                        {"mode_cup.png", "mode4", "mode4_desc", "MatchCupLayer", 0, 20},
                                        {"mode_business.png", "mode5", "mode5_desc", "BusinessLayer", 0, 25},
                                        {"mode_euro.png", "mode6", "mode6_desc", "MatchesEuroCupLayer", 0, 30},
                                        {"mode_ladder.png", "mode7", "mode7_desc", "MatchesLadderLayer", 0, 40},
                                        {"mode_peak.png", "mode8", "mode8_desc", "PeakLayer", 0, 60}};
    addEntries(entries);
    return true;
  }
};

// The tab that shows the lineup on a pitch. The ratings node is made once and refreshed, whereas
// the pitch is made anew on each entry.
class NewLineupLayer : public SubLayer {
 public:
  bool init() override {
    setUp("bkg003.jpg", "zhenrong");
    ratings_ = add(make<NewZongHeItem>(), Vec{width() / 2, bottom() + 40}, 2);
    return true;
  }
  void onEnter() override {
    SubLayer::onEnter();
    BackfroundController::getInstance()->switchByTag(4);
    UserData& user = *UserData::getInstance();
    // Both calls have to come before the reads below, which take the ratings and playerBattleDic
    // from the same object.
    user.updatePlayerBattleDic();
    user.calcBattleZhanli();
    ratings_->refreshZongHe(user.getZongheQianchang(), user.getZongheZhongchang(), user.getZongheHouchang());
    ratings_->refreshValue(user.honorRoom, 0);
    Dictionary<PlayerInstanceVo> eleven;
    // Only positions 1 to 11 are put on the pitch; a player at 0 or 12 is left out.
    for (auto [position, player] : user.playerBattleDic)
      if (position >= 1 && position <= 11) eleven.set(position, Ref<PlayerInstanceVo>(&player));
    // The formation and the players are passed in when a PitchView is made, so the old one is
    // replaced. On the first entry there is none.
    if (pitch_) pitch_->remove();
    pitch_ = add(make<PitchView>(user.teamInfo.getformationId(), eleven));
    // Centres the pitch between bottom() + 60 and top(): with 100, 900 and a height of 600, y is
    // 230.
    pitch_->setPosition(0, (top() + bottom() + 60 - pitch_->height()) / 2);
  }
  void leftItemCb(Object*) override { notifications::post("bottommenu", make<Box<int>>(1)); }

 private:
  PitchView* pitch_ = nullptr;
  NewZongHeItem* ratings_ = nullptr;
};

// A door pairs a screen's name with a function that makes the layer when it is called. The
// functions ignore their number.
const Door matches{"MatchesLayer", [](int) { return Ref<Layer>(make<MatchesLayer>()); }};
const Door lineup{"NewLineupLayer", [](int) { return Ref<Layer>(make<NewLineupLayer>()); }};

}  // namespace
