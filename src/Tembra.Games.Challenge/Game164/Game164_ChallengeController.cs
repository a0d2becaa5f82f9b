/*
 * Runs the counting of a row of stars and then hands over to the usual question with options. Each
 * tap comes to TouchStar, which accepts only the next star in order and sends it off; the first
 * accepted tap also starts ShowOptionChoices, which waits in the background until the counting
 * ends or stalls. currentStarTouchCount tells which star is next, and isFirstStarTouched whether
 * the options are already on their way. ReActivateStarObjects brings the row back for another
 * count without showing the options anew.
 */
namespace Tembra.Games.Challenge.Game164;

/// <summary>The stars of one challenge, in row order.</summary>
public sealed record StarObject(SceneObject[] star);

/// <summary>The star game is scored as any other.</summary>
public sealed class Game164_GameController : GameController;

/// <summary>The child counts stars, which fly off one by one. The options come once the counting has begun.</summary>
public sealed class Game164_ChallengeController : ChallengeController
{
    public static readonly Vector2 AboveStar = new(0, 2.2f);

    private const double ArrowFadeTime = 0.4;
    private const double OptionsDelay = 2.5;

    /// <summary>A child who has tapped no star for so long does not go on counting.</summary>
    private const double CountingPause = 3;
    private const double OptionsFadeTime = 0.5;
    private const double InputDelay = 1.1;

    /// <summary>The last star is off the stage by then.</summary>
    public const double ReturnDelay = 0.6;

    public required Game164_IntroController game164_IntroController;
    public required SceneObject arrow;

    /// <summary>Where each star of a row flies to.</summary>
    public required Vector2[] starOuterPosition;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<StarObject> starObject;
    public required AudioClip starFlySound;

    /// <summary>At rest, and once tapped.</summary>
    public required Sprite[] starFace;

    private bool isFirstStarTouched;
    private int currentStarTouchCount;

    protected override bool HasActivity => ChallengeId < 1 && game164_IntroController.introCanClickStarObject;
    /// <summary>
    /// Holds only from challenge 1 on. During the intro the index would be negative, so code that
    /// also runs then has to check ChallengeId first or be given its stars.
    /// </summary>
    private SceneObject[] Stars => starObject[ChallengeId - 1].star;

    /// <summary>The last star has flown off.</summary>
    public bool HasCounted => Array.TrueForAll(Stars, star => !star.Active);

    public static void Ready(SceneObject[] row)
    {
        // The index stored here is what a tap reports back, so a row must be readied in its stored
        // order.
        foreach (var (index, star) in row.Index())
            (star.Require<Game164_StarIteraction>().seqId, star.Require<Collider>().Enabled, star.Active) = (
                index,
                true,
                true
            );
    }

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        // Comes after the base has set up the challenge, and keeps the options shut until
        // ShowOptionChoices opens them.
        ManageOptionColliderActivation(false);
        StarInitOperations();
    }

    public void IntroQuestionFinished()
    {
        ShowFrontAvatar();
        PauseTimeline();
        WaitForAnswer();
    }

    public void ShowArrow()
    {
        // Made invisible before it is switched on, so that the fade starts from nothing.
        arrow.Unseen().Active = true;
        Fade(arrow, 1, ArrowFadeTime);
    }

    public void FadeInStars() => FadeIn(Stars);

    /// <summary>Stars that have flown off are there again, to be spoken of.</summary>
    public void BringBack(SceneObject[] row)
    {
        Ready(row);
        FadeIn(row);
    }

    public void ChangeStarFace(bool show) => ChangeStarFace(Stars, show);

    public void ChangeStarFace(IEnumerable<SceneObject> stars, bool show)
    {
        foreach (var star in stars)
            star.Part(Game164_StarIteraction.Face).Picture().Sprite = starFace[show ? 1 : 0];
    }

    public void TouchStar(int seqId)
    {
        if (!StaticGameValues.CanClickGameOptions || currentStarTouchCount == Stars.Length)
            return;
        // Counts down from the end of the row: with 4 stars, the accepted indices are 3, 2, 1 and
        // 0. After one star the sum is 4 - 1 - 1 = 2, so a tap on star 0 is refused. Before the
        // first right tap the child hears the prompt again; later the arrow shows the next star.
        if (seqId != Stars.Length - 1 - currentStarTouchCount)
        {
            if (isFirstStarTouched)
                PointAtNext();
            else
                PlayOppIntroPrompt();
            return;
        }
        (promptOnce, arrow.Active) = (false, false);
        audioManagerInstance.PlayAudioClip(starFlySound);
        SendOff(Stars[seqId], seqId);
        // Started once per challenge, because the method raises the flag before it first waits.
        if (!isFirstStarTouched)
            Run(ShowOptionChoices);
    }

    public void SendOff(SceneObject star, int seqId)
    {
        // The star can't be tapped twice while it flies. It is counted now and not on landing, so
        // a quick child can go straight on to the next one.
        star.Require<Collider>().Enabled = false;
        currentStarTouchCount++;
        ChangeStarFace([star], show: true);
        MoveStarOutSide(starOuterPosition[seqId], star);
    }

    /// <summary>
    /// Starts the count over but leaves isFirstStarTouched as it is, since the options are already
    /// shown or on their way. The delay lets a star that is still flying land first.
    /// </summary>
    public void ReActivateStarObjects()
    {
        (currentStarTouchCount, arrow.Active) = (0, false);
        After(ReturnDelay, () => BringBack(Stars));
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // After a wrong answer the stars come back, so the child can count them again before
        // choosing.
        if (!tempIsCorrect)
            ReActivateStarObjects();
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    public override void PlayMessagePrompt()
    {
        // Three cases: the practice round has its own prompt, a child who has begun to count gets
        // the usual one, and one who has not is told again where to start.
        if (ChallengeId < 1)
            game164_IntroController.IntroStarRepeatPrompt();
        else if (isFirstStarTouched)
            base.PlayMessagePrompt();
        else
            PlayOppIntroPrompt();
    }

    protected override void AnswerHostTap()
    {
        PlayMessagePrompt();
        // Before the first star is tapped the row is still complete, so there is nothing to bring
        // back.
        if (isFirstStarTouched)
            ReActivateStarObjects();
    }

    private void PlayOppIntroPrompt()
    {
        promptOnce = false;
        PlayFailedOptionPrompt();
    }

    private void FadeIn(SceneObject[] row) => FadeEach(row.Select(star => star.Part(Game164_StarIteraction.Body)), 1);

    private void StarInitOperations()
    {
        (currentStarTouchCount, isFirstStarTouched, arrow.Active) = (0, false, false);
        arrow.Position = Stars[^1].Position + AboveStar;
        Ready(Stars);
    }

    /// <summary>Shows a child who has left out a star where the counting goes on.</summary>
    private void PointAtNext()
    {
        arrow.Active = false;
        // Points at the star that TouchStar will accept. After two counted stars this is the third
        // from the end, the same as index Length - 3.
        arrow.Position = Stars[^(currentStarTouchCount + 1)].Position + AboveStar;
        arrow.Active = true;
    }

    private void MoveStarOutSide(Vector2 pos, SceneObject star) =>
        TransformAnimation.Fly(
            star,
            pos,
            withScaling: false,
            _ =>
            {
                // Leaves the star ready for its return: asleep, invisible and back in its place.
                // It is switched off only here, so HasCounted turns true when the last star has
                // landed, not when it is tapped.
                ChangeStarFace([star], show: false);
                star.Part(Game164_StarIteraction.Body).Unseen();
                (star.LocalPosition, star.Active) = (Vector2.Zero, false);
            }
        );

    private async Task ShowOptionChoices()
    {
        isFirstStarTouched = true;
        PauseTimeline();
        await WaitForSecondAsync(OptionsDelay);
        // After the first 2.5 the options come as soon as the row is empty, or when no tap has
        // come for more than 3. A child who keeps counting is therefore not interrupted.
        await Wait.Until(() => HasCounted || IdleTime > CountingPause);
        ShowSpriteImmediately(OptionsFadeTime);
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
        await WaitForSecondAsync(InputDelay);
        // The options appear first and take taps only 1.1 later, so a last quick tap meant for a
        // star does not choose an answer.
        ManageOptionColliderActivation(true);
    }
}
