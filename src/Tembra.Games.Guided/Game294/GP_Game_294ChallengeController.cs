namespace Tembra.Games.Guided.Game294;

/// <summary>The card game in which a skip plays its section.</summary>
public sealed class GP_Game_294ChallengeController : GuidedCardController
{
    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;

    protected override bool PlaysSkipSection => true;
}
