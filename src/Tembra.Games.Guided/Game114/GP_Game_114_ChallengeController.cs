using Tembra.Games.Guided.Game105;

namespace Tembra.Games.Guided.Game114;

/// <summary>Plays as game 105 does.</summary>
public sealed class GP_Game_114_ChallengeController : GP_Game_105_Challengecontroller;
