using Tembra.Games.Assessment.Sets.RisingOptions;

namespace Tembra.Games.Assessment.Game920;

/// <summary>
/// A diver swims to the jellyfish that was tapped and sends it on its way. The first opportunity is for practice.
/// </summary>
public sealed class EE_JellyFishChallengeController : RisingOptionsController
{
    // The parts of an option that it needs.
    public const string Bell = "Bell";
    public const string DiversStop = "Diver's stop";

    private const double EntryDelay = 0.1;
    private static readonly Vector2 WhirlOffset = new(0, 3);

    /// <summary>The diver. It needs a mover.</summary>
    public required SceneObject machineBoy;
    public required ParticleEmitter bubbleWhirl;
    public required AudioClip waterSplashClip;
    public required AudioSource bubbleAudioSource;

    protected override bool LooksUp => !IsPractice;

    private bool IsPractice => ChallengeId == 1;

    /// <summary>Sends the options away, and leaves the closing to the timeline.</summary>
    public void MoveOptionParentOutOfSceneWithSignal() => MoveOptionParentToAPos(upperReferencePoint);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        if (!IsPractice)
            After(EntryDelay, BringOptionsIn);
    }

    protected override void MoveOptionParentToAPos(Vector2 place, Action? arrived = null)
    {
        bubbleAudioSource.Loop = true;
        bubbleAudioSource.Play();
        base.MoveOptionParentToAPos(
            place,
            () =>
            {
                bubbleAudioSource.Loop = false;
                bubbleAudioSource.Stop();
                arrived?.Invoke();
            }
        );
    }

    protected override void React(Answer answer)
    {
        bubbleWhirl.PlayAt(answer.Object.Position + WhirlOffset);
        if (IsPractice)
            JumpToSpecificTime(FeedbackTime(answer));
        else
            MoveMachineBoy(answer.Object);
    }

    private void MoveMachineBoy(SceneObject option)
    {
        var (diver, home) = (machineBoy.Require<TransformAnimation>(), machineBoy.Position);
        diver.MoveTo(
            option.Part(DiversStop).Position,
            _ =>
            {
                MoveOptionParentOutOfScene();
                audioManagerInstance.PlayAudioClip(waterSplashClip);
                option.Part(Bell).Require<Animator>().SetTrigger("CorrectAnsTrigger");
                diver.MoveTo(home);
            }
        );
    }
}
