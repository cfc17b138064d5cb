/*
 * Reports a share to the server, builds the download address, and turns the last frame into a
 * sprite. The player is told only when the server's answer is not a success.
 */
#include "Util/Phone/ShareUtil.h"

#include "Base/ConfigInfo.h"
#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

ShareUtil* ShareUtil::getInstance() { return single<ShareUtil>(); }

void ShareUtil::shareActive() { shareModel_.send(this, &ShareUtil::shareActiveCb, &ShareModel::taskActive); }

void ShareUtil::shareActiveCb(ShareModel& model) {
  if (model.getCode() != code::kSuccess) ask(uiHooks.tip, model.getMsg());
}

std::string ShareUtil::getDownUrl() const {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return formatted("%sdown/m_down.html?channel=%d&version=%s", user().getStaticUrl(), config.getChannelId(),
                   config.getVersion());
}

Ref<Sprite> ShareUtil::createScreenshotSprite() const {
  constexpr float kWidth = 406;
  Pixels pixels;
  pixels.bytes = graphics::readFrame(pixels.width, pixels.height);
  // Every fourth byte is a pixel's alpha. Set to 255, it makes the picture opaque whatever the
  // frame left there.
  for (size_t i = 3; i < pixels.bytes.size(); i += 4) pixels.bytes[i] = 255;
  auto sprite = make<Sprite>(pixels.width > 0 ? pictures::fromPixels(pixels) : Ref<Picture>());
  // Scales to a width of 406: a frame of 812 pixels gets 0.5. The check prevents a division by
  // zero.
  if (pixels.width > 0) sprite->setScale(kWidth / static_cast<float>(pixels.width));
  return sprite;
}
