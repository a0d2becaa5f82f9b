/*
 * Runs a drag game with four tubs, three of them asked for and the last one flown to its place by
 * the controller. Right drops go through CarryToTarget and SettleOption, and wrong ones through
 * RefuseDrop and ArriveHome. ShowAnswer does the carrying when the child doesn't succeed. A tub's
 * shadow is hidden in the air and shown again on landing, so each flight has to end by restoring
 * it. The repeating wiggle of the miniature tub is held in hint and stopped by an answer or a
 * loss.
 */
namespace Tembra.Games.Guided.Game386;

/// <summary>
/// The child carries ice-cream tubs to their places. After a third wrong drop the game carries the tub itself.
/// </summary>
public sealed class GP_Game_386ChallengeController : GuidedDragController
{
    public const int LastChallenge = 3;
    private const double HintEvery = 1.2;
    private const double SwingTime = 0.2;
    private const double BeforeLastTub = 1;
    private const double AfterLastTub = 0.5;

    public required SceneObject yellowHighlight;
    public required ParticleEmitter opp3Particle;

    /// <summary>Unseen in the intro and the ending.</summary>
    public required IReadOnlyList<SpriteRenderer> objsToFade;
    public required AudioClip poofAudio;
    public required SceneObject lastIcecreamPos;

    /// <summary>The miniature tub comes first, and last the one that goes to its place by itself.</summary>
    public required IReadOnlyList<SceneObject> allIceCreamTubs;

    /// <summary>
    /// Null when no wiggle is running.
    /// </summary>
    private Routine? hint;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            DemonstrationLands = true,
            ThirdWrongAnswer = GiveUpRule.Passed,
        };

    public override void IntroFinished()
    {
        base.IntroFinished();
        FadeDecorations(1);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        // Only the hinted challenge starts the repeated wiggle, and only after the mistake has
        // been explained.
        if (ChallengeId == HintedChallenge)
            MiniatureIceCreemContinouslyWiggle();
    }

    /// <summary>
    /// The decorations fade out first, and the ending begins after FadeSpeed has passed.
    /// </summary>
    public override void StartEndGameAnimation() =>
        Run(async () =>
        {
            FadeDecorations(0);
            await WaitForSecondAsync(FadeSpeed);
            base.StartEndGameAnimation();
        });

    /// <summary>
    /// A call while the wiggle is running does nothing, so two routines can't shake the tub at
    /// once. The first shake comes immediately, the next ones every 1.2 seconds.
    /// </summary>
    public void MiniatureIceCreemContinouslyWiggle() =>
        hint ??= Every(HintEvery, () => Wiggles.Shake(allIceCreamTubs[0], SwingTime, cycles: 1), firstAfter: 0);

    public void WiggleIceCreamTub(int iceCreamIndex) => Wiggles.Shake(allIceCreamTubs[iceCreamIndex]);

    /// <summary>
    /// Started by the last round's timeline after a right answer, and by ShowAnswer when the game
    /// has to solve the round.
    /// </summary>
    public void MoveLastIceCreamTub()
    {
        Fade(allIceCreamTubs[^1], 1);
        GP_Game_386InteractionManager.CastShadow(allIceCreamTubs[^1], false);
        TransformAnimation.Fly(
            allIceCreamTubs[^1],
            lastIcecreamPos.Position,
            withScaling: false,
            tub =>
            {
                GP_Game_386InteractionManager.CastShadow(tub, true);
                // The shadow is restored in either case, but a lost round gets no sparkle and no
                // sound.
                if (IsLost)
                    return;
                SparkleLastAt(tub.Position);
                audioManagerInstance.PlaySfxAudios(true);
            }
        );
    }

    /// <summary>
    /// The decorations start at alpha 0, so that IntroFinished can fade them in.
    /// </summary>
    protected override void OnStart()
    {
        base.OnStart();
        foreach (var decoration in objsToFade)
            decoration.Alpha = 0;
    }

    protected override void OnAnswer(Answer answer) => StopMiniature();

    /// <summary>
    /// The sparkle appears at the target's place, and the last challenge uses its own particles for
    /// it.
    /// </summary>
    protected override void OnCorrect(Answer answer)
    {
        var place = answer.Target!.targetObject!.Position;
        if (ChallengeId == LastChallenge)
            SparkleLastAt(place);
        else
            SparkleAt(place);
    }

    /// <summary>
    /// The flight reports its end through the callback, so Land runs only when the tub is there.
    /// </summary>
    protected override void CarryToTarget(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.targetObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    protected override void SettleOption(Answer answer) => Settle(answer.Object);

    protected override double FeedbackTime(Answer answer) => Times.challangeAutoCompleteTime;

    protected override double WrongDropTime(Answer answer) => Times.challangeSkiptTime;

    /// <summary>
    /// When the game is about to give up, the tub doesn't wiggle, as ShowAnswer will carry it.
    /// </summary>
    protected override Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
            WiggleAsWrong(answer.Object);
        return base.RefuseDrop(answer);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        // The tub is standing again, so its shadow returns before the base goes on.
        GP_Game_386InteractionManager.CastShadow(option, true);
        base.ArriveHome(option, reopenInput);
    }

    protected override void OnLost(int challenge) => StopMiniature();

    /// <summary>
    /// Carries the right tub to its place. In the last challenge it also sends the remaining tub,
    /// so that the row is complete for the ending.
    /// </summary>
    protected override async Task ShowAnswer()
    {
        var right = Options.First(option => option.IsCorrect);
        var isThere = false;
        TransformAnimation.Fly(
            right.interactionObject,
            DemoTarget(right)!.Position,
            withScaling: false,
            tub =>
            {
                Settle(tub);
                isThere = true;
            }
        );
        // Fly is not awaited but calls back, so the flag turns its landing into something to wait
        // for.
        await Wait.Until(() => isThere);
        if (ChallengeId != LastChallenge)
            return;
        await WaitForSecondAsync(BeforeLastTub);
        MoveLastIceCreamTub();
        // This is a fixed half second from the start of the flight, not a wait for the landing.
        await WaitForSecondAsync(AfterLastTub);
    }

    /// <summary>
    /// Used for a tub the child has dropped as well as for one carried by ShowAnswer, so both end
    /// in the same state.
    /// </summary>
    private void Settle(SceneObject tub)
    {
        effectManagerInstance.ResetLayerOfOption(tub);
        GP_Game_386InteractionManager.CastShadow(tub, true);
        if (ChallengeId == HintedChallenge)
            yellowHighlight.Active = false;
    }

    private void StopMiniature()
    {
        hint?.Stop();
        // Cleared so that the ??= above can start a new routine later.
        hint = null;
        Wiggles.Stop(allIceCreamTubs[0]);
    }

    private void SparkleLastAt(Vector2 position) => opp3Particle.PlayAt(position);

    private void FadeDecorations(float alpha)
    {
        FadeEach(objsToFade, alpha);
        audioManagerInstance.PlayAudioClip(poofAudio);
    }
}
