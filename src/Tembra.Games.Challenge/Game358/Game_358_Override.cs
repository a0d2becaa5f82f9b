namespace Tembra.Games.Challenge.Game358;

/// <summary>Every answer is judged and scored by the usual rule.</summary>
public sealed class Game_358_Override : GlitterController;
