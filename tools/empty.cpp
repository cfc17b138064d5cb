// Keeps a library of a folder without sources buildable.
