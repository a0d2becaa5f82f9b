using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game528;

/// <summary>Cards without frames, of which signals rock and still the second.</summary>
public sealed class GP_Game_528_ChallengeController : RotatingCardsController
{
    public override int? HintedOption => 1;

    protected override double? GrowTime => 0;

    public void RotateRightOption() => RotateOptionContinuously();

    public void StopRightOption() => ResetRotation();
}
