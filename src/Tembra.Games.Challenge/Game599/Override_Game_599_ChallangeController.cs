/*
 * Runs each challenge by writing the total's picture at the start, then marking a pot and growing
 * its flower for each right tap. Feedback is held back until the last right pot is found, and
 * ShowAnswer grows whatever the child has missed. Grow records each seedling in animatorsToReset,
 * which ShowAnswer reads to skip those already grown and which the challenge's end empties.
 */
namespace Tembra.Games.Challenge.Game599;

/// <summary>What one challenge shows besides its options.</summary>
/// <param name="NumbersEquationSprite">The picture for each of <paramref name="NumbersEquation"/>.</param>
public sealed record ExtraData(SceneObject[] Flowers, SceneObject[] NumbersEquation, Sprite[] NumbersEquationSprite);

/// <summary>Each right option is marked and grows a flower. The host speaks only once all of them are found.</summary>
public sealed class Override_Game_599_ChallangeController : ChallengeTapController
{
    public const string Idle = "Idle";

    /// <summary>By challenge.</summary>
    public required ExtraData[] extraData;

    /// <summary>By option.</summary>
    public required SceneObject[] flowerAnimationObjects;

    /// <summary>
    /// The seedlings grown in the current challenge. It must be emptied between challenges, or
    /// ShowAnswer would take old flowers for found ones.
    /// </summary>
    private readonly List<SceneObject> animatorsToReset = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            ExtraCorrectDelay = 0.8,
        };

    /// <summary>
    /// ChallengeId counts from one, so challenge 1 reads entry 0. With an id of 0 this would throw.
    /// </summary>
    private ExtraData Data => extraData[ChallengeId - 1];

    /// <summary>
    /// Names both the clip and its trigger. The scene builds its clips with this method too, so the
    /// two cannot drift apart.
    /// </summary>
    public static string GrowthOf(int challenge) => $"Opp{challenge}";

    public void StopWiggleCoroutine()
    {
        foreach (var flower in Data.Flowers)
            flower.Require<CountingAid>().ResetRotation();
    }

    public void ResetFlowerAnimation()
    {
        // The triggers go out before the list is cleared, as the list is the only record of which
        // plants have grown.
        animatorsToReset.ForEach(flower => flower.Require<Animator>().SetTrigger(Idle));
        animatorsToReset.Clear();
        HideMarks(_ => true);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (number, sprite) in Data.NumbersEquation.Zip(Data.NumbersEquationSprite))
            number.Picture().Sprite = sprite;
    }

    protected override void OnCorrect(Answer answer)
    {
        // Turning off the collider keeps a found pot from being hit again while the child looks
        // for the other one.
        answer.Object.Require<Collider>().Enabled = false;
        ShowMark(answer.Option);
        Grow(flowerAnimationObjects[answer.Index]);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // Straightens the flowers first, so that none is left tilted from counting once the answer
        // is in.
        StopWiggleCoroutine();
        base.FadeRemainingOptions(answer);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        // With two right pots, the first right tap only finishes the prompt and play goes on. The
        // second one, or a wrong tap, gets the usual feedback.
        if (answer.IsCorrect && !HasAllCorrectAnswers)
            PromptFinished();
        else
            await base.PlayFeedback(answer);
    }

    protected override void OnLost(int challenge) => StopWiggleCoroutine();

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        // Pairs seedlings with options by position. If the child has found one of two right pots,
        // only the other one grows here.
        foreach (var (flower, option) in flowerAnimationObjects.Zip(Options))
            if (option.IsCorrect && !animatorsToReset.Contains(flower))
                Grow(flower);
    }

    protected override void OnChallengeEnding(int challenge) => ResetFlowerAnimation();

    private void Grow(SceneObject flower)
    {
        flower.Require<Animator>().SetTrigger(GrowthOf(ChallengeId));
        animatorsToReset.Add(flower);
    }
}
