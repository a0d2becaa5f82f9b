/*
 * Runs each challenge from the first fade to the walk at its end. OnChallengeStarting resets the
 * clock and the board and then lets the child lay pieces; OnQuestionAsked starts the clock, which
 * OnUpdate advances until the path is complete or the challenge is over. CorrectAnswerGiven
 * records the result and sets the walk going, and Walk and PassPoint take the animal from point to
 * point. The walk and the prompt may end in either order, so each raises its flag, animalReached
 * or correctAnsPromptFinished, and whichever comes second calls CorrectAnswerFinished.
 */
namespace Tembra.Games.Challenge.Game428;

/// <summary>
/// The child lays a path, and the animal walks it. A clock of three minutes encourages, marks the challenge wrong, and
/// skips it.
/// </summary>
public sealed partial class Game_428ChallengeController : ChallengeController
{
    public const int StoneChallenge = 3;
    public const int DuckChallenge = 5;

    /// <summary>
    /// Seconds on oppTimer. While the path stays unfinished, encouragement comes at about 30, 60
    /// and 90, the answer counts as wrong at 120, encouragement comes again at 150, and 180 skips
    /// the challenge.
    /// </summary>
    private const double encouragementTime = 30;
    private const double incorrectTime = 120;
    private const double skipTime = 180;
    private const double SwitchTime = 0.3;
    private const double Moment = 0.1;
    private const double SparkleLead = 1;
    /// <summary>
    /// In units. Walk cuts its last stride to the distance that is left, so the animal lands on a
    /// point and passes this test in the next frame instead of stepping over it.
    /// </summary>
    private const float Arrived = 0.05f;
    private const float Faint = 0.5f;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;

    /// <summary>The likeness of a tray piece that is being dragged.</summary>
    public required SceneObject tempObj;
    public required ParticleEmitter poofParticles;
    public required ParticleEmitter animalSparkle;
    public required ParticleEmitter animalCelebrationParticle;
    public required Sprite duckInWater;
    public required Sprite duckOutOfWater;
    public required Vector2 duckInWaterScale;
    public required AudioClip piecePickUpAudio;
    public required AudioClip piecePlacedAudio;
    public required AudioClip pieceVanishedAudio;
    public required AudioClip waterSplash;

    // The picture of each tray piece, and the two that take its place in later challenges.
    public required SpriteRenderer tLRenderer,
        hRenderer,
        bLRenderer,
        vRenderer,
        tRRenderer,
        bRRenderer;
    public required Sprite[] tLPieces,
        hPieces,
        bLPieces,
        vPieces,
        tRPieces,
        bRPieces;

    // In units and degrees a second.
    public required float animalSpeed;
    public float animalRotationSpeed = 400;

    /// <summary>The piece that is being dragged.</summary>
    public SceneObject? selectedObj;

    // The walk.
    private bool startPathMovement;
    private int pathPointIndex;
    private float lookRotation;
    private bool animalReached;
    private bool correctAnsPromptFinished;

    // The clock.
    private bool startOppTimer;
    private bool checkForIncorrectAnswer = true;
    private double oppTimer;
    private double lastEncouragementTime;

    /// <summary>A piece lies on the board.</summary>
    public bool HasBegun => PlacedPieces.Any();

    private SceneObject Animal => Puzzle.sourceXform;

    public void SwitchToSecondMoutResolver() => this.SpeakWith(secondMoutResolver);

    /// <summary>
    /// Sets the half transparent colour at once; nothing fades over time, and any tint gives way to
    /// white.
    /// </summary>
    public void FadeOutTo50Percent(SpriteRenderer picture) => picture.Color = Color.White.WithAlpha(Faint);

    public void FadeInTo100Percent(SpriteRenderer picture) => picture.Color = Color.White;

    /// <summary>
    /// Also stops the clock, which stands still until OnQuestionAsked starts it again.
    /// </summary>
    public void ResetOppTimer() =>
        (oppTimer, lastEncouragementTime, startOppTimer, checkForIncorrectAnswer) = (0, 0, false, true);

    /// <summary>Takes away the piece that is being dragged, if there is one.</summary>
    public void DropSelected() => selectedObj?.Require<Game_428InteractionManager>().Vanish();

    protected override void OnChallengeStarting(int challenge) =>
        Run(async () =>
        {
            ResetOppTimer();
            if (challenge is StoneChallenge or DuckChallenge)
            {
                // Not awaited: the fade takes 0.3 seconds and the new sprites come at 0.4, when it
                // is over, while this method goes on after 0.3. The index is used on all six
                // arrays, so each needs two sprites.
                _ = Run(() => SwitchPuzzlePiecesSprites(SwitchTime, challenge == StoneChallenge ? 0 : 1));
                await WaitForSecondAsync(SwitchTime);
            }
            pathPointIndex = 0;
            ResetBoard();
            if (challenge != 1)
                FadeInEveryThing();
            await WaitForSecondAsync(FadeSpeed);
            AcceptOptionInput();
        });

    protected override void OnQuestionAsked(int challenge) => startOppTimer = true;

    public void CorrectAnsPromptFinished()
    {
        correctAnsPromptFinished = true;
        timeLineControllerInstance.Pause();
        if (animalReached)
            CorrectAnswerFinished();
    }

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            // Both flags go down first; one left up would let the next challenge end before its
            // own walk or prompt is over.
            correctAnsPromptFinished = animalReached = false;
            await Applaud(animalCelebrationParticle, Puzzle.destinationXform, animalCelebrationParticle.Duration);
            FadeOutEveryThing();
            await WaitForSecondAsync(FadeSpeed);
            base.CorrectAnswerFinished();
        });

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        this.SpeakWith(firstMoutResolver);
    }

    protected override void OnUpdate()
    {
        RemindIfIdle();
        if (startOppTimer && !challengeCompleted && !pathCompleted)
            RunClock();
        if (startPathMovement)
            Walk();
    }

    private void CorrectAnswerGiven() =>
        Run(async () =>
        {
            // Stops the clock in OnUpdate, so the challenge can't be marked wrong or skipped while
            // the praise plays.
            pathCompleted = true;
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            await Applaud(animalSparkle, Animal, SparkleLead);
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
            Celebrate();
            QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, "2");
            CountCorrectAnswer(TapAnswer(0, isCorrect: true));
            await WaitForSecondAsync(animalSparkle.Duration);
            startPathMovement = Puzzle.dust.Active = true;
        });

    private Task Applaud(ParticleEmitter effect, SceneObject at, double seconds)
    {
        effect.PlayAt(at.Position);
        audioManagerInstance.PlaySfxAudios(true);
        return WaitForSecondAsync(seconds);
    }

    /// <summary>Whatever is due waits until the host has finished his sentence.</summary>
    private void RunClock()
    {
        // Time counts even while StandsOpen is false, so a step that falls due then is taken in
        // the first frame in which it is true. A frame takes one step at most, and the skip goes
        // before the others.
        oppTimer += Clock.Delta;
        if (!StandsOpen)
            return;
        if (oppTimer >= skipTime)
        {
            // The clock has to stop before the skip begins, or the next frame would start a second
            // one.
            ResetOppTimer();
            Run(SkipOpportunity);
        }
        else if (checkForIncorrectAnswer && oppTimer >= incorrectTime)
        {
            (checkForIncorrectAnswer, lastEncouragementTime) = (false, oppTimer);
            IncorrectAnswerGiven();
        }
        else if (oppTimer - lastEncouragementTime >= encouragementTime)
        {
            lastEncouragementTime = oppTimer;
            PlayFailedOptionPrompt();
        }
    }

    private void IncorrectAnswerGiven()
    {
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, "1");
        CountWrongAnswer();
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    private Task SkipOpportunity()
    {
        // A piece still in the hand would otherwise stay there while the answer is shown.
        DropSelected();
        return GiveUp(GiveUpRule.TimedOutQuietly);
    }

    /// <summary>A whole path takes the place of the child's.</summary>
    protected override void ClearMistakes() => FadeEach(PlacedPieces.SelectMany(piece => piece.Children), 0);

    /// <summary>Brings back no option, since the frames in the tray are never seen.</summary>
    protected override Task ShowAnswer() => answerGuide?.ShowMissing(ChallengeId) ?? Task.CompletedTask;

    private void Walk()
    {
        if (Vector2.Distance(Animal.Position, pathpoints[pathPointIndex]) < Arrived)
            PassPoint(pathPointIndex);
        // Worked out after PassPoint, which may have moved pathPointIndex on. At the last point it
        // is zero, and the comparison below adds it as it is, so that a zero vector isn't
        // normalized.
        var way = pathpoints[pathPointIndex] - Animal.Position;
        float stride = animalSpeed * Clock.Delta;
        Animal.Position += way.Length() <= stride ? way : Vector2.Normalize(way) * stride;
        float turn = animalRotationSpeed * Clock.Delta;
        // IEEERemainder brings the difference to between -180 and 180, so the animal takes the
        // shorter turn. From -170 to 170 the difference of 340 becomes -20, and at 400 degrees a
        // second a frame of 0.02 seconds covers 8 of them.
        Animal.Rotation += Math.Clamp(MathF.IEEERemainder(lookRotation - Animal.Rotation, 360), -turn, turn);
    }

    private void PassPoint(int point)
    {
        // The duck enters the water at point 1 and leaves it at the last point but one.
        if (ChallengeId == DuckChallenge && (point == 1 || point == pathpoints.Count - 2))
        {
            var duck = Puzzle.figure;
            (duck.Picture().Sprite, duck.Scale) =
                point == 1 ? (duckInWater, duckInWaterScale) : (duckOutOfWater, Vector2.One);
            audioManagerInstance.PlayAudioClip(waterSplash);
        }
        if (point < pathpoints.Count - 1)
        {
            var way = pathpoints[++pathPointIndex] - Animal.Position;
            // Atan2 gives the heading for a picture that faces right. For one that faces left,
            // half a turn comes off: a way to the left is 180 degrees and becomes 0, so the
            // picture stays upright.
            lookRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - (Puzzle.isAnimalFacingRight ? 0 : 180);
            return;
        }
        (startPathMovement, animalReached, Animal.Position) = (false, true, pathpoints[point]);
        if (correctAnsPromptFinished)
            CorrectAnswerFinished();
    }

    private void FadeOutEveryThing() =>
        FadeEach(PlacedPieces.SelectMany(piece => piece.Children).Concat(Puzzle.Pictures), 0);

    private void FadeInEveryThing() => FadeEach(Puzzle.Pictures.Select(picture => picture.Unseen()), 1);

    private async Task SwitchPuzzlePiecesSprites(double fadeDuration, int spriteIndex)
    {
        (SpriteRenderer Renderer, Sprite[] Pieces)[] tray =
        [
            (tLRenderer, tLPieces),
            (hRenderer, hPieces),
            (bLRenderer, bLPieces),
            (vRenderer, vPieces),
            (tRRenderer, tRPieces),
            (bRRenderer, bRPieces),
        ];
        FadeEach(tray.Select(piece => piece.Renderer), 0, fadeDuration);
        await WaitForSecondAsync(fadeDuration + Moment);
        foreach (var (renderer, pieces) in tray)
            (renderer.Color, renderer.Sprite) = (Color.White, pieces[spriteIndex]);
    }
}
