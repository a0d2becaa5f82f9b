namespace Tembra.Games.Challenge.Game521;

/// <summary>
/// Each option is a frame with its picture as first child. A right one grows and sparkles before it is scored.
/// </summary>
public sealed class ChallengeController_Game521_Override : ChallengeTapController
{
    private const double GrowTime = 0.35;
    private const double SparkleTime = 0.2;

    public override PlayRules PlayRules { get; } =
        PlayRules.Celebration with
        {
            CelebrationTrigger = "Av_F_Sitting_Celeb",
            ThirdWrongAnswer = null,
        };

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    /// <summary>The sparkle has played by the time the answer is scored.</summary>
    protected override void SparkleFor(Answer answer) { }

    protected override async Task ShowFirst(Answer answer)
    {
        Resize(answer.Object, Grown, GrowTime);
        await WaitForSecondAsync(GrowTime);
        base.SparkleFor(answer);
        await WaitForSecondAsync(SparkleTime);
    }
}
