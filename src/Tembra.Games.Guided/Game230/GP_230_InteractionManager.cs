namespace Tembra.Games.Guided.Game230;

/// <summary>One of the answers under the card.</summary>
public sealed class GP_230_InteractionManager : GameOption<GP_Game_230_ChallengeController>;
