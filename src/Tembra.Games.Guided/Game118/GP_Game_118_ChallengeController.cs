namespace Tembra.Games.Guided.Game118;

/// <summary>A card game whose speakers take turns.</summary>
public sealed class GP_Game_118_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
            ShowsOnlyChallengeChild = true,
        };
}
