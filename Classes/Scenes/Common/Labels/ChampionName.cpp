/*
 * Picks the colour by the champion status in the user data.
 */
#include "Scenes/Common/Labels/ChampionName.h"

#include "Util/Team/UserData.h"

Color clubNameColor(const std::string& uid, Color otherwise) {
  return user().getCrossServerChamStatus(uid) ? kChampionColor : otherwise;
}
