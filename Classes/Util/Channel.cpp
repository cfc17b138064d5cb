#include "Util/Channel.h"

#include "engine/base/single.h"

ChannelManager* ChannelManager::getInstance() { return single<ChannelManager>(); }
