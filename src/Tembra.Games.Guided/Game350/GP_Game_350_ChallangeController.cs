/*
 * Runs a drag puzzle in which several right pieces can belong to one outline. Right drops are
 * handled by OnCorrect and CarryToTarget, and PlayFeedback either waits for the next piece or,
 * once all are placed, swaps them for the finished picture. The shared challenge opens twice,
 * first for the game's demonstration and then for the child. The lists by challenge are read with
 * ChallengeId - 1, so they need one entry per challenge, in order.
 */
namespace Tembra.Games.Guided.Game350;

/// <summary>
/// The child fits shapes into an outline. The game places the piece of challenge 1, and the first of challenge 2.
/// </summary>
public sealed class GP_Game_350_ChallangeController : GuidedDragController
{
    public const int SharedChallenge = 2;
    public const int LastChallenge = 3;
    public const string WiggleTrigger = "Wiggle";
    /// <summary>
    /// Options 0 and 1 are a misfit and the rectangle in the shared challenge, and two misfits in
    /// the last, so the pieces that wiggle start at 2.
    /// </summary>
    private const int FirstTriangle = 2;
    private const double WiggleEvery = 2.4;
    private const double OutlineFadeTime = 0.35;

    // By challenge.
    public required IReadOnlyList<ParticleEmitter> sparkles;
    public required IReadOnlyList<SceneObject> OppOutlines;
    public required IReadOnlyList<SceneObject> correctAnswer;
    public required IReadOnlyList<SceneObject> oppContainer;

    // Where the triangles of the shared challenge come to rest.
    public required SceneObject triangle1;
    public required SceneObject triangle2;
    public required AudioClip socket;

    /// <summary>
    /// By option index. A stopped loop keeps its entry, so a second call of Wiggle does not start a
    /// placed piece again.
    /// </summary>
    private readonly Dictionary<int, Routine> wiggleLoops = [];

    /// <summary>How often the shared challenge's question has ended.</summary>
    private int sharedQuestions;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            DemonstrationLands = true,
            RefreshesOptionsAfterCorrect = false,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;
    private SceneObject Outline => OppOutlines[ChallengeId - 1];
    private SceneObject Finished => correctAnswer[ChallengeId - 1];

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        Fade(Outline, 1, OutlineFadeTime);
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        // An index outside the list, such as -1 when ChallengeId is 0, gives null, and nothing is
        // hidden then.
        oppContainer.ElementAtOrDefault(ChallengeId - 1)?.Active = false;
        base.CallChallengeUpdateDelgate(record);
    }

    public void OutLinesWiggle() => Wiggles.Shake(Outline.Parent);

    public void TrianglesWiggle()
    {
        foreach (var option in Options.Skip(FirstTriangle).Where(option => option.IsCorrect))
            Beckon(option);
    }

    /// <summary>Keeps each triangle wiggling until it is placed.</summary>
    public void Wiggle()
    {
        foreach (
            var (index, option) in Options
                .Index()
                .Skip(FirstTriangle)
                .Where(piece => !wiggleLoops.ContainsKey(piece.Index))
        )
            wiggleLoops[index] = Every(WiggleEvery, () => Beckon(option), firstAfter: 0);
    }

    protected override void OnChallengeStarting(int challenge) => oppContainer[challenge - 1].Active = true;

    protected override void OpenChallenge(int challenge)
    {
        // The counter rises only in the shared challenge, because && stops before it elsewhere. At
        // 0 the game demonstrates its piece; from 1 on the challenge opens for the child.
        if (challenge == SharedChallenge && sharedQuestions++ == 0)
            Demonstrate(demoAnswerId);
        else
            base.OpenChallenge(challenge);
    }

    protected override void OnCorrect(Answer answer)
    {
        audioManagerInstance.PlayAudioClip(socket);
        wiggleLoops.GetValueOrDefault(answer.Index)?.Stop();
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        Outline.Active = false;
        sparkles[ChallengeId - 1].Play();
        base.FadeRemainingOptions(answer);
    }

    protected override void CarryToTarget(Answer answer)
    {
        // A demonstrated piece has already been moved by the scene's steps and only has to land.
        // In the shared challenge option 2 flies to triangle1 and the next to triangle2, and each
        // lands when its flight is over.
        if (IsDemonstrating)
            Land(answer);
        else if (ChallengeId != SharedChallenge)
            base.CarryToTarget(answer);
        else if (answer.Index < FirstTriangle)
            (answer.Object.Require<Collider>().Enabled, answer.Target!.spriteObject!.Active) = (false, false);
        else
            TransformAnimation.Fly(
                answer.Object,
                (answer.Index == FirstTriangle ? triangle1 : triangle2).Position,
                withScaling: true,
                _ => Land(answer)
            );
    }

    protected override void PlayCorrectSound(Answer answer)
    {
        if (HasAllCorrectAnswers)
            base.PlayCorrectSound(answer);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        // While pieces are missing, as after the first of two triangles, the game waits for
        // another drop and plays no feedback.
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return Task.CompletedTask;
        }

        (Finished.Active, triangle1.Active, triangle2.Active) = (true, false, false);
        return base.PlayFeedback(answer);
    }

    protected override void FadeCorrectOptions() => FadeAllOptions(0);

    protected override void OnLost(int challenge)
    {
        foreach (var loop in wiggleLoops.Values)
            loop.Stop();
    }

    protected override async Task ShowAnswer()
    {
        // The finished picture appears only when the base has completed its own showing.
        await base.ShowAnswer();
        Finished.Active = true;
    }

    protected override void OnChallengeEnding(int challenge) => FadePlaced(SkipFadeTime);

    /// <summary>
    /// The trigger goes to the piece's parent, which must carry an Animator, so the wiggle leaves
    /// the piece's own transform free for dragging.
    /// </summary>
    private static void Beckon(OptionDataContainer option) =>
        option.interactionObject.Parent!.Require<Animator>().SetTrigger(WiggleTrigger);

    private void FadePlaced(double seconds)
    {
        foreach (var option in Options)
            Fade(option.targetObjData[0].spriteObject, 0, seconds);
        Fade(Finished, 0, SkipFadeTime);
    }
}
