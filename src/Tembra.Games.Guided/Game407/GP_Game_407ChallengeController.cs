namespace Tembra.Games.Guided.Game407;

/// <summary>A card game in which the right answer is marked, and then taken away.</summary>
public sealed class GP_Game_407ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };
}
