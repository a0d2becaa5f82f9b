/*
 * Each challenge opens and closes under a big puff of smoke over the options, while FadePictures
 * shows one of two layouts and fades its pictures in or out. A right tap and a given-up round both
 * end in UncoverAnswer, which stops the question's animation and swaps its sprite for the answer.
 * Sprite lists are read at the challenge number minus one. One emitter serves all the puffs, and
 * lastMark carries the tapped option's marker from OnAnswer to the methods that hide it.
 */
namespace Tembra.Games.Challenge.Game378;

/// <summary>
/// A right tap turns the question picture into the answer. The last challenge has a layout of its own.
/// </summary>
public sealed class Game_378_ChallengeControllerOverride : ChallengeController
{
    public const int LastChallenge = 10;
    public const string Asking = "Question";
    private const string Resting = "Default";
    private const double FadeTime = 0.3;
    private const double AskingDelay = 0.5;
    private const float BigPoof = 7;
    private const float SmallPoof = 2;

    /// <summary>By then a puff of smoke hides what is changed in it.</summary>
    private const double CoveredBy = 0.12;

    private static readonly Vector2 PoofOffset = new(0, 2);

    public required SceneObject _1To9_oppVisiblity;
    public required SceneObject LastoppVisiblity;
    public required SceneObject questionParent;

    /// <summary>By challenge.</summary>
    public required Sprite[] AnsSprites;

    /// <summary>By challenge: what the first of <see cref="DefaultOpps"/> shows.</summary>
    public required Sprite[] questionSprites;
    public required SceneObject question;
    public required ParticleEmitter poof;
    public required SceneObject opportunity;
    public required Sprite questionSprite;
    public required SceneObject[] PoofAndYellowLines;
    public required SceneObject[] DefaultOpps;
    public required SceneObject[] DefaultLastOpp;
    public required AudioClip PoofSound;
    public required Vector2 questionPosForLastOpp;

    /// <summary>The marker of the option tapped last.</summary>
    private SceneObject? lastMark;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            WrongAnswers = WrongAnswerRule.Standard,
            FeedbackDelay = 0.5,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    private SpriteRenderer questionSpriteRenderer => question.Picture();
    private Animator QuestionAnimator => question.Require<Animator>();

    /// <summary>
    /// Switches the animator back on first, because UncoverAnswer leaves it disabled. Asking is
    /// raised at once and Resting is dropped half a second later, so the two flags overlap for that
    /// time.
    /// </summary>
    public void SetQuestionAnimation() =>
        Run(async () =>
        {
            QuestionAnimator.Enabled = true;
            QuestionAnimator.SetBool(Asking, true);
            await WaitForSecondAsync(AskingDelay);
            QuestionAnimator.SetBool(Resting, false);
        });

    public void SetAvatarCelebration() => PlayAvatarAnimation(StageCharacter.Celebration);

    protected override void OnQuestionAsked(int challenge) => RestQuestion();

    protected override void OnMistakeExplained(int challenge) => lastMark?.Active = false;

    protected override void OnStart()
    {
        base.OnStart();
        // Starts the pictures at zero alpha, so that the first OnChallengeStarting has something
        // to fade in.
        FadePictures(0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        audioManagerInstance.PlayAudioClip(PoofSound);
        PlayPoof(opportunity.Position + PoofOffset, BigPoof);
        DefaultOpps[0].Picture().Sprite = questionSprites[challenge - 1];
        // UncoverAnswer left the previous answer in this renderer, so the question sprite must be
        // back before the fade makes it visible.
        questionSpriteRenderer.Sprite = questionSprite;
        FadePictures(1);
        lastMark?.Active = false;
    }

    /// <summary>
    /// Keeps the marker as well as showing it, since the later hooks get no option to look it up
    /// from. It is null until the first tap, hence the null checks there.
    /// </summary>
    protected override void OnAnswer(Answer answer) => (lastMark = MarkOf(answer.Option)!).Active = true;

    protected override void OnCorrect(Answer answer)
    {
        UncoverAnswer();
        Array.ForEach(PoofAndYellowLines, effect => effect.Active = true);
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        UncoverAnswer();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        lastMark?.Active = false;
        Array.ForEach(PoofAndYellowLines, effect => effect.Active = false);
        FadePictures(0);
        PlayPoof(opportunity.Position + PoofOffset, BigPoof);
    }

    private void UncoverAnswer()
    {
        RestQuestion();
        // The flags are set to rest before this, and the animator then stays off until
        // SetQuestionAnimation enables it.
        QuestionAnimator.Enabled = false;
        PlayPoof(question.Position, SmallPoof);
        // Read now and not inside the delayed action, so that a change of ChallengeId in the
        // meantime cannot pick another challenge's answer.
        var answer = AnsSprites[ChallengeId - 1];
        After(CoveredBy, () => questionSpriteRenderer.Sprite = answer);
    }

    private void RestQuestion()
    {
        QuestionAnimator.SetBool(Resting, true);
        QuestionAnimator.SetBool(Asking, false);
    }

    private void FadePictures(float alpha)
    {
        // Exactly one layout is active after each call: challenge 10 shows the second, any other
        // number the first.
        var isLast = ChallengeId == LastChallenge;
        (_1To9_oppVisiblity.Active, LastoppVisiblity.Active) = (!isLast, isLast);
        if (isLast)
            questionParent.LocalPosition = questionPosForLastOpp;
        FadeEach([.. isLast ? DefaultLastOpp : DefaultOpps, question], alpha, FadeTime);
    }

    /// <summary>
    /// Moves and scales the shared emitter before playing it, so each call decides place and size
    /// afresh: 7 over the options, 2 over the question.
    /// </summary>
    private void PlayPoof(Vector2 at, float size)
    {
        (poof.Owner.Position, poof.Owner.Scale) = (at, new Vector2(size));
        poof.Play();
    }
}
