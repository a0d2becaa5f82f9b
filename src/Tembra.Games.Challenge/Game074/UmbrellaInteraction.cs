/*
 * Answers one tap on the umbrella: it halts the timeline, moves its owner to the target in about
 * two seconds, then plays the arrival sound and jumps to the closing section. The owner needs a
 * TransformAnimation, and StartUmbrellaInteraction must be set before a tap counts.
 */
namespace Tembra.Games.Challenge.Game074;

/// <summary>Once the ending allows it, a tap sends the umbrella drifting to its spot.</summary>
public sealed class UmbrellaInteraction : Tappable
{
    private const float TripTime = 2;

    public required SceneObject targetPosition;
    public required AudioClip umbrellaReachedSound;
    public required double endSequanceTime;

    private TimeLineManager timeLineManager = null!;
    private AudioManager audioManager = null!;
    private bool isUmbrellaInteracted;

    public bool StartUmbrellaInteraction { get; set; }

    /// <summary>Not once the game has said goodbye without the child.</summary>
    public override bool IsOpen =>
        StartUmbrellaInteraction && !isUmbrellaInteracted && World.Find<EndingWatch>() is { Enabled: true };

    protected override void OnCreate() =>
        (timeLineManager, audioManager) = (World.Find<TimeLineManager>()!, World.Find<AudioManager>()!);

    protected override void Act()
    {
        timeLineManager.Pause();
        // Closes IsOpen before the drift begins, so that a second tap cannot start another.
        isUmbrellaInteracted = true;
        var mover = Owner.Require<TransformAnimation>();
        // The speed follows the distance, to keep the trip's length the same: 6 units away gives 3
        // units a second.
        mover.speed = Vector2.Distance(Owner.Position, targetPosition.Position) / TripTime;
        mover.MoveTo(
            targetPosition.Position,
            withScaling: false,
            _ =>
            {
                audioManager.PlayAudioClip(umbrellaReachedSound);
                timeLineManager.PauseAndJumpToTime(endSequanceTime);
            }
        );
    }
}
