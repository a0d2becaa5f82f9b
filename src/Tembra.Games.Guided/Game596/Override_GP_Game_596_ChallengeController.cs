/*
 * Carries each right answer from its option into the playground by fades and a sparkle. OnCorrect
 * and ShowAnswer both lead to FadeandFadeInRightOpp, which picks the playground picture by
 * ChallengeId, while FadeInScene, StartSparkle and Opp3In are public for the scene to call at its
 * own moments. One SparkleObject serves all these steps, and its Active flag decides whether it
 * can be put in a new place.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game596;

/// <summary>
/// Each right answer vanishes in a sparkle and turns up in the playground, whose swings are renewed for challenge 3.
/// </summary>
public sealed class Override_GP_Game_596_ChallengeController : HandLedController
{
    /// <summary>The option whose picture in the playground shows whenever the option itself fades.</summary>
    public const string Adults = "Ladults_01";

    private const int FlowerChallenge = 2;
    private const double Moment = 0.05;
    private const double SwapTime = 0.2;
    private const double SparkleTime = 0.5;

    public required IReadOnlyList<SceneObject> PlayGround;
    public required SceneObject SparkleObject;
    public required IReadOnlyList<SceneObject> FadeOptionForOpp3;
    public required IReadOnlyList<SceneObject> FadeInOptionForOpp3;
    public required SceneObject SwingSet;
    public required SceneObject SwingSetNew;
    public required SceneObject flower;
    public required SceneObject ThirdOppParent;
    public required SceneObject FirstOppCorrectAnswer;
    public required SceneObject SecondOppCorrectAnswer;
    public required SceneObject ThirdOppCorrectAnswer;

    public void FadeInScene()
    {
        foreach (var picture in PlayGround)
            FadeIn(picture);
    }

    /// <summary>Nothing sparkles once the child has given up.</summary>
    public void StartSparkle(SceneObject at)
    {
        if (IsLost)
            return;
        // A sparkle that is already on stays where it is. To have it elsewhere, turn it off first,
        // as FadeandFadeInRightOpp does between the option and the picture.
        if (!SparkleObject.Active)
            SparkleObject.Position = at.Position;
        SparkleObject.Active = true;
    }

    /// <summary>
    /// The parent is turned on first, because the new swings and the children hang under it and
    /// would not show otherwise. The new swings fade in while the old ones fade out; the leftovers
    /// follow 0.05 seconds later, and the children 0.2 after that.
    /// </summary>
    public void Opp3In() =>
        Run(async () =>
        {
            ThirdOppParent.Active = true;
            FadeIn(SwingSetNew);
            Fade(SwingSet, 0, QuickFade);
            await WaitForSecondAsync(Moment);
            foreach (var picture in FadeOptionForOpp3)
                Fade(picture, 0, QuickFade);
            await WaitForSecondAsync(SwapTime);
            // FadeOutOptionSprites may have brought this picture in already, so it is put out of
            // sight until the question is answered.
            Fade(ThirdOppCorrectAnswer, 0, QuickFade);
            foreach (var picture in FadeInOptionForOpp3)
                FadeIn(picture);
        });

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        SparkleObject.Active = false;
    }

    /// <summary>
    /// The duration and target given apply to the option alone. The grown-ups' picture goes to full
    /// strength over QuickFade, whatever the option's target is.
    /// </summary>
    public override void FadeOutOptionSprites(OptionDataContainer option, double duration, float targetAlpha)
    {
        base.FadeOutOptionSprites(option, duration, targetAlpha);
        if (option.interactionObject.Name == Adults)
            FadeIn(ThirdOppCorrectAnswer);
    }

    /// <summary>
    /// The sparkle is turned off before the run starts, or StartSparkle would leave it where it
    /// was, such as on the flower bed in challenge 2.
    /// </summary>
    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        SparkleObject.Active = false;
        Run(() => FadeandFadeInRightOpp(answer.Object));
    }

    protected override void OnLost(int challenge) => SparkleObject.Active = false;

    /// <summary>Even an answer that the child could not find is put to use.</summary>
    protected override Task ShowAnswer() =>
        FadeandFadeInRightOpp(Options.First(option => option.IsCorrect).interactionObject);

    /// <summary>
    /// After a loss the same steps and waits run, but without a sparkle, since StartSparkle then
    /// returns at once.
    /// </summary>
    private async Task FadeandFadeInRightOpp(SceneObject option)
    {
        await WaitForSecondAsync(QuickFade);
        // ChallengeId counts from 1, so challenge 1 takes the first picture. An id past 3 finds
        // null, and the method ends before it changes anything.
        if (
            new[] { FirstOppCorrectAnswer, SecondOppCorrectAnswer, ThirdOppCorrectAnswer }.ElementAtOrDefault(
                ChallengeId - 1
            )
            is not { } picture
        )
            return;
        // The flowers are only ever turned on here: challenge 2 shows them and challenge 3 leaves
        // them showing, whereas a plain assignment would hide them again.
        flower.Active |= ChallengeId == FlowerChallenge;
        StartSparkle(option);
        await WaitForSecondAsync(SparkleTime);
        FadeEverySprite(Options.Where(other => other.interactionObject == option), 0, QuickFade);
        SparkleObject.Active = false;
        await WaitForSecondAsync(Moment);
        StartSparkle(picture);
        FadeIn(picture);
    }

    /// <summary>
    /// The object is turned on before the fade, since a fade alone would not bring an inactive one
    /// into view.
    /// </summary>
    private void FadeIn(SceneObject picture)
    {
        picture.Active = true;
        Fade(picture, 1, QuickFade);
    }
}
