namespace Tembra.Games.Guided.Game510;

/// <summary>A framed picture at the top changes with every challenge. Spent options only dim, and every skip is passed.</summary>
public sealed class Override_GP_Game_510_ChallengeController : GuidedController
{
    private const float Dimmed = 0.5f;
    private const double ImageFadeTime = 0.35;
    private const double ReturnTime = 0.2;
    private const int ChallengeClearedBySkip = 3;

    public required SceneObject topImage;
    public required SceneObject topFrame;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<GP_Game_510_MidImageRed> topImageList;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Cheer = Cheer.None,
            WrongWiggle = WiggleMoment.AfterScore,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
            RaisesMusicForDemonstration = false,
            SkipIsSuccess = true,
            SkipIsNoTimeOut = true,
            SkipFadeTime = 0.75,
        };

    public void FadeImage(float FadeValue) => FadeTop(FadeValue, ImageFadeTime);

    public void FadeOptionImage() => FadeOptions(option => option.IsCorrect, ImageFadeTime, Dimmed);

    protected override void OnChallengeStarting(int challenge)
    {
        var (picture, frame, look) = (topImage.Picture(), topFrame.Picture(), topImageList[challenge - 1]);
        (picture.Sprite, frame.Sprite) = (look.TopImageMainList, look.TopImageFrameList);
        picture.Color = frame.Color = picture.Color.WithAlpha(0);
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (!IsDemonstrating)
            ShowSpriteImmediately(ReturnTime);
    }

    protected override void OnCorrect(Answer answer) => PlayRewardAt(topImage.Position);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            DimWrongOptions();
        return base.PlayFeedback(answer);
    }

    protected override void ClearMistakes() => DimWrongOptions();

    protected override void ClearOptions() =>
        FadeOptions(_ => true, SkipFadeTime, ChallengeId == ChallengeClearedBySkip ? 0 : Dimmed);

    protected override void OnAnswerSeen(int challenge) => FadeTop(0, SkipFadeTime);

    private void DimWrongOptions() => FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    private void FadeTop(float alpha, double seconds)
    {
        Fade(topImage, alpha, seconds);
        Fade(topFrame, alpha, seconds);
    }
}

/// <summary>The top picture of one challenge, and its frame.</summary>
public sealed record GP_Game_510_MidImageRed(Sprite TopImageMainList, Sprite TopImageFrameList);
