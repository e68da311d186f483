namespace Tarnwick.Game.Net;

public enum StandingsState { Missing, Asked, Here, Failed }
