namespace Tembra.Games.Challenge.Game480;

/// <summary>The options hang from balloons, and the right one is celebrated where it comes down.</summary>
public sealed class Game_480_ChallangeController : ChallengeTapController
{
    /// <summary>What an option hangs from, beside it under its parent.</summary>
    public const string Balloon = "Balloon";

    private const double OutlineFadeTime = 0.6;
    private const double DescentTime = 0.8;

    // By challenge.
    public required ListOfBallons[] oppBallons;
    public required SceneObject[] dashedOutline;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            WrongWiggle = WiggleMoment.BeforeJump,
        };

    private SceneObject Outline => dashedOutline[ChallengeId - 1];

    public void FadeInDasedOutline() => Fade(Outline, 1, OutlineFadeTime);

    public void PlayCelebration() => PlayRewardAt(Outline.Position);

    /// <summary>An option's balloon wiggles with it.</summary>
    public override void WiggleOption(SceneObject objToWiggle)
    {
        base.WiggleOption(objToWiggle);
        base.WiggleOption(objToWiggle.Parent!.Part(Balloon));
    }

    /// <summary>The balloons go, and the right food comes down to the animal.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        FadeEach(oppBallons[ChallengeId - 1].ballons, 0, SkipFadeTime);
        await Options.First(option => option.IsCorrect).interactionObject.MoveTo(Outline.Position, DescentTime);
    }

    public sealed record ListOfBallons(SceneObject[] ballons);
}
