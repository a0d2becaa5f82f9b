namespace Tembra.Games.Challenge.Game480;

/// <summary>The options hang from balloons, and the right one is celebrated at a dashed outline.</summary>
public sealed class Game_480_ChallangeController : ChallengeTapController
{
    /// <summary>What an option hangs from, beside it under its parent.</summary>
    public const string Balloon = "Balloon";

    public const double ServingTime = 0.8;

    private const double OutlineFadeTime = 0.6;

    // By challenge.
    public required ListOfBallons[] oppBallons;
    public required SceneObject[] dashedOutline;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            WrongWiggle = WiggleMoment.BeforeJump,
            PlaysSkipSection = false,
        };

    private SceneObject Outline => dashedOutline[ChallengeId - 1];

    public void FadeInDasedOutline() => Fade(Outline, 1, OutlineFadeTime);

    public void PlayCelebration()
    {
        PlayRewardAt(Outline.Position);
        Outline.Picture().Alpha = 0;
    }

    /// <summary>An option's balloon wiggles with it.</summary>
    public override void WiggleOption(SceneObject objToWiggle)
    {
        base.WiggleOption(objToWiggle);
        base.WiggleOption(objToWiggle.Parent!.Part(Balloon));
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        Fade(Outline, 0, ServingTime);
        await Options.First(option => option.IsCorrect).interactionObject.ArcTo(Outline.Position, 0, ServingTime);
    }

    protected override void OnAnswerSeen(int challenge) => FadeEach(oppBallons[challenge - 1].ballons, 0, SkipFadeTime);

    public sealed record ListOfBallons(SceneObject[] ballons);
}
