namespace Tembra.Games.Guided.Game526;

/// <summary>A word in the middle comes with each challenge, and a picture on its left with the options.</summary>
public sealed class Override_GP_Game_526_ChallengeController : GuidedController
{
    private const double QuickFade = 0.35;

    public required SceneObject middleWord;
    public required SceneObject middleLeftWord;
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            FeedbackDelay = 0.2,
            SkipFadeTime = QuickFade,
            GrowTime = 0,
            PointingTime = 0.4,
        };

    public void FadeInOptions()
    {
        Fade(middleLeftWord, 1);
        FadeInAllOptions();
    }

    public void FadeWord()
    {
        Fade(middleLeftWord, 0);
        Fade(middleWord, 0);
    }

    public void FadeOutCorrectAnswer() => FadeOptions(option => option.IsCorrect, QuickFade, 0);

    protected override void OnChallengeStarting(int challenge) => Fade(middleWord, 1);
}
