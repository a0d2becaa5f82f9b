namespace Tembra.Games.Challenge.Game568;

/// <summary>
/// The two gems that one challenge's bracelet lacks: where each goes, how it looks there, and its option.
/// </summary>
public sealed record CorrectAnswerOptionData(
    SceneObject[] bracelatePosition,
    SceneObject[] bracelateGem,
    SceneObject[] correctOption
);

/// <summary>
/// Each right gem flies into the bracelet. After three wrong taps, those still missing fly in by themselves.
/// </summary>
public sealed class Override_Game_568_ChallengeController : ChallengeTapController
{
    private const double FadeTime = 0.35;
    private const double GrowTime = 0.15;
    private const float GemScale = 0.5f;

    /// <summary>By challenge.</summary>
    public required CorrectAnswerOptionData[] correctAnswerOptionData;
    public required SceneObject host;
    public required SceneObject avtar;
    public required AudioClip sparkleSound;

    /// <summary>Whether the host had nothing more to say when the child tapped.</summary>
    private bool isQuestionFinished;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WiggleTime = 0.3,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    private CorrectAnswerOptionData Bracelet => correctAnswerOptionData[ChallengeId - 1];

    protected override void OnChallengeStarting(int challenge) => SetVariablesBeforeAnswerCheck();

    public override void Celebrate() => ShowFrontAvatar();

    public void FadeInOutHostAvtar(bool inout)
    {
        host.FadeTo(inout ? 1 : 0, FadeTime);
        avtar.FadeTo(inout ? 1 : 0, FadeTime);
    }

    protected override void OnAnswer(Answer answer) => isQuestionFinished = timeLineControllerInstance.isTimelinePaused;

    /// <summary>The sparkle waits until the gem is set.</summary>
    protected override void SparkleFor(Answer answer) { }

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        Run(() => CorrectAnswerReactions(answer.Option));
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        if (!isQuestionFinished)
            timeLineControllerInstance.Play();
        WaitForAnswer();
        return Task.CompletedTask;
    }

    private async Task CorrectAnswerReactions(OptionDataContainer item)
    {
        var bracelet = Bracelet;
        await WaitForSecondAsync(FadeTime);
        await SetGem(
            bracelet,
            Array.IndexOf(bracelet.correctOption, item.interactionObject),
            alpha: 0.4f,
            seconds: 0.4
        );
    }

    protected override async Task ShowAnswer()
    {
        var bracelet = Bracelet;
        for (int gem = 0; gem < bracelet.bracelateGem.Length; gem++)
            if (!bracelet.bracelateGem[gem].IsActive)
                await SetGem(bracelet, gem, alpha: 0.2f, seconds: 0.2);
    }

    /// <summary>An option pales and shrinks for so many seconds, turns into its gem and flies to its place.</summary>
    private async Task SetGem(CorrectAnswerOptionData bracelet, int index, float alpha, double seconds)
    {
        var (option, gem) = (bracelet.correctOption[index], bracelet.bracelateGem[index]);
        Resize(option, GemScale, seconds / 2);
        Fade(option, alpha, seconds / 2);
        await WaitForSecondAsync(seconds);
        (option.Picture().Sprite, option.Picture().Alpha) = (gem.Picture().Sprite, 1);
        _ = option.ScaleTo(1, GrowTime);
        var isSet = false;
        TransformAnimation.Fly(
            option,
            bracelet.bracelatePosition[index].Position,
            withScaling: false,
            flown =>
            {
                (flown.Scale, gem.Active, isSet) = (Vector2.Zero, true, true);
                sparkle?.PlayAt(gem.Position);
                audioManagerInstance.PlayAudioClip(sparkleSound);
            }
        );
        await Wait.Until(() => isSet);
    }
}
