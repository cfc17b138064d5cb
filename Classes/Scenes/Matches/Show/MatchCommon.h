#pragma once
#include <functional>

#include "Scenes/Matches/Show/MatchKind.h"
#include "engine/scene/layer.h"

template <class M>
struct MatchStart {
  Node* screen = nullptr;  // if it is removed before the response, the gains still count, but nothing is shown
  Call<M&> done = {};
  std::string title = "";  // the opponent's name, if the response has none
  bool report = false;     // the scripts show the match as a report (see MatchUtil.h)
};

// The only way to start a match, to sweep one, or to watch one that was played. After the response, the team gets its
// gains and "done" is called. Then the scripts or the native scenes play the match, and return to the screen.
//
// A competition needs three things, all in folders of its own. The first is its model (the helpers are in
// MatchModel.h):
//   class LadderPvpModel : public MatchModel {
//    public:
//     bool match(Call<> done) { return post(1643, &LadderPvpModel::onMatchCb, done); }
//    private:
//     void onMatchCb(const Json::Value& data) {
//       if (isForScripts(data)) return;
//       gains.points = integer(data, "addScore");
//       away.nickName = text(data, "defNickName");
//       if (readOpponent(data, "defPlayerList")) readPlayback(data);
//     }
//   };
// The second is a function that starts the match. Its MatchKind only sets what differs from most competitions. The
// arguments after the operation are passed to the operation:
//   inline bool startLadderMatch(Node* screen, Call<LadderPvpModel&> done) {
//     return MatchCommon::start({.luaTypeName = "ladder"}, {screen, done},
//                               &LadderPvpModel::match);
//   }
//   startLadderMatch(this, {this, &MatchesLadderLayer::onMatch});  // void onMatch(LadderPvpModel&), or onMatch()
// The third is a row in its tests, with sample responses. The match is then played, refused and left as those of all
// other competitions are (tests/Scenes/Matches/Show/launches.h):
//   const Launches kLadder{{.name = "ladder", .start = STARTS(startLadderMatch(screen, done)),
//                           .command = 1643, .luaTypeName = "ladder",
//                           .native = R"({"addScore":-12,"defPlayerList":$eleven,$playback})", .shows = "-12",
//                           .scripted = R"({"luaMatchStatus":1,$played})"}};
// For starts that several features use, see ReplayMatches.h.
class MatchCommon : public Object {
 public:
  static MatchCommon* getInstance();
  void purgeSelf() { *this = MatchCommon(); }  // the response to an open request must not change the next club

  // Returns whether the request was sent. Only one can be open: a new start drops the response of an earlier one.
  template <class M, class... P, class... A>
  static bool start(const MatchKind& kind, const MatchStart<std::type_identity_t<M>>& how, bool (M::*operation)(P...),
                    A&&... arguments) {
    const Ref<M> model = make<M>();
    model->title = how.title;
    MatchCommon& launcher = *getInstance();
    launcher.begin(kind, model, how.screen, how.report, [model, done = how.done] { done(*model); });
    if (((*model).*operation)(std::forward<A>(arguments)..., Call<>(&launcher, &MatchCommon::answered))) return true;
    launcher.clearModel();
    return false;
  }

  // Returns the last match, which is kept until the next start, or null if it is of another class.
  template <class M = MatchModel>
  M* model() const {
    return as<M>(model_.get());
  }
  const MatchKind& kind() const { return kind_; }

  // Closes the native scenes of a match, and returns to the scene that has started it.
  static void leave(const MatchKind& kind);

 private:
  using Done = std::function<void()>;
  void begin(const MatchKind& kind, const Ref<MatchModel>& model, Node* screen, bool report, Done done);
  void clearModel();
  void answered();
  void failed(const Done& done);
  void takeTotals();
  void play();

  Ref<MatchModel> model_;
  MatchKind kind_{};
  Weak<Node> screen_;
  bool hasScreen_ = false, report_ = false;
  Done done_;
};
