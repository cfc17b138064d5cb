/*
 * Picks the picture of a club's crest, or a default for home or away, and scales it to the wanted
 * width.
 */
#include "Scenes/Show/Crest.h"

#include "Control/GmControl.h"
#include "Model/MatchModel.h"
#include "Util/AuditUtil.h"

Ref<Sprite> crestOf(const MatchSide& side, bool home, float width) {
  const std::string icon = AuditUtil::getInstance()->getClubIcon(side.icon);
  auto crest = make<Sprite>(GmControl::getImageNameOrDefault(icon, home ? "matchicon001.png" : "matchicon002.png"));
  // Guards against dividing by zero.
  if (crest->width() > 0) crest->setScale(width / crest->width());
  return crest;
}
