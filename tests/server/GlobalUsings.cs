global using Protocol;
