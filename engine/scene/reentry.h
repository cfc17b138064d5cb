#pragma once

class Node;

namespace stage {

// The running scene leaves the stage and comes back, as when another one has been over it. It stands apart from stage.h
// because hardly anybody needs it, and that one is in every file.
void enterAgain();
void enterAgain(Node& part);  // that part of it alone

}  // namespace stage
