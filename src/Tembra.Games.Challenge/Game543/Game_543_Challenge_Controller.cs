namespace Tembra.Games.Challenge.Game543;

/// <summary>The timeline fades a creature's antennas out and in. Only the first two wrong answers wiggle.</summary>
public sealed class Game_543_Challenge_Controller : ChallengeTapController
{
    private const double AntennaOutTime = 0.5;
    private const double AntennaInTime = 0.75;

    public required SceneObject[] anttena;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WigglesBelow = 3,
            WiggleTime = 0.3,
            Cheer = Cheer.Sparkle | Cheer.Reward,
            CorrectHold = PlayRules.UsualHold,
        };

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);

    public void AnttenaFadeOut() => FadeEach(anttena, 0, AntennaOutTime);

    public void AnttenaFadeIn() => FadeEach(anttena, 1, AntennaInTime);
}
