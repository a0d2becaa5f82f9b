namespace Tembra.Games.Guided.Game294;

/// <summary>The card game in which a skip plays its section.</summary>
public sealed class GP_Game_294ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };
}
