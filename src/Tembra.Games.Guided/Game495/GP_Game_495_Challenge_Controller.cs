/*
 * Repeats a shake on one object as a hint and chooses the play rules by challenge.
 * WiggleObjectwithtime starts the loop and keeps its handle in wiggleLoop; StopLop ends it, either
 * when the hinted challenge gets an answer or when a challenge is lost. Challenge 3 plays by the
 * plain rules, the others by a copy that adds a shake after a wrong jump.
 */
namespace Tembra.Games.Guided.Game495;

/// <summary>In challenge 2 the right option shakes once a second until the child answers.</summary>
public sealed class GP_Game_495_Challenge_Controller : GuidedController
{
    private const int ChallengeWithoutWiggle = 3;
    private const double HintEvery = 1;

    public required SceneObject wiggleobj;

    /// <summary>
    /// Null while no loop is held, so ??= ignores a second start and StopLop may be called at any
    /// time.
    /// </summary>
    private Routine? wiggleLoop;

    private static readonly PlayRules WithoutWiggle = PlayRules.Guided with
    {
        Demonstration = Demonstration.Jumps,
        DemoOption = 1,
        Cheer = Cheer.Sound | Cheer.Reward | Cheer.Grow,
        RefreshesOptionsAfterCorrect = true,
        RefreshesOptionsAtEnd = true,
        SkipFadeTime = 0.5,
    };
    private static readonly PlayRules Wiggling = WithoutWiggle with { WrongWiggle = WiggleMoment.AfterJump };

    public override PlayRules PlayRules => ChallengeId == ChallengeWithoutWiggle ? WithoutWiggle : Wiggling;

    public void WiggleShape(SceneObject shape) => Wiggles.Shake(shape);

    public void MoveObjectBackForth(SceneObject thing) => thing.Play(Motions.SideToSide);

    /// <summary>Shakes <see cref="wiggleobj"/> once a second until <see cref="StopLop"/>.</summary>
    public void WiggleObjectwithtime() => wiggleLoop ??= StartRoutine(wiggleObjContinous);

    public void StopLop()
    {
        wiggleLoop?.Stop();
        wiggleLoop = null;
    }

    protected override void OnAnswer(Answer answer)
    {
        if (ChallengeId == HintedChallenge)
            StopLop();
    }

    protected override void OnLost(int challenge) => StopLop();

    private async Task wiggleObjContinous()
    {
        // The loop has no exit of its own and runs until its routine is stopped; the first shake
        // comes before the first wait.
        while (true)
        {
            WiggleShape(wiggleobj);
            await Delay(HintEvery);
        }
    }
}
