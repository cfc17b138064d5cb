#pragma once
#include <functional>

#include "Scenes/Matches/Show/MatchKind.h"
#include "engine/scene/layer.h"

template <class M>
struct MatchStart {
  Node* screen = nullptr;  // when it has gone before the answer, the gains count and nothing is shown
  Call<M&> done = {};
  std::string title = "";  // the opponent, where the answer does not name him
  bool report = false;     // the scripts show it as a report; MatchUtil tells them more
};

// The only way to start a match, to sweep one or to watch a played one. When the answer is there, the team gets its
// gains and the screen is called back; then the scripts or the native scenes play the match, and lead back.
//
// A mode brings three small things, all in folders of its own. Its model (the helpers are in MatchModel.h):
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
// Its start, with its kind: only what differs from most modes. What follows the operation is passed to it, which may
// keep a value without sending it:
//   inline bool startLadderMatch(Node* screen, Call<LadderPvpModel&> done) {
//     return MatchCommon::start({.luaTypeName = "ladder"}, {screen, done},
//                               &LadderPvpModel::match);
//   }
//   startLadderMatch(this, {this, &MatchesLadderLayer::onMatch});  // void onMatch(LadderPvpModel&), or onMatch()
// And in its tests a row with its answers, which is then played, refused and left like every other mode's
// (tests/Scenes/Matches/Show/launches.h):
//   const Launches kLadder{{.name = "ladder", .start = STARTS(startLadderMatch(screen, done)),
//                           .command = 1643, .luaTypeName = "ladder",
//                           .native = R"({"addScore":-12,"defPlayerList":$eleven,$playback})", .shows = "-12",
//                           .scripted = R"({"luaMatchStatus":1,$played})"}};
// For starts that several features use, see ReplayMatches.h.
class MatchCommon : public Object {
 public:
  static MatchCommon* getInstance();
  void purgeSelf() { *this = MatchCommon(); }  // an answer that is still out changes no other club

  // Answers whether the request was sent. Only one waits at a time: a new start drops the answer of an earlier one.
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

  // The last match stays until the next start. None when it is of another class.
  template <class M = MatchModel>
  M* model() const {
    return as<M>(model_.get());
  }
  const MatchKind& kind() const { return kind_; }

  static void leave(const MatchKind& kind);  // from its native scenes, for the screen that started it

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
