/*
 * Runs the sorting of two groups, where each thing counts as a question of its own. A right drop
 * is recorded and scored, then the thing is tied to its zone and remembered in LastPlaced, which
 * the timeline reads to choose what to say. Wrong drops are counted by thing, and at the limit the
 * thing is sent to its own target without a reward. The end of the game is held back until the
 * speech about the last thing has finished. Signs can bounce meanwhile, one at a time.
 */
using Tembra.Games.Challenge.Sets.ZoneSorting;

namespace Tembra.Games.Challenge.Game554;

/// <summary>
/// Two groups of three. Only a first try scores, and a thing that is dropped wrongly three times places itself.
/// </summary>
public sealed class Override_Game_554_ChallenegeController : ZoneSortingController
{
    private const float Locked = 0.8f;
    private const double FadeTime = 0.35;
    private const float BounceHeight = 0.2f;
    private const double BounceTime = 0.35;

    public required double jumpTime;
    public required Override_Game_554_AccessibilityManager accessibility;

    /// <summary>By option: its drops on a wrong group.</summary>
    private readonly int[] wrongAnsSelfCount = new int[ThingCount];

    /// <summary>The thing on its way is placing itself, and earns no reward.</summary>
    private bool placesItself;

    /// <summary>
    /// Set when the base class wants to end the game; from then on, QuestionFinished ends it
    /// instead of going on.
    /// </summary>
    private bool toldOfLast;

    /// <summary>
    /// Home is the position before the bounce, to which the thing returns if it is stopped halfway.
    /// </summary>
    private (Routine Routine, SceneObject Thing, Vector2 Home)? bounceCoroutine;

    /// <summary>The index of the thing that was placed last.</summary>
    public int LastPlaced { get; private set; }

    protected override double ReturnTime => jumpTime;

    /// <summary>Each thing is a question of its own, under its index.</summary>
    public override void RecordAnswer(Answer answer) =>
        QuestionAnswerResult(
            answer.Index,
            answer.IsCorrect ? ChallengeRecorder.Right : ChallengeRecorder.Wrong,
            $"{answer.Index + 1}"
        );

    public override void QuestionFinished()
    {
        if (toldOfLast)
            base.OnGameEnding();
        else
            base.QuestionFinished();
    }

    public void BounceOption(SceneObject thing)
    {
        // This has to come before the position is read. If a sign at rest at height 2 were asked
        // to bounce again while at 2.15, then 2.15 would become its rest, and it would creep
        // upwards.
        StopBounceCoroutine();
        var rest = thing.Position;
        bounceCoroutine = (StartRoutine(() => BounceOnce(thing, rest)), thing, rest);
    }

    public void StopBounceCoroutine()
    {
        if (bounceCoroutine is not { Routine.IsRunning: true } bounce)
            return;
        bounce.Routine.Stop();
        bounce.Thing.Position = bounce.Home;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        FadeOptions(_ => true, FadeTime, Locked);
    }

    protected override void OnFirstQuestion() => FadeOptions(option => option.interactionObject.IsActive, FadeTime, 1);

    /// <summary>The child hears what the last thing is too.</summary>
    protected override void OnGameEnding()
    {
        // The real ending is put off: the jump plays the speech for the last thing, and
        // QuestionFinished then finds this flag and calls the base ending.
        toldOfLast = true;
        JumpToSpecificTime(ReturnTime);
    }

    protected override void OnAllPlaced() => wrongSelectedOnce = IsBelowPassMark;

    protected override void ScoreCorrectDrop(Answer answer)
    {
        RecordAnswer(answer);
        Celebrate();
        // The count is zero only if this thing was never dropped wrongly, so a right drop after a
        // mistake is recorded but adds no point.
        if (wrongAnsSelfCount[answer.Index] == 0)
            uniGameControllerInstance.successfullCompleteChallenges++;
    }

    protected override void AfterWrongDrop(Answer answer)
    {
        // The last target marked as correct is taken. Without one, the thing can't place itself,
        // and each wrong drop is handled by the base class, even past the limit.
        var own = Array.FindLast(answer.Option.targetObjData, target => target.isCorrectTarget);
        if (++wrongAnsSelfCount[answer.Index] < WrongAnswerLimit || own is null)
        {
            base.AfterWrongDrop(answer);
            return;
        }
        // It must be set before PlaceOption, since ResetObjectProperty reads it to hold back the
        // reward and then clears it for the next thing.
        placesItself = true;
        QuestionAnswerResult(answer.Index, "", "");
        ShowFrontAvatar();
        PlaceOption(answer with { Target = own });
    }

    protected override void ResetObjectProperty(Answer answer, DropZone zone)
    {
        LastPlaced = answer.Index;
        answer.Object.Reparent(zone.dropzone);
        if (!placesItself)
            PlayRewardAt(answer.Object.Position);
        placesItself = false;
        base.ResetObjectProperty(answer, zone);
    }

    protected override void CorrectAnsReactionAfterDrag(SceneObject currentObj, SceneObject nextObjectPos, int seqID)
    {
        // The next thing takes the slot as its parent, with no offset and scale 1, so it sits just
        // where the slot is. The keyboard list is changed along with it, or the arrows would still
        // lead to the old thing.
        var next = nextOptions[seqID];
        (next.Parent, next.LocalPosition, next.Scale) = (nextObjectPos, Vector2.Zero, Vector2.One);
        accessibility.ReplaceGameObject(currentObj, next);
        next.Require<Collider>().Enabled = true;
        Fade(next, 1, FadeTime);
    }

    private static async Task BounceOnce(SceneObject thing, Vector2 rest)
    {
        var top = rest + Vector2.UnitY * BounceHeight;
        await BounceCoroutine(thing, rest, top);
        await BounceCoroutine(thing, top, rest);
    }

    private static Task BounceCoroutine(SceneObject thing, Vector2 from, Vector2 to) =>
        VisualEffetManager.Blend(thing, BounceTime, part => thing.Position = Vector2.Lerp(from, to, part));
}
