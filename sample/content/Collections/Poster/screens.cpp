/*
 * Names the poster screens, two of which show one poster in different states.
 */
#include "Scenes/Collections/Poster/PosterDetailsLayer.h"
#include "Scenes/Collections/Poster/PosterLayer.h"
#include "Scenes/Collections/Poster/PosterRecruitLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

template <int kPoster, int kQuality>
Ref<PosterDetailsLayer> posterDetails() {
  const PosterDataVo& poster = *PosterData::getInstance()->getPosterDataById(kPoster);
  // The poster must exist, as it is dereferenced above. Its parts and quality are put in before
  // the layer is made. Poster 4 is shown at quality 2, poster 1 at quality 5.
  PosterData::getInstance()->addPropNum(poster.getPart2(), 260);
  user().posterDic.need(kPoster).setQuality(kQuality);
  return make<PosterDetailsLayer>(poster, 20);
}

const Screen posterList{"posters", +[] { return make<PosterLayer>(); }};
const Screen posterParts{"poster parts", &posterDetails<4, 2>};
const Screen posterWhole{"poster composed", &posterDetails<1, 5>};
const Screen posterDraws{"poster draws", +[] { return make<PosterRecruitLayer>(); }};

}  // namespace
