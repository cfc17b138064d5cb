#include "Util/AuditUtil.h"

#include "engine/base/single.h"

AuditUtil* AuditUtil::getInstance() { return single<AuditUtil>(); }
