using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game528;

/// <summary>Cards without frames, of which signals rock and still the second.</summary>
public sealed class GP_Game_528_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } = MiddleCardRules with { HintedOption = 1, GrowTime = 0 };

    public void RotateRightOption() => RotateOptionContinuously();

    public void StopRightOption() => ResetRotation();
}
