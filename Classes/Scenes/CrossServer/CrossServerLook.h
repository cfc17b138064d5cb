#pragma once
#include "Base/TextKey.h"
#include "Model/CrossServer/CrossServerRecords.h"
#include "Scenes/Competition/Fixture.h"

class SubLayer;

// What the screens of the cross-server championship share.
namespace crossServer {

template <class... A>
std::string text(const std::string& key, const A&... arguments) {
  return TextKey{"crossserver.xml", key.c_str()}.text(arguments...);
}

// Nothing for a club that is not known yet.
inline std::string clubWithServer(const std::string& name, int sid) {
  return name.empty() ? "" : text("teamName1", name, sid);
}

Node* addBackground(Node& screen);
void addStageFrame(SubLayer& screen);  // the background under a shade, and the back bar

Fixture fixtureOf(const MatchKuafuVo& match);

}  // namespace crossServer
