#pragma once
#include "Base/Texts.h"
#include "Model/Leagues/CrossServer/CrossServerRecords.h"
#include "Scenes/Common/Competition/Fixture.h"

class SubLayer;

// What the screens of the cross-server championship share.
namespace crossServer {

inline constexpr int kMatchHour = 19;

// Returns "" for a club that is not known yet.
inline std::string clubWithServer(const std::string& name, int sid) {
  return name.empty() ? "" : texts::crossserver("teamName1", name, sid);
}

Node* addBackground(Node& screen);
void addStageFrame(SubLayer& screen);  // adds the background under a shade, and the back bar

Fixture fixtureOf(const MatchKuafuVo& match);

}  // namespace crossServer
