namespace Tembra.Games.Challenge.Game388;

/// <summary>
/// A right option grows and shows its marker while the lunar host celebrates. No challenge times out.
/// </summary>
public sealed class Game388_ChallenegeController : ChallengeController
{
    private const float Grown = 1.1f;
    private const float Dimmed = 0.5f;
    private const double DimTime = 0.25;

    public required SceneObject DrPlimbo;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            WrongAnswers = WrongAnswerRule.Standard,
            TimesOut = false,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    public void FadeOutObjectSprite(SceneObject Op) => Fade(Op, Dimmed, DimTime);

    public void FadeInObjectSprite() => FadeEach(Options.Select(option => option.interactionObject), 1, 0);

    public override void Celebrate()
    {
        base.Celebrate();
        DrPlimbo.Require<Animator>().SetTrigger("DP_Celebration_1");
    }

    protected override void OnFeedbackOver(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
        HideMarks(_ => true);
    }

    /// <summary>A reminder may just be showing the options one by one.</summary>
    protected override void OnAnswer(Answer answer) => FadeInObjectSprite();

    protected override void OnCorrect(Answer answer)
    {
        (answer.Object.Picture().Color, answer.Object.Scale) = (Color.White, new Vector2(Grown));
    }
}
