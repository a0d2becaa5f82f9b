namespace Tembra.Games.Guided.Game352;

/// <summary>A card game in which the first two wrong taps wiggle.</summary>
public sealed class GP_Game_352ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };
}
