/*
 * Runs the drive along one road per challenge and the fades, mouths and wiggles around it. The
 * scene's cues call most of the public methods, while the base class handles the road itself
 * through Road and Checkpoint. The lists are indexed by ChallengeId - 1, so each needs an entry
 * for every challenge. When time runs out, OnUpdate starts a skip, and SkipAnimFinished clears the
 * map before the base class goes on.
 */
using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Guided.Game900;

/// <summary>The roads and checkpoints of one challenge. The bus takes the first of each.</summary>
public sealed record AllOppPathList(IReadOnlyList<BezierPath> PathList, IReadOnlyList<SceneObject> CheckpointList);

/// <summary>The child drives a bus along a road to a star, and a marker follows.</summary>
public sealed class Game_SpatialRelationship6_ChallengeController : RoadController
{
    /// <summary>
    /// The scene gives its clip this name and the controller sets it as a trigger, so both have to
    /// use the constant.
    /// </summary>
    public const string HandMoves = "Hand_Anim";
    public const string HandRests = "Ideal";

    private const double SkipPause = 0.3;
    private const double ClearTime = 0.4;

    // By challenge.
    public required IReadOnlyList<AllOppPathList> allPaths;
    public required IReadOnlyList<SceneObject> MapsToWiggle;

    public required SceneObject star;
    public required IReadOnlyList<SceneObject> busSprites;
    public required SceneObject pinkHand;
    public required SpriteResolver TazloUiMouth;
    public required SpriteResolver TazloMouth;

    public override PlayRules PlayRules { get; } = RoadRules with { ThirdWrongAnswer = GiveUpRule.TimedOut };

    public override SceneObject Checkpoint => allPaths[ChallengeId - 1].CheckpointList[0];

    protected override BezierPath Road => allPaths[ChallengeId - 1].PathList[0];

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        // The hand is made for the first road only, so no other challenge shows it.
        if (ChallengeId == 1)
        {
            pinkHand.Active = true;
            pinkHand.Require<Animator>().SetTrigger(HandMoves);
        }
        Fade(roadToFadeIn[ChallengeId - 1], 1, QuickFade);
    }

    public void AcceptOptionInputNew()
    {
        // The skip clock starts with the input, so listening to the question costs the child no
        // time.
        AcceptOptionInput();
        StartSkipClock();
    }

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            FadeStar();
            FadeRoads(SlowFade);
            // The base class is held back for 0.4 seconds to let the star and the roads fade
            // first.
            await WaitForSecondAsync(ClearTime);
            base.SkipAnimFinished();
        });

    public void FadeStar() => Fade(star, 0, SlowFade);

    public void FadeInStar() => Fade(star, 1, QuickFade);

    public void TazloUiMouthChange() => Speak(TazloUiMouth, gestures: false);

    public void TazloMouthChange() => Speak(TazloMouth, gestures: true);

    public void FadeBus() => FadeEach(busSprites, 0, SlowFade);

    public void ExtraPathFadeIn() => Fade(InitialRoad[ChallengeId - 1], 0.5f, SlowFade);

    public void BusWiggle() => Wiggles.Shake(busSprites[0]);

    public void MapsWiggle() => Wiggles.Shake(MapsToWiggle[ChallengeId - 1]);

    /// <summary>
    /// Called when the bus is picked up in challenge 1 and by a skip in any challenge, so it also
    /// runs when the hand is already away.
    /// </summary>
    public void PinkhandStop()
    {
        pinkHand.Require<Animator>().SetTrigger(HandRests);
        pinkHand.Active = false;
    }

    public void PlayNewRandomCelebrations() => PlayRewardAt(MapsToWiggle[ChallengeId - 1].Position);

    protected override void OnUpdate()
    {
        if (IsOverdue)
            Run(SkipUnfinished);
        else
            base.OnUpdate();
    }

    /// <summary>The star cheers in place of the avatar.</summary>
    protected override void OnCorrect(Answer answer) => star.Part(Fx.StarBurst.Name).Require<ParticleEmitter>().Play();

    /// <summary>
    /// The hand and the unfinished drive are stopped before the pause, and then the skip takes the
    /// same way as after three wrong answers.
    /// </summary>
    private async Task SkipUnfinished()
    {
        PinkhandStop();
        wrongSelectedOnce = true;
        StopUnfinished();
        await WaitForSecondAsync(SkipPause);
        SkipAfter3WrongAns();
    }
}
