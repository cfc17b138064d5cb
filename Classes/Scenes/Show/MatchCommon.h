#pragma once
#include "Model/Show/MatchModel.h"
#include "engine/scene/layer.h"

// The only way to start a match, to sweep one or to watch a played one. The screen is called back when the answer is
// there; then the match scripts or the native scenes play it, and lead back to the screen. The model stays for them
// until the next start.
//   MatchCommon::getInstance()->startPlayerPveMatch(this, name, matchId, {this, &Screen::onMatch});
// A start answers whether the request was sent. Only one waits at a time: a new start drops the answer of an earlier
// one.
class MatchCommon : public Object {
 public:
  // A kind of match: what is asked for, what a good answer brings, and how it is played.
  struct Kind {
    int type;     // 1 to 31; the scenes tell modes apart by it
    int command;  // of the game server
    const char* luaTypeName = "";
    enum Player { Anyone, Native, Scripts } player = Anyone;
    enum Gains { None, Team, TeamAndYinji, TeamButTili, Jingli } gains = None;
    // What follows a failure: the server's text, the call back, or both in this order.
    enum Failure { TextOnly, TextAndCall, CallAndText, CallOnly } failure = TextOnly;
    int shortage = 0;          // with this code the missing thing is offered for sale
    int moneyPop = 0;          // and money, with 302 (and from 6 on with 305)
    int sweep = 0;             // result layer: 1 can be repeated, 2 cannot, 3 is the screen's own; 0: a match
    bool calledOnDone = true;  // after a good answer
    Ref<MatchModel> (*model)() = [] { return make<MatchModel>(); };
  };

  static MatchCommon* getInstance();
  void leave();  // a natively played match, for the screen that started it

  MatchModel* model() const { return model_.get(); }
  int matchType() const { return kind_ ? kind_->type : 0; }
  int matchParam() const { return matchParam_; }

  using Text = const std::string&;

  // ---- careers and other modes against the computer
  bool startPveMatch(Text name, int matchId) { return at(PveMatch, nullptr, {}, name, matchId); }
  bool startPveMatchSaodang(Node* layer, Text name, int matchId) {
    return at(PveMatchSaodang, layer, {}, name, matchId);
  }
  bool startPlayerPveMatch(Node* layer, Text name, int matchId, Call<> done) {
    return at(PlayerPveMatch, layer, done, name, matchId);
  }
  bool startPlayerPveMatchSaodang(Node* layer, Text name, int matchId, Call<> done) {
    return at(PlayerPveMatchSaodang, layer, done, name, matchId);
  }
  // The screen shows the result itself when it is called back.
  bool startPlayerCareerMatchSaodang(Node* layer, Text name, int matchId, int count, Call<> done) {
    return start(kind(PlayerCareerMatchSaodang), layer, done, name, {{"matchId", matchId}, {"count", count}}, matchId);
  }
  bool startLegendPveMatch(Node* layer, Text name, int matchId, Call<> done) {
    return at(LegendPveMatch, layer, done, name, matchId);
  }
  bool startLegendPveMatchSaodang(Node* layer, Text name, int matchId, Call<> done) {
    return at(LegendPveMatchSaodang, layer, done, name, matchId);
  }
  bool startHaomenPveMatch(Node* layer, Text name, int matchId, Call<> done) {
    return at(HaomenPveMatch, layer, done, name, matchId);
  }
  bool startNewHaomenPveMatch(Node* layer, Text name, int matchId, Call<> done) {
    return at(NewHaomenPveMatch, layer, done, name, matchId);
  }
  bool startGloryRoadMatch(Node* layer, Text name, int matchId, Call<> done) {
    return at(GloryRoadMatch, layer, done, name, matchId);
  }
  bool startCSEUHistoryMatch(Node* layer, int matchId, Call<> done) {
    return at(CSEUHistoryMatch, layer, done, "", matchId);
  }
  bool startBusinessMatch(Node* layer, Text name, int type, int gridId, Call<> done) {
    return start(kind(BusinessMatch), layer, done, name, {{"type", type}, {"gridId", gridId}});
  }
  bool startEuroCupMatch(Node* layer, int param, Call<> done) {
    return start(kind(EuroCupMatch), layer, done, "", {{"param", param}});
  }
  bool startLegnedReviewMatch(Node* layer, int driveId, Call<> done) {
    return start(kind(LegnedReviewMatch), layer, done, "", {{"driveId", driveId}});
  }
  bool startLegnedStoryMatch(Node* layer, int categoryId, int matchNumber, Call<> done) {
    return start(kind(LegnedStoryMatch), layer, done, "", {{"categoryId", categoryId}, {"matchNumber", matchNumber}});
  }
  bool startCTIPveMatch(Node* layer, int championPlayerId, int activityId, Call<> done) {
    return start(kind(CTIPveMatch), layer, done, "",
                 {{"championPlayerId", championPlayerId}, {"activityId", activityId}});
  }
  bool startGreenPveMatch(Node* layer, int bossId, int type, Call<> done) {
    return start(kind(GreenPveMatch), layer, done, "", {{"bossId", bossId}, {"type", type}});
  }
  bool startTacticalPveMatch(Node* layer, int pointId, int buffId, Text lookUid, Call<> done) {
    return start(kind(TacticalPveMatch), layer, done, "",
                 {{"pointId", pointId}, {"buffId", buffId}, {"lookUid", lookUid}});
  }
  bool startFightSpiritMatch(Node* layer, int diffGrade, Call<> done) {
    return start(kind(FightSpiritMatch), layer, done, "", {{"diffGrade", diffGrade}});
  }
  bool startFirstMatch(Node* layer, Call<> done) { return start(kind(FirstMatch), layer, done); }
  bool startWorldCupReviewMatch(Node* layer, Call<> done) { return start(kind(WorldCupReviewMatch), layer, done); }

  // ---- against other teams
  bool startPvpMatch(Text name, int value, Text oppUid) {
    return start(kind(PvpMatch), nullptr, {}, name, {{"oppUid", oppUid}}, value);
  }
  bool startFriendMatch(Node* layer, Text name, Text friendUid, Call<> done) {
    return start(kind(FriendMatch), layer, done, name, {{"friendUid", friendUid}});
  }
  bool startSmackdownMatch(Node* layer, Text name, int type, Call<> done) {
    return start(kind(SmackdownMatch), layer, done, name, {{"type", type}});
  }
  bool startStadiumContentionMatch(Node* layer, Text name, int positionId, Call<> done) {
    return start(kind(StadiumContentionMatch), layer, done, name, {{"positionId", positionId}}, positionId);
  }
  bool startAdPPYXPvpMatch(Node* layer, int brandId, Call<> done) {
    return start(kind(AdPPYXPvpMatch), layer, done, "", {{"brandId", brandId}}, brandId);
  }
  bool startAdLQZZPvpMatch(Node* layer, int brandId, int matchRank, Call<> done) {
    return start(kind(AdLQZZPvpMatch), layer, done, "", {{"brandId", brandId}, {"matchRank", matchRank}}, brandId);
  }
  bool startClanPMPvpMatch(Node* layer, Text name, int businessId, int type, Text curUid, int curCorpsId, Call<> done) {
    return start(kind(ClanPMPvpMatch), layer, done, name,
                 {{"businessId", businessId}, {"type", type}, {"curUid", curUid}, {"curCorpsId", curCorpsId}});
  }
  bool startQualifyingMatch(Node* layer, int matchId, Call<> done) {
    return at(QualifyingMatch, layer, done, "", matchId);
  }
  bool startPeakMatch(Node* layer, Text name, Call<> done) { return start(kind(PeakMatch), layer, done, name); }
  bool startLadderMatch(Node* layer, Call<> done) { return start(kind(LadderMatch), layer, done); }
  bool startFirecePvpMatch(Node* layer, Call<> done) { return start(kind(FirecePvpMatch), layer, done); }
  bool startWorldCupTopPvpMatch(Node* layer, Call<> done) { return start(kind(WorldCupTopPvpMatch), layer, done); }
  bool startNationPvpMatch(Node* layer, Call<> done) { return start(kind(NationPvpMatch), layer, done); }
  bool startBestWorldCupPvpMatch(Node* layer, Call<> done) { return start(kind(BestWorldCupPvpMatch), layer, done); }

  // ---- played matches. "report": the scripts show it as one (MatchUtil tells them more).
  bool startLeaguePvpMatch(Node* layer, int matchId, Call<> done, bool report) {
    return at(LeaguePvpMatch, layer, done, "", matchId, report);
  }
  bool startSummitPvpMatch(Node* layer, int matchId, Call<> done, bool report) {
    return at(SummitPvpMatch, layer, done, "", matchId, report);
  }
  bool startEmailPvpMatch(Node* layer, int matchId, Call<> done) { return at(EmailPvpMatch, layer, done, "", matchId); }
  bool startCSEUFinalPvpMatch(Node* layer, int matchId, Call<> done) {
    return at(CSEUFinalPvpMatch, layer, done, "", matchId);
  }
  bool startStarsPvpMatch(Node* layer, int matchId, Call<> done) { return at(StarsPvpMatch, layer, done, "", matchId); }
  bool startKuafuPvpMatch(Node* layer, int matchId, Call<> done) { return at(KuafuPvpMatch, layer, done, "", matchId); }
  bool startClanPvpMatch(Node* layer, int matchId, Call<> done) { return at(ClanPvpMatch, layer, done, "", matchId); }
  bool startCSEUFriendPvpMatch(Node* layer, int value, Call<> done) {
    return start(kind(CSEUFriendPvpMatch), layer, done, "", {}, value);
  }
  bool startCSEULadderPvpMatch(Node* layer, int value, Call<> done) {
    return start(kind(CSEULadderPvpMatch), layer, done, "", {}, value);
  }
  bool startStarsPrepareMatch(Node* layer, int value, Call<> done) {
    return start(kind(StarsPrepareMatch), layer, done, "", {}, value);
  }

  // ---- what they all stand on
  bool start(const Kind& kind, Node* layer, Call<> done, Text opponent = "", const Parameters& parameters = {},
             int param = 0, bool report = false);

 private:
  enum Start {  // in the order of the table of kinds
    PveMatch,
    PveMatchSaodang,
    PvpMatch,
    PlayerPveMatch,
    PlayerPveMatchSaodang,
    PlayerCareerMatchSaodang,
    LegendPveMatch,
    LegendPveMatchSaodang,
    WorldCupReviewMatch,
    WorldCupTopPvpMatch,
    NationPvpMatch,
    HaomenPveMatch,
    LeaguePvpMatch,
    EmailPvpMatch,
    CSEUFriendPvpMatch,
    CSEUFinalPvpMatch,
    StarsPvpMatch,
    SummitPvpMatch,
    FirstMatch,
    FriendMatch,
    NewHaomenPveMatch,
    BusinessMatch,
    EuroCupMatch,
    SmackdownMatch,
    StadiumContentionMatch,
    KuafuPvpMatch,
    PeakMatch,
    GloryRoadMatch,
    CSEULadderPvpMatch,
    CSEUHistoryMatch,
    StarsPrepareMatch,
    LegnedReviewMatch,
    LegnedStoryMatch,
    LadderMatch,
    ClanPvpMatch,
    FirecePvpMatch,
    AdPPYXPvpMatch,
    AdLQZZPvpMatch,
    CTIPveMatch,
    GreenPveMatch,
    ClanPMPvpMatch,
    BestWorldCupPvpMatch,
    TacticalPveMatch,
    FightSpiritMatch,
    QualifyingMatch,
    kStarts
  };
  static const Kind& kind(Start start);
  bool at(Start which, Node* layer, const Call<>& done, Text opponent, int matchId, bool report = false) {
    return start(kind(which), layer, done, opponent, {{"matchId", matchId}}, matchId, report);
  }

  void clearModel();
  void answered();
  void failed(const Call<>& done);
  void takeGains();
  void completeSides();
  void showSweep(Node* layer, const Call<>& done);
  void play();
  std::string clubName() const;

  Ref<MatchModel> model_;
  const Kind* kind_ = nullptr;
  Weak<Node> layer_;
  bool hasLayer_ = false;
  Call<> callback_;
  std::string matchName_;
  int matchParam_ = 0, sweepCount_ = 0;
  bool report_ = false;
};
