/*
 * Leads a challenge through its egg test, if it has one, and then into the ordinary question. The
 * ends and signals of the scene's timeline sections call most of the public methods here:
 * TestQuestionFinished waits for a tap, TestObjectClicked jumps to the section of that drop, and
 * TestAnimationFinished waits again or moves on to the next half or the closing. EndofTest hands
 * over to the question. LeftTestActive and test_Count together select the jump time, and
 * IsTestRunning switches the overridden times between test and question.
 */
namespace Tembra.Games.Challenge.Game518;

/// <summary>
/// Every other challenge opens with a test, in which the child taps the left object five times and then the right one.
/// Only the question that follows is scored, and nothing times out.
/// </summary>
public sealed class Game_518ChallengeController : ChallengeTapController
{
    public const int TapsPerHalf = 5;
    private const double FadeTime = 0.2;
    private const double HalfTimeBreak = 0.3;
    private const double TestPromptDelay = 4;

    /// <summary>By test.</summary>
    public required TestValues[] TestJumpTimings;
    public required AudioClip TestobjectselectSfx;
    public required SpriteRenderer leftGraphObject;
    public required SpriteRenderer rightGraphObject;

    private bool LeftTestActive;
    /// <summary>
    /// Counts the tests begun so far and is not reset with each challenge, unlike test_Count, which
    /// counts the drops of one half, and eggCrackCount, which runs on through both halves.
    /// </summary>
    private int totalTestCount;
    private int test_Count;
    private int eggCrackCount;
    private SceneObject? activetestObject;

    public bool IsTestRunning { get; private set; }
    public bool CanTouchTestObjects { get; private set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            TimesOut = false,
            WrongWiggle = WiggleMoment.Never,
        };

    /// <summary>A test comes before the question.</summary>
    protected override double OpeningTime => IsTestRunning ? Test.test_1_StartTime : base.OpeningTime;

    protected override bool HasActivity => IsTestRunning && CanTouchTestObjects;
    protected override double PromptDelay => IsTestRunning ? TestPromptDelay : base.PromptDelay;
    protected override double PromptTime =>
        !IsTestRunning ? base.PromptTime
        : LeftTestActive ? Test.leftRepeatPromptTime
        : Test.rightRepeatPromptTime;

    /// <summary>
    /// Valid only once a first test has started; before that the index would be -1.
    /// </summary>
    private TestValues Test => TestJumpTimings[totalTestCount - 1];

    public static bool OpensWithTest(int challenge) => challenge is 1 or 3 or 5;

    public override void StartChallenge()
    {
        (test_Count, eggCrackCount, activetestObject) = (0, 0, null);
        // Set before the base class starts the challenge, because OpeningTime and the prompt's
        // times depend on these flags and on totalTestCount.
        IsTestRunning = LeftTestActive = OpensWithTest(ChallengeId);
        if (IsTestRunning)
            totalTestCount++;
        base.StartChallenge();
    }

    public void TestQuestionFinished()
    {
        CanTouchTestObjects = true;
        PauseTimeline();
    }

    /// <summary>
    /// Touch is closed first, so a second tap during the fall does nothing. The count goes up after
    /// it is used: the first tap plays entry 0 and leaves 1.
    /// </summary>
    public void TestObjectClicked(SceneObject testObject)
    {
        (CanTouchTestObjects, activetestObject) = (false, testObject);
        audioManagerInstance.PlayAudioClip(TestobjectselectSfx);
        JumpToSpecificTime((LeftTestActive ? Test.leftJumpTime : Test.rightJumpTime)[test_Count++]);
    }

    public void TestAnimationFinished()
    {
        if (test_Count < TapsPerHalf)
        {
            TestQuestionFinished();
            return;
        }
        // Must be read before LeftTestActive is cleared on the next step, or the left half would
        // lead straight to the end of the test and skip the right one.
        double next = LeftTestActive ? Test.test_2_StartTime : Test.testEndTime;
        (LeftTestActive, test_Count) = (false, 0);
        Fade(activetestObject, 0, FadeTime);
        activetestObject?.Require<Collider>().Enabled = false;
        After(HalfTimeBreak, () => JumpToSpecificTime(next));
    }

    public void fadeTestObject()
    {
        Fade(activetestObject, 0, FadeTime);
        // Keeps the timeline still for as long as the fade lasts, so the steps that follow find
        // the egg gone.
        Run(() => HoldTimeline(FadeTime));
    }

    public void fadInTestObject() => Fade(activetestObject, 1, FadeTime);

    public void fadeInObjects(SpriteRenderer sprite) => Fade(sprite, 1, FadeTime);

    public void EndofTest()
    {
        IsTestRunning = false;
        JumpToSpecificTime(Times.challangeStartTime);
    }

    /// <summary>
    /// The index runs on from the left half into the right, as eggsObject holds both. It must be
    /// called once for each breaking drop and no more.
    /// </summary>
    public void GraphEggAdd() => Test.eggsObject[eggCrackCount++].Active = true;

    /// <summary>Clears the last test's eggs off the graph, and labels its columns for this one.</summary>
    public void ResetGraphEgg()
    {
        // Needs a second or later test: with totalTestCount at 2 this is entry 0, while Test is
        // already entry 1.
        Array.ForEach(TestJumpTimings[totalTestCount - 2].eggsObject, egg => egg.Active = false);
        (leftGraphObject.Sprite, rightGraphObject.Sprite) = (Test.leftGraphObjectSprite, Test.rightGraphObjectSprite);
        leftGraphObject.Alpha = rightGraphObject.Alpha = 0;
        FadeEach([leftGraphObject, rightGraphObject], 1, FadeTime);
    }

    /// <summary>Wiggles the first right option, or the first wrong one.</summary>
    public void WiggleOptions(bool Iscorrect)
    {
        Wiggles.StopAll();
        // Without a matching option nothing is passed on but null.
        Wiggles.Shake(Options.FirstOrDefault(option => option.IsCorrect == Iscorrect)?.interactionObject);
    }

    protected override void OnWrong(Answer answer) => WiggleOptions(false);
}
