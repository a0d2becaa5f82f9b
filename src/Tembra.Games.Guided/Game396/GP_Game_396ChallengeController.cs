/*
 * Runs a challenge in which the right option is hidden and a separate word object takes its place
 * in a sentence. Each challenge has its own sentence strip and its own set of flying things, found
 * through ChallengeId. The strip is blanked at the start, fades in with the options, and fades out
 * with the flying things when the question is cleared. The scene moves the word after a right
 * answer, while ShowAnswer moves it here with the same flight constants.
 */
namespace Tembra.Games.Guided.Game396;

/// <summary>The things that fly into one challenge's sentence.</summary>
public sealed record FlyoptionManager(IReadOnlyList<SpriteRenderer> FlyObjects);

/// <summary>
/// The right option vanishes, and its likeness flies into a sentence on a green board, where it sparkles.
/// </summary>
public sealed class GP_Game_396ChallengeController : GuidedController
{
    public const int LastChallenge = 3;
    public const double FlightTime = 0.8;
    public const float FlightHeight = 1.5f;

    public required SpriteRenderer GreenBG;
    public required AudioClip SparkleAudioClip;

    /// <summary>Where the word belongs in every sentence.</summary>
    public required Vector2 Gap;

    // By challenge.
    public required IReadOnlyList<FlyoptionManager> flyObjectsSeq;
    public required IReadOnlyList<SpriteRenderer> SentenceSprite;

    /// <summary>Shown in the last challenge until the child's first answer.</summary>
    public required IReadOnlyList<SceneObject> Opp3Highlights;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            Cheer = Cheer.Sound,
            WrongWiggle = WiggleMoment.AfterScore,
        };
    /// <summary>
    /// ChallengeId counts from 1 and the lists from 0, so both lists need an entry for every
    /// challenge played.
    /// </summary>
    private IReadOnlyList<SpriteRenderer> FlyObjects => flyObjectsSeq[ChallengeId - 1].FlyObjects;
    private SpriteRenderer Sentence => SentenceSprite[ChallengeId - 1];

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        Fade(Sentence, 1);
    }

    /// <summary>
    /// Reads the word's position at the moment of the call, so it must run after the flight or the
    /// sparkle appears along the way.
    /// </summary>
    public void SparkleAnimate()
    {
        audioManagerInstance.PlayAudioClip(SparkleAudioClip);
        SparkleAt(FlyObjects[0].Owner.Position);
    }

    public void SentenceFade() => Fade(Sentence, 0);

    public void WiggleOption(int sequenceId) => OptionWiggle(sequenceId);

    public void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();

    protected override void OnChallengeStarting(int challenge) => Blank(Sentence);

    protected override void Demonstrate(int option)
    {
        base.Demonstrate(option);
        DeactivateCorrectOption();
    }

    protected override void OnAnswer(Answer answer)
    {
        ResetRotationBeforeAnswerCheck();
        if (ChallengeId == LastChallenge)
            foreach (var highlight in Opp3Highlights)
                highlight.Active = false;
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            DeactivateCorrectOption();
        return base.PlayFeedback(answer);
    }

    /// <summary>
    /// Finishes only when the word has reached the gap, so a caller that awaits it goes on with the
    /// sentence complete.
    /// </summary>
    protected override async Task ShowAnswer()
    {
        Options.First(option => option.IsCorrect).interactionObject.Active = false;
        var word = FlyObjects[0].Owner;
        word.Active = true;
        await word.ArcTo(Gap, FlightHeight, FlightTime);
    }

    protected override void OnQuestionClearing(int challenge) => ClearBoard();

    /// <summary>
    /// Fades the whole list, which in this game holds the lesson picture as well as the word.
    /// </summary>
    private void ClearBoard()
    {
        FadeEach(FlyObjects, 0);
        SentenceFade();
    }
}
